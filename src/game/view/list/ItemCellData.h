#pragma once

#include <cstdint>
#include <utility>

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/list/ViewCellData.h"

/// The data of a row that shows something out of the bag, or a free slot.
template <class View>
class ItemCellData : public ViewCellData<View> {
public:
    explicit ItemCellData(TAVPlayerItem* item) : m_item(item) {}

    TAVPlayerItem* getPlayerItem() const { return m_item; }  ///< Null in a free slot.
    /// Two stacks of a kind are two things. Free slots are all alike.
    std::pair<int16_t, int32_t> getID() const {
        return m_item ? std::pair(m_item->slotPos, m_item->itemID) : std::pair<int16_t, int32_t>();
    }

private:
    engine::Ref<TAVPlayerItem> m_item;
};
