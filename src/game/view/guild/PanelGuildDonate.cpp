/*
 * Lets the player enter amounts of diamonds, stone and wood, previews the guild points they earn,
 * and sends the donation. When an edit ends in one of the boxes, all three are read again into the
 * amount fields. onOKPressed sends those fields and does not read the boxes, so what is sent
 * matches the last preview.
 */
#include "game/view/guild/PanelGuildDonate.h"

#include <algorithm>

#include "engine/util/QVStringUtil.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/GuildRequests.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/Texts.h"
#include "game/world/CWorld.h"
#include "platform/engine/text/Label.h"

namespace {

constexpr int32_t kStoneItem = 35000000, kWoodItem = 35000001;

/// Never below 0: players can't take things out of the guild's stores.
int amountIn(const engine::EditBox* box) {
    return box ? std::max(0, QVStringUtil::intValue(box->text().c_str())) : 0;
}

}  // namespace

const LayoutBindings<PanelGuildDonate> PanelGuildDonate::s_bindings = {
    member("donatePointsLabel", &PanelGuildDonate::m_donatePoints),
    member("myPointsLabel", &PanelGuildDonate::m_myPoints),
    member("money1Label", &PanelGuildDonate::m_ownMoney),
    member("stoneLabel", &PanelGuildDonate::m_ownStone),
    member("woodLabel", &PanelGuildDonate::m_ownWood),
    member("labelLayer", &PanelGuildDonate::m_labelLayer),
    handler("onOKPressed", &PanelGuildDonate::onOKPressed),
};

void PanelGuildDonate::onLoadCompleted() {
    // The three boxes share a left edge and stand 40 points apart, from top to bottom.
    m_moneyBox = addBox(240);
    m_stoneBox = addBox(200);
    m_woodBox = addBox(160);
    showWhatThePlayerHas();
}

engine::EditBox* PanelGuildDonate::addBox(float y) {
    constexpr float kFontSize = 18;
    constexpr int kDigits = 7;  // nobody owns more
    engine::EditBox* box = Texts::createEditBox("", TAVTextSize::Normal, {120, 30});
    // Seven digits allow at most 9999999, which fits easily in an int.
    box->setFontSize(kFontSize);
    box->setNumeric(true);
    box->setMaxLength(kDigits);
    // Reports the end of an edit to editBoxEditingDidEnd, which fills the amounts.
    box->setDelegate(this);
    box->setAnchor({0, 0.5f});
    box->setPosition(140, y);
    addChild(box);
    return box;
}

void PanelGuildDonate::showWhatThePlayerHas() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // Stone and wood are items counted in the bag, while diamonds are a value of the player
    // himself. The slash makes each label read as "entered / owned".
    const auto owned = [player](int32_t item) {
        return "/" + std::to_string(player->getBag()->getItemTotalCount(item));
    };
    setText(m_ownMoney, "/" + std::to_string(player->getMoney1()));
    setText(m_ownStone, owned(kStoneItem));
    setText(m_ownWood, owned(kWoodItem));
    setText(m_myPoints, "我的积分:" + std::to_string(player->getGPoints()));
}

void PanelGuildDonate::editBoxEditingDidEnd(engine::EditBox* /*box*/) {
    constexpr int kStep = TAVGameCfg::MONEY1_GPOINTS;  // smaller amounts earn no points
    // Whole-number division rounds down to a multiple of the step. If the step were 10, an entry
    // of 27 would become 2 * 10 = 20, and 9 would become 0.
    m_money = amountIn(m_moneyBox) / kStep * kStep;
    m_stone = amountIn(m_stoneBox);
    m_wood = amountIn(m_woodBox);
    // Writes the rounded amount back, so the player sees what will really be given.
    if (m_moneyBox) m_moneyBox->setText(std::to_string(m_money));
    setText(m_donatePoints,
            "捐献后公会积分增加:" + std::to_string(TAVGameCfg::getGPoints(m_stone, m_wood, m_money)));
}

void PanelGuildDonate::onOKPressed() {
    // The amounts are 0 until an edit has ended.
    GuildRequests::sendGuildDonate(m_stone, m_wood, m_money);
    TAVBasePopupView::closeAround(this);
}
