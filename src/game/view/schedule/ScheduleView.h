#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/data/tables/TableRows.h"
#include "game/view/dungeon/DungeonListener.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/TAVTabViewListener.h"

class PanelActivity;
class PanelDungeonBase;
class TAVActivity;
class TAVDailyTarget;
class TargetView;

/// What the player can do today, in four tabs: the day's targets, his missions, dungeons, and events.
class ScheduleView : public TAVBasePopupView,
                     public TAVTabViewListener,
                     public QVCellDataGroupListener,
                     public DungeonListener {
public:
    static constexpr int TAG = 10003;

    static ScheduleView* create();
    ScheduleView();
    ~ScheduleView() override;

    // What the server tells
    void refreshActivity(const std::vector<engine::Ref<TAVActivity>>& activities);
    void refreshDailyTarget(const std::vector<engine::Ref<TAVDailyTarget>>& targets);
    void onGetTargetReward(int targetID);
    void refreshDungeon();
    void onDungeonsChanged() override { refreshDungeon(); }

    void onTabPressed(int index) override;  ///< The first look at the events asks for them.
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;  ///< Tells of a mission.

private:
    enum Tab { Targets = 0, Missions = 1, Dungeons = 2, Activities = 3 };

    void initContent();
    engine::Node* createMissionList(const std::vector<int32_t>& missions);
    void openDungeons();

    bool m_hasActivities = false;
    engine::Ref<PanelActivity> m_activityPage;
    engine::Ref<PanelDungeonBase> m_dungeonPage;
    engine::Ref<TargetView> m_targetPage;
};
