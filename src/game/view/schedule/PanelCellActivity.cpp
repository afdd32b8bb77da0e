/*
 * Writes one event into a row: name, level and date. The row copies the texts into its labels and
 * keeps no pointer to the event.
 */
#include "game/view/schedule/PanelCellActivity.h"

#include "game/data/world/TAVActivity.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellActivity> PanelCellActivity::s_bindings = {
    member("activityBut", &PanelCellActivity::m_button),
    member("activityDate", &PanelCellActivity::m_date),
    member("activityLevel", &PanelCellActivity::m_level),
    member("activityName", &PanelCellActivity::m_name),
    handler("onActivityPressed", &PanelCellActivity::onActivityPressed),
};

void PanelCellActivity::setActivity(const TAVActivity* activity) {
    // Null leaves the row's former texts in place.
    if (!activity) return;
    setText(m_name, activity->name);
    // Level 30 is shown as "LV 30".
    setText(m_level, engine::formatted("LV %d", activity->level));
    setText(m_date, activity->date);
}

void PanelCellActivity::setHighlighted(bool isHighlighted) {
    // The row's highlight is that of its button, so there is no separate picture for it.
    if (m_button) m_button->setHighlighted(isHighlighted);
}
