/*
 * Builds the popup of the day's schedule and passes the server's answers on to its pages. The
 * constructor creates three pages, then initContent gathers missions and dungeons, adds the four
 * tabs and may open the one with the dungeons. TargetView asks for its own data, while the events
 * are requested here when their tab is pressed. A press on a mission comes back through
 * cellSelected.
 */
#include "game/view/schedule/ScheduleView.h"

#include <algorithm>

#include "game/data/world/TAVDungeon.h"
#include "game/net/requests/ScheduleRequests.h"
#include "game/view/dungeon/PanelDungeonBase.h"
#include "game/view/mission/TAVMissionInfoPopupView.h"
#include "game/view/schedule/PanelActivity.h"
#include "game/view/schedule/PanelCellMission.h"
#include "game/view/schedule/TargetView.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/CWorld.h"
#include "game/world/mission/MissionDungeons.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/mission/TAVMissionSchedule.h"
#include "platform/engine/draw/Sprite.h"

ScheduleView* ScheduleView::create() {
    return engine::createWithInit<ScheduleView>();
}

// The pages are made in the initializer list because initContent, called at the end, already hands
// them to the tabs.
ScheduleView::ScheduleView()
    : TAVBasePopupView(PopupType::Large, HAS_TAB),
      m_activityPage(PanelActivity::createView()),
      m_dungeonPage(PanelDungeonBase::createView()),
      m_targetPage(TargetView::create()) {
    Node::setTag(TAG);
    setTitle("日程");
    initContent();
}

// The header only forward-declares the page classes. Here, where their headers are included, the
// Ref members can be destroyed with the full types known.
ScheduleView::~ScheduleView() = default;

void ScheduleView::initContent() {
    const std::vector<int32_t> missions = TAVMissionSchedule::instance()->getMissionIDs();
    TableRows<TAVDungeon> dungeons;
    CWorld::instance()->getScheduleDungeonList(dungeons);
    // Sorting comes before initDungeonList, so that the page receives the dungeons in their final
    // order.
    std::ranges::sort(dungeons, MissionDungeons::sortDungeonByLevelAndMission);
    if (m_dungeonPage) m_dungeonPage->initDungeonList(dungeons, PanelDungeonBase::Elsewhere);

    TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    tabs->setTabListener(this);
    // The order of these calls must match the enum Tab, since openDungeons and onTabPressed
    // address the tabs by those numbers.
    tabs->addTabPage("目标", m_targetPage);
    tabs->addTabPage("任务", createMissionList(missions));
    tabs->addTabPage("副本 ", m_dungeonPage);
    tabs->addTabPage("活动", m_activityPage);
    // Comes after the tabs are added, because openDungeons selects one of them by its index.
    if (MissionDungeons::hasMissionDungeon(dungeons, missions)) openDungeons();
}

engine::Node* ScheduleView::createMissionList(const std::vector<int32_t>& missions) {
    // Passing this as the listener is what leads a press on a row to cellSelected.
    auto* list = createList<PanelCellMissionTable>(*getContentLayer(), this);
    list->updateMissionList(missions);
    return list;
}

/// One of the missions leads to a dungeon: opens the tab of the dungeons, and marks it.
void ScheduleView::openDungeons() {
    constexpr int kToTheTabsEnd = 40;
    getFrame()->getTabContainer()->showTabByIndex(Dungeons);
    engine::Sprite* mark = getFrame()->getFlash(2);
    if (!mark) return;
    mark->setVisible(true);
    // The shift starts from the current position, so a second call would move the mark again;
    // initContent calls this once. The cast drops the fraction: 100.7 becomes 140.
    mark->setX(static_cast<float>(static_cast<int>(mark->x()) + kToTheTabsEnd));
}

// ---- Answers of the server

void ScheduleView::onTabPressed(int index) {
    // The flag is set by the answer, not by the request, so each press before the answer arrives
    // sends another request.
    if (index == Activities && !m_hasActivities) ScheduleRequests::sendBrowseActivity();
}

void ScheduleView::refreshActivity(const std::vector<engine::Ref<TAVActivity>>& activities) {
    if (m_activityPage) m_activityPage->refreshViewByActivityList(activities);
    // An empty list counts as an answer too, and ends the requests from onTabPressed.
    m_hasActivities = true;
}

void ScheduleView::refreshDailyTarget(const std::vector<engine::Ref<TAVDailyTarget>>& targets) {
    m_targetPage->refreshListView(targets);
}

void ScheduleView::onGetTargetReward(int targetID) {
    m_targetPage->onGetTargetReward(targetID);
}

void ScheduleView::refreshDungeon() {
    if (m_dungeonPage) m_dungeonPage->refreshView();
}

// ---- Missions

void ScheduleView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* row = dynamic_cast<PanelCellMissionData*>(data);
    // The cast gives null for a row of another kind as well as for null data. Ids below 1 name no
    // mission and are ignored.
    if (!row || row->getMissionID() < 1) return;
    const TAVMissionManager* missions = TAVMissionManager::instance();
    TAVMissionInfoPopupView* popup = TAVMissionInfoPopupView::create();
    if (!popup) return;
    popup->setMission(missions->getMission(row->getMissionID()), 0,
                      missions->getPlayerMissionStatus(row->getMissionID()));
    popup->setMode(MissionViewMode::Details);
    addChild(popup);
}
