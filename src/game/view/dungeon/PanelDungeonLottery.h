#pragma once

#include <array>
#include <vector>

#include "game/view/LayoutView.h"
#include "platform/engine/base/Ref.h"

namespace engine {
class Button;
}
class PanelDungeonLotteryButton;

/// Six cards, face down. The player marks as many as the dungeon allows. The marked cards turn over when the
/// server has sent the rewards. The view is in a popup, and closes it.
class PanelDungeonLottery : public LayoutView<PanelDungeonLottery> {
public:
    static constexpr const char* LAYOUT = "dungeonLotteryView";
    static constexpr int CARD_COUNT = 6;
    static const LayoutBindings<PanelDungeonLottery> s_bindings;

    PanelDungeonLottery();
    ~PanelDungeonLottery() override;

    void setDungeonID(int32_t dungeonID);  ///< Also says how many cards the player may mark.
    void setSweep(bool isSweep) { m_isSweep = isSweep; }

    /// Marks a card, 0 to 5. If the card is marked already, it loses its mark. When no more cards may be
    /// marked, the card in the first place (see `getSelectedOrder`) loses its mark.
    void setSelectedIndex(int card);
    /// The card's place among the marked cards; -1 for a card without a mark.
    int getSelectedOrder(int card) const;
    bool isSelectedDone() const;
    void setLotteryReward(const std::vector<int>& rewards);  ///< Item, count, item, count.
    bool isOpened() const { return m_isOpened; }
    void refreshView();

    bool isInItsDungeon() const;  ///< The player is still in the dungeon where he has won.
    void leaveDungeon() const;    ///< Does nothing when he isn't in it any more.

    void onLoadCompleted() override;
    void onEnter() override;

private:
    static constexpr int NO_CARD = -1;

    void setCanSelectCount(int count);
    void refreshViewNotOpened();
    void refreshViewOpened();

    void onGetPressed();
    void onExitPressed();
    void onArrangeBagPressed();

    engine::Weak<engine::Label> m_infoLabel;
    engine::Weak<engine::Label> m_titleLabel;
    std::array<engine::Weak<engine::Layer>, CARD_COUNT> m_places;
    engine::Weak<engine::Button> m_actionButton;
    engine::Weak<engine::Button> m_exitButton;
    engine::Weak<engine::Button> m_arrangeBagButton;

    std::array<engine::Ref<PanelDungeonLotteryButton>, CARD_COUNT> m_cards;
    std::vector<int> m_selected{NO_CARD, NO_CARD, NO_CARD};  // a slot for each card that may be marked
    std::vector<int> m_rewards;
    int32_t m_dungeonID = 0;
    bool m_isOpened = false;
    bool m_isSweep = false;
};
