/*
 * Holds a reference to one bag item, which stays alive with the row data, and passes it to the
 * row's view in fill.
 */
#pragma once

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/trade/PanelCellSmallItem.h"

/// A bag item in a list of low rows.
class PanelCellSmallItemData : public ViewCellData<PanelCellSmallItem> {
public:
    explicit PanelCellSmallItemData(TAVPlayerItem* item) : m_item(item) {}

    TAVPlayerItem* getPlayerItem() const { return m_item; }

private:
    void fill(PanelCellSmallItem* view) override { view->setCellSmallItem(m_item); }

    engine::Ref<TAVPlayerItem> m_item;
};
