#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Button;
class Label;
class Sprite;
}  // namespace engine
class TAVTradeGood;

/// Whose goods a list shows.
enum class TradeType {
    Browsed = 1,  ///< Those of others, with their price.
    Own = 2,      ///< With what they bring in.
};

/// A good in a list of two columns.
class PanelCellTradeGood : public LayoutView<PanelCellTradeGood> {
public:
    static constexpr const char* LAYOUT = "cellTradeGood";
    static constexpr engine::Size ROW_SIZE{220, 70};
    static const LayoutBindings<PanelCellTradeGood> s_bindings;

    void setTradeGood(const TAVTradeGood* good, TradeType type);
    /// As the selected one. The view is made anew when it comes into sight, so whoever owns the list says it
    /// again and again.
    void setHighlighted(bool highlighted);
    bool isHighlighted() const;

private:
    engine::Weak<engine::Label> m_nameLabel;
    engine::Weak<engine::Label> m_priceLabel;
    engine::Weak<engine::Label> m_timeLabel;
    engine::Weak<engine::Label> m_typeLabel;
    engine::Weak<engine::Label> m_statusLabel;
    engine::Weak<engine::Label> m_itemCount;
    engine::Weak<engine::Sprite> m_tagSprite;
    engine::Weak<engine::Sprite> m_itemBg;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Button> m_bgButton;
};
