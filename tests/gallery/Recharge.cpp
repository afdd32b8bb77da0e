/*
 * Shows the recharge page for three amounts already paid, the press on an offer, the success view
 * and the VIP view at three of its pages. openPage builds the player and a window with a single
 * tab, and hands over the offers last, once the page is on the stage. openVip makes just the view
 * and turns it to the page asked for.
 */
#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVAttrID.h"
#include "game/view/recharge/PanelRecharge.h"
#include "game/view/recharge/TAVRechargeSuccessView.h"
#include "game/view/recharge/VipView.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Offers.h"
#include "tests/support/Press.h"

namespace {

/// The page, in a window like the mall.
void openPage(engine::Scene* stage, int32_t paid, int8_t vipLevel) {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_totalRecharge = paid;
    player->m_vipLevel = vipLevel;
    player->m_money1 = 128;
    enterVillage(player);
    // The configuration is set up before the recharge page is made, so it is ready for whatever
    // the page reads while building.
    TAVGameCfg::init();
    auto* window = TAVBasePopupView::createView(PopupType::FullView, TAVBasePopupView::HAS_TAB,
                                                TAVBasePopupView::HAS_MONEY_BAR);
    PanelRecharge* page = PanelRecharge::createView();
    window->setTitle("商城");
    window->getFrame()->getTabContainer()->addTabPage("充值", page);
    stage->addChild(window);
    std::vector<engine::Ref<TAVPayInfo>> offers = {offerFor(6, 60), offerFor(30, 300, 1),
                                                   offerFor(98, 980, 2, 540003), offerFor(12800, 128000, 3)};
    // Gives the four offers the icon numbers 1, 3, 5 and 7.
    for (size_t i = 0; i < offers.size(); ++i) offers[i]->iconIndex = static_cast<int8_t>(2 * i + 1);
    page->setPayInfoList(offers);
}

void openVip(engine::Scene* stage, int page) {
    VipView* view = VipView::create();
    stage->addChild(view);
    // Pages count from zero, so recharge-vip-8 passes 7. The scroll view is looked up by type
    // inside the VIP view, and each one found is turned.
    for (PageScrollView* pages : shown<PageScrollView>(view)) pages->setCurPage(page);
}

const GalleryPages kPages = {
    {"recharge-first", [](engine::Scene* stage) { openPage(stage, 0, 0); }},
    {"recharge-vip", [](engine::Scene* stage) { openPage(stage, 236, 3); }},
    {"recharge-highest", [](engine::Scene* stage) { openPage(stage, 128000, 12); }},
    {"recharge-confirm",
     [](engine::Scene* stage) {
         openPage(stage, 0, 0);
         // This text belongs to the offer of 98 in openPage, the one with 980. Changing that
         // amount there means changing it here.
         pressWhatSays("980钻石");
     }},
    {"recharge-success",
     [](engine::Scene* stage) {
         TAVRechargeSuccessView* view = TAVRechargeSuccessView::create();
         view->setDiamondCountStr("980");
         stage->addChild(view);
     }},
    {"recharge-vip-1", [](engine::Scene* stage) { openVip(stage, 0); }},
    {"recharge-vip-8", [](engine::Scene* stage) { openVip(stage, 7); }},
    {"recharge-vip-12", [](engine::Scene* stage) { openVip(stage, 11); }},
};

}  // namespace
