/*
 * Shows the day's targets and, after a reward has been taken, a popup with what it contained.
 * Entering the scene sends a request, refreshListView receives the answer, and onGetTargetReward
 * finds the reward in the records kept from it.
 */
#include "game/view/schedule/TargetView.h"

#include "game/net/requests/ScheduleRequests.h"
#include "game/view/popup/ItemGetPopup.h"
#include "game/view/schedule/PanelCellDailyTarget.h"

TargetView* TargetView::create() {
    return engine::createWithInit<TargetView>();
}

bool TargetView::init() {
    constexpr engine::Size kPage{390, 550};  // the space below the tabs of a large popup
    constexpr engine::Size kList{372, 540};
    setContentSize(kPage);
    // Centers the list on the page: (390 - 372) / 2 = 9 and (550 - 540) / 2 = 5.
    const engine::Point corner{(kPage.width - kList.width) / 2, (kPage.height - kList.height) / 2};
    m_list = addListTo<PanelDailyTargetTable>(*this, {corner, kList});
    return Layer::init();
}

void TargetView::onEnter() {
    Layer::onEnter();
    ScheduleRequests::sendBrowseDailyTarget();
}

void TargetView::refreshListView(const std::vector<engine::Ref<TAVDailyTarget>>& targets) {
    // Kept because onGetTargetReward gets only an id and needs the item, count and points. An id
    // that is not in the latest list opens no popup.
    m_targets = targets;
    m_list->updateCellList(targets);
}

void TargetView::onGetTargetReward(int targetID) {
    constexpr int kNoMoney = 0;
    for (const TAVDailyTarget* target : m_targets) {
        if (target->id != targetID) continue;
        ItemGetPopup* popup = ItemGetPopup::createView();
        popup->updateViewWithData(target->rewardItemID, target->rewardItemCount, target->rewardPoints,
                                  kNoMoney);
        popup->showOverScene();
    }
}
