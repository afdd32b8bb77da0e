#pragma once

#include "game/view/LayoutView.h"

class TAVPlayerItem;

/// A low row of a list of bag items.
class PanelCellSmallItem : public LayoutView<PanelCellSmallItem> {
public:
    static constexpr const char* LAYOUT = "cellSmallItem";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellSmallItem> s_bindings;

    void setCellSmallItem(const TAVPlayerItem* item);

private:
    engine::Weak<engine::Sprite> m_itemBg;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Label> m_itemType;
};
