/*
 * Handles the answer to a donation or to the claim of a reward. Parsing fills rewardList with
 * pairs whose meaning depends on m_op. execute refreshes the open blessing windows and then shows
 * the pairs, either as coins in a toast or as items in a popup.
 */
#include "game/answers/response/TAVResponseDonate.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/net/msg/TAVMsgDonate.h"
#include "game/view/blessing/TAVBlessingView.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

std::string TAVResponseDonate::toString() {
    return "Donate " + TAVResponse::toString();
}

void TAVResponseDonate::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    m_op = in->readByte();
    // The loop also ends when the block has nothing left, so a count larger than the data does no
    // more than end early.
    for (int left = in->readByte(); left > 0 && in->canReadNext(); --left) {
        const int first = in->readInt();
        rewardList.push_back({first, in->readInt()});
    }
}

void TAVResponseDonate::execute() {
    if (toastFailure()) return;
    for (auto* window : openViews<TAVBlessingView>()) {
        // Inside the loop, so the menu tips are checked only if a blessing window is open.
        WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Blessing);
        window->refreshView(BlessViewType::Donation);
    }
    if (m_op == TAVMsgDonate::Donate) showCoins();
    if (m_op == TAVMsgDonate::GetReward) showReward();
}

void TAVResponseDonate::showCoins() const {
    if (rewardList.empty()) return;
    if (rewardList.size() == 1) {
        // A single pair shows its factor: {2, 500} toasts a factor of 2 and 500 coins. With a
        // factor of 0 or less nothing is toasted.
        const int times = rewardList[0][0], coins = rewardList[0][1];
        if (times > 0) Toasts::showToastText(engine::formatted("获得%d倍 银币%d", times, coins));
        return;
    }
    // Several pairs are toasted as one sum without their factors: {1, 100} and {2, 200} give 300.
    // The sum has 64 bits because several int amounts together can exceed the range of an int.
    int64_t sum = 0;
    for (const std::vector<int>& reward : rewardList) sum += reward[1];
    Toasts::showToastText("捐献成功，获得银币" + std::to_string(sum));
}

void TAVResponseDonate::showReward() const {
    engine::Scene* scene = engine::Director::instance()->runningScene();
    if (!scene) return;
    std::string text;
    for (const std::vector<int>& reward : rewardList) {
        const std::string& name = CGameData::instance()->getItem(reward[0])->name;
        text += engine::formatted("%sX%d\n", name.c_str(), reward[1]);
    }
    // One item gets the small popup, any other number the middle one.
    scene->addChild(Popups::showPopupAlert(rewardList.size() == 1 ? PopupType::Small : PopupType::Middle,
                                           "获得", text, Popups::kHasCloseButton));
}
