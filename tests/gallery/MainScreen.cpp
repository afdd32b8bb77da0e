/*
 * Shows the main screen over the village map for a made-up player. addScreen builds the player
 * and, if members are given, a team, enters the village with them, moves the world's map node onto
 * the stage and lays a PanelNewWorld on top. Pages differ in the completed missions they pass and
 * in what they do with the returned screen.
 */
#include "game/view/world/PanelNewWorld.h"

#include "game/view/world/OpenMenuAction.h"
#include "game/view/world/OpenMenuID.h"
#include "game/world/TAVNotificationMgr.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/social/MailMgr.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/EnterMap.h"

namespace {

// Shared by the player and the first entry of main-screen-team, so that entry stands for the
// player.
constexpr int kOwnID = 1;

engine::Ref<TAVMember> member(int32_t id, uint8_t job, uint8_t sex, int16_t level) {
    auto member = engine::adopt(new TAVMember);
    member->playerId = id;
    member->job = job;
    member->sex = sex;
    member->level = level;
    return member;
}

/// Around the village, for somebody who has completed these missions.
PanelNewWorld* addScreen(engine::Scene* stage, const std::vector<int32_t>& missions,
                         const std::vector<engine::Ref<TAVMember>>& members = {}) {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = kOwnID;
    player->m_name = "小麦";
    player->m_job = 3;
    player->m_sex = 1;
    player->m_level = 12;
    player->m_vipLevel = 2;
    // Missions are marked before enterVillage, so the world starts with them already completed.
    for (const int32_t mission : missions) player->setMissionComplete(mission, true);

    std::vector<engine::Ref<TAVTeam>> teams;
    // Without members the list of teams stays empty and the player keeps the default team id.
    if (!members.empty()) {
        teams.push_back(engine::adopt(new TAVTeam));
        // The chained assignment gives player and team the same id, 1, which ties the two
        // together.
        teams.front()->id = player->m_teamID = 1;
        teams.front()->members = members;
    }
    TAVMissionManager::instance()->init();
    enterVillage(player, teams);
    // Sets the counter directly; no mails are added to go with it.
    MailMgr::instance()->newMailCount = 128;
    engine::Node* map = CWorld::instance()->getRootNode();
    // A node can have one parent at a time, so the map must leave its old one before the stage
    // takes it.
    map->removeFromParent();
    stage->addChild(map);
    auto* screen = PanelNewWorld::createView();
    // Added after the map so that the screen is drawn over it.
    stage->addChild(screen);
    return screen;
}

const GalleryPages kPages = {
    {"main-screen-newcomer", [](engine::Scene* stage) { addScreen(stage, {}); }},
    {"main-screen",
     [](engine::Scene* stage) {
         TAVNotificationMgr::instance()->setNewOnlienReward(125, 1);
         addScreen(stage, {103, 111, 122});
     }},
    {"main-screen-menu",
     [](engine::Scene* stage) {
         addScreen(stage, {103, 111, 112, 122, 202, 203, 304})->setMenuStatus(true);
     }},
    {"main-screen-menu-opens",
     [](engine::Scene* stage) {
         addScreen(stage, {103, 111, 112, 122});
         OpenMenuAction::showOpenMenuAni(stage, "铁匠强化开放", OpenMenuID::Blacksmith, [] {});
     },
     0.5f},
    {"main-screen-team",
     [](engine::Scene* stage) {
         // The first entry repeats the job 3, sex 1 and level 12 that addScreen gives the player;
         // change them together.
         const std::vector<engine::Ref<TAVMember>> team = {member(kOwnID, 3, 1, 12), member(3, 4, 1, 9),
                                                           member(2, 1, 0, 14)};
         // The last entry is the member with id 2, so the leader is somebody other than the
         // player.
         team.back()->setLeader(true);
         addScreen(stage, {103, 111, 112, 122}, team)->startAutoFindPath();
     }},
};

}  // namespace
