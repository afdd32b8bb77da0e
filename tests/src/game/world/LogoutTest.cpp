/*
 * Ends a session in two ways, by a push from the server and by the logout the phone reports, and
 * checks what remains. First, values are changed in the world, the mission schedule, the chat and
 * a part of the character, and each has to be back at its start afterwards. Then an action that
 * was queued before the logout still has to run.
 */
#include "game/answers/push/TAVControlLogout.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/item/TAVBag.h"
#include "game/data/player/OwnCharacter.h"
#include "game/net/TAVNetwork.h"
#include "game/net/TAVSyncManager.h"
#include "game/net/requests/MailRequests.h"
#include "game/view/login/SDKHelper.h"
#include "game/view/login/TAVLoginScene.h"
#include "game/view/scene/TAVReplaceSceneAction.h"
#include "game/world/CWorld.h"
#include "game/world/chat/ChatMgr.h"
#include "game/world/mission/TAVMissionSchedule.h"
#include "services/Player.h"
#include "tests/support/InTheGame.h"

namespace {

using Logout = InTheGame;

}  // namespace

TEST_F(Logout, LeavesNothingToTheNextCharacter) {
    // A type known to this test alone, so its reset shows that parts of a character are dropped
    // whatever their type is.
    struct Anything {
        int value = 0;
    };
    enter([](services::Player& player) { player.items.push_back({.slot = 24, .id = 50598, .count = 20}); });
    CWorld* world = CWorld::instance();
    // Checked before the logout, so that the zero afterwards means something.
    EXPECT_NE(world->getSessionID(), 0);
    EXPECT_TRUE(TAVSyncManager::instance()->getSyncMove());
    world->setRewardDungeonID(5);
    world->setArrangeBag(true);
    world->setIsTouchable(false);
    TAVMissionSchedule::instance()->setLastAcceptMission(649);
    ChatMgr::instance()->inputChannel = TAVChatMsg::Private;
    ChatMgr::instance()->privateTargetId = 10005;
    OwnCharacter::part<Anything>()->value = 1;

    MailRequests::sendBrowseMail(1, 0, 0, 0);  // its answer comes too late
    TAVControlLogout push;
    push.text = "你的账号在别处登录";
    push.execute();
    // Queued once the push has been executed, so something of the old character is still pending
    // while he leaves.
    TAVActionManager::instance()->addAction(TAVActionType::BattleResult);
    Screen::waitFor(push.text);
    // Once the network is idle the late answer has come in, so the checks below also cover what it
    // could have brought back.
    EXPECT_TRUE(comesTrue([] { return TAVNetwork::instance()->isIdle(); }));

    EXPECT_EQ(world->getMyPlayerData(), nullptr);
    EXPECT_EQ(world->getActivePID(), 0);
    EXPECT_EQ(world->getSessionID(), 0);
    EXPECT_EQ(world->getLastTimeStamp(), 0);
    EXPECT_EQ(world->getRewardDungeonID(), 0);
    EXPECT_FALSE(world->getArrangeBag());
    EXPECT_TRUE(world->getIsTouchable());
    EXPECT_EQ(TAVMissionSchedule::instance()->getLastAcceptMission(), 0);
    EXPECT_EQ(ChatMgr::instance()->inputChannel, TAVChatMsg::World);
    EXPECT_EQ(ChatMgr::instance()->privateTargetId, 0);
    EXPECT_EQ(TAVBag::instance()->getItemTotalCount(50598), 0);
    EXPECT_EQ(OwnCharacter::part<Anything>()->value, 0);
}

TEST_F(Logout, KeepsWhatThePhoneReports) {
    enter();
    bool isReported = false;
    // Writes through a reference to a local of the test, so the result can be read whatever has
    // become of the action itself.
    class Report : public TAVAction {
    public:
        explicit Report(bool& isReported) : TAVAction(TAVActionType::PlatformLogin), m_is(isReported) {}
        void execute() override { m_is = true; }

    private:
        bool& m_is;
    };
    TAVActionManager* actions = TAVActionManager::instance();
    // The change of scene stands first in the queue, so the report is still waiting behind it when
    // the logout comes.
    actions->addAction(new TAVReplaceSceneAction(engine::adopt(new TAVBaseScene)));  // is still to come
    actions->addAction(new Report(isReported));  // another account, right after the logout
    SDKHelper::onLogout();
    engine::TestDriver::frames(3);
    EXPECT_TRUE(isReported);
    EXPECT_TRUE(runningScene<TAVLoginScene>());
}
