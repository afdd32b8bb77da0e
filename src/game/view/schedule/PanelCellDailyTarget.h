/*
 * Declares the row, the data object behind it and the list for the day's targets. updateCellList
 * hands the records to the list, each PanelDailyTargetData holds one target, and its fill passes
 * that target to the row's setData. The row itself keeps only the target's id.
 */
#pragma once

#include "game/data/world/TAVDailyTarget.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of the day's targets. It shows how far the player is, and his reward.
class PanelCellDailyTarget : public LayoutView<PanelCellDailyTarget> {
public:
    static constexpr const char* LAYOUT = "cellDailyTarget";
    static constexpr engine::Size ROW_SIZE{382, 70};
    static const LayoutBindings<PanelCellDailyTarget> s_bindings;

    void setData(const TAVDailyTarget* target);

private:
    void onGetRewardPressed();

    // Stays 0 until setData gets a target. A null target leaves the id of the one before.
    int m_targetID = 0;
    engine::Weak<engine::Button> m_background;
    engine::Weak<engine::Label> m_targetName;
    engine::Weak<engine::Sprite> m_targetIcon;
    engine::Weak<engine::Button> m_get;
    engine::Weak<engine::Sprite> m_taken;
    engine::Weak<engine::Layer> m_info;
    engine::Weak<engine::Label> m_rewardExp;
    engine::Weak<engine::Label> m_rewardItem;
};

class PanelDailyTargetData : public ViewCellData<PanelCellDailyTarget> {
public:
    explicit PanelDailyTargetData(TAVDailyTarget* target) : m_target(target) {}

    /// Only the row's button does something.
    void onCellTouched(unsigned index) override { engine::log("onCellTouched %d", index); }

private:
    void fill(PanelCellDailyTarget* view) override { view->setData(m_target); }

    engine::Ref<TAVDailyTarget> m_target;
};

class PanelDailyTargetTable : public ListLayer<PanelDailyTargetData> {
public:
    void updateCellList(const std::vector<engine::Ref<TAVDailyTarget>>& targets) {
        // Null entries in targets are to get no row, as setData could show nothing for them.
        showRecords(targets, NullRecord::IsLeftOut);
    }
};
