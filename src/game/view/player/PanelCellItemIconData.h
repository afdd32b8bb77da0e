#pragma once

#include "game/view/item/PanelItemIcon.h"
#include "game/view/list/ItemCellData.h"

/// A slot of the bag in the grid, with an item or empty.
class PanelCellItemIconData : public ItemCellData<PanelItemIcon> {
public:
    using ItemCellData::ItemCellData;

    void setHighlighted(bool isHighlighted) {
        if (getCellNode()) getCellNode()->setSelected(isHighlighted);
    }

private:
    void fill(PanelItemIcon* icon) override {
        constexpr bool kShowCount = true;
        icon->setIconView(getPlayerItem(), kShowCount);
    }
};
