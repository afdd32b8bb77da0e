#pragma once

#include "game/view/LayoutView.h"

class TAVActivity;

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
