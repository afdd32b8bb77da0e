/*
 * Shows a player's values, buffs and worn items, along with a few item and help windows. openStats
 * does the large setup in order: player, missions, buffs, village, worn items in the bag, and last
 * the window on its first tab. own is the shared step that puts one improved item into a slot, and
 * the item set page uses it too. The pages about buffs and jobs need no setup at all.
 */
#include "game/data/item/TAVBag.h"
#include "game/data/tables/CGameData.h"
#include "game/data/world/TAVWorldBuff.h"
#include "game/view/item/PanelItemSetInfo.h"
#include "game/view/item/PlayerItemPopup.h"
#include "game/view/player/BufferInfoView.h"
#include "game/view/player/TAVInterRestrictionView.h"
#include "game/view/player/TAVPlayerView.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"

namespace {

using engine::Ref;
using engine::TestDriver;

// The item carries its own slot number, and setItem is told nothing else about where it goes. The
// item set page later reads the items back by that same number.
void own(int32_t itemID, int slot) {
    const auto item = engine::adopt(new TAVPlayerItem(CGameData::instance()->getItem(itemID), 1, slot));
    item->improveLevel = 3;
    TAVBag::instance()->setItem(item);
}

/// The page of somebody who wears most things, with candles alight.
void openStats(engine::Scene* stage) {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_name = "小麦";
    player->m_job = 1;
    player->m_atkType = 1;
    player->m_level = 36;
    // 5200 of 9800 is a little over half, so a bar drawn from these two is neither empty nor full.
    player->m_exp = 5200;
    player->m_expMax = 9800;
    player->m_energy = 55;
    player->m_baseHpMax = 3200;
    player->m_baseAtkMelee = 420;
    for (const int mission : {106, 149}) player->setMissionComplete(mission, true);
    for (const int32_t buff : {1, 150011, 150052}) {
        // The row is dereferenced at once, so each number in the list must exist in the buff
        // table.
        const auto light = engine::adopt(new TAVWorldBuff(*CGameData::instance()->getBuffModel(buff)));
        player->addWorldBuff(light);
    }
    enterVillage(player);
    // The second number is the slot. Slot 6 is skipped, so nothing is put on there.
    const std::pair<int32_t, int> worn[] = {{100061, 0}, {100062, 1}, {100063, 2}, {100060, 3},
                                            {100066, 4}, {100064, 5}, {100070, 7}, {100068, 8}};
    // The items go in before the window is made, so it is built with them already worn.
    for (const auto& [item, slot] : worn) own(item, slot);
    player->getBag()->updateIcon(player->m_icon);
    TAVPlayerView* window = TAVPlayerView::createView();
    stage->addChild(window);
    // The tab is chosen once the window is on the stage, and the frame that follows lets the item
    // page tap a slot straight away.
    window->getFrame()->getTabContainer()->showTabByIndex(0);
    TestDriver::frame();
}

const GalleryPages kPages = {
    {"player-stats", openStats},
    {"player-stats-item",
     [](engine::Scene* stage) {
         openStats(stage);
         TestDriver::tap(80, 485);
     }},
    {"player-buffs-explained", [](engine::Scene* stage) { stage->addChild(BufferInfoView::create()); }},
    {"player-jobs", [](engine::Scene* stage) { stage->addChild(TAVInterRestrictionView::create()); }},
    {"player-item-choice",
     [](engine::Scene* /*stage*/) {
         std::vector<Ref<TAVPlayerItem>> items;
         // These items share slot 20 and are not put into the bag. The popup gets them as a list
         // and is opened without the stage, which is why that parameter has no name.
         for (const int32_t id : {100001, 100021, 100041, 100061, 100081, 100016})
             items.push_back(engine::adopt(new TAVPlayerItem(CGameData::instance()->getItem(id), 1, 20)));
         PlayerItemPopup::open("装备", {items.begin(), items.end()}, nullptr);
     }},
    {"player-item-set",
     [](engine::Scene* stage) {
         enterVillage(engine::adopt(new TAVPlayer));
         for (const auto& [item, slot] : {std::pair(100061, 0), std::pair(100062, 1), std::pair(100060, 3)})
             own(item, slot);
         // own has just filled slot 1; without that there would be no item to take the gem. Of the
         // two items shown below, this one has a gem and the other is given none.
         TAVBag::instance()->getPlayerItemBySlotPos(1)->setGem(0, 530011);
         float y = 430;
         // Slot 1 is drawn at y 430 and slot 3 at 30, while slot 0 is owned but gets no panel. The
         // board sits 145 above that base and is added first, so the text lies on top of it.
         for (const int16_t slot : {1, 3}) {
             auto* board = engine::NineSliceSprite::create("game/gui/panelResources/frame/slip.png");
             board->setPreferredSize({420, 320});
             board->setPosition(240, y + 145);
             stage->addChild(board);
             PanelItemSetInfo* info = PanelItemSetInfo::createView();
             info->refreshItemSetInfoView(TAVBag::instance()->getPlayerItemBySlotPos(slot));
             info->setPosition(40, y);
             stage->addChild(info);
             y -= 400;
         }
     }},
};

}  // namespace
