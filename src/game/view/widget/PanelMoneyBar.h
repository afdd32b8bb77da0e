#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Label;
}

/// The player's money, along the lower edge of a window. It follows every change.
class PanelMoneyBar : public LayoutView<PanelMoneyBar> {
public:
    static constexpr const char* LAYOUT = "moneyBar";
    static const LayoutBindings<PanelMoneyBar> s_bindings;

    void onEnter() override;
    void update(float seconds) override;

private:
    void onPayPressed();  ///< Opens the recharge page of the shop.

    engine::Weak<engine::Label> m_money1;
    engine::Weak<engine::Label> m_money3;
    int m_shownMoney1 = -1;
    int m_shownMoney3 = -1;
};
