#pragma once

#include "game/view/list/ItemCellData.h"
#include "game/view/list/PanelCellItem.h"

/// A bag item in a list.
class PanelCellPlayerItemData : public ItemCellData<PanelCellItem> {
public:
    using ItemCellData::ItemCellData;

    // The list's owner shows which row is selected.
    void enable() override {}
    void disable() override {}

private:
    void fill(PanelCellItem* view) override { view->setPlayerItem(getPlayerItem()); }
};
