/*
 * Executes answers from the server while the player is in different places and checks whether a
 * window or a new scene appears. The answers stand in three tables, one for each rule: news of
 * others shows on the map but not in the forge, gifts show in the forge and even in a fight, and
 * scenes give way to a fight or a story. The fixture compares the screen before and after an
 * answer, so one loop serves a whole table. The tests move from place to place within one game, so
 * what a step leaves open is there for the next.
 */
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
#include "game/data/item/TAVShopItem.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/player/TAVPlayerInfo.h"
#include "game/net/msg/TAVMsgDonate.h"
#include "game/net/msg/TAVMsgItemShop.h"
#include "game/net/msg/TAVMsgLadder.h"
#include "game/view/battle/TAVBattleScene.h"
#include "game/view/blessing/PrayAniView.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/world/TAVWorldScene.h"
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

/// An answer that opens a window, or takes the place of the running scene.
struct Answer {
    // Names the answer in the trace of a failure, since one loop runs through many.
    const char* name;
    // A plain function pointer, so the lambdas in the tables may not capture anything. Each call
    // builds a fresh response, which is why an answer can come several times.
    void (*come)();
};

void comeFromLadder(int8_t op) {
    TAVResponseLadder answer;
    answer.m_op = op;
    answer.execute();
}

constexpr Answer kAboutOthers[] = {
    {"who is nearby", [] { TAVResponseAround().execute(); }},
    {"a player's card",
     [] {
         TAVResponseGetPlayerInfo answer;
         answer.playerInfo = adopt(new TAVPlayerInfo);
         answer.execute();
     }},
};

constexpr Answer kScenes[] = {
    {"the mall",
     [] {
         TAVResponseBrowseItemShop answer;
         answer.m_op = TAVMsgItemShop::Browse;
         answer.m_shopID = 1;
         answer.shopItems = {adopt(new TAVShopItem)};
         answer.execute();
     }},
    {"the ladder", [] { comeFromLadder(TAVMsgLadder::GetChallengeLadder); }},
    {"the ladder's records", [] { comeFromLadder(TAVMsgLadder::GetBattleLog); }},
    {"a replay", [] { comeFromLadder(TAVMsgLadder::GetBattleData); }},
};

constexpr Answer kGifts[] = {
    {"the sign-in",
     [] {
         TAVResponseCheckIn answer;
         answer.itemID = kApple;
         answer.itemCount = 3;
         answer.execute();
     }},
    {"an online gift",
     [] {
         TAVResponseGetOnlineReward answer;
         answer.itemList = kApples;
         answer.execute();
     }},
    {"a prayer",
     [] {
         TAVResponsePrayer answer;
         answer.itemList = kApples;
         answer.execute();
     }},
    {"thanks for donations",
     [] {
         TAVResponseDonate answer;
         answer.m_op = TAVMsgDonate::GetReward;
         answer.rewardList = kApples;
         answer.execute();
     }},
};

/// While such an answer is on its way, other things happen.
class WindowsOfAnswers : public InTheGame {
protected:
    WindowsOfAnswers() {
        enter([](services::Player& player) { player.level = 12; });
    }

    // The frames give the change of scene time to happen, so that opens() does not take it for the
    // work of the answer.
    static void go(void (*there)()) {
        there();
        TestDriver::frames(5);
    }
    /// Whether another window is on the screen soon, or another scene.
    static bool opens(const Answer& answer) {
        constexpr int kSoon = 10;
        const auto screen = [] {
            // Dereferencing gives typeid the scene's real class, and there must be a running scene
            // for that. A scene replaced by another of the same class goes unnoticed unless the
            // number of windows changes. Prayer views are counted apart from the popups.
            return std::tuple(typeid(*engine::Director::instance()->runningScene()).hash_code(),
                              Screen::all<TAVBasePopupView>().size(), Screen::all<PrayAniView>().size());
        };
        // The state must be taken before the answer comes, as a window may open at once. Any
        // difference counts, even a popup that closes, so the screen should be at rest by now.
        const auto before = screen();
        answer.come();
        for (int frame = 0; frame < kSoon; ++frame) {
            TestDriver::frame();
            // Looking after every frame also catches a window that is soon gone. A false result
            // needs all ten frames to pass without a change.
            if (screen() != before) return true;
        }
        return false;
    }
    static void beginFight() {
        TAVControlBattleStart push;
        push.battleData = adopt(new TAVBattleData);
        push.battleData->addModel(fighter(15, player().m_id, TAVBattleModel::Player));
        push.battleData->addModel(fighter(4, 1));
        // No frame runs here, so the scene of the fight is not awaited. Tests that need it wait
        // for it themselves, and one uses the gap to let another answer come first.
        push.execute();
    }
    static void beginStory() {
        // There must be an NPC with the id 101 on the player's map, because front() must not be
        // called on an empty list.
        TAVGameEventManager::instance()->triggerEvent(CWorld::instance()->getNPCList(101).front());
        TestDriver::frames(5);
    }
};

}  // namespace

TEST_F(WindowsOfAnswers, TellOfOthersOnTheMap) {
    for (const Answer& answer : kAboutOthers) {
        SCOPED_TRACE(answer.name);
        go(TAVSceneManager::gotoForge);
        EXPECT_FALSE(opens(answer));
        // The same answer that stayed silent in the forge now has to open, which shows that the
        // place decides and not the data.
        go(TAVSceneManager::gotoWorld);
        EXPECT_TRUE(opens(answer));
    }
}

TEST_F(WindowsOfAnswers, ShowWhatWasWonWhereverThePlayerIs) {
    for (const Answer& answer : kGifts) {
        SCOPED_TRACE(answer.name);
        go(TAVSceneManager::gotoForge);
        EXPECT_TRUE(opens(answer));
        go(TAVSceneManager::gotoWorld);
        beginFight();
        // Without this wait, the change to the battle scene itself could pass for the opening of a
        // gift.
        waitForScene<TAVBattleScene>("the fight");
        EXPECT_TRUE(opens(answer));
    }
}

TEST_F(WindowsOfAnswers, TakeThePlaceOfAnySceneButAFightOrAStory) {
    for (const Answer& answer : kScenes) {
        SCOPED_TRACE(answer.name);
        go(TAVSceneManager::gotoForge);
        EXPECT_TRUE(opens(answer));

        // The answer has just replaced the forge with its own scene, so the way back to the map
        // comes first; the story needs its NPC there.
        go(TAVSceneManager::gotoWorld);
        waitForScene<TAVWorldScene>("the map");
        beginStory();
        EXPECT_FALSE(opens(answer));
        // Ends the story. Otherwise it would still be running at the next steps and hold back
        // their scenes too.
        TAVGameEventManager::instance()->resetEventSystem();

        go(TAVSceneManager::gotoWorld);
        beginFight();
        // Both want to replace the scene before a frame has run, and the answer comes later. The
        // fight has to win nevertheless, and once it is shown, the same answer must not push it
        // aside.
        answer.come();  // with the same reply
        waitForScene<TAVBattleScene>("the fight");
        EXPECT_FALSE(opens(answer));
    }
}
