#pragma once

#include "game/view/PanelBase.h"

/// What all icons of items share: the picture in the frame of the item's quality, and how many there are.
class BaseItemIcon : public PanelBase {
public:
    void setHasItem(bool hasItem);  ///< Without one nothing of it shows.
    void setIconGray(bool gray);    ///< Pale, for what can't be had.
    void reShowItemCount(int count);

protected:
    void showItem(int itemId, int count, bool showCount);

    engine::Weak<engine::Sprite> m_itemBG;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Label> m_itemCount;
};
