#include "game/answers/push/TAVControlLogout.h"
#include "game/data/TAVActionManager.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVTradeGood.h"
#include "game/data/social/TAVMail.h"
#include "game/data/social/TAVPlayerRelation.h"
#include "game/net/TAVSyncManager.h"
#include "game/view/login/SDKHelper.h"
#include "game/view/login/TAVLoginScene.h"
#include "game/view/scene/TAVReplaceSceneAction.h"
#include "game/world/FindPathMgr.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "game/world/chat/ChatMgr.h"
#include "game/world/chat/SpeakerMgr.h"
#include "game/world/mission/TAVMissionSchedule.h"
#include "game/world/pet/PetWikiMgr.h"
#include "game/world/social/MailMgr.h"
#include "game/world/social/RelationMgr.h"
#include "game/world/trade/PayMgr.h"
#include "game/world/trade/TradeMgr.h"
#include "tests/support/InTheGame.h"

namespace {

using Logout = InTheGame;

}  // namespace

TEST_F(Logout, LeavesNothingToTheNextCharacter) {
    enter([](services::Player& player) { player.items.push_back({.slot = 24, .id = 50598, .count = 20}); });
    CWorld* world = CWorld::instance();
    EXPECT_NE(world->getSessionID(), 0);
    EXPECT_TRUE(TAVSyncManager::instance()->getSyncMove());
    world->setRewardDungeonID(5);
    FindPathMgr::instance()->setEndMapID2(1009);
    world->setArrangeBag(true);
    world->setIsTouchable(false);
    WorldMenuTipsMgr::instance()->hasGuildApply = true;
    SpeakerMgr::instance()->addSpeakerContent("收购宠物蛋");
    ChatMgr* chat = ChatMgr::instance();
    chat->displayChannel = ChatMgr::PrivateTab;
    chat->inputChannel = TAVChatMsg::Private;
    chat->privateTargetId = 10005;
    chat->specialTextList = {"[风车]"};
    MailMgr::instance()->newMailCount = 3;
    MailMgr::instance()->setMailList({engine::adopt(new TAVMail)});
    RelationMgr::instance()->setRelationList({engine::adopt(new TAVPlayerRelation)});
    PetWikiMgr::instance()->openedIDList = {40210001};
    PayMgr::instance()->setPayInfo(engine::autoreleased(new TAVPayInfo));
    TAVMissionSchedule::instance()->setLastAcceptMission(649);
    TradeMgr::instance()->addSellTradeGood(engine::autoreleased(new TAVTradeGood));
    TradeMgr::instance()->setCurrentGood(TradeMgr::instance()->getSellTradeList().front());

    TAVMsgHelper::sendBrowseMail(1, 0, 0, 0);  // its answer comes too late
    TAVControlLogout push;
    push.text = "你的账号在别处登录";
    push.execute();
    TAVActionManager::instance()->addAction(TAVActionType::BattleResult);
    Screen::waitFor(push.text);
    EXPECT_TRUE(comesTrue([] { return TAVNetwork::instance()->isIdle(); }));

    EXPECT_EQ(world->getMyPlayerData(), nullptr);
    EXPECT_EQ(world->getActivePID(), 0);
    EXPECT_EQ(world->getSessionID(), 0);
    EXPECT_EQ(world->getLastTimeStamp(), 0);
    EXPECT_EQ(world->getRewardDungeonID(), 0);
    EXPECT_EQ(FindPathMgr::instance()->getEndMapID2(), 0);
    EXPECT_FALSE(world->getArrangeBag());
    EXPECT_TRUE(world->getIsTouchable());
    EXPECT_FALSE(TAVSyncManager::instance()->getSyncMove());
    EXPECT_FALSE(WorldMenuTipsMgr::instance()->hasGuildApply);
    EXPECT_TRUE(SpeakerMgr::instance()->contentList.empty());
    EXPECT_EQ(chat->displayChannel, ChatMgr::AllTab);
    EXPECT_EQ(chat->inputChannel, TAVChatMsg::World);
    EXPECT_EQ(chat->privateTargetId, 0);
    EXPECT_TRUE(chat->specialTextList.empty());
    EXPECT_EQ(MailMgr::instance()->newMailCount, 0);
    EXPECT_TRUE(MailMgr::instance()->getMailList().empty());
    EXPECT_TRUE(RelationMgr::instance()->getRelationList().empty());
    EXPECT_TRUE(PetWikiMgr::instance()->openedIDList.empty());
    EXPECT_EQ(PayMgr::instance()->getPayInfo(), nullptr);
    EXPECT_EQ(TAVMissionSchedule::instance()->getLastAcceptMission(), 0);
    EXPECT_TRUE(TradeMgr::instance()->getSellTradeList().empty());
    EXPECT_EQ(TradeMgr::instance()->getCurrentGood(), nullptr);
    EXPECT_EQ(TAVBag::instance()->getItemTotalCount(50598), 0);
}

TEST_F(Logout, KeepsWhatThePhoneReports) {
    enter();
    bool isReported = false;
    class Report : public TAVAction {
    public:
        explicit Report(bool& isReported) : TAVAction(TAVActionType::PlatformLogin), m_is(isReported) {}
        void execute() override { m_is = true; }

    private:
        bool& m_is;
    };
    TAVActionManager* actions = TAVActionManager::instance();
    actions->addAction(new TAVReplaceSceneAction(engine::adopt(new TAVBaseScene)));  // a fight begins
    actions->addAction(new Report(isReported));  // another account, right after the logout
    SDKHelper::onLogout();
    engine::TestDriver::frames(3);
    EXPECT_TRUE(isReported);
    EXPECT_TRUE(runningScene<TAVLoginScene>());
}
