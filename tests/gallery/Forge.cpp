/*
 * Opens the forge window on its different pages for a player with known formulas, finished
 * missions and a prepared bag. openWindow() builds that state from scratch, then reaches the
 * wanted page by pressing its words, as a player would. Some pages go on to press an item in the
 * window.
 */
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/view/forge/TAVForgeView.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Press.h"

namespace {

enum Items { kSword = 100020, kHat = 100041, kCoat = 100002, kCloth = 300003, kDust = 300008 };

void wear(int32_t item, int16_t slot, int8_t improvement) {
    const auto worn = engine::adopt(new TAVPlayerItem(CGameData::instance()->getItem(item), 1, slot));
    worn->improveLevel = improvement;
    // Only the sword gets gems, one in each of its four sockets: 530011, 530022, 530033 and
    // 530044.
    if (item == kSword)
        for (int socket = 0; socket < 4; socket++) worn->setGem(socket, 530011 + 11 * socket);
    TAVBag::instance()->setItem(worn);
}

/// Somebody who has learned to make a few things, and wears some.
void openWindow(engine::Scene* stage, const char* page, const char* tab = nullptr) {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_level = 32;
    player->m_job = 1;
    player->m_formulaList = {100022, 100040, 100045, 100060, 530012, 530023, 530034};
    for (const int mission : {202, 214, 246}) player->setMissionComplete(mission, true);
    enterVillage(player, {});
    // The bag is a singleton and may still hold the items of an earlier page, so it is emptied
    // before anything is put on.
    TAVBag::instance()->clear();
    wear(kSword, 3, 4);
    wear(kCoat, 1, 0);
    wear(kHat, 0, 10);
    for (const auto& [item, count] : {std::pair{kCloth, 20}, {kDust, 3}})
        TAVBag::instance()->addItem(CGameData::instance()->getItem(item), count);
    stage->addChild(TAVForgeView::createView());
    pressWhatSays(page);
    // The tab belongs to the page just opened, so it is pressed second. Null keeps the tab that
    // the page opens with.
    if (tab) pressWhatSays(tab);
}

const GalleryPages kPages = {
    {"forge-make", [](engine::Scene* stage) { openWindow(stage, "锻造", "装备"); }},
    {"forge-make-gems", [](engine::Scene* stage) { openWindow(stage, "锻造"); }},
    {"forge-gems",
     [](engine::Scene* stage) {
         openWindow(stage, "镶嵌");
         pressWhatSays("溪石长剑");
     }},
    {"forge-improve",
     [](engine::Scene* stage) {
         openWindow(stage, "强化");
         pressWhatSays("溪石长剑");
     }},
    {"forge-improve-finished", [](engine::Scene* stage) { openWindow(stage, "强化"); }},
    {"forge-improve-empty", [](engine::Scene* stage) { openWindow(stage, "强化", "背包"); }},
};

}  // namespace
