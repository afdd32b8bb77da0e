/*
 * Sets up the gallery's pages about the bag: its window on several tabs, a worn item, the
 * blacksmith's popups and the small popups for using an item. Each page goes through
 * enterWithFullBag(), which fills the one shared TAVBag before a view is put on the stage. bagOn()
 * and forge() don't build anything themselves but return the function that does so when the page
 * is shown.
 */
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/player/PanelPlayerBag.h"
#include "game/view/player/PanelPlayerItemInfo.h"
#include "game/view/player/TAVPlayerForgePopupView.h"
#include "game/view/player/TAVUseItemCountPopupView.h"
#include "game/view/player/TAVUseRenamePopupView.h"
#include "game/view/player/UseEggAniLayer.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Press.h"

namespace {

constexpr int32_t kGrownPet = 14, kPurse = 50002;

/// Somebody who has seen something of the world, with a bag that tells of it.
void enterWithFullBag() {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_level = 30;
    for (const int mission : {202, 214, 246}) player->setMissionComplete(mission, true);
    enterVillage(player, {});
    TAVBag* bag = TAVBag::instance();
    // The bag is a single instance that outlives a page, so what an earlier page left in it has to
    // go first.
    bag->clear();
    bag->setBagCount(48);
    // Ids above 200000 and the purse come by the dozen, the others singly: 300001 gives 12, 50030
    // gives 1. 100011 must stay in the list, because forge() and "bag-worn" fetch it from the bag
    // by its id.
    for (const int32_t item : {100011, 100052, 300001, 300002, 300005, 310001, 530011, 530022, 540001, 540003,
                               540011, kPurse, 50030, 4001, 50050, 50581, 60000003, 60000004, 50599})
        bag->addItem(CGameData::instance()->getItem(item), item > 200000 || item == kPurse ? 12 : 1);
}

/// The bag in its window, on one of its tabs, with an item selected.
auto bagOn(const char* tab, const engine::Point& cell = {57, 295}) {
    // The copy of `tab` is only a pointer and is read when the page is shown, so it must point to
    // text that lasts, such as a literal.
    return [=](engine::Scene* stage) {
        enterWithFullBag();
        auto* window = TAVBasePopupView::createView(PopupType::FullView, TAVBasePopupView::HAS_TAB,
                                                    TAVBasePopupView::HAS_MONEY_BAR);
        window->setTitle("小麦");
        TAVTabViewContainer* tabs = window->getFrame()->getTabContainer();
        // This tab and the third are empty layers that hold their places, so that the bag has
        // index 1.
        tabs->addTabPage("属性", engine::Layer::create());
        tabs->addTabPage("背包", PanelPlayerBag::createView());
        tabs->addTabPage("技能", engine::Layer::create());
        tabs->showTabByIndex(1);
        stage->addChild(window);
        // Lets a frame pass with the window on the stage before the presses below look for their
        // targets.
        engine::TestDriver::frame();
        pressWhatSays(tab);
        engine::TestDriver::tap(cell.x, cell.y);
    };
}

/// The blacksmith's work on a bow that is worn.
auto forge(int kind) {
    return [kind](engine::Scene* stage) {
        constexpr int32_t kBow = 100011, kBetterBow = 100031;
        enterWithFullBag();
        CWorld::instance()->getMyPlayerData()->m_formulaList = {kBetterBow};
        engine::Ref<TAVPlayerItem> item = TAVBag::instance()->getPlayerItemByItemID(kBow);
        // The sockets get gems 530011 and 530022.
        for (int socket = 0; socket < 2; socket++) item->setGem(socket, 530011 + 11 * socket);
        // To make something, the popup gets the item one level up; for the other kinds it gets the
        // bow itself.
        if (kind == PanelForgeItemInfo::Make) item = PanelPlayerItemInfo::getNextLevelPlayerItem(item);
        auto* popup = TAVPlayerForgePopupView::create();
        stage->addChild(popup);
        popup->setPlayerItemInfo(item, kind);
    };
}

// The popup is an argument and so exists before the bag is filled. Whatever it needs from the
// player or the bag must be read after its create().
void showPopup(engine::Scene* stage, engine::Node* popup) {
    enterWithFullBag();
    stage->addChild(popup);
}

const GalleryPages kPages = {
    {"bag-all", bagOn("全部")},
    {"bag-purses", bagOn("全部", {420, 130})},
    {"bag-equipment", bagOn("装备")},
    {"bag-gems", bagOn("宝石")},
    {"bag-empty",
     [](engine::Scene* stage) {
         // Has to run before the clear, since it fills the bag again. The change of tab comes
         // last, when nothing is left to list.
         bagOn("宝石")(stage);
         TAVBag::instance()->clear();
         pressWhatSays("材料");
     }},
    {"bag-sell",
     [](engine::Scene* stage) {
         bagOn("材料")(stage);
         pressWhatSays("全部出售");
     }},
    {"bag-worn",
     [](engine::Scene* stage) {
         enterWithFullBag();
         auto* info = PanelPlayerItemInfo::createView();
         info->setIsInBag(false);
         info->setPosition(10, 44);
         stage->addChild(info);
         info->refreshViewByPlayerItem(TAVBag::instance()->getPlayerItemByItemID(100011));
     }},
    {"bag-worn-improve", forge(PanelForgeItemInfo::Improve)},
    {"bag-worn-gems", forge(PanelForgeItemInfo::Gems)},
    {"bag-worn-make", forge(PanelForgeItemInfo::Make)},
    {"bag-new-name", [](engine::Scene* stage) { showPopup(stage, TAVUseRenamePopupView::create()); }},
    {"bag-use-count", [](engine::Scene* stage) { showPopup(stage, TAVUseItemCountPopupView::create()); }},
    {"bag-egg",
     [](engine::Scene* stage) {
         auto* hatching = UseEggAniLayer::create();
         showPopup(stage, hatching);
         // Set once the world has been entered and the view is on the stage.
         hatching->setPetID(kGrownPet);
     },
     0.6f, 8},
};

}  // namespace
