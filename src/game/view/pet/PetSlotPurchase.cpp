/*
 * Asks the player to confirm the price of a new slot, and queues a BuyPetSlot action after the OK.
 * TAVPetScene turns that action into the request.
 */
#include "game/view/pet/PetSlotPurchase.h"

#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

void PetSlotPurchase::askToBuySlot(bool canCancel) {
    constexpr int kQuestion = 0;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // Tested before the question, so a player with the full number of slots sees only the toast
    // and no price.
    if (player->getMaxPetCount() >= TAVGameCfg::MAX_PET_SLOT_COUNT)
        return Toasts::showToastText("已经达到最大宠物栏数量");
    Popups::showConfirm(kQuestion,
                        engine::formatted("花费%d钻石增加1格宠物栏?", TAVGameCfg::COST_BUY_PET_SLOT_MONEY1),
                        Popups::kHasCloseButton, canCancel, !Popups::kRed, this);
}

void PetSlotPurchase::confrimOkPressed(PanelConfirm* /*dialog*/) {
    TAVActionManager::instance()->addAction(TAVActionType::BuyPetSlot);
}
