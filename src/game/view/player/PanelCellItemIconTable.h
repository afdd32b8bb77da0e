#pragma once

#include "game/view/item/PanelItemIcon.h"
#include "game/view/list/ItemCellData.h"
#include "game/view/list/ListLayer.h"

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

/// The bag as a grid of icons, six in a row.
class PanelCellItemIconTable : public ListLayer<PanelCellItemIconData> {
public:
    PanelCellItemIconTable() : ListLayer(6) {}

    /// From the first one on. Null is an empty slot.
    void updateCellItemIconList(const std::vector<TAVPlayerItem*>& items) {
        showRecords(items, NullRecord::IsARow);
    }

    // How far the grid has moved on from its first row, so that the same rows show when the bag has grown
    engine::Point getTableContentOffset() const { return {0, wayFromTheTop()}; }
    void setTableContentOffset(const engine::Point& offset) { scrollTo(offset.y); }
    void resetTableContentOffset() { setTableContentOffset({}); }
};
