#pragma once

#include "game/data/world/TAVActivity.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the events.
class PanelCellActivity : public LayoutView<PanelCellActivity> {
public:
    static constexpr const char* LAYOUT = "cellActivity";
    static constexpr engine::Size ROW_SIZE{386, 70};
    static const LayoutBindings<PanelCellActivity> s_bindings;

    void setActivity(const TAVActivity* activity);
    void setHighlighted(bool isHighlighted);

private:
    void onActivityPressed() {}  // a touch on the row selects it

    engine::Weak<engine::Button> m_button;
    engine::Weak<engine::Label> m_date;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_name;
};

/// An event in the list of all.
class PanelCellActivityData : public ViewCellData<PanelCellActivity> {
public:
    explicit PanelCellActivityData(TAVActivity* activity) : m_activity(activity) {}

    TAVActivity* getActivity() const { return m_activity; }
    int32_t getID() const { return m_activity->id; }

private:
    void fill(PanelCellActivity* view) override { view->setActivity(m_activity); }

    engine::Ref<TAVActivity> m_activity;
};

/// The events of these days, one below the other.
class PanelCellActivityTable : public ListLayer<PanelCellActivityData> {
public:
    void updateCellActivityList(const std::vector<engine::Ref<TAVActivity>>& activities) {
        showRecords(activities, NullRecord::IsLeftOut);
    }
};
