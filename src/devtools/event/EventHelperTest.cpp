/*
 * Opens the story dialogs through TAVGameEventHelper, each on the display layer and with callbacks
 * into this scene. call() turns a member function into the NodeCall that the helper takes. For
 * showDialog() the reply callback is nextDialog(), which calls showDialog() again, so replies walk
 * through the dialog types in a circle. The other dialogs only log what was chosen or closed.
 */
#include "devtools/event/EventHelperTest.h"

#include <iterator>

#include "devtools/mock/TAVMock.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/story/TAVGameEventHelper.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/event/node/QVDialogEvent.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::formatted;

namespace {

// Stands for the speaker in the mugshot, and in dialogs of the types without a portrait.
constexpr int32_t kFigure = 10001;

// A new scene goes on with the next number.
int dialogCount = 1;
// Counted apart from dialogCount, so that basic dialogs don't make showDialog() skip a type.
int basicCount = 1;

}  // namespace

EventHelperTest::EventHelperTest() {
    constexpr int kHunter = 4;
    createDisplayLayer();
    createTestMenu({
        {"showDialog", [this] { showDialog(); }},
        {"showBasic", [this] { showBasic(); }},
        {"showMugshot", [this] { showMugshot(); }},
        {"showBlack", [this] { showBlack(); }},
    });
    // The mock world is set up first, because the next line takes the player out of it.
    TAVMock::setupWorld();
    TAVPlayer* player = CWorld::instance()->getMyPlayer()->getPlayerData();
    // Gives the player a known job and sex, whatever the mock has chosen.
    player->set(TAVAttrID::Job, kHunter);
    player->set(TAVAttrID::Sex, TAVMock::Female);
}

void EventHelperTest::showDialog() {
    using Event = QVDialogEvent;
    // Not one of the named types, to see what the dialog does with such a value.
    constexpr int32_t kUnknownType = 3;
    constexpr int32_t kTypes[] = {Event::LeftPortrait, Event::RightPortrait, Event::NpcSpeaks,
                                  Event::NpcAsks,      Event::Narration,     kUnknownType};
    constexpr int32_t kOwnPortrait = 1;
    const int number = dialogCount++;
    // The count starts at 1, so the first dialog is a RightPortrait. Number 5 gives the unknown
    // type, number 6 gives 6 % 6 = 0, a LeftPortrait, and number 7 starts the round again.
    const int32_t type = kTypes[static_cast<size_t>(number) % std::size(kTypes)];
    // The two portrait types get the number 1 as their figure, the rest get kFigure.
    const bool hasPortrait = type == Event::LeftPortrait || type == Event::RightPortrait;
    TAVGameEventHelper::showDialog(getDisplayLayer(), type, hasPortrait ? kOwnPortrait : kFigure,
                                   formatted("NPC_%d", number), formatted("message %d", number),
                                   formatted("reply %d", number), call(&EventHelperTest::nextDialog),
                                   call(&EventHelperTest::dialogClosed));
}

// Numbers the speaker, the message and the reply alike, so that a mix-up would show. The third
// basic dialog has "NPC_3", "message 3" and "reply 3".
void EventHelperTest::showBasic() {
    const int number = basicCount++;
    TAVGameEventHelper::showBasicDialog(getDisplayLayer(), formatted("NPC_%d", number),
                                        formatted("message %d", number), formatted("reply %d", number),
                                        call(&EventHelperTest::dialogSelected),
                                        call(&EventHelperTest::dialogClosed));
}

void EventHelperTest::showMugshot() {
    constexpr bool kAsSprite = true;
    TAVGameEventHelper::showMugshotDialog(getDisplayLayer(), kAsSprite, kFigure, "小满", "hello",
                                          PanelMugshotDialog::Right, call(&EventHelperTest::dialogSelected));
}

void EventHelperTest::showBlack() {
    TAVGameEventHelper::showBlackScreen(getDisplayLayer(), "Welcome to TAV!",
                                        call(&EventHelperTest::dialogSelected));
}

void EventHelperTest::dialogSelected() {
    engine::log("dialogSelected!");
}

void EventHelperTest::dialogClosed() {
    engine::log("dialogClosed");
}

// A reply moves on by opening a whole new dialog, with the next number and type.
void EventHelperTest::nextDialog() {
    showDialog();
}

// Drops the node and the pointer that a NodeCall passes, as the callbacks take no arguments. The
// lambda uses this scene, so it must not be called after the scene is gone.
engine::NodeCall EventHelperTest::call(void (EventHelperTest::*callback)()) {
    return {this, [this, callback](engine::Node*, void*) { (this->*callback)(); }};
}
