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

    // Answers of the server
    void refreshActivity(const std::vector<engine::Ref<TAVActivity>>& activities);
    void refreshDailyTarget(const std::vector<engine::Ref<TAVDailyTarget>>& targets);
    void onGetTargetReward(int targetID);
    void refreshDungeon();
    void onDungeonsChanged() override { refreshDungeon(); }

    /// The first press on the tab of the events asks the server for them.
    void onTabPressed(int index) override;
    /// Shows details of the selected mission.
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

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
