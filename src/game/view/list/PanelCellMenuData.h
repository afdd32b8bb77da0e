#pragma once

#include <string>
#include <utility>

#include "game/view/list/PanelCellMenu.h"
#include "game/view/list/ViewCellData.h"

/// A text to choose from a menu.
class PanelCellMenuData : public ViewCellData<PanelCellMenu> {
public:
    PanelCellMenuData(std::string menu, int columns) : m_menu(std::move(menu)), m_columns(columns) {}

    const std::string& getMenu() const { return m_menu; }

    /// As large as its view, once there is one.
    engine::Size getCellSize() override {
        return getCellNode() ? getCellNode()->contentSize() : PanelCellMenu::ROW_SIZE;
    }

private:
    PanelCellMenu* createCellNode() override {
        return m_columns == 1 ? PanelCellMenu::createView() : PanelCellMenu::createHalfCellView();
    }
    void fill(PanelCellMenu* view) override { view->setMenu(m_menu); }

    std::string m_menu;
    int m_columns;
};
