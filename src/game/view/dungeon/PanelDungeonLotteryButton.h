#pragma once

#include <cstdint>

#include "game/view/LayoutView.h"

/// A card that lies face down, until it turns over and shows what the player gets.
class PanelDungeonLotteryButton : public LayoutView<PanelDungeonLotteryButton> {
public:
    static constexpr const char* LAYOUT = "dungeonLotteryButton";
    static constexpr bool ANIMATE = true;
    static const LayoutBindings<PanelDungeonLotteryButton> s_bindings;

    // Take effect with refreshView
    void setSelected(bool isSelected) { m_isSelected = isSelected; }
    void setOpened(bool isOpened) { m_isOpened = isOpened; }
    void setItem(int32_t itemID, int32_t count);

    void refreshView();
    void refreshViewNotOpened();
    void refreshViewOpened(bool animate);  ///< For an item that doesn't exist, only the count is shown.

private:
    void turnOver();

    engine::Weak<engine::Sprite> m_itemBg;
    engine::Weak<engine::Label> m_itemCount;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Sprite> m_normalImage;    // the back
    engine::Weak<engine::Sprite> m_selectedImage;  // the back of a marked card
    engine::Weak<engine::Layer> m_openedLayer;     // the face

    bool m_isSelected = false;
    bool m_isOpened = false;
    int32_t m_itemID = 0;
    int32_t m_count = 0;
};
