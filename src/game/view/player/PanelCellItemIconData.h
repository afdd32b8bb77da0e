#pragma once

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/item/PanelItemIcon.h"
#include "game/view/list/ViewCellData.h"

/// A slot of the bag in the grid, with an item or empty.
class PanelCellItemIconData : public ViewCellData<PanelItemIcon> {
public:
    explicit PanelCellItemIconData(TAVPlayerItem* item) : m_item(item) {}

    TAVPlayerItem* getPlayerItem() const { return m_item; }

private:
    void fill(PanelItemIcon* icon) override {
        constexpr int kNone = -1;
        constexpr bool kShowCount = true;
        if (m_item) {
            icon->setIconView(m_item->itemID, m_item->slotPos, m_item->itemCount, kShowCount);
        } else {
            icon->setIconView(kNone, kNone, 0, kShowCount);
        }
    }

    engine::Ref<TAVPlayerItem> m_item;
};
