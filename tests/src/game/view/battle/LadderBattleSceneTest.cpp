/*
 * Plays fights in the replay scene and checks that it always leads on to the ladder. A record is a
 * list of start, rounds and result, either built by hand or taken from a real fight on the test
 * servers. With an empty list the scene asks the server instead, in a request that begins with
 * "d=55:", and the tests also have that request refused or cut off.
 */
#include "game/view/battle/LadderBattleScene.h"

#include "game/answers/TAVControlDecoder.h"
#include "game/answers/push/TAVControlBattleAnim.h"
#include "game/answers/push/TAVControlBattleResult.h"
#include "game/answers/push/TAVControlBattleStart.h"
#include "game/battle/TAVBattle.h"
#include "game/data/battle/TAVBattleReward.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/rank/TAVRankScene.h"
#include "game/world/CWorld.h"
#include "services/Reply.h"
#include "services/World.h"
#include "tests/PackedWorld.h"
#include "tests/services/Visitor.h"
#include "tests/support/Fighters.h"
#include "tests/support/InTheGame.h"
#include "tests/support/RetryInterval.h"

namespace {

using Replays = InTheGame;

/// Somebody's fight against the first mushrooms, as his client hears of it.
TAVControlDecoder::ControlList recordFight(services::Services& servers) {
    constexpr int kMushrooms = 161;
    servers.settle("栗子", [](services::Player& player) { player.level = 15; });  // a short one
    const services::World world("resources", packedWorld(), "");
    const auto& npcs = world.firstMap().npcs;
    // The request names an opponent by his index among the map's people, not by his id, so the id
    // is turned into an index here. The map has to contain him.
    const auto npc = std::ranges::find(npcs, kMushrooms, &pack::Map::PlacedNpc::id) - npcs.begin();

    TAVControlDecoder::ControlList record;
    Visitor fighter(servers, "栗子");
    // Sends one request and appends the pushes decoded from its reply, so the record keeps the
    // order in which a client would get them.
    const auto ask = [&](const std::string& request) {
        const std::string reply = fighter.ask(request);
        TAVControlDecoder::ControlList pushes;
        TAVControlDecoder::decodeBattle(reinterpret_cast<const uint8_t*>(reply.data()),
                                        static_cast<int32_t>(reply.size()), pushes);
        record.insert(record.end(), pushes.begin(), pushes.end());
    };
    ask("17:0:1:" + std::to_string(npc));
    // Goes on until the newest push is the result, with rounds counted from 0. The first reply has
    // to bring at least one push, since back() needs one.
    for (int round = 0; !dynamic_cast<TAVControlBattleResult*>(record.back().get()); ++round)
        ask("18:" + std::to_string(round) + "::");
    return record;
}

}  // namespace

TEST_F(Replays, ShowWhatTheServerHasRecorded) {
    enter();
    const int32_t myself = CWorld::instance()->getMyPlayerData()->m_id;
    const auto begin = engine::adopt(new TAVControlBattleStart);
    begin->battleData = engine::adopt(new TAVBattleData);
    begin->battleData->addModel(fighter(15, myself, TAVBattleModel::Player));
    // The monster has 10 health and the only blow takes 10, so it has to be dead at the end of the
    // replay.
    begin->battleData->addModel(fighter(4, 1, TAVBattleModel::Monster, 10));
    const auto round = engine::adopt(new TAVControlBattleAnim);
    round->animList = {blow(15, 4, -10)};
    const auto end = engine::adopt(new TAVControlBattleResult);
    end->m_result = TAVBattle::Side2Won;
    const auto reward = engine::adopt(new TAVBattleReward);
    reward->playerExp = 5;

    LadderBattleScene* replay = LadderBattleScene::create();
    // The order matters: the start brings the fighters that the round and the result refer to.
    replay->initWith(reward, {begin, round, end});
    engine::Director::instance()->replaceScene(replay);
    waitForScene<LadderBattleScene>("the replay");
    Screen::waitForPart("获得经验:5");
    EXPECT_TRUE(TAVBattle::instance()->getModel(4)->isDead());
    waitForScene<TAVRankScene>("the ladder");

    replay = LadderBattleScene::create();
    // Neither reward nor record: the scene must find its way to the ladder all the same.
    replay->initWith(nullptr, {});
    engine::Director::instance()->replaceScene(replay);
    waitForScene<LadderBattleScene>("the replay");
    waitForScene<TAVRankScene>("the ladder");
}

TEST_F(Replays, LeadToTheLadderWhenItIsRefusedOrTheAnswerIsLost) {
    enter();
    constexpr int kLadder = 53, kAttempts = 5;
    const auto replay = [] {
        LadderBattleScene* replay = LadderBattleScene::create();
        replay->initWith(nullptr, {});
        engine::Director::instance()->replaceScene(replay);
        waitForScene<LadderBattleScene>("the replay");
    };
    services::Reply refusal;
    refusal.fail(kLadder, "天榜正在结算。");
    // Has to be ordered before the scene opens, because the scene sends the request itself.
    servers().order(services::Trouble::replaced(PlainClient::withLength(refusal.bytes(1))), "d=55:");
    replay();
    Screen::waitFor("天榜正在结算。");
    waitForScene<TAVRankScene>("the ladder");
    Screen::picture("ladder-refused");

    const RetryInterval interval(10);
    // As many requests in a row are hung up on as the client attempts. If one were answered, the
    // offer to reconnect wouldn't appear.
    servers().order(services::Trouble::hungUp(), "d=55:", kAttempts);
    replay();
    Screen::waitFor("重新连接");
    Screen::press("重新连接");
    waitForScene<TAVRankScene>("the ladder");
}

TEST_F(Replays, PlayARealFightOfSomebodyElse) {
    enter();
    LadderBattleScene* replay = LadderBattleScene::create();
    // The viewer isn't among these fighters, so the scene has to manage without his own model.
    replay->initWith(nullptr, recordFight(servers()));
    engine::Director::instance()->replaceScene(replay);
    waitForScene<LadderBattleScene>("the replay");
    Screen::waitUntil([] { return TAVBattle::instance()->getRound() > 0; }, "the first round");
    Screen::picture("fight-replay");
    // The mushrooms can be judged only after the last round; before it some may still stand.
    Screen::waitUntil([] { return TAVBattle::instance()->getIsEnd(); }, "the last round");
    // The lower half of the places belongs to the opponents. Not all are taken, so null is fine.
    for (int8_t place = 0; place < TAVBattle::POSITIONS / 2; ++place) {
        const CBattleModel* mushroom = TAVBattle::instance()->getModel(place);
        // An int8_t would be printed as a character, hence the int.
        EXPECT_TRUE(!mushroom || mushroom->isDead()) << int{place};
    }
    waitForScene<TAVRankScene>("the ladder");
}
