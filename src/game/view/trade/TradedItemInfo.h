#pragma once

#include "game/view/PanelBase.h"

class TAVItem;

/// What the trade house tells about a thing, on sale or about to be.
class TradedItemInfo : public PanelBase {
protected:
    /// So many pieces, which have been improved up to this level.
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
