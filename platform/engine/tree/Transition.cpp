#include "platform/engine/tree/Transition.h"

namespace engine {

void Transition::addChild(Node* child, int z, int tag) {
    if (m_new) m_new->addChild(child, z, tag);
}

void Transition::onEnter() {
    Scene::onEnter();
    m_new->enterStage();
}

void Transition::onExit() {
    if (m_new) m_new->leaveStage();  // once it has arrived, it stays
    Scene::onExit();
}

bool Transition::begin(Scene* from) {
    if (m_hasBegun) return false;
    m_hasBegun = true;
    m_old = from;
    return true;
}

bool Transition::advance(float seconds) {
    if (m_hasAdvanced) m_elapsed += seconds;  // not the first time: loading the new scene may have taken long
    m_hasAdvanced = true;
    return m_elapsed >= m_duration;
}

void Transition::visit() {
    if (!isVisible()) return;
    drawMoment(m_elapsed < m_duration ? m_elapsed / m_duration : 1, m_old, m_new);
}

}  // namespace engine
