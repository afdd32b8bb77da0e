#pragma once

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/list/PanelCellItemHalf.h"
#include "game/view/list/ViewCellData.h"

/// An item in a list of two columns. Whoever fills the list keeps the items.
class PanelCellItemHalfData : public ViewCellData<PanelCellItemHalf> {
public:
    /// With tips, a mark shows what can be forged.
    explicit PanelCellItemHalfData(TAVPlayerItem* item, bool tips = false) : m_item(item), m_tips(tips) {}

    TAVPlayerItem* getPlayerItem() const { return m_item; }
    void setTips(bool tips) { m_tips = tips; }

private:
    void fill(PanelCellItemHalf* view) override { view->setPlayerItem(m_item, m_tips); }

    engine::Weak<TAVPlayerItem> m_item;
    bool m_tips;
};
