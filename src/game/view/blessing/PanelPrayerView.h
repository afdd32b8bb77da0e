#pragma once

#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

/// The page on which players pray for gifts, once or ten times. The server decides whether a charm or
/// diamonds pay for it.
class PanelPrayerView : public LayoutView<PanelPrayerView>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "prayerView";
    static const LayoutBindings<PanelPrayerView> s_bindings;

    void refreshView();  ///< Shows a mark when the player has a charm.

    void onLoadCompleted() override;
    void onEnter() override;
    void onExit() override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    void onOnePreyerPressed();
    void onTenPreyerPressed();
    void setPulsing(bool pulses);

    engine::Weak<engine::Label> m_titleText;
    engine::Weak<engine::Label> m_rewardText;
    engine::Weak<engine::Button> m_butOnePrayer;
    engine::Weak<engine::Button> m_butTenPrayer;
    engine::Weak<engine::Label> m_onePrayerMoney;
    engine::Weak<engine::Label> m_tenPrayerMoney;
    engine::Weak<engine::Sprite> m_prayFree;
};
