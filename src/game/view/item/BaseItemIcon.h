#pragma once

#include "game/view/PanelBase.h"

/// The base of all item icons. It shows the item's picture, a frame for the item's quality, and the number of
/// items.
class BaseItemIcon : public PanelBase {
public:
    void setHasItem(bool hasItem);  ///< Without an item, the icon is empty.
    void setIconGray(bool gray);    ///< Makes the icon pale, for items that the player can't have.
    void reShowItemCount(int count);

protected:
    void showItem(int itemId, int count, bool showCount);

    engine::Weak<engine::Sprite> m_itemBG;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Label> m_itemCount;
};
