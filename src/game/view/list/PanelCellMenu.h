#pragma once

#include <string>

#include "game/view/LayoutView.h"

namespace engine {
class Label;
}

/// A row of a menu.
class PanelCellMenu : public LayoutView<PanelCellMenu> {
public:
    static constexpr const char* LAYOUT = "cellMenu";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellMenu> s_bindings;
    static PanelCellMenu* createHalfCellView();  ///< For menus with several columns.

    void setMenu(const std::string& text) { setText(m_menuText, text); }

    void onLoadCompleted() override;

protected:
    engine::Weak<engine::Label> m_menuText;
};
