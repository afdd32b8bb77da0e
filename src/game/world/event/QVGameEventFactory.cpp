/*
 * Turns the type number of a story event into a new object of the matching class. One switch maps
 * the values of QVGameEvent::Type to the classes in the node folder, and the caller receives the
 * object in a Ref. The event has only its default fields and no children yet, so its data still
 * has to be read with `readData` or set by hand.
 */
#include "game/world/event/QVGameEventFactory.h"

#include "game/world/event/node/QVBattleEvent.h"
#include "game/world/event/node/QVBreakEvent.h"
#include "game/world/event/node/QVDialogEvent.h"
#include "game/world/event/node/QVDownloadEvent.h"
#include "game/world/event/node/QVDungeonEvent.h"
#include "game/world/event/node/QVGroupEvent.h"
#include "game/world/event/node/QVJumpMapEvent.h"
#include "game/world/event/node/QVMissionEvent.h"
#include "game/world/event/node/QVMultiChoiceEvent.h"
#include "game/world/event/node/QVRenameEvent.h"
#include "game/world/event/node/QVRootEvent.h"
#include "game/world/event/node/QVShopEvent.h"
#include "game/world/event/node/QVSkipEvent.h"
#include "game/world/event/node/QVSwitchEvent.h"
#include "platform/engine/base/Log.h"

using engine::adopt;

engine::Ref<QVGameEvent> QVGameEventFactory::createGameEvent(int type) {
    switch (type) {
        // A new value in QVGameEvent::Type needs a case of its own here, or it ends in the default
        // branch.
        case QVGameEvent::Root:
            return adopt(new QVRootEvent);
        case QVGameEvent::Dialog:
            return adopt(new QVDialogEvent);
        case QVGameEvent::Switch:
            return adopt(new QVSwitchEvent);
        case QVGameEvent::MultiChoice:
            return adopt(new QVMultiChoiceEvent);
        case QVGameEvent::Battle:
            return adopt(new QVBattleEvent);
        case QVGameEvent::JumpMap:
            return adopt(new QVJumpMapEvent);
        case QVGameEvent::Shop:
            return adopt(new QVShopEvent);
        case QVGameEvent::Mission:
            return adopt(new QVMissionEvent);
        case QVGameEvent::Break:
            return adopt(new QVBreakEvent);
        case QVGameEvent::Skip:
            return adopt(new QVSkipEvent);
        case QVGameEvent::Group:
            return adopt(new QVGroupEvent);
        case QVGameEvent::Dungeon:
            return adopt(new QVDungeonEvent);
        case QVGameEvent::Rename:
            return adopt(new QVRenameEvent);
        case QVGameEvent::Download:
            return adopt(new QVDownloadEvent);
        default:
            // The number comes in as a plain int and may lie outside the enum, for example 0 or
            // 15. It is logged and gives null, so callers must check the result.
            engine::log("QVGameEventFactory::createGameEvent, unknown type:%i", type);
            return nullptr;
    }
}
