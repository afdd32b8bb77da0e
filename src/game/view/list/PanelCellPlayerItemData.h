#pragma once

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/list/PanelCellItem.h"
#include "game/view/list/ViewCellData.h"

/// A bag item in a list.
class PanelCellPlayerItemData : public ViewCellData<PanelCellItem> {
public:
    explicit PanelCellPlayerItemData(TAVPlayerItem* item) : m_item(item) {}

    TAVPlayerItem* getPlayerItem() const { return m_item; }
    void setPlayerItem(TAVPlayerItem* item) { m_item = item; }

    // The list's owner shows which row is selected.
    void enable() override {}
    void disable() override {}

private:
    void fill(PanelCellItem* view) override { view->setPlayerItem(m_item); }

    engine::Ref<TAVPlayerItem> m_item;
};
