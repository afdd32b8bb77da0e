/*
 * Handles the answer to an operation on an item: parsing reads the operation and the item, and
 * execute shows what a used item did or refreshes the bag of the player scene. Two pieces of state
 * are shared with other code: the scene's isUsingPetEgg flag, and the count of pending uses in
 * UseItemHelper, which decides when the text is toasted.
 */
#include "game/answers/response/TAVResponseBag.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/net/msg/TAVMsgBag.h"
#include "game/view/item/UseItemHelper.h"
#include "game/view/pet/PetListener.h"
#include "game/view/pet/TAVPetScene.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/popup/ItemGetPopup.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/widget/Toasts.h"
#include "platform/analytics/TDCCItem.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

/// What was in a chest.
void showContent(const std::string& text) {
    ItemGetPopup* popup = ItemGetPopup::createView();
    popup->setInfo(text);
    popup->addNormalView();
    popup->showOverScene();
}

/// Shows what using an item has done. True for a chest: its content is shown in a popup.
bool showUse(int32_t itemID, const std::string& text) {
    // In the pet scene the text is toasted for a chest as well, in addition to its popup.
    if (runningScene<TAVPetScene>()) Toasts::showToastText(text);
    for (auto* view : openViews<PetListener>()) view->onPetsChanged();
    TDCCItem::onUse("item_" + std::to_string(itemID), 1);
    // False lets execute go on to the toast and the bag refresh.
    if (!CGameData::instance()->getItem(itemID)->isChest()) return false;
    showContent(text);
    return true;
}

}  // namespace

std::string TAVResponseBag::toString() {
    return RecordText("Bag " + TAVResponse::toString()).add("m_op", m_op);
}

void TAVResponseBag::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    engine::log("TAVResponseBag rtCode=%d", rc);
    // After a failure nothing more is read, and m_op and itemID keep their 0.
    if (hasFailed()) return;
    m_op = in->readSignedByte();
    itemID = in->readInt();
}

void TAVResponseBag::execute() {
    log("ResponseBag::execute m_op=%d, m_rtCode=%d", m_op, rc);
    auto* scene = runningScene<TAVPlayerScene>();
    // Saved before the flag is cleared below, because the check further down needs the old value.
    const bool isUsingPetEgg = scene && scene->isUsingPetEgg;
    // The egg has been answered. A refusal doesn't say what was refused.
    if (scene && (hasFailed() || m_op == TAVMsgBag::UseItem)) scene->isUsingPetEgg = false;
    if (toastFailure()) return;
    // A chest ends here, so its answer neither lowers pendingUseCount nor refreshes the bag.
    if (m_op == TAVMsgBag::UseItem && showUse(itemID, rcText)) return;
    if (!scene || isUsingPetEgg) return;
    // The value before the decrement is compared: with 3 uses pending, three answers see 3, 2 and
    // 1, and only the last one toasts its text.
    if (UseItemHelper::instance()->pendingUseCount-- == 1) Toasts::showToastText(rcText);
    scene->refreshBag();
}
