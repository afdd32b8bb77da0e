/*
 * Declares the donation page, which is both a bound layout and the listener of its own
 * confirmation dialog. The bindings tie layout names to the members and press handlers below, and
 * refreshView then fills those members.
 */
#pragma once

#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

class DonateReward;
class TAVPlayer;

/// The page on which players donate diamonds for silver, and take the rewards for their donations.
class PanelDonateView : public LayoutView<PanelDonateView>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "donateView";
    static const LayoutBindings<PanelDonateView> s_bindings;

    // Can be called repeatedly: onEnter does so, and the window does so again through its own
    // refreshView.
    void refreshView();

    void onLoadCompleted() override;
    void onEnter() override;
    void onExit() override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    // Nothing has been sent before the player confirms, so a cancel has nothing to undo.
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    void refreshCosts(int donations);
    void refreshTenAtOnce(int vipLevel);
    // Takes a reference because refreshView has already ruled out a null player.
    void refreshReward(const TAVPlayer& player);

    void onDonate1();
    void onDonate10();
    void onGetRewardPressed();

    // Weak members do not keep the nodes alive, so test one before calling a method on it
    // directly.
    engine::Weak<engine::Label> m_titleText;
    engine::Weak<engine::Label> m_donateCount;
    engine::Weak<engine::Label> m_rewardMoney;
    engine::Weak<engine::Layer> m_layerDonate1;
    engine::Weak<engine::Layer> m_layerDonate10;
    engine::Weak<engine::Button> m_btnDonate1;
    engine::Weak<engine::Button> m_btnDonate10;
    engine::Weak<engine::Label> m_lblDonateCost1;
    engine::Weak<engine::Label> m_lblDonateCost10;
    engine::Weak<engine::Sprite> m_donateFree1;
    engine::Weak<engine::Sprite> m_donateFree10;
    engine::Weak<engine::Label> m_rewardTextTitle;
    engine::Weak<engine::Label> m_rewardText;
    engine::Weak<engine::Button> m_btnGetReward;

    float m_besideTenX = 0;  // place of the single donation when ten at once are also offered
};
