/*
 * Carries one animation id from the list to the row that shows it, and to the popup that plays it
 * after a touch.
 */
#pragma once

#include "game/view/list/ViewCellData.h"
#include "game/view/mission/PanelMissionAniList.h"

/// A page of the story in a list.
class PanelMissionAniListData : public ViewCellData<PanelMissionAniList> {
public:
    explicit PanelMissionAniListData(int animationID) : m_animationID(animationID) {}

    int getAniID() const { return m_animationID; }

private:
    void fill(PanelMissionAniList* view) override { view->setData(m_animationID); }

    int m_animationID;
};
