/*
 * Joins three parts of the event list: the row view, the data behind a row, and the list that
 * turns activities into rows. The data owns the activity and writes it into a view through fill.
 */
#pragma once

#include "game/data/world/TAVActivity.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of events.
class PanelCellActivity : public LayoutView<PanelCellActivity> {
public:
    static constexpr const char* LAYOUT = "cellActivity";
    static constexpr engine::Size ROW_SIZE{386, 70};
    static const LayoutBindings<PanelCellActivity> s_bindings;

    void setActivity(const TAVActivity* activity);
    void setHighlighted(bool isHighlighted);

private:
    /// The list tells the window. Without this handler the button wouldn't show that it is touched.
    void onActivityPressed() {}

    // Weak references: they don't keep the controls alive.
    engine::Weak<engine::Button> m_button;
    engine::Weak<engine::Label> m_date;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_name;
};

class PanelCellActivityData : public ViewCellData<PanelCellActivity> {
public:
    explicit PanelCellActivityData(TAVActivity* activity) : m_activity(activity) {}

    TAVActivity* getActivity() const { return m_activity; }
    // Needs an activity; the list below leaves null records out, so its rows have one.
    int32_t getID() const { return m_activity->id; }

private:
    void fill(PanelCellActivity* view) override { view->setActivity(m_activity); }

    // A counted reference, so the activity outlives the list it came from while the row's data
    // exists.
    engine::Ref<TAVActivity> m_activity;
};

class PanelCellActivityTable : public ListLayer<PanelCellActivityData> {
public:
    void updateCellActivityList(const std::vector<engine::Ref<TAVActivity>>& activities) {
        // Null entries get no row, so a row's index can be lower than its index in activities: in
        // {A, null, B}, B becomes row 1.
        showRecords(activities, NullRecord::IsLeftOut);
    }
};
