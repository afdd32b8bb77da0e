/*
 * Logs the short text of an event as it starts and marks it completed, without asking the event
 * system to go on.
 */
#include "devtools/event/TestEventSystemListener.h"

#include "game/world/event/QVGameEvent.h"
#include "platform/engine/base/Log.h"

void TestEventSystemListener::eventStarted(QVEventSystem* /*system*/, QVGameEvent* event) {
    engine::log("Start Event:%s", event->infoSimple().c_str());
    event->setState(QVGameEvent::Completed);
}

void TestEventSystemListener::eventEnded(QVEventSystem* /*system*/) {
    engine::log("All Event End!");
}
