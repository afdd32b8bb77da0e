/*
 * Sets and clears the node that an action works on.
 */
#include "platform/engine/action/Action.h"

#include "platform/engine/tree/Node.h"

namespace engine {

void Action::startWithTarget(Node* target) {
    m_target = target;
}

void Action::stop() {
    m_target = nullptr;
}

}  // namespace engine
