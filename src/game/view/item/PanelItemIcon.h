#pragma once

#include <cstdint>

#include "game/view/LayoutView.h"
#include "game/view/item/BaseItemIcon.h"

class TAVPlayerItem;

/// What lies in a slot of the bag or is worn there, as an icon of 64 x 64 points. It takes no touches: they
/// are for the list or the place that it lies in.
class PanelItemIcon : public LayoutView<PanelItemIcon, BaseItemIcon> {
public:
    static constexpr const char* LAYOUT = "itemIcon";
    static constexpr engine::Size ROW_SIZE{64, 75};  ///< In the grid of the bag.
    static const LayoutBindings<PanelItemIcon> s_bindings;

    /// Without an item (id below 1) or a slot (below 0) nothing shows.
    void setIconView(int itemId, int slotPos, int count, bool showCount);
    void setIconView(const TAVPlayerItem* item, bool showCount);  ///< Null is an empty slot.
    void setSelected(bool selected);

    int32_t getItemID() const { return m_itemID; }
    int16_t getSlotPos() const { return m_slotPos; }

private:
    engine::Weak<engine::Sprite> m_selectedSprite;
    int32_t m_itemID = -1;
    int16_t m_slotPos = -1;
};
