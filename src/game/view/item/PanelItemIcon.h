#pragma once

#include <cstdint>

#include "game/view/LayoutView.h"
#include "game/view/item/BaseItemIcon.h"

class TAVPlayerItem;

/// An item in the bag, or one that the player wears, as an icon of 64 x 64 points. The icon takes no touches:
/// its list or its parent handles them.
class PanelItemIcon : public LayoutView<PanelItemIcon, BaseItemIcon> {
public:
    static constexpr const char* LAYOUT = "itemIcon";
    static constexpr engine::Size ROW_SIZE{64, 75};  ///< In the grid of the bag.
    static const LayoutBindings<PanelItemIcon> s_bindings;

    /// The icon is empty when `itemId` is below 1 or `slotPos` below 0.
    void setIconView(int itemId, int slotPos, int count, bool showCount);
    void setIconView(const TAVPlayerItem* item, bool showCount);  ///< Null makes the icon empty.
    void setSelected(bool selected);

    int32_t getItemID() const { return m_itemID; }
    int16_t getSlotPos() const { return m_slotPos; }

private:
    engine::Weak<engine::Sprite> m_selectedSprite;
    int32_t m_itemID = -1;
    int16_t m_slotPos = -1;
};
