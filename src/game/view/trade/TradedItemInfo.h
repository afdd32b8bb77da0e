#pragma once

#include "game/view/PanelBase.h"

class TAVItem;

/// The base of the views with details of an item that is for sale, or that the player wants to sell.
class TradedItemInfo : public PanelBase {
protected:
    /// `improvement` is the level that the blacksmith has improved the item to.
    void showItem(const TAVItem& item, int count, int improvement);

    engine::Weak<engine::Layer> m_iconLayer;
    engine::Weak<engine::Layer> m_equipinfoLayer;
    engine::Weak<engine::Label> m_nameLabel;
    engine::Weak<engine::Label> m_levelLabel;
    engine::Weak<engine::Label> m_itemType;
    engine::Weak<engine::Label> m_itemInfo;
    engine::Weak<engine::Label> m_attrInfo;
    engine::Weak<engine::Label> m_intensifyAttr;
};
