#pragma once

#include "game/data/tables/TableRows.h"
#include "game/view/popup/TAVBasePopupView.h"

namespace engine {
class Button;
class Label;
}  // namespace engine
class PanelLoginRewardItemIconTable;
class TAVPlayer;

/// The month's gifts for signing in, and the button for today's.
class TAVLoginRewardPopupView : public TAVBasePopupView {
public:
    static constexpr int TAG = 43289;

    static TAVLoginRewardPopupView* create();
    TAVLoginRewardPopupView();

    void refreshLoginRewardView();  ///< Fills the popup. Call it after `create`.
    void onGetReward();             ///< Shows today's gift as taken.

    // These show one gift in a popup of its own
    void setSelectIndex(int index, bool today);
    void showTodayReward();

private:
    void addCountLabel(const TAVPlayer& player);
    void addSignInButton();
    void showDays(const TAVPlayer& player);
    void onGetRewardPressed();

    engine::Ref<PanelLoginRewardItemIconTable> m_days;
    int m_todayIndex = -1;
    TableRows<TAVLoginReward> m_rewards;
    engine::Weak<engine::Button> m_signInButton;
    engine::Weak<engine::Label> m_countLabel;
};
