/*
 * Turns animation ids into rows of a list. The table makes a data object for each id, and that
 * object writes its id into a row view when the list asks it to fill one. The id stays in the data
 * object, so a touch can be traced back to its animation without the view.
 */
#pragma once

#include <vector>

#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of pages of the story. A touch plays the page as an animation.
class PanelMissionAniList : public LayoutView<PanelMissionAniList> {
public:
    // The layout has to contain the names in s_bindings.
    static constexpr const char* LAYOUT = "cellPlayerList";
    static constexpr engine::Size ROW_SIZE{390, 80};
    static const LayoutBindings<PanelMissionAniList> s_bindings;

    void setData(int animationID);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_job;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_name;
};

class PanelMissionAniListData : public ViewCellData<PanelMissionAniList> {
public:
    explicit PanelMissionAniListData(int animationID) : m_animationID(animationID) {}

    // TAVMissionAniPopupView builds the name of the animation file from it.
    int getAniID() const { return m_animationID; }

private:
    // The view keeps no id, so it can be filled again for another row.
    void fill(PanelMissionAniList* view) override { view->setData(m_animationID); }

    int m_animationID;
};

class PanelCellMissionAniListTable : public ListLayer<PanelMissionAniListData> {
public:
    void updateCellMissionAniList(const std::vector<int>& animationIDs) {
        showRecords(animationIDs, NullRecord::IsARow);
    }
};
