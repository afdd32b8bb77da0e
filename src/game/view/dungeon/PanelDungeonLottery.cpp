/*
 * Lets the player mark reward cards and turns the marked ones over when the rewards are known.
 * setDungeonID decides how many slots m_selected has, and setSelectedIndex fills them with card
 * numbers. setLotteryReward stores the rewards and ends the marking. A refreshView after it hands
 * the rewards to the cards in slot order. Until then, refreshView only shows the marks and whether
 * the bag has room.
 */
#include "game/view/dungeon/PanelDungeonLottery.h"

#include <algorithm>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/player/TAVVip.h"
#include "game/data/tables/CGameData.h"
#include "game/view/dungeon/PanelDungeonLotteryButton.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"

using engine::log;

const LayoutBindings<PanelDungeonLottery> PanelDungeonLottery::s_bindings = {
    member("infoLabel", &PanelDungeonLottery::m_infoLabel),
    member("titleLabel", &PanelDungeonLottery::m_titleLabel),
    members("lotteryButton%d", 1, &PanelDungeonLottery::m_places),
    member("actionButton", &PanelDungeonLottery::m_actionButton),
    member("exitButton", &PanelDungeonLottery::m_exitButton),
    member("arrangeBagButton", &PanelDungeonLottery::m_arrangeBagButton),
    handlers("onLottery%dPressed", 1, 6, &PanelDungeonLottery::setSelectedIndex),
    handler("onGetPressed", &PanelDungeonLottery::onGetPressed),
    handler("onExitPressed", &PanelDungeonLottery::onExitPressed),
    handler("onArrangeBagPressed", &PanelDungeonLottery::onArrangeBagPressed),
};

PanelDungeonLottery::PanelDungeonLottery() = default;
PanelDungeonLottery::~PanelDungeonLottery() = default;

void PanelDungeonLottery::onLoadCompleted() {
    for (size_t i = 0; i < m_cards.size(); ++i) {
        // A card is made even if the layout has no place for it, and m_cards keeps it. The places
        // are bound only once the layout is loaded, so this can't happen in the constructor.
        m_cards[i] = PanelDungeonLotteryButton::createView();
        if (m_places[i]) m_places[i]->addChild(m_cards[i]);
    }
}

void PanelDungeonLottery::onEnter() {
    LayoutView::onEnter();
    // Reads the number of slots at this moment. setDungeonID has to come earlier, or the text
    // names the three slots that the view starts with.
    setText(m_infoLabel, engine::formatted("请选择%d个副本奖励", static_cast<int>(m_selected.size())));
}

void PanelDungeonLottery::setDungeonID(int32_t dungeonID) {
    m_dungeonID = dungeonID;
    const engine::Ref<TAVDungeon> dungeon = CGameData::instance()->getDungeon(dungeonID);
    // For an unknown dungeon the number of slots stays the same, but the marks are still removed.
    if (!dungeon) return setCanSelectCount(static_cast<int>(m_selected.size()));
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    const TAVVip* vip = player ? player->getVip() : nullptr;
    const auto type = static_cast<TAVDungeon::DungeonType>(dungeon->type);
    // A dungeon that gives 2 rewards and a VIP level that adds 1 make 3 slots.
    setCanSelectCount(dungeon->dropRewardCount + (vip ? vip->getDungeonRewardCount(type) : 0));
}

/// Removes all marks. The tables may allow more than six cards.
void PanelDungeonLottery::setCanSelectCount(int count) {
    // A count of 8 becomes 6. A negative count becomes 0, and this has to happen before the cast,
    // which would turn it into a huge size.
    m_selected.assign(static_cast<size_t>(std::clamp(count, 0, CARD_COUNT)), NO_CARD);
}

// ---- Marking cards

void PanelDungeonLottery::setSelectedIndex(int card) {
    // Without slots there would be no first element to erase below. Once the rewards are in, the
    // marks must stay, because they decide which card shows which reward.
    if (m_isOpened || m_selected.empty()) return;
    const auto marked = std::ranges::find(m_selected, card);
    const auto free = std::ranges::find(m_selected, NO_CARD);
    if (marked != m_selected.end()) {
        *marked = NO_CARD;
    } else if (free != m_selected.end()) {
        *free = card;
    } else {
        // All slots are taken, so the oldest place is given up: with slots 2, 5, 1 a press on card
        // 4 leaves 5, 1, 4. A card that is unmarked above leaves a gap instead, and the next card
        // fills it.
        m_selected.erase(m_selected.begin());
        m_selected.push_back(card);
    }
    refreshView();
}

int PanelDungeonLottery::getSelectedOrder(int card) const {
    const auto slot = std::ranges::find(m_selected, card);
    return slot == m_selected.end() ? -1 : static_cast<int>(slot - m_selected.begin());
}

bool PanelDungeonLottery::isSelectedDone() const {
    // With no slots at all this is true, so the player can go on without marking a card.
    return std::ranges::find(m_selected, NO_CARD) == m_selected.end();
}

void PanelDungeonLottery::setLotteryReward(const std::vector<int>& rewards) {
    m_rewards = rewards;
    m_isOpened = true;
}

// ---- How the cards lie

void PanelDungeonLottery::refreshView() {
    if (m_isOpened) {
        refreshViewOpened();
    } else {
        refreshViewNotOpened();
    }
}

void PanelDungeonLottery::refreshViewNotOpened() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Asks for one free bag place per slot, whether the slot is filled or not. Without a player
    // there is no room.
    const bool hasRoom = player && player->getBag()->getFreePosSize() >= static_cast<int>(m_selected.size());
    setShown(m_actionButton, hasRoom);
    setShown(m_arrangeBagButton, !hasRoom);
    setShown(m_exitButton, false);
    for (int card = 0; card < CARD_COUNT; ++card) {
        PanelDungeonLotteryButton* view = m_cards[static_cast<size_t>(card)];
        if (!view) continue;
        view->setSelected(getSelectedOrder(card) >= 0);
        view->refreshView();
    }
}

void PanelDungeonLottery::refreshViewOpened() {
    setShown(m_actionButton, false);
    setShown(m_arrangeBagButton, false);
    setShown(m_exitButton, true);
    log("PanelDungeonLottery::refreshViewOpened = %ld", static_cast<long>(m_rewards.size()));
    // Has to stand before the check of the rewards, so that a dungeon without cards to mark
    // doesn't report missing data.
    if (m_selected.empty()) return;
    if (m_rewards.empty()) {
        log("[ZError] (%s at line:%d): %s (%s)", "refreshViewOpened", __LINE__, "m_rewardList is empty",
            "PanelDungeonLottery");
        return Toasts::showToastText("没有数据!");
    }
    // Slot i owns rewards 2i and 2i + 1. With slots 4, 0 and rewards 101, 1, 205, 3, card 4 shows
    // one of item 101 and card 0 three of item 205. The second condition stops at a pair that is
    // missing or incomplete.
    for (size_t i = 0; i < m_selected.size() && 2 * i + 1 < m_rewards.size(); ++i) {
        if (m_selected[i] == NO_CARD) continue;
        PanelDungeonLotteryButton* card = m_cards[static_cast<size_t>(m_selected[i])];
        if (!card) continue;
        card->setItem(m_rewards[2 * i], m_rewards[2 * i + 1]);
        card->setOpened(true);
        card->refreshView();
    }
}

// ---- What the player presses

void PanelDungeonLottery::onGetPressed() {
    if (!isSelectedDone()) return Toasts::showToastText("还没选满奖励个数");
    // The action gets the dungeon's id, but not the marked cards.
    TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::ClaimDungeonReward, m_dungeonID));
}

/// The cards come back when the player returns from the bag.
void PanelDungeonLottery::onArrangeBagPressed() {
    log("onArrangeBagPressed");
    CWorld::instance()->setArrangeBag(true);
    CWorld::instance()->setRewardDungeonID(m_dungeonID);
    TAVSceneManager::gotoPlayer();
}

void PanelDungeonLottery::onExitPressed() {
    // After a sweep there is no dungeon to leave. This comes before the popup is closed, because
    // it still reads members.
    if (!m_isSweep) leaveDungeon();
    TAVBasePopupView::removeAround(this);
}

bool PanelDungeonLottery::isInItsDungeon() const {
    // The id 0 that the view starts with doesn't count as a dungeon, whatever the world reports.
    return m_dungeonID > 0 && CWorld::instance()->getCurDungeonID() == m_dungeonID;
}

void PanelDungeonLottery::leaveDungeon() const {
    if (isInItsDungeon()) TAVActionManager::instance()->addAction(TAVActionType::LeaveDungeon);
}
