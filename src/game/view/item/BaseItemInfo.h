#pragma once

#include "game/view/PanelBase.h"

class TAVItem;

/// What all cards about an item have at their head: its picture in the frame of its quality, what it is
/// called and is, the level that it takes, and whether it can be traded.
class BaseItemInfo : public PanelBase {
public:
    void refreshIcon(const TAVItem* item);  ///< Null is no item.

protected:
    void showHead(const TAVItem* item, bool isTradable);

    engine::Weak<engine::Sprite> m_itemBg;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Label> m_itemType;
    engine::Weak<engine::Label> m_itemReq;
    engine::Weak<engine::Label> m_itemBind;
};
