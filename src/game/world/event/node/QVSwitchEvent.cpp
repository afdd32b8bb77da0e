/*
 * Closes every open child except the first.
 */
#include "game/world/event/node/QVSwitchEvent.h"

#include "platform/engine/base/Log.h"

void QVSwitchEvent::setOnlyOneValidSubEvent() {
    bool isFound = false;
    engine::log("SwitchEvent");
    for (int i = 0; i < getSubEventCount(); ++i) {
        QVGameEvent* child = getSubEvent(i);
        // With children closed, open, open, the flag turns true at child 1, so child 2 is closed.
        child->setValid(child->isValid() && !isFound);
        isFound |= child->isValid();
        engine::log("%d: isValid=%d", i, child->isValid());
    }
}
