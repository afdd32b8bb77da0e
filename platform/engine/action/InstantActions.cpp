/*
 * Carries out actions that need only one moment: create gives them a duration of 0, so the first
 * step calls update with progress 1.
 */
#include "platform/engine/action/InstantActions.h"

#include "platform/engine/tree/Node.h"

namespace engine {

void RemoveSelf::update(float) {
    target()->removeFromParent();
}

IntervalAction* Show::reverse() const {
    return Hide::create();
}

void Show::update(float) {
    target()->setVisible(true);
}

void Hide::update(float) {
    target()->setVisible(false);
}

ShowNode* ShowNode::create(Node* node) {
    ShowNode* action = make(0);
    action->m_node = node;
    return action;
}

void ShowNode::update(float) {
    // The node is held weakly and may be gone by now; then nothing is shown.
    if (m_node) m_node->setVisible(true);
}

PlaceAt* PlaceAt::create(const Point& point) {
    PlaceAt* action = make(0);
    action->m_point = point;
    return action;
}

void PlaceAt::update(float) {
    target()->setPosition(m_point);
}

}  // namespace engine
