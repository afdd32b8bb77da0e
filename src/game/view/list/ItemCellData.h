#pragma once

#include <cstdint>
#include <tuple>

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/list/ViewCellData.h"

/// The data of a row that shows a bag item, or a free slot.
template <class View>
class ItemCellData : public ViewCellData<View> {
public:
    explicit ItemCellData(TAVPlayerItem* item) : m_item(item) {}

    TAVPlayerItem* getPlayerItem() const { return m_item; }  ///< Null in a free slot.
    void setPlayerItem(TAVPlayerItem* item) { m_item = item; }
    /// Differs between two stacks of the same item, and between two formulas for it. Free slots are all
    /// alike.
    static std::tuple<int16_t, int32_t, int32_t> idOf(const TAVPlayerItem* item) {
        if (!item) return {};
        return {item->slotPos, item->itemID, item->formulaID};
    }
    auto getID() const { return idOf(m_item); }

private:
    engine::Ref<TAVPlayerItem> m_item;
};
