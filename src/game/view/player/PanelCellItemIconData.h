#pragma once

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/item/PanelItemIcon.h"
#include "game/view/list/ViewCellData.h"

/// A slot of the bag in the grid, with an item or empty.
class PanelCellItemIconData : public ViewCellData<PanelItemIcon> {
public:
    explicit PanelCellItemIconData(TAVPlayerItem* item) : m_item(item) {}

    TAVPlayerItem* getPlayerItem() const { return m_item; }

    void setHighlighted(bool isHighlighted) {
        if (getCellNode()) getCellNode()->setSelected(isHighlighted);
    }

private:
    void fill(PanelItemIcon* icon) override {
        constexpr bool kShowCount = true;
        icon->setIconView(m_item, kShowCount);
    }

    engine::Ref<TAVPlayerItem> m_item;
};
