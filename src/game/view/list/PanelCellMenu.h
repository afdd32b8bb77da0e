#pragma once

#include <string>
#include <utility>
#include <vector>

#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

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

class PanelCellMenuData : public ViewCellData<PanelCellMenu> {
public:
    PanelCellMenuData(std::string menu, int columns) : m_menu(std::move(menu)), m_columns(columns) {}

    const std::string& getMenu() const { return m_menu; }

    /// The size of the row's view, once there is one.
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

class PanelCellMenuTable : public ListLayer<PanelCellMenuData> {
public:
    explicit PanelCellMenuTable(int columns = 1) : ListLayer(columns) {}

    void updateMenuList(const std::vector<std::string>& menu) {
        showRecords(menu, NullRecord::IsARow, columns());
    }
    /// Called again when the menu has opened, as a row knows its size only when it has a view.
    void reloadData() override { reloadFromTheTop(); }
};
