#pragma once

#include "game/view/PanelBase.h"

class TAVItem;

/// The upper part of all cards about an item. It shows the item's picture, name and kind, the level that a
/// player needs for it, and whether it can be traded.
class BaseItemInfo : public PanelBase {
public:
    void refreshIcon(const TAVItem* item);  ///< Null stands for no item.

protected:
    void showHead(const TAVItem* item, bool isTradable);

    engine::Weak<engine::Sprite> m_itemBg;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Label> m_itemType;
    engine::Weak<engine::Label> m_itemReq;
    engine::Weak<engine::Label> m_itemBind;
};
