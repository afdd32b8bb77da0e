#pragma once

#include "game/view/item/PanelItemIcon.h"
#include "game/view/list/ItemCellData.h"
#include "game/view/list/ListLayer.h"

/// A slot of the bag, with an item or empty. Its view is an icon that other windows show, too.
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

/// The bag as a grid of icons, six in a row.
class PanelCellItemIconTable : public ListLayer<PanelCellItemIconData> {
public:
    PanelCellItemIconTable() : ListLayer(6) {}

    void updateCellItemIconList(const std::vector<TAVPlayerItem*>& items) {
        showRecords(items, NullRecord::IsARow);
    }

    // How far the last row is above the lower edge of the grid
    engine::Point getTableContentOffset() const { return {0, getOffset()}; }
    void setTableContentOffset(const engine::Point& offset) { setOffset(offset.y); }
    void resetTableContentOffset() { scrollTo(0); }  ///< Shows the first row.
};
