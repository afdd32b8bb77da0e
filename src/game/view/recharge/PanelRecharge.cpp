/*
 * Runs the recharge page: a list of diamond offers, and above it one of two views that depends on
 * how much the player has paid so far. `initView` chooses between the gift view and the VIP view,
 * and runs again when the player's values change, so a first payment switches the page over. In
 * the VIP view the sum paid is set first, because the missing amount, the bar and the positions of
 * the labels are derived from it. A touch on an offer opens a confirmation popup.
 */
#include "game/view/recharge/PanelRecharge.h"

#include <algorithm>

#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/player/TAVVip.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/view/item/PanelItemIconNew.h"
#include "game/view/recharge/Outline.h"
#include "game/view/recharge/PanelCellRecharge.h"
#include "game/view/recharge/TAVRechargeConfirmPopupView.h"
#include "game/view/recharge/VipView.h"
#include "game/world/CWorld.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Scene.h"

using engine::Label;

const LayoutBindings<PanelRecharge> PanelRecharge::s_bindings = {
    member("notRechargedNode", &PanelRecharge::m_notRechargedNode),
    member("hadRechargedNode", &PanelRecharge::m_hadRechargedNode),
    members("item%dLayer", 1, &PanelRecharge::m_itemLayers),
    members("item%dName", 1, &PanelRecharge::m_itemNames),
    member("text3Label", &PanelRecharge::m_text3Label),
    member("countMoneyLabel", &PanelRecharge::m_countMoneyLabel),
    member("text1Label", &PanelRecharge::m_text1Label),
    member("toRechargeLabel", &PanelRecharge::m_toRechargeLabel),
    member("text2Label", &PanelRecharge::m_text2Label),
    member("toVIPLevelLabel", &PanelRecharge::m_toVIPLevelLabel),
    member("barSprite", &PanelRecharge::m_barSprite),
    member("tableLayer", &PanelRecharge::m_tableLayer),
    handler("onVIPPressed", &PanelRecharge::onVIPPressed),
};

namespace {

// Starts a label where the one before it ends: with `before` at x 20 and 60 wide, the label moves
// to 80. This fits labels that are anchored at their left edge. The width depends on the text, so
// the text of `before` must be set first.
void putBehind(Label* label, const Label* before) {
    if (label && before) label->setX(before->x() + before->contentSize().width);
}

}  // namespace

void PanelRecharge::onLoadCompleted() {
    m_table = addListTo<PanelCellRechargeTable>(m_tableLayer, this);
    initView();
}

void PanelRecharge::initView() {
    // Both views are hidden first, so neither is visible if there is no player data yet.
    setShown(m_notRechargedNode, false);
    setShown(m_hadRechargedNode, false);
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Only a total below 1 yuan counts as never having paid.
    if (player) player->m_totalRecharge < 1 ? setFirstPayView() : setVIP();
}

// ---- The gift for the first time

void PanelRecharge::setFirstPayView() {
    constexpr int kNoCount = 0;
    constexpr bool kShowCount = true;
    setShown(m_notRechargedNode, true);
    setShown(m_hadRechargedNode, false);
    const std::vector<int32_t>& gifts = TAVGameCfg::FIRST_PAY_REWARD;
    // Limited by both the places in the layout and the configured gifts: five gifts show the first
    // three, and two gifts leave the third place untouched.
    for (size_t i = 0; i < std::min(GIFTS, gifts.size()); ++i) {
        setText(m_itemNames[i], CGameData::instance()->getItem(gifts[i])->name);
        PanelItemIconNew* icon = PanelItemIconNew::createView();
        if (!icon || !m_itemLayers[i]) continue;
        icon->setIconView(gifts[i], kNoCount, !kShowCount);
        // This method can run again after an update. Without the removal, a new icon would be
        // stacked on the old one each time.
        m_itemLayers[i]->removeAllChildren();
        m_itemLayers[i]->addChild(icon);
    }
}

// ---- The way to the next VIP level

void PanelRecharge::setVIP() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // `initView` comes here only with a player, but the method is public and can be called without
    // one. Then only the sum is set, to 0.
    if (!player) return setTotalRecharge(0);
    setShown(m_notRechargedNode, false);
    setShown(m_hadRechargedNode, true);
    // Must come before the rest: the step below measures the label with this sum, and
    // `setNextVipInfo` calculates with `m_totalRecharge`.
    setTotalRecharge(player->m_totalRecharge);
    // Moves the caption to the left edge of the sum, whose x is its right edge. With the sum at
    // 200 and 50 wide, the caption goes to 150, so a longer sum pushes it further left.
    if (m_text3Label && m_countMoneyLabel)
        m_text3Label->setX(m_countMoneyLabel->x() - m_countMoneyLabel->contentSize().width);
    const TAVVip* vip = player->getVip();
    // A player without a VIP entry aims for level 1, and one on level 3 for level 4.
    setNextVipInfo(vip ? vip->level + 1 : 1);
}

void PanelRecharge::setTotalRecharge(int yuan) {
    m_totalRecharge = yuan;
    setText(m_countMoneyLabel, engine::formatted("%d元", yuan));
}

void PanelRecharge::setNextVipInfo(int level) {
    outline({m_text1Label, m_text3Label, m_countMoneyLabel});
    const engine::Ref<TAVVip> next = TAVGameDB::instance()->getTAVVip(level);
    // No entry for the next level means that the player is at the top. The first label then
    // carries the whole message, and the other parts of the sentence are emptied so that no old
    // sum or level remains beside it.
    if (!next) {
        setText(m_text1Label, "VIP已满级！");
        for (Label* label : {m_toRechargeLabel.get(), m_text2Label.get(), m_toVIPLevelLabel.get()})
            setText(label, "");
        return;
    }
    // The total is subtracted from the sum that the level requires: with 100 required and 30 paid,
    // the label reads "70元".
    setText(m_toRechargeLabel, engine::formatted("%d元", next->rmb - m_totalRecharge));
    setText(m_toVIPLevelLabel, engine::formatted("VIP%d", level));
    outline({m_toRechargeLabel, m_text2Label, m_toVIPLevelLabel});
    // The sentence is laid out from left to right. Each call reads the position that the previous
    // one has just set, so the order matters, and the texts must already be in place.
    putBehind(m_toRechargeLabel, m_text1Label);
    putBehind(m_text2Label, m_toRechargeLabel);
    putBehind(m_toVIPLevelLabel, m_text2Label);
    // The factor 1.0 forces a floating-point division: 30 of 100 gives 0.3, where integers would
    // give 0. The cap keeps the bar from growing beyond its full length, and the condition rules
    // out a division by zero.
    if (next->rmb > 0) setVipBar(static_cast<float>(std::min(1.0, 1.0 * m_totalRecharge / next->rmb)));
}

void PanelRecharge::setVipBar(float part) {
    if (m_barSprite) m_barSprite->setScaleX(part);
}

void PanelRecharge::onVIPPressed() {
    // While the page isn't part of a scene, there is nowhere to put the VIP window, and the press
    // does nothing.
    if (scene()) scene()->addChild(VipView::create());
}

// ---- The offers

void PanelRecharge::setPayInfoList(const std::vector<engine::Ref<TAVPayInfo>>& offers) {
    if (m_table) m_table->updateCellRechargeList(offers);
}

void PanelRecharge::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* cell) {
    const auto* data = dynamic_cast<PanelCellRechargeData*>(cell);
    // Ignores cells of another type, and touches while the page isn't in a scene.
    if (!data || !scene()) return;
    TAVRechargeConfirmPopupView* question = TAVRechargeConfirmPopupView::create();
    scene()->addChild(question);
    // Hands over the offer of the touched row. This method itself sends no request; the purchase
    // goes on from the popup.
    question->setPayInfo(data->getPayInfo());
}
