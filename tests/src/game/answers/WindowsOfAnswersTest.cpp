#include <typeinfo>

#include "game/answers/push/TAVControlBattleStart.h"
#include "game/answers/response/TAVResponseAround.h"
#include "game/answers/response/TAVResponseBrowseItemShop.h"
#include "game/answers/response/TAVResponseCheckIn.h"
#include "game/answers/response/TAVResponseDonate.h"
#include "game/answers/response/TAVResponseGetOnlineReward.h"
#include "game/answers/response/TAVResponseGetPlayerInfo.h"
#include "game/answers/response/TAVResponseLadder.h"
#include "game/answers/response/TAVResponsePrayer.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVShopItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/player/TAVPlayerInfo.h"
#include "game/data/tables/CGameData.h"
#include "game/net/msg/TAVMsgDonate.h"
#include "game/net/msg/TAVMsgItemShop.h"
#include "game/net/msg/TAVMsgLadder.h"
#include "game/view/battle/TAVBattleScene.h"
#include "game/view/blessing/PrayAniView.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "game/world/event/TAVGameEventManager.h"
#include "services/Player.h"
#include "tests/support/Fighters.h"
#include "tests/support/InTheGame.h"

using engine::adopt;
using engine::TestDriver;

namespace {

constexpr int32_t kApple = 4001;
const std::vector<std::vector<int>> kApples = {{kApple, 3}};

/// An answer that opens a window, or takes the place of the scene in which it was asked for.
struct Answer {
    const char* name;
    void (*ask)();  ///< Opens that scene.
    void (*come)();
    bool bringsApples = false;
};

void comeFromLadder(int8_t op) {
    TAVResponseLadder answer;
    answer.m_op = op;
    answer.execute();
}

const Answer kAnswers[] = {
    {"who is nearby", TAVSceneManager::gotoWorld, [] { TAVResponseAround().execute(); }},
    {"a player's card", TAVSceneManager::gotoWorld,
     [] {
         TAVResponseGetPlayerInfo answer;
         answer.playerInfo = adopt(new TAVPlayerInfo);
         answer.execute();
     }},
    {"the mall", TAVSceneManager::gotoWorld,
     [] {
         TAVResponseBrowseItemShop answer;
         answer.m_op = TAVMsgItemShop::Browse;
         answer.m_shopID = 1;
         answer.shopItems = {adopt(new TAVShopItem)};
         answer.execute();
     }},
    {"the ladder", TAVSceneManager::gotoWorld, [] { comeFromLadder(TAVMsgLadder::GetChallengeLadder); }},
    {"the ladder's records", TAVSceneManager::gotoWorld, [] { comeFromLadder(TAVMsgLadder::GetBattleLog); }},
    {"a replay", TAVSceneManager::gotoRank, [] { comeFromLadder(TAVMsgLadder::GetBattleData); }},
    {"the sign-in", TAVSceneManager::gotoWorld,
     [] {
         TAVResponseCheckIn answer;
         answer.itemID = kApple;
         answer.itemCount = 3;
         answer.execute();
     },
     true},
    {"an online gift", TAVSceneManager::gotoWorld,
     [] {
         TAVResponseGetOnlineReward answer;
         answer.itemList = kApples;
         answer.execute();
     },
     true},
    {"a prayer", TAVSceneManager::gotoBlessing,
     [] {
         TAVResponsePrayer answer;
         answer.itemList = kApples;
         answer.execute();
     },
     true},
    {"thanks for donations", TAVSceneManager::gotoBlessing,
     [] {
         TAVResponseDonate answer;
         answer.m_op = TAVMsgDonate::GetReward;
         answer.rewardList = kApples;
         answer.execute();
     },
     true},
};

/// While such an answer is on its way, other things happen.
class WindowsOfAnswers : public InTheGame {
protected:
    WindowsOfAnswers() {
        enter([](services::Player& player) { player.level = 12; });
    }

    static void go(void (*there)()) {
        there();
        TestDriver::frames(5);
    }
    /// Whether another window is on the screen soon, or another scene.
    static bool opens(const Answer& answer) {
        constexpr int kSoon = 10;
        const auto screen = [] {
            return std::tuple(typeid(*engine::Director::instance()->runningScene()).hash_code(),
                              Screen::all<TAVBasePopupView>().size(), Screen::all<PrayAniView>().size());
        };
        const auto before = screen();
        answer.come();
        for (int frame = 0; frame < kSoon; ++frame) {
            TestDriver::frame();
            if (screen() != before) return true;
        }
        return false;
    }
    static void beginFight() {
        TAVControlBattleStart push;
        push.battleData = adopt(new TAVBattleData);
        push.battleData->addModel(fighter(15, player().m_id, TAVBattleModel::Player));
        push.battleData->addModel(fighter(4, 1));
        push.execute();
    }
    static void expectNews(const Answer& answer) {
        if (answer.bringsApples) Screen::waitForPart(CGameData::instance()->getItem(kApple)->name + "X3");
    }
    static void turnPage() {
        CWorld::instance()->setSpecialMissionlAniID(216);
        CWorld::instance()->setIsSpecialMissionlAni(true);
    }
};

}  // namespace

TEST_F(WindowsOfAnswers, OpenOnlyWhereTheyWereAskedFor) {
    for (const Answer& answer : kAnswers) {
        SCOPED_TRACE(answer.name);
        go(answer.ask);
        EXPECT_TRUE(opens(answer));
        go(TAVSceneManager::gotoForge);
        EXPECT_FALSE(opens(answer));
        expectNews(answer);
    }
}

TEST_F(WindowsOfAnswers, LeaveAFightAlone) {
    for (const Answer& answer : kAnswers) {
        SCOPED_TRACE(answer.name);
        go(answer.ask);
        beginFight();
        answer.come();  // with the same reply
        waitForScene<TAVBattleScene>("the fight");
        expectNews(answer);
        EXPECT_FALSE(opens(answer));
        EXPECT_TRUE(Screen::all<TAVBasePopupView>().empty());
    }
}

TEST_F(WindowsOfAnswers, LetAStoryBeToldToItsEnd) {
    const std::pair<const char*, void (*)()> stories[] = {
        {"a page is due", turnPage},
        {"a page covers the map",
         [] {
             turnPage();
             TestDriver::frame();
         }},
        {"somebody speaks",
         [] {
             TAVGameEventManager::instance()->triggerEvent(CWorld::instance()->getNPCList(101).front());
             TestDriver::frames(5);
         }},
    };
    for (const auto& [story, begin] : stories) {
        for (const Answer& answer : kAnswers) {
            if (answer.ask != TAVSceneManager::gotoWorld) continue;
            SCOPED_TRACE(std::string(answer.name) + " while " + story);
            go(answer.ask);
            begin();
            EXPECT_FALSE(opens(answer));
            expectNews(answer);
        }
    }
}
