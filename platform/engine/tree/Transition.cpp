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

bool Transition::advance(float seconds) {
    if (m_firstStep) {  // a new scene that was slow to load must not swallow its own opening
        m_firstStep = false;
    } else {
        m_elapsed += seconds;
    }
    return m_elapsed >= m_duration;
}

void Transition::visit() {
    if (!isVisible()) return;
    drawMoment(m_elapsed < m_duration ? m_elapsed / m_duration : 1, m_old, m_new);
}

}  // namespace engine
