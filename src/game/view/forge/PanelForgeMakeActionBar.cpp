/*
 * Shows what a formula needs beside what the player owns, and offers one of two ways to make the
 * product. The ordinary button makes it from the materials, and the other pays diamonds for those
 * that are missing. refreshByData sets the formula, then the materials, and finally the price and
 * the choice of button. Paying takes a confirmation, whose answer arrives in confrimOkPressed.
 */
#include "game/view/forge/PanelForgeMakeActionBar.h"

#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/player/TAVVip.h"
#include "game/data/style/CRes.h"
#include "game/data/tables/CGameData.h"
#include "game/net/requests/ForgeRequests.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelForgeMakeActionBar> PanelForgeMakeActionBar::s_bindings = {
    members("material%d", 1, &PanelForgeMakeActionBar::m_icons),
    members("material%dBg", 1, &PanelForgeMakeActionBar::m_frames),
    members("materialTotalVaule%d", 1, &PanelForgeMakeActionBar::m_owned),
    members("materialVaule%d", 1, &PanelForgeMakeActionBar::m_needed),
    member("makeBut", &PanelForgeMakeActionBar::m_makeBut),
    member("money1MakeBut", &PanelForgeMakeActionBar::m_money1MakeBut),
    handler("onIntensifyPressed", &PanelForgeMakeActionBar::onIntensifyPressed),
    handler("onMoney1MakePressed", &PanelForgeMakeActionBar::onMoney1MakePressed),
};

void PanelForgeMakeActionBar::refreshByData(TAVItemFormula* formula) {
    m_formula = formula;
    if (!formula) return;
    const TAVItemFormula::Materials all = formula->getMaterials();
    for (size_t place = 0; place < MATERIALS; ++place) refreshMaterial(place, all[place]);
    refreshMakeButton();
}

void PanelForgeMakeActionBar::refreshMaterial(size_t place, const TAVItemFormula::Material& material) {
    constexpr engine::Color3 kWhite{255, 255, 255}, kGreen{0, 255, 0};
    constexpr int kNoSkill = 0;  // its picture is an empty place
    // An ID of 0 or less is an unused place. Its pictures and numbers must still be reset, as they
    // may show a material of the formula before.
    if (material.itemID <= 0) {
        for (engine::Sprite* picture : {m_icons[place].get(), m_frames[place].get()})
            setPicture(picture, CRes::getSkillIconFile(kNoSkill));
        setText(m_owned[place], "");
        setText(m_needed[place], "");
        return;
    }
    const TAVItem* row = CGameData::instance()->getItem(material.itemID);
    setPicture(m_icons[place], CRes::getBagIconFile(row->bagIcon));
    setPicture(m_frames[place], CRes::getItemFrameFile(row->quality));
    const int owned = TAVBag::instance()->getItemTotalCount(material.itemID);
    setText(m_owned[place], std::to_string(owned));
    // White means too few and green means enough: 2 owned of 5 gives a white "2" before "/5", and
    // 5 owned gives a green "5".
    if (m_owned[place]) m_owned[place]->setColor(owned < material.count ? kWhite : kGreen);
    setText(m_needed[place], "/" + std::to_string(material.count));
}

// Adds up the price of the missing materials. With 5 needed, 2 owned and a price of 10 each, that
// is 30. Owning more than needed counts as 0 and doesn't make the other materials cheaper. The
// formula must not be null, which refreshByData checks before it comes here.
int PanelForgeMakeActionBar::getReqMoney1() const {
    int diamonds = 0;
    for (const auto& [id, count] : m_formula->getMaterials()) {
        const int missing = id > 0 ? count - TAVBag::instance()->getItemTotalCount(id) : 0;
        if (missing > 0) diamonds += CGameData::instance()->getItem(id)->reqMaterialMoney1 * missing;
    }
    return diamonds;
}

void PanelForgeMakeActionBar::refreshMakeButton() {
    constexpr int kLastWithoutOffer = 4;  // a VIP level
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    const bool isOffered = player && player->getRealVipLevel() > kLastWithoutOffer;
    // Without the offer the former price stays in the member, so both conditions below look at
    // isOffered first. Exactly one button is shown: at VIP level 5 with a price above 0 it is the
    // diamond button, and at level 4 the ordinary one, even if materials are missing.
    if (isOffered) m_reqMoney1 = getReqMoney1();
    setShown(m_money1MakeBut, isOffered && m_reqMoney1 > 0);
    setShown(m_makeBut, !isOffered || m_reqMoney1 <= 0);
}

void PanelForgeMakeActionBar::onIntensifyPressed() {
    // False asks for the ordinary way, without diamonds for missing materials.
    if (m_formula) ForgeRequests::sendMakeItem(m_formula->id, false);
}

void PanelForgeMakeActionBar::onMoney1MakePressed() {
    constexpr int kOnlyQuestion = 0;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    const TAVVip* vip = player->getVip();
    // Seeing the button isn't enough. It appears by VIP level, but the equipMake entry of the
    // player's VIP data decides whether it can be used.
    if (!vip || !vip->equipMake) return Toasts::showToastText("开通7级VIP才能使用这个功能");
    // The diamonds are the sum from the last refresh, the same one that made the button appear.
    const std::string question =
        engine::formatted("您的材料不足，是否花费%d钻石、%d银币将现有的材料直接锻造成该物品？", m_reqMoney1,
                          m_formula ? m_formula->reqMoney3 : 0);
    Popups::showConfirm(kOnlyQuestion, question, this);
}

void PanelForgeMakeActionBar::confrimOkPressed(PanelConfirm* /*dialog*/) {
    // True asks to pay for the missing materials. The request carries the formula's ID and this
    // flag, but not the price that was shown.
    if (m_formula) ForgeRequests::sendMakeItem(m_formula->id, true);
}
