/*
 * Shows one item that the player owns and turns presses on its buttons into requests to the
 * server. refreshViewByPlayerItem stores the item in m_item and redraws each part from its table
 * row; the press handlers later work on that stored item. Selling takes two steps: onSellPressed
 * asks a question and keeps the count, and confrimOkPressed sends the request. Selling and using
 * share one cooldown. m_isInBag decides between two sets of buttons: selling and putting on in the
 * bag, taking off and forging outside it.
 */
#include "game/view/player/PanelPlayerItemInfo.h"

#include "engine/util/QVTimeUtil.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemFormula.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/net/requests/BagRequests.h"
#include "game/net/requests/TradeRequests.h"
#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/item/PanelItemSetInfo.h"
#include "game/view/item/UseItemHelper.h"
#include "game/view/player/PanelPlayerBag.h"
#include "game/view/player/TAVPlayerForgePopupView.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

// The names on the left have to match those in the layout, or the field stays unbound. Several of
// the fields, such as m_itemIcon and m_itemName, aren't declared in this class but come from
// BaseItemInfo.
const LayoutBindings<PanelPlayerItemInfo> PanelPlayerItemInfo::s_bindings = {
    member("closeButton", &PanelPlayerItemInfo::m_closeButton),
    member("butMake", &PanelPlayerItemInfo::m_butMake),
    member("butGem", &PanelPlayerItemInfo::m_butGem),
    member("butImprove", &PanelPlayerItemInfo::m_butImprove),
    member("butEquip", &PanelPlayerItemInfo::m_butEquip),
    member("butUnequip", &PanelPlayerItemInfo::m_butUnequip),
    member("butSell", &PanelPlayerItemInfo::m_butSell),
    member("btnSellAll", &PanelPlayerItemInfo::m_btnSellAll),
    member("btnUse", &PanelPlayerItemInfo::m_btnUse),
    member("btnUseTen", &PanelPlayerItemInfo::m_btnUseTen),
    member("noItemNode", &PanelPlayerItemInfo::m_noItemNode),
    member("itemBg", &PanelPlayerItemInfo::m_itemBg),
    member("itemIcon", &PanelPlayerItemInfo::m_itemIcon),
    member("iconMoney2", &PanelPlayerItemInfo::m_iconMoney2),
    member("iconMoney3", &PanelPlayerItemInfo::m_iconMoney3),
    member("itemName", &PanelPlayerItemInfo::m_itemName),
    member("itemReq", &PanelPlayerItemInfo::m_itemReq),
    member("itemType", &PanelPlayerItemInfo::m_itemType),
    member("itemBind", &PanelPlayerItemInfo::m_itemBind),
    member("itemInfo", &PanelPlayerItemInfo::m_itemInfo),
    member("intensifyAttr", &PanelPlayerItemInfo::m_intensifyAttr),
    member("labelPrice", &PanelPlayerItemInfo::m_labelPrice),
    member("sellMoney2", &PanelPlayerItemInfo::m_sellMoney2),
    member("sellMoney3", &PanelPlayerItemInfo::m_sellMoney3),
    member("labTime", &PanelPlayerItemInfo::m_labTime),
    member("equipinfoLayer", &PanelPlayerItemInfo::m_equipinfoLayer),
    member("scrollView", &PanelPlayerItemInfo::m_scrollView),
    member("attrScroll", &PanelPlayerItemInfo::m_attrScroll),
    handler("onClosePressed", &PanelPlayerItemInfo::onClosePressed),
    handler("onSellPressed", &PanelPlayerItemInfo::onSellPressed),
    handler("onEquipPressed", &PanelPlayerItemInfo::onEquipPressed),
    handler("onUnequipPressed", &PanelPlayerItemInfo::onUnequipPressed),
    handler("onForgePressed", &PanelPlayerItemInfo::onForgePressed),
    handler("onUsePressed", &PanelPlayerItemInfo::onUsePressed),
    handler("onUseTenPressed", &PanelPlayerItemInfo::onUseTenPressed),
};

namespace {

// Tags of the buttons that share a handler: the first two go to onSellPressed, the other three to
// onForgePressed. The handlers tell the buttons apart by these numbers alone.
enum ButtonTag { SellOne = 1001, SellAll = 1002, Make = 1003, Gem = 1004, Improve = 1005 };
constexpr int kSetInfoTag = 111;

// Gives 0 for null or for a sender that isn't a node. No ButtonTag has that value, so such a press
// is ignored.
int tagOf(engine::Object* button) {
    const auto* node = dynamic_cast<engine::Node*>(button);
    return node ? node->tag() : 0;
}

/// True when the item is still in its slot: the bag may have changed since the item was selected.
bool isStillThere(const TAVPlayerItem* item) {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    // Compares the objects, not their item IDs. When the slot holds another object, even one of
    // the same kind, the answer is false and the player has to select again.
    return item && bag && bag->getPlayerItemBySlotPos(item->slotPos) == item;
}

/// The blacksmith doesn't work on mounts and masks that expire.
bool isForgeable(const TAVItem& row) {
    // An expiring weapon passes, and so does a mount that doesn't expire. Only the two conditions
    // together rule an item out.
    return !row.isExpiring() || (row.type != TAVItem::Mount && row.type != TAVItem::Mask);
}

}  // namespace

// Runs once the layout's members are bound. The close button gets the state for the current
// m_isInBag here, as setIsInBag may never be called. Without scheduleUpdate, update wouldn't run,
// and the first sale or use would block canPress for good.
void PanelPlayerItemInfo::onLoadCompleted() {
    constexpr engine::Color3 kWhite{255, 255, 255}, kBlack{0, 0, 0};
    constexpr float kOutline = 0.8f;
    for (engine::Button* button :
         {m_butEquip.get(), m_butGem.get(), m_butSell.get(), m_btnSellAll.get(), m_butMake.get(),
          m_butImprove.get(), m_btnUse.get(), m_btnUseTen.get(), m_butUnequip.get()})
        Texts::setButtonLabelStroke(button, kWhite, kBlack, kOutline);
    setShown(m_closeButton, !m_isInBag);
    addSetInfo();
    scheduleUpdate();
}

// The set info is made once and then filled again for each piece of equipment. refreshEquipInfo
// gets it back as the container of m_attrScroll, so when either of the two is missing here, that
// part is simply left out later.
void PanelPlayerItemInfo::addSetInfo() {
    constexpr engine::Size kWindow{400, 135};
    PanelItemSetInfo* setInfo = PanelItemSetInfo::createView();
    if (!m_attrScroll || !setInfo) return;
    setInfo->setTag(kSetInfoTag);
    m_attrScroll->setViewSize(kWindow);
    m_attrScroll->setContainer(setInfo);  // at the end, as the container is larger than the window
}

// Changes only the close button at once. The other buttons follow at the next
// refreshViewByPlayerItem, so call this before it.
void PanelPlayerItemInfo::setIsInBag(bool isInBag) {
    m_isInBag = isInBag;
    setShown(m_closeButton, !isInBag);
}

// ---- What it shows

void PanelPlayerItemInfo::refreshViewByPlayerItem(TAVPlayerItem* item) {
    // Hidden before anything else, because refreshTime only ever shows this label: an item that
    // doesn't expire would otherwise keep the time of the one before.
    setShown(m_labTime, false);
    setShown(m_noItemNode, !item);
    // Stored before the refresh steps below, as they read the count, level and expiry from m_item
    // and don't check it for null. A null item is stored too, which makes canPress refuse sales
    // and uses.
    m_item = item;
    if (!item) return;
    const TAVItem& row = *item->getItem();
    showHead(&row, !item->binding);
    refreshPrice(row);
    refreshButton(row);
    refreshItemInfoOrEquipInfo(row);
    refreshTime(row);
}

/// Places the parts of the price from right to left.
void PanelPlayerItemInfo::refreshPrice(const TAVItem& row) {
    constexpr float kGap = 5;
    for (engine::Node* node :
         std::initializer_list<engine::Node*>{m_sellMoney2, m_iconMoney2, m_sellMoney3, m_iconMoney3})
        setShown(node, false);
    // The x of m_sellMoney2 is the right edge of the whole row. It is only ever set to this same
    // value, so the row doesn't drift from one refresh to the next.
    float right = m_sellMoney2 ? m_sellMoney2->x() : 0;
    // Sets a part at the current edge and moves the edge left by its width and the gap. From 200,
    // a label 40 wide stays at 200, an icon 20 wide goes to 155, and the next part to 130. The
    // text must be set before this call, because it determines the width.
    const auto put = [&right](engine::Node* node) {
        if (!node) return;
        node->setVisible(true);
        node->setX(right);
        right -= node->boundingBox().size.width + kGap;
    };
    if (row.sellMoney2 > 0) {
        setText(m_sellMoney2, std::to_string(row.sellMoney2));
        put(m_sellMoney2);
        put(m_iconMoney2);
    }
    // The second condition makes an item without any price show a 0 here rather than an empty row.
    // When only this price exists, it takes the right edge itself.
    if (row.sellMoney3 > 0 || row.sellMoney2 <= 0) {
        setText(m_sellMoney3, std::to_string(row.sellMoney3));
        put(m_sellMoney3);
        put(m_iconMoney3);
    }
    put(m_labelPrice);
}

// Reads m_item as well as the row, so it needs the item to be stored already. Equipment outside
// the bag counts as worn. The forge buttons need that, a forgeable row and the completed mission
// of their own; without player data they stay hidden.
void PanelPlayerItemInfo::refreshButton(const TAVItem& row) {
    constexpr int kTen = 10;
    enum Opens { Making = 202, Improving = 214, Gems = 246 };  // missions
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    const bool isWorn = row.enableEquip() && !m_isInBag;
    const auto canForge = [&](Opens mission) {
        return isWorn && isForgeable(row) && player && player->isMissionComplete(mission);
    };
    setShown(m_butEquip, row.enableEquip() && m_isInBag);
    setShown(m_butUnequip, isWorn);
    setShown(m_butMake, canForge(Making));
    setShown(m_butGem, canForge(Gems));
    setShown(m_butImprove, canForge(Improving));
    setShown(m_btnUse, row.isBagUsable());
    // A stack of 9 purses shows only the button for a single use, and a stack of 10 shows both if
    // the row is usable from the bag.
    setShown(m_btnUseTen, row.type == TAVItem::Purse && m_item->itemCount >= kTen);
    setShown(m_butSell, row.enableSell() && m_isInBag);
    setShown(m_btnSellAll, row.enableSell() && m_isInBag);
}

void PanelPlayerItemInfo::refreshItemInfoOrEquipInfo(const TAVItem& row) {
    setShown(m_equipinfoLayer, row.enableEquip());
    setShown(m_itemInfo, !row.enableEquip());
    if (row.enableEquip()) {
        refreshEquipInfo(row);
    } else {
        setText(m_itemInfo, row.info);
    }
}

void PanelPlayerItemInfo::refreshEquipInfo(const TAVItem& row) {
    setText(m_intensifyAttr, engine::formatted("强化LV:%d/%d", m_item->improveLevel, row.getMaxImprovedLV()));
    // The container is the view from addSetInfo. Null means that it couldn't be created, and then
    // only the level text is updated.
    auto* setInfo = m_attrScroll ? dynamic_cast<PanelItemSetInfo*>(m_attrScroll->container()) : nullptr;
    if (!setInfo) return;
    setInfo->refreshItemSetInfoView(m_item);
    // Comes after the refresh, so that each item starts from the same end of the list and not from
    // where the previous one was scrolled to.
    m_attrScroll->setContentOffset({0, m_attrScroll->minOffset().y});
}

void PanelPlayerItemInfo::refreshTime(const TAVItem& row) {
    if (!row.isExpiring()) return;
    // Both times are in milliseconds. Exactly 0 already counts as expired. The text is worked out
    // once per refresh and doesn't count down while the view is open.
    const int64_t remaining = m_item->expireTime - QVTimeUtil::currentTimeMillis();
    setText(m_labTime, "时效：" + (remaining > 0 ? QVTimeUtil::getTimeStr(remaining) : "已过期"));
    setShown(m_labTime, true);
}

// ---- What the player does with it

void PanelPlayerItemInfo::update(float seconds) {
    // The value may end a little below 0, which canPress accepts as well as 0.
    if (m_cooldown > 0) m_cooldown -= seconds;
}

void PanelPlayerItemInfo::startCooldown() {
    constexpr float kSeconds = 0.5f;
    m_cooldown = kSeconds;
}

// The bag is looked for two levels up, since the view sits in a layer of the bag. Elsewhere the
// cast gives null and nothing happens. For a stack of 3, a count of 3 reports true and a count of
// 1 reports false, which also clears an earlier true.
void PanelPlayerItemInfo::checkIsUseUpItem(int count) {
    const engine::Node* place = parent();
    auto* bag = place ? dynamic_cast<PanelPlayerBag*>(place->parent()) : nullptr;
    if (bag && m_item) bag->setUseUp(count == m_item->itemCount);
}

// Outside the bag the view is only hidden, so the same one can be shown again for the next item.
void PanelPlayerItemInfo::onClosePressed() {
    if (m_isInBag) {
        removeFromParent();
    } else {
        setVisible(false);
    }
}

void PanelPlayerItemInfo::onSellPressed(engine::Object* sender) {
    constexpr int kQuestion = 0;
    const int tag = tagOf(sender);
    if (!canPress() || !isStillThere(m_item) || (tag != SellOne && tag != SellAll)) return;
    // Kept in a field, because the answer to the question comes later, in confrimOkPressed. A
    // stack of 5 at a price of 30 asks about 5 pieces and 150 coins.
    m_sellCount = tag == SellAll ? m_item->itemCount : 1;
    const TAVItem* row = m_item->getItem();
    const std::string money = engine::formatted("银币%d", row->sellMoney3 * m_sellCount);
    TAVConfirmPopupView* question = Popups::showConfirm(
        kQuestion,
        engine::formatted("确认卖出%d个%s\n获得%s吗?", m_sellCount, row->name.c_str(), money.c_str()), this);
    // The question carries its item along, so the answer applies to the item that was asked about
    // even if another one is selected by then.
    question->setSubject(m_item);
}

void PanelPlayerItemInfo::confrimOkPressed(PanelConfirm* dialog) {
    const auto* item = dialog->subject<TAVPlayerItem>();
    // Checked a second time, as the bag may have changed while the question was open.
    if (!isStillThere(item) || m_sellCount < 1) return;
    // The bag has to know before the request goes out, because the answer fills its list again and
    // may select another item.
    checkIsUseUpItem(m_sellCount);
    TradeRequests::sendSellItem(item->slotPos, m_sellCount);
    startCooldown();
}

void PanelPlayerItemInfo::onEquipPressed() {
    if (!m_item) return;
    // Equipping takes one piece, so an item with a count of 1 is reported as used up.
    checkIsUseUpItem(1);
    BagRequests::sendEquipItem(m_item->itemID, m_item->slotPos);
}

void PanelPlayerItemInfo::onUnequipPressed() {
    if (!m_item) return;
    BagRequests::sendUnEquipItem(m_item->itemID, m_item->slotPos);
    if (!m_isInBag) setVisible(false);
}

// Works on the item it is given and not on m_item. Null sends nothing, but outside the bag the
// view is hidden all the same.
void PanelPlayerItemInfo::onPlayerItemClick(TAVPlayerItem* item) {
    if (item) BagRequests::sendEquipItem(item->itemID, item->slotPos);
    if (!m_isInBag) setVisible(false);
}

// Each use in the player scene writes isUsingPetEgg, so using another item after an egg sets it
// back to false.
void PanelPlayerItemInfo::onUsePressed() {
    if (!canPress() || !isStillThere(m_item)) return;
    checkIsUseUpItem(1);
    // The server's answer about an egg shows no text, and doesn't refresh the bag: the egg must stay selected
    // until it hatches.
    if (auto* scene = runningScene<TAVPlayerScene>()) scene->isUsingPetEgg = m_item->getItem()->isPetEgg();
    UseItemHelper::instance()->useItemAction(m_item->itemID, m_item->slotPos, 1);
    startCooldown();
}

// Sends the ten uses as one request. It relies on refreshButton, which shows this button only for
// stacks of at least ten.
void PanelPlayerItemInfo::onUseTenPressed() {
    constexpr int kTen = 10;
    if (!canPress() || !isStillThere(m_item)) return;
    UseItemHelper::instance()->useItemAction(m_item->itemID, m_item->slotPos, kTen);
    startCooldown();
}

// ---- The forge

void PanelPlayerItemInfo::onForgePressed(engine::Object* sender) {
    switch (tagOf(sender)) {
        case Make:
            // Making starts from a new item that stands for the product, while the other two cases
            // work on the player's own item. The Ref keeps the new item alive during the call.
            if (const engine::Ref<TAVPlayerItem> next = getNextLevelPlayerItem(m_item)) {
                showForgeItemInfoView(next, PanelForgeItemInfo::Make);
            } else {
                Toasts::showToastText("没有下一等级的锻造配方哦!");
            }
            break;
        case Gem:
            showForgeItemInfoView(m_item, PanelForgeItemInfo::Gems);
            break;
        case Improve:
            showForgeItemInfoView(m_item, PanelForgeItemInfo::Improve);
            break;
        default:
            break;
    }
}

void PanelPlayerItemInfo::showForgeItemInfoView(TAVPlayerItem* item, int kind) {
    TAVPlayerForgePopupView* popup = TAVPlayerForgePopupView::create();
    Popups::open(popup);
    popup->setPlayerItemInfo(item, kind);
}

// Searches for the lowest required level above the present one. At level 20, with formulas for 30,
// 25 and 20 in that order, 30 is taken first, 25 replaces it, and 20 is skipped for not being
// higher.
engine::Ref<TAVPlayerItem> PanelPlayerItemInfo::getNextLevelPlayerItem(const TAVPlayerItem* item) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player || !item) return nullptr;
    const TAVItem* present = item->getItem();
    const TAVItem* next = nullptr;
    int32_t nextFormula = 0;
    for (const int32_t id : player->m_formulaList) {
        const engine::Ref<TAVItemFormula> formula = TAVGameDB::instance()->getItemFormula(id);
        const TAVItem* product = formula ? TAVPlayerItem::getItemByID(formula->itemId) : nullptr;
        if (!product || product->type != present->type || product->reqLevel <= present->reqLevel) continue;
        // Keeps the earlier find on equal levels, so the formula that comes first in the player's
        // list wins.
        if (next && next->reqLevel <= product->reqLevel) continue;
        next = product;
        nextFormula = id;
    }
    if (!next) return nullptr;
    // This single piece belongs to no bag slot. It carries the ID of the formula that was found
    // along with it.
    auto nextItem = engine::adopt(new TAVPlayerItem(next, 1));
    nextItem->formulaID = nextFormula;
    return nextItem;
}
