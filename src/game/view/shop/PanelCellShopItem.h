#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Button;
class Label;
class Sprite;
}  // namespace engine
class TAVShopItem;

/// An offer in a list of two columns.
class PanelCellShopItem : public LayoutView<PanelCellShopItem> {
public:
    static constexpr const char* LAYOUT = "cellShopItemHalf";
    static constexpr engine::Size ROW_SIZE{220, 68};
    static const LayoutBindings<PanelCellShopItem> s_bindings;

    void setShopItem(const TAVShopItem* offer);
    void setHighlighted(bool highlighted);  ///< As the selected one.

private:
    void onItemPressed() {}  // the list tells its owner; with this the button shows that it is touched
    bool showPrice(const TAVShopItem& offer);  ///< False when the money has no picture: the row ends there.
    void showBadge(uint8_t badge);

    engine::Weak<engine::Button> m_button;
    engine::Weak<engine::Layer> m_iconLayer;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Label> m_itemType;
    engine::Weak<engine::Label> m_moneyLabel;
    engine::Weak<engine::Sprite> m_moneyIcon;
    engine::Weak<engine::Sprite> m_tagIcon;
};
