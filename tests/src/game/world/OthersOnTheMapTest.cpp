/*
 * Checks that the client keeps up with what other players do, without a new login. Two visitors
 * use the same servers as the client; the first leads the team its player joins, the second starts
 * outside it. They act by raw requests, the client then picks up the news, and what it shows is
 * compared with what it shows after coming back into the game.
 */
#include <gmock/gmock.h>

#include <list>

#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVBasePlayer.h"
#include "game/data/social/TAVTeam.h"
#include "game/net/TAVNetwork.h"
#include "game/net/requests/FriendRequests.h"
#include "game/net/requests/TeamRequests.h"
#include "game/view/team/TAVTeamPopupView.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "services/Clock.h"
#include "services/Player.h"
#include "services/parts/DaysWork.h"
#include "tests/services/Visitor.h"
#include "tests/support/InTheGame.h"

namespace {

/// The player follows somebody, and somebody else is there.
class OthersOnTheMap : public InTheGame {
protected:
    OthersOnTheMap() {
        constexpr int32_t kTunic = 100022, kNameTag = 60000003, kGuildTag = 60000005;
        enter();
        // The order gives the parts: the first name becomes leader(), the last stranger().
        for (const char* name : {"栗子", "橡果"}) {
            servers().settle(name, [](services::Player& other) {
                other.level = 20;
                // With one point missing, the reward for 36:2:1 below brings the new level however
                // small it is.
                other.experience = 17'199;  // one short of a new level
                other.part<services::DaysWork>() = {.day = services::today(), .fightsWon = 3};
                other.items = {
                    {.slot = 20, .id = kTunic}, {.slot = 21, .id = kNameTag}, {.slot = 22, .id = kGuildTag}};
            });
            // Connects only after settle() has prepared the character of that name.
            m_others.emplace_back(servers(), name);
        }
        // The leader invites the player, who accepts below. The constructor ends with the team in
        // place, so every test can rely on it.
        leader().ask("22:2:" + std::to_string(player().m_id));
        TeamRequests::sendAcceptReqInvite(static_cast<int32_t>(leader().player));
        Screen::waitUntil([] { return CWorld::instance()->getMyPlayer()->isTeamMember(); }, "the team");
    }

    Visitor& leader() { return m_others.front(); }
    Visitor& stranger() { return m_others.back(); }

    /// News comes with the answer to anything that is asked.
    static void hearNews() {
        FriendRequests::sendBrowseRelation();
        Screen::waitUntil([] { return TAVNetwork::instance()->isIdle(); }, "the answer");
        engine::TestDriver::frames(2);
    }

    /// What there is to see of everybody, a line for each.
    static std::string everybody() {
        std::vector<CModel*> models = CWorld::instance()->getMapPlayerList();
        // The list holds only the others, so the own player is added, to this copy and not to the
        // world's list.
        models.push_back(CWorld::instance()->getMyPlayer());
        std::string lines;
        for (CModel* model : models) {
            // The cast is to a reference, so a model with other data throws and fails the test
            // instead of silently losing its line.
            const auto& player = dynamic_cast<TAVBasePlayer&>(*model->getData());
            lines += player.m_name + " wears " + player.m_icon.toString();
            // Pet, guild and team are written only where there is one, so losing one of them
            // changes the text as well.
            if (const TAVPet* pet = model->getMainBattlePet()) lines += ", with " + pet->m_name;
            if (const TAVMyGuildData* guild = player.m_myGuildData)
                lines += ", of " + guild->name + " as " + std::to_string(guild->title);
            if (TAVTeam* team = model->getTeam()) lines += ", in " + team->toString();
            lines += "\n";
        }
        return lines;
    }

    // A list never moves its elements, so the references from leader() and stranger() stay valid
    // while the deeds hold them.
    std::list<Visitor> m_others;
};

}  // namespace

TEST_F(OthersOnTheMap, ShowWhatTheyDoWithoutANewLogin) {
    const std::string first = std::to_string(leader().player), second = std::to_string(stranger().player);
    const std::string own = std::to_string(player().m_id);
    // Noted before the first deed, so both requests about the pet name the same one whatever has
    // happened to it by then.
    const std::string pet =
        std::to_string(CWorld::instance()->getModel(leader().player)->getMainBattlePet()->m_id);
    // The order matters, as each request finds what the ones before it have left: the leader
    // invites the stranger with 22:2, for instance, before the stranger answers with 22:4.
    const std::pair<Visitor&, std::string> deeds[] = {
        // clang-format off
        {leader(), "8:2:20:100022"},
        {leader(), "36:2:1"},  // brings a new level
        {leader(), "38:3:" + pet},
        {leader(), "38:2:" + pet + ":4"},
        {leader(), "58:1:" + hex("麦田")},
        {stranger(), "58:10:12"},
        {leader(), "58:11:" + second},
        {leader(), "58:15:" + second + ":2"},
        {leader(), "28:2:0:金麦田"},
        {leader(), "28:1:0:板栗"},
        {leader(), "22:2:" + second},
        {stranger(), "22:4:" + first},
        {leader(), "22:7:" + second},
        {stranger(), "58:13"},
        {stranger(), "22:6:" + own},
        {stranger(), "22:6:" + first},
        // clang-format on
    };
    for (const auto& [who, request] : deeds) {
        who.ask(request);
        hearNews();
        // This text rests on the news alone, while the one after comeBack() rests on what a new
        // entry brings. A change that the news left out or the client missed makes the two differ,
        // and the message names the request.
        const std::string before = everybody();
        comeBack();
        EXPECT_EQ(before, everybody()) << "after " << request;
    }
}

TEST_F(OthersOnTheMap, HaveTheirNewNameInTheOpenTeamWindow) {
    TAVTeamPopupView* window = TAVTeamPopupView::create();
    // The window is open before the leader takes the new name, so the name can only appear if an
    // open window is refreshed.
    runningScene<TAVWorldScene>()->addChild(window);
    leader().ask("28:1:0:板栗");
    hearNews();
    EXPECT_THAT(shownTexts(window), testing::Contains("板栗"));
}
