/*
 * Draws the team heads as they look on the map, and the team window as seen by its leader and by a
 * follower. openTeam() takes the id of the own player, and that alone makes the difference: 1
 * leads, 2 follows.
 */
#include "game/data/social/TAVMember.h"
#include "game/view/team/PanelTeamHeadIcon.h"
#include "game/view/team/TAVTeamPopupView.h"
#include "tests/gallery/Gallery.h"
#include "tests/gallery/SomeTeam.h"
#include "tests/support/EnterMap.h"
#include "tests/support/Press.h"

namespace {

/// The window of a team of five. The first of them leads.
void openTeam(engine::Scene* stage, int32_t ownID) {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_id = ownID;
    player->m_teamID = 1;
    // The team gets the id that the player already carries, which ties the two together when both
    // enter the village.
    const engine::Ref<TAVTeam> team = someTeam(player->m_teamID, 5);
    enterVillage(player, {team});
    for (const TAVMember* member : team->members) {
        const auto other = engine::adopt(new TAVMapPlayer);
        other->m_id = member->playerId;
        QVPlayerSprite::setIconToDefault(other->m_icon, member->sex);
        // The others join the world as map players with an icon that fits their sex. The own
        // player is left out, having come in with enterVillage().
        if (other->m_id != ownID) CWorld::instance()->addMapPlayer(other);
    }
    stage->addChild(TAVTeamPopupView::create());
}

const GalleryPages kPages = {
    {"team-heads",
     [](engine::Scene* stage) {
         constexpr float kScaleOnTheMap = 0.7f;
         for (int i = 0; i < 4; ++i) {
             TAVMember member;
             member.job = static_cast<uint8_t>(i + 1);
             member.sex = static_cast<uint8_t>(i % 2);
             // The levels are 8, 9, 10 and 127, which covers one, two and three digits.
             member.level = static_cast<int16_t>(i == 3 ? 127 : i + 8);
             member.leader = i == 0;
             PanelTeamHeadIcon* head = PanelTeamHeadIcon::createView();
             head->setMember(member);
             head->setScale(kScaleOnTheMap);
             // Each head sits 50 below the one before: 600, 550, 500, 450.
             head->setPosition(0, 600 - 50.f * static_cast<float>(i));
             stage->addChild(head);
         }
     }},
    {"team-window", [](engine::Scene* stage) { openTeam(stage, 1); }},
    {"team-window-follower", [](engine::Scene* stage) { openTeam(stage, 2); }},
    {"team-window-menu",
     [](engine::Scene* stage) {
         openTeam(stage, 1);
         pressWhatSays("栗子");
     }},
};

}  // namespace
