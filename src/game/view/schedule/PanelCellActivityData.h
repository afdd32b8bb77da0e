/*
 * Holds one activity for a row of the event list and fills the row's view from it.
 */
#pragma once

#include "game/data/world/TAVActivity.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/schedule/PanelCellActivity.h"

/// An event in the list of all.
class PanelCellActivityData : public ViewCellData<PanelCellActivity> {
public:
    explicit PanelCellActivityData(TAVActivity* activity) : m_activity(activity) {}

    TAVActivity* getActivity() const { return m_activity; }
    // Reads through the pointer unchecked, so the data must be created with an activity.
    int32_t getID() const { return m_activity->id; }

private:
    void fill(PanelCellActivity* view) override { view->setActivity(m_activity); }

    engine::Ref<TAVActivity> m_activity;
};
