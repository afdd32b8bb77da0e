/*
 * Shows the skills a player has learned, for four jobs and in several views. enter makes the
 * player, teaches the skills and goes into the village; openPage then wraps the skill page in a
 * full window and runs one frame, so that a tap can follow. openPage is given no player, so enter
 * has to come first. The book and settings pages use enter alone, and the popup page uses neither.
 */
#include "game/data/player/TAVAttrID.h"
#include "game/data/tables/CGameData.h"
#include "game/view/player/PanelNewPlayerSkill.h"
#include "game/view/player/PanelPlayerSkill.h"
#include "game/view/player/TAVPlayerSettingPopupView.h"
#include "game/view/player/TAVPlayerSkillPopupView.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"
#include "tests/support/LearnedSkill.h"

namespace {

using engine::TestDriver;

/// Somebody who has learned some of it is on the map.
TAVPlayer* enter(int8_t job, int16_t level, const std::vector<std::pair<int32_t, uint8_t>>& skills) {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = 1;
    player->m_name = "小麦";
    player->m_job = job;
    player->m_level = level;
    player->set(TAVAttrID::BaseHpMax, 260);
    player->set(TAVAttrID::Hp, 190);
    // Four empty places are made first and the loop fills them from the front. Skills 2 and 1 give
    // {2, 1, 0, 0}. A fifth skill would still be learned but get no place, as the size check stops
    // the write.
    player->m_autoSkillList = {0, 0, 0, 0};
    for (size_t i = 0; i < skills.size(); i++) {
        player->addSkill(learnedSkill(skills[i].first, skills[i].second));
        if (i < player->m_autoSkillList.size()) player->m_autoSkillList[i] = skills[i].first;
    }
    enterVillage(player);
    // The local reference ends with this function, so the pointer is good only while another
    // holder, such as the world, keeps the player.
    return player;
}

void openPage(engine::Scene* stage) {
    TAVBasePopupView* window = TAVBasePopupView::createView(PopupType::FullView, TAVBasePopupView::HAS_TAB,
                                                            TAVBasePopupView::HAS_MONEY_BAR);
    window->setTitle("小麦");
    window->getFrame()->getTabContainer()->addTabPage("技能", PanelNewPlayerSkill::createView());
    stage->addChild(window);
    TestDriver::frame();
}

const GalleryPages kPages = {
    {"playerskills-warrior",
     [](engine::Scene* stage) {
         enter(1, 14, {{2, 1}, {1, 2}});
         openPage(stage);
     }},
    {"playerskills-ranger",
     [](engine::Scene* stage) {
         enter(2, 30, {{11, 5}, {15, 2}, {12, 1}, {13, 1}});
         openPage(stage);
         TestDriver::tap(308, 108);
     }},
    {"playerskills-wizard",
     [](engine::Scene* stage) {
         enter(3, 40, {{101, 5}});
         openPage(stage);
     }},
    {"playerskills-hunter",
     [](engine::Scene* stage) {
         enter(4, 1, {{1201, 1}});
         openPage(stage);
         TestDriver::tap(398, 108);
     }},
    {"playerskills-book",
     [](engine::Scene* stage) {
         // The same two skills as on the warrior page but in the other order, so the automatic
         // places hold 1 before 2.
         enter(1, 14, {{1, 2}, {2, 1}});
         PanelPlayerSkill* book = PanelPlayerSkill::createView();
         // enter has made its player the world's own, so the book can take it from there.
         book->setPlayer(CWorld::instance()->getMyPlayer());
         book->setPosition(10, 40);
         stage->addChild(book);
     }},
    {"playerskills-popup",
     [](engine::Scene* stage) {
         TAVPlayerSkillPopupView* popup = TAVPlayerSkillPopupView::create();
         // No player is made here; the skill comes straight from the tables.
         popup->setData(CGameData::instance()->getSkill(1, 1), 1, true);
         stage->addChild(popup);
     }},
    {"playerskills-setting",
     [](engine::Scene* stage) {
         TAVPlayerSettingPopupView* popup = TAVPlayerSettingPopupView::create();
         // enter runs after the popup is made but before the refresh, so the refresh finds the
         // player and the skills in place.
         popup->setModel(enter(1, 14, {{2, 1}, {1, 2}}));
         popup->refreshView();
         stage->addChild(popup);
     }},
};

}  // namespace
