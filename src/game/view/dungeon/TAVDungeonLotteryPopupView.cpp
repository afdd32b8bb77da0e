/*
 * Puts the reward cards into a large popup and makes closing it the way out of the dungeon. The
 * setters pass their data to the cards and redraw them, while onClose decides whether the player
 * has to confirm first.
 */
#include "game/view/dungeon/TAVDungeonLotteryPopupView.h"

#include "game/view/popup/Popups.h"

TAVDungeonLotteryPopupView* TAVDungeonLotteryPopupView::create() {
    PanelDungeonLottery* content = PanelDungeonLottery::createView();
    return content ? engine::autoreleased(new TAVDungeonLotteryPopupView(content)) : nullptr;
}

TAVDungeonLotteryPopupView::TAVDungeonLotteryPopupView(PanelDungeonLottery* content)
    : TAVBasePopupView(PopupType::Large), m_content(content) {
    Node::setTag(TAG);
    setTitle("副本通关");
    getContentLayer()->addChild(m_content);
}

void TAVDungeonLotteryPopupView::setDungeonID(int32_t dungeonID) {
    m_content->setDungeonID(dungeonID);
    refreshView();
}

void TAVDungeonLotteryPopupView::setLotteryReward(const std::vector<int>& rewards) {
    m_content->setLotteryReward(rewards);
    refreshView();
}

void TAVDungeonLotteryPopupView::onClose() {
    constexpr int kQuestion = 0;
    // Returning here keeps the popup open while the question is shown. OK continues in
    // confrimOkPressed, and cancelling changes nothing.
    if (m_content->isInItsDungeon() && !m_content->isOpened()) {
        Popups::showConfirm(
            kQuestion, "你还没有选择副本奖励哦！\n现在就要离开吗？（你可以在日程里领取未领取的奖励）", this);
        return;
    }
    m_content->leaveDungeon();
    TAVBasePopupView::onClose();
}

void TAVDungeonLotteryPopupView::confrimOkPressed(PanelConfirm* /*dialog*/) {
    // This goes straight to the base onClose, because this class's own would ask again while the
    // reward is still unopened.
    m_content->leaveDungeon();
    TAVBasePopupView::onClose();
}
