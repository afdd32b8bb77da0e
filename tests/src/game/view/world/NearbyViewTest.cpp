/*
 * Plays the window that lists nearby people, teams and requests in a running game, and the player
 * card that can open from it. The tests enter the world, bring up the window or a card, and press
 * what bears a given text. They then check the texts on screen and the managers for teams,
 * requests and path finding, which are singletons that the views work on. The window is held by a
 * weak reference where a press may close it, so that its end can be seen.
 */
#include "game/view/world/NearbyView.h"

#include <gmock/gmock.h>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/player/TAVPlayerInfo.h"
#include "game/data/social/TAVReqData.h"
#include "game/net/requests/PlayerRequests.h"
#include "game/view/world/PanelPlayerInfo.h"
#include "game/view/world/PanelPlayerInfoIcon.h"
#include "game/view/world/TAVPlayerInfoPopupView.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CNPC.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/ReqDataMgr.h"
#include "game/world/TeamManager.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "tests/services/Visitor.h"
#include "tests/support/InTheGame.h"
#include "tests/support/Press.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/TeamOf.h"

using engine::TestDriver;
using testing::AllOf;
using testing::Contains;
using testing::ElementsAre;
using testing::Not;

namespace {

class Nearby : public InTheGame {
protected:
    static NearbyView* open() {
        // Sending returns before the window is up, so this waits until there is one; enter() has
        // to come first.
        PlayerRequests::sendBrowseAround();
        Screen::waitUntil([] { return !Screen::all<NearbyView>().empty(); }, "who is nearby");
        return Screen::all<NearbyView>().front();
    }

    // The sender stays the same, so the type alone decides whether the list reads "栗子切磋 " or
    // "栗子申请入队 ".
    static engine::Ref<TAVReqData> ask(int8_t type) {
        auto request = engine::adopt(new TAVReqData);
        request->m_actorId = 9;
        request->m_actorName = "栗子";
        request->m_type = type;
        ReqDataMgr::instance()->addReqData(request);
        return request;
    }

    static std::vector<std::string> texts() { return shownTexts(runningScene<TAVWorldScene>()); }

    static int32_t ownID() { return static_cast<int32_t>(CWorld::instance()->getMyPlayer()->getModelID()); }

    /// Of these players, the first leads.
    static void formTeam(int32_t id, const std::vector<int32_t>& players) {
        // A player without a model in the world is skipped here but still belongs to the team. The
        // tests use own + 1 as such a stand-alone ID.
        for (const int32_t player : players)
            if (CModel* model = CWorld::instance()->getModel(player)) model->setTeamID(id);
        TeamManager::instance()->addTeam(teamOf(id, players));
    }
};

}  // namespace

TEST_F(Nearby, OpensTheCardOfAPlayer) {
    Visitor other(servers(), "栗子");
    enter();
    const engine::Weak<NearbyView> view = open();
    EXPECT_THAT(texts(), Contains("栗子"));
    ASSERT_TRUE(pressWhatSays("栗子"));
    Screen::waitUntil([] { return !Screen::all<TAVPlayerInfoPopupView>().empty(); }, "the card");
    EXPECT_TRUE(view);
    EXPECT_THAT(texts(), AllOf(Contains("加为好友"), Contains("切磋"), Contains("邀请入队")));

    ASSERT_TRUE(pressWhatSays("邀请入队"));
    TestDriver::frame();
    // The invitation closes the card but leaves the list open.
    EXPECT_TRUE(Screen::all<TAVPlayerInfoPopupView>().empty());
    EXPECT_TRUE(view);
}

TEST_F(Nearby, KnowsWhoseCardTheTeamsWindowHasOpened) {
    Visitor other(servers(), "栗子");
    enter();
    // The action opens the card by ID, with no list before it, so the card has to find out by
    // itself whether the player is here and has a team.
    TAVActionManager::instance()->addAction(
        new TAVAction(TAVActionType::ShowPlayerInfo, static_cast<int>(other.player)));
    Screen::waitFor("加为好友");
    EXPECT_TRUE(Screen::shows("邀请入队")) << "he is here, and alone";
}

TEST_F(Nearby, WalksToPeopleUnlessALeaderDoes) {
    enter();
    std::vector<CNPC*> npcs;
    CWorld::instance()->getNearbyNPCList(npcs);
    const std::string name = npcs.front()->getName();
    const int32_t own = ownID();

    const engine::Weak<NearbyView> view = open();
    // own + 1 leads, which makes the own player a follower, and followers may not walk off.
    formTeam(5, {own + 1, own});
    ASSERT_TRUE(pressWhatSays("NPC"));
    ASSERT_TRUE(pressWhatSays(name));
    Screen::waitFor("组队中，跟随的队员不能移动!");  // an earlier toast may have to go first
    // The refused press must leave the list open and start no path.
    EXPECT_TRUE(view);
    EXPECT_FALSE(FindPathMgr::instance()->isFindPath());

    // -1 stands for no team. The same press now closes the list and sets out for the NPC.
    CWorld::instance()->getMyPlayer()->setTeamID(-1);
    ASSERT_TRUE(pressWhatSays(name));
    TestDriver::frame();
    EXPECT_FALSE(view);
    EXPECT_EQ(FindPathMgr::instance()->getCurrentNPCID(), npcs.front()->getNPCID());
}

TEST_F(Nearby, ListsOnlyTheTeamsOfThisMap) {
    enter();
    const int32_t own = ownID();
    open();
    // Both teams are formed after the window has opened, so what it knew at its opening isn't
    // enough for this tab.
    formTeam(5, {own});
    formTeam(6, {own + 1});
    ASSERT_TRUE(pressWhatSays("队伍"));
    TestDriver::frame();
    // The label carries the leader's ID. Team 6 is known to the manager, but nobody with the ID
    // own + 1 was put on this map, so it must not be listed.
    EXPECT_THAT(texts(), AllOf(Contains(std::to_string(own) + "的队伍"),
                               Not(Contains(std::to_string(own + 1) + "的队伍"))));
}

TEST_F(Nearby, AnswersWhatOthersAsk) {
    enter();
    ReqDataMgr* requests = ReqDataMgr::instance();
    const engine::Weak<NearbyView> view = open();
    ASSERT_TRUE(pressWhatSays("请求"));
    // A duel is no team request, so hasTeamReq() stays false until someone asks to join.
    ask(TAVReqData::PK);
    EXPECT_FALSE(requests->hasTeamReq());
    ask(TAVReqData::JoinTeam);
    EXPECT_TRUE(requests->hasTeamReq());
    EXPECT_TRUE(requests->haPKsReqK());
    ASSERT_TRUE(pressWhatSays("栗子切磋 "));
    // Refusing removes this one request and keeps the list open for the other.
    ASSERT_TRUE(pressWhatSays("取消"));
    TestDriver::frame();
    EXPECT_TRUE(view);
    EXPECT_THAT(texts(), AllOf(Contains("栗子申请入队 "), Not(Contains("栗子切磋 "))));
    EXPECT_FALSE(requests->haPKsReqK());

    ASSERT_TRUE(pressWhatSays("栗子申请入队 "));
    TestDriver::frames(20);
    EXPECT_THAT(texts(), Contains("栗子申请入队 ,是否接受? "));
    // Accepting the last request closes the list and also puts out the hint that there is
    // something new.
    ASSERT_TRUE(pressWhatSays("确定"));
    TestDriver::frame();
    EXPECT_FALSE(view);
    EXPECT_EQ(requests->getReqCount(), 0);
    EXPECT_FALSE(WorldMenuTipsMgr::instance()->getHasNewNearby());

    ask(TAVReqData::PK);
    CWorld::instance()->cleanWorld(false);
    EXPECT_EQ(ReqDataMgr::instance()->getReqCount(), 0) << "the next character isn't asked";
}

TEST_F(Nearby, ShowsWhatFitsTheOneWhoLooks) {
    enter();
    const int32_t own = ownID();
    // Builds a new card for each view type and returns its titles in order; ElementsAre() compares
    // that order too.
    const auto buttons = [](int viewType) {
        PanelPlayerInfo* card = PanelPlayerInfo::createView();
        card->refreshViewWithType(viewType);
        std::vector<std::string> titles;
        for (const engine::Button* button : shown<engine::Button>(card)) titles.push_back(button->title());
        return titles;
    };
    using Card = PanelPlayerInfo;
    // Without the player on the map the invitation is left out, unlike on the card opened from the
    // list.
    EXPECT_THAT(buttons(Card::Stranger), ElementsAre("加为好友", "切磋")) << "he has left the map";
    EXPECT_THAT(buttons(Card::DeputyForMaster), ElementsAre("加为好友", "降低职位", "逐出公会", "转让会长"));
    // The same view type depends on the team: no buttons without one, three for its leader, and
    // only leaving for a follower.
    EXPECT_THAT(buttons(Card::TeamMate), ElementsAre());
    formTeam(5, {own, own + 1});
    EXPECT_THAT(buttons(Card::TeamMate), ElementsAre("移交队长", "移出队伍", "解散队伍"));
    // Using ID 5 again takes the place of the team before, so the own player now follows.
    formTeam(5, {own + 1, own});
    EXPECT_THAT(buttons(Card::TeamMate), ElementsAre("离开队伍"));
}

TEST_F(Nearby, LeavesNoGapForAnUnknownPet) {
    constexpr int32_t kUnknown = 9999, kFawn = 1, kHedgehog = 2;
    enter();
    TAVPlayerInfo info;
    info.petList = {{kFawn, 3}, {kUnknown, 3}, {kHedgehog, 4}};
    PanelPlayerInfo* card = PanelPlayerInfo::createView();
    card->refreshViewByData(&info);
    std::vector<engine::Point> places;
    for (const PanelPlayerInfoIcon* icon : shown<PanelPlayerInfoIcon>(card))
        places.push_back(icon->position());
    // Icons fill two columns 191 apart, from the top down in rows 140 apart. An empty place among
    // them would push the last icon on to (193, 0).
    EXPECT_THAT(places, ElementsAre(engine::Point{2, 140}, engine::Point{193, 140}, engine::Point{2, 0}));
}
