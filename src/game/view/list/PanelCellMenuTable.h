#pragma once

#include <string>
#include <vector>

#include "game/view/list/ListLayer.h"

class PanelCellMenuData;

/// The texts of a menu, in one column or more.
class PanelCellMenuTable : public ListLayer<PanelCellMenuData> {
public:
    explicit PanelCellMenuTable(int columns = 1) : ListLayer(columns) {}

    void updateMenuList(const std::vector<std::string>& menu);
    /// With several columns, once more when the menu has come on stage: only filled rows know their size.
    void reloadData() override { reloadFromTheTop(); }
};
