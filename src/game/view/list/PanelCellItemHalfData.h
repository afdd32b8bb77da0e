#pragma once

#include "game/view/list/ItemCellData.h"
#include "game/view/list/PanelCellItemHalf.h"

/// An item in a list of two columns.
class PanelCellItemHalfData : public ItemCellData<PanelCellItemHalf> {
public:
    /// With tips, a mark shows what can be forged.
    explicit PanelCellItemHalfData(TAVPlayerItem* item, bool tips = false)
        : ItemCellData(item), m_tips(tips) {}

    void setTips(bool tips) { m_tips = tips; }

private:
    void fill(PanelCellItemHalf* view) override { view->setPlayerItem(getPlayerItem(), m_tips); }

    bool m_tips;
};
