/*
 * Uses an item from the player's bag, either at once or after a detour through a popup.
 * `useItemAction` picks the path: name tags lead to a popup for the new name, special chests and
 * stronger candles raise a question, and the rest goes straight to the server. A detour returns
 * immediately and goes on later in `onPetSelected` or `confrimOkPressed`, which the one shared
 * helper receives as the listener. The item travels with the dialog as its subject, so the helper
 * itself remembers no item in between.
 */
#include "game/view/item/UseItemHelper.h"

#include <algorithm>

#include "game/data/battle/TAVBuffModel.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVWorldBuff.h"
#include "game/net/msg/TAVMsgRename.h"
#include "game/net/requests/BagRequests.h"
#include "game/view/TAVLoadingBar.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/view/player/TAVUseRenamePopupView.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::log;

namespace {

constexpr int kGivesBuff = 203;  // a type of bonus; its amount is the buff's id

struct NameTag {
    int32_t itemID;
    int8_t renames;
};
constexpr NameTag kNameTags[] = {
    {TAVGameCfg::ITEM_RENAME_PLAYER, TAVMsgRename::Player},
    {TAVGameCfg::ITEM_RENAME_GUILD, TAVMsgRename::Guild},
    {TAVGameCfg::ITEM_RENAME_PET, TAVMsgRename::Pet},
};

// `targetID` is a pet's id, or 0 for the player and the guild, where the kind alone tells what
// gets the name.
void askForName(int8_t kind, int32_t targetID) {
    TAVUseRenamePopupView* popup = TAVUseRenamePopupView::create();
    Popups::open(popup);
    popup->setTarget(kind, targetID);
}

}  // namespace

UseItemHelper* UseItemHelper::instance() {
    // Made at the first call and held by this Ref until the program ends, so it is still there
    // when a popup answers.
    static const engine::Ref<UseItemHelper> helper = engine::adopt(new UseItemHelper);
    return helper;
}

void UseItemHelper::useItemAction(int32_t itemID, int16_t slotPos, int count) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return log("useItem: player is null");
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    if (!bag) return log("useItem: bag is null");
    TAVPlayerItem* item = bag->getPlayerItemBySlotPos(slotPos);
    if (!item) return;

    const auto* tag = std::ranges::find(kNameTags, itemID, &NameTag::itemID);
    if (tag != std::end(kNameTags)) {
        constexpr int32_t kOwn = 0;
        // A pet tag needs to know its pet first, so its name popup opens only in `onPetSelected`.
        return tag->renames == TAVMsgRename::Pet ? selectMyPet() : askForName(tag->renames, kOwn);
    }
    const TAVItem* row = CGameData::instance()->getItem(itemID);
    // The dialog takes the item but not `count`: OK sends a single request.
    if (row->isSpecialChest())
        return askBeforeUse(OpenSpecialChest, "该宝箱是特殊宝箱，需要指定的钥匙。是否继续开启？", item);
    // False means that the player has been told or asked, so nothing may be sent here. After a
    // question, OK sends the request.
    if (row->type == TAVItem::Candle && !checkWorldBuff(player, item)) return;

    for (int i = 0; i < count; ++i) BagRequests::sendUseItem(itemID, slotPos);
    // With a count of 3, the answers find 3, 2 and 1 here, so only the third shows its text.
    pendingUseCount = count;
    TAVLoadingBar::show();
}

bool UseItemHelper::isRenameItem(int32_t itemID) {
    return std::ranges::find(kNameTags, itemID, &NameTag::itemID) != std::end(kNameTags);
}

bool UseItemHelper::checkWorldBuff(const TAVPlayer* player, TAVPlayerItem* item) {
    const TAVBuffModel* given = CGameData::instance()->getBuffModel(item->getItem()->value1);
    const TAVWorldBuff* burning = player->getWorldBuffByGroupID(given->groupId);
    if (!burning) return true;
    const TAVBuffModel* present = CGameData::instance()->getBuffModel(burning->m_id);
    // Only a burning buff of the same group gets this far, and the level decides: 3 over a burning
    // 2 asks, while 2 over 2 and 1 over 2 just show a toast.
    if (given->level > present->level) {
        askBeforeUse(ReplaceBuff,
                     engine::formatted("将会覆盖当前%s增益效果，是否确认使用？", present->name.c_str()),
                     item);
    } else {
        Toasts::showToastText(given->level < present->level ? "已拥有更高级的增益效果"
                                                            : "已拥有相同的增益效果。");
    }
    return false;
}

void UseItemHelper::selectMyPet() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    std::vector<engine::Ref<TAVPet>> pets;
    player->getPetList(pets);
    if (pets.empty()) return Toasts::showToastText("没有可以选择的宠物！");
    constexpr int kNoTag = -1;
    PetViewHelper::addPetMenuView(engine::Director::instance()->runningScene(), pets, kNoTag, this);
}

void UseItemHelper::onPetSelected(PetMenuView* chooser, TAVPet* pet) {
    if (chooser && pet) askForName(TAVMsgRename::Pet, pet->m_id);
}

// ---- Kinds of items

bool UseItemHelper::isPetUseItem(const TAVPlayerItem* item) {
    return item && item->getItem()->isForPets();
}

bool UseItemHelper::isPetSkillBookItem(const TAVPlayerItem* item) {
    return item && item->getItem()->isPetSkillBook();
}

bool UseItemHelper::isBuffItem(const TAVPlayerItem* item) {
    // Tests whether there is an id, not its value: a buff with the id 0 would count too.
    return item && getGivenWorldBuffID(item->getItem());
}

std::optional<int32_t> UseItemHelper::getGivenWorldBuffID(const TAVItem* row) {
    if (!row) return {};
    // The first bonus of this type decides; later ones are not looked at.
    for (const auto& [type, buff] : row->getBonuses())
        if (type == kGivesBuff) return buff;
    return {};
}

// ---- Questions

void UseItemHelper::askBeforeUse(Question question, const std::string& text, TAVPlayerItem* item) {
    TAVConfirmPopupView* dialog = Popups::showConfirm(question, text, !Popups::kHasCloseButton,
                                                      Popups::kTwoButtons, Popups::kRed, this);
    dialog->setSubject(item);
}

void UseItemHelper::confrimOkPressed(PanelConfirm* dialog) {
    // Both questions end in the same request, so it doesn't matter here which one was asked.
    // Without a subject nothing is sent.
    const auto* item = dialog->subject<TAVPlayerItem>();
    if (item) BagRequests::sendUseItem(item->itemID, item->slotPos);
}
