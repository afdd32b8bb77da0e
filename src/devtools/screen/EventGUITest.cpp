/*
 * Shows story dialogs and mission windows with fixed sample texts. Free helper functions prepare a
 * view that the menu has opened, while the private methods cover what needs the screen itself: a
 * chain of portraits that goes on with each touch, and a mission popup built around its own
 * content panel. The callbacks only write to the log, apart from the touch handler, which also
 * opens the next dialog. Two mission entries set up the mock world themselves, because they look
 * up a real mission by id.
 */
#include "devtools/screen/EventGUITest.h"

#include <iterator>

#include "devtools/mock/TAVMock.h"
#include "game/TAVSetup.h"
#include "game/view/mission/PanelMissionInfo.h"
#include "game/view/mission/PanelMissionRewardInfo.h"
#include "game/view/mission/TAVMissionInfoPopupView.h"
#include "game/view/story/PanelBasicDialog.h"
#include "game/view/story/PanelBlackDialog.h"
#include "game/view/story/PanelMugshotDialog.h"
#include "game/view/story/TAVBasicDialogPopupView.h"
#include "game/world/mission/TAVMissionManager.h"

namespace {

constexpr const char* kSpeaker = "测试名字 ";
constexpr int32_t kPortrait = 25;

/// Each call shows the next portrait, first on the left, then on the right. A new scene goes on where the
/// last one has stopped.
void showNextPortrait(PanelMugshotDialog* dialog) {
    constexpr int32_t kPortraits[] = {0, 2, 3, 4, 5, 6, 7, 8, 9, 21, 22, 23, 24, 25, 26, 27};
    // Being static, the counter belongs to the program and not to a dialog or a screen. It counts
    // calls, not portraits, as each portrait takes two calls.
    static size_t shown = 0;
    const auto side = shown % 2 == 0 ? PanelMugshotDialog::Left : PanelMugshotDialog::Right;
    // Division and remainder run from left to right, so the counter is halved first and then
    // wrapped to the 16 portraits. Calls 0 and 1 show portrait 0 on the left and on the right,
    // call 2 shows portrait 2 on the left, and call 32 starts again with portrait 0.
    dialog->setMugshot(kSpeaker, "测试内容 ", kPortraits[shown / 2 % std::size(kPortraits)], side);
    shown++;
}

void showPortrait(PanelMugshotDialog* dialog) {
    dialog->setMugshot(kSpeaker, "测试内容 ", kPortrait, PanelMugshotDialog::Left);
}

void showFigure(PanelMugshotDialog* dialog) {
    constexpr int32_t kFigure = 10001;
    dialog->setSprite(kSpeaker, "测试内容 ", kFigure);
}

void showNarration(PanelBlackDialog* dialog) {
    dialog->setMessage(
        "9月19日是中秋节，在此先预祝大家中秋节快乐~~\n公司每年都会为大家准备一份小小的礼物预祝佳节 ");
}

void showReply(TAVBasicDialogPopupView* popup) {
    popup->setNPCName("我是一個測試NPC ");
    popup->setMessage("Testing message!! ");
    popup->setReplyMessage("这就是我的回复!!! ");
}

// Fills the popup with six options, numbered 0 to 5, to see how it copes with a long list. The
// view type is set to Choice before the options are given.
void showManyOptions(TAVBasicDialogPopupView* popup) {
    constexpr int kOptions = 6;
    TAVChoiceMenuParam options;
    for (int i = 0; i < kOptions; i++) options.push_back({i, engine::formatted("好句 x %d", i)});
    popup->setNPCName("王维");
    popup->setMessage("空山不見人，但聞人語響。\n返影入深林，复照青苔上。  ");
    popup->setViewType(PanelBasicDialog::Choice);
    popup->setOptions(options);
    popup->setOnOptionAction({popup, [](engine::Node*, void* selection) {
                                  engine::log("BasicDialogAction is received");
                                  // The selection arrives as an untyped pointer and is read as an
                                  // int, so the type must match what the popup sends. A null
                                  // selection is skipped.
                                  if (selection) engine::log("selected = %d", *static_cast<int*>(selection));
                              }});
    popup->setOnCloseAction({popup, [](engine::Node*, void*) { engine::log("closeAction is received"); }});
}

// The untyped data must point to a Choice, as the static cast checks nothing. On null, only the
// first line is logged.
void logChoice(engine::Node* /*popup*/, void* data) {
    engine::log("missionOKAction is received");
    const auto* choice = static_cast<TAVMissionInfoPopupView::Choice*>(data);
    if (!choice) return;
    engine::log("missionOKAction id=%d status=%d action=%d", choice->missionID, choice->status, choice->op);
}

// The mock world has to exist before the mission is looked up, so it is set up here each time
// instead of in the constructor. The two callers differ in the NPC, 8 or 1, and only the second
// one adds an OK action.
void showMission(TAVMissionInfoPopupView* popup, int32_t npc) {
    constexpr int32_t kMission = 647, kStatus = 0;
    TAVMock::setupWorld();
    popup->setMission(TAVMissionManager::instance()->getMission(kMission), npc, kStatus);
}

void showMissionStatus(TAVMissionInfoPopupView* popup) {
    constexpr int32_t kNpc = 8;
    showMission(popup, kNpc);
}

void showMissionToAccept(TAVMissionInfoPopupView* popup) {
    constexpr int32_t kNpc = 1;
    showMission(popup, kNpc);
    popup->setOnOkAction({popup, logChoice});
}

}  // namespace

EventGUITest::EventGUITest() {
    constexpr int kAnyLevel = -1;
    createTestMenu({
        opens<PanelMugshotDialog>("Mugshot"),
        opens<PanelMugshotDialog>("SetMugshot", showPortrait),
        opens<PanelMugshotDialog>("SetSprite", showFigure),
        opens<PanelMugshotDialog>("ChangeMugshot", showNextPortrait),
        opens<PanelMugshotDialog>("MugshotTouch",
                                  [this](PanelMugshotDialog* dialog) {
                                      dialog->setMugshot(kSpeaker, "测试Mugshot Action ", kPortrait,
                                                         PanelMugshotDialog::Left);
                                      // Starts the chain: this first dialog has a fixed portrait,
                                      // and the ones that follow take theirs from the shared
                                      // counter.
                                      showNextWhenTouched(dialog);
                                  }),
        opens<PanelBlackDialog>("Black", showNarration),
        opens<PanelBasicDialog>("Basic"),
        opens<TAVBasicDialogPopupView>("BasicPopup"),
        opens<TAVBasicDialogPopupView>("BasicSetData", showReply),
        opens<TAVBasicDialogPopupView>("BasicManyOpts", showManyOptions),
        {"MissionDialog", [this] { openSampleMission(23, MissionViewMode::Details); }},
        opens<PanelMissionInfo>("MissionDialogPanel"),
        opens<PanelMissionRewardInfo>("MissionRewardInfo",
                                      [](engine::Node* view) { view->setPosition(50, 100); }),
        {"MissionDialogEvent", [this] { openSampleMission(kAnyLevel, MissionViewMode::Ok); }},
        opens<TAVMissionInfoPopupView>("MissionDialogStatus", showMissionStatus),
        opens<TAVMissionInfoPopupView>("MissionDialogOK", showMissionToAccept),
    });
    TAVSetup::setupNPCData();
}

// The handler opens a new dialog, fills it and then calls this method on it. The chain therefore
// has no end: without that last call, the second dialog would not react to a touch. The handler
// uses the screen, so the screen must still exist when the touch comes.
void EventGUITest::showNextWhenTouched(PanelMugshotDialog* dialog) {
    dialog->setOnTouchAction({this, [this](engine::Node*, void*) {
                                  engine::log("EventGUITest::mugshotAction: i am called");
                                  open<PanelMugshotDialog>([this](PanelMugshotDialog* next) {
                                      showNextPortrait(next);
                                      showNextWhenTouched(next);
                                  });
                              }});
}

// Builds the content panel first and then wraps it in a popup. When the panel can't be created,
// nothing is opened. The callers pass level 23 with the Details mode, or -1 with the Ok mode.
void EventGUITest::openSampleMission(int level, MissionViewMode mode) {
    PanelMissionInfo* content = PanelMissionInfo::createView();
    if (!content) return;
    content->setName("NpcName");
    content->setMissionName("This is a mission");
    content->setContent("Content is ...... ");
    content->setLevelReq(level);
    content->setMode(mode);
    addChildToDisplay(engine::autoreleased(new TAVMissionInfoPopupView(content)));
}
