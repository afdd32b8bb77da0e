/*
 * Checks wars between guilds over a territory in two ways. The GuildWar tests send requests of
 * three logged-in visitors to running servers and compare the answers as notes; goToWar() has to
 * come before any fight on the battlefield. The GuildWars tests call functions such as beginWar,
 * scoreFight, endWars and clearBattlefields directly on a World of their own. There a test moves
 * war.end into the past or empties a side of a fight instead of waiting or playing.
 */
#include <gmock/gmock.h>

#include "services/Guilds.h"
#include "services/Newcomer.h"
#include "services/Teams.h"
#include "services/fights/Muster.h"
#include "services/requests/Requests.h"
#include "tests/PackedWorld.h"
#include "tests/services/VisitorTest.h"

using services::Player;
using services::War;
using testing::Contains;
using testing::ElementsAre;
using testing::IsSupersetOf;
using testing::StartsWith;

namespace {

constexpr int32_t kMill = 1, kScarecrows = 8, kOwnGuild = 9;
constexpr const char* kIntoTheHall = "10:3:9";
constexpr const char* kOutOfTheHall = "10:0:21000:0:0";

/// Three players: the leader of a guild, a member of the guild that holds the mill, and a member of a third
/// guild. Each of them beats anybody with one blow.
class GuildWar : public VisitorTest {
protected:
    GuildWar() {
        // The characters must exist before the visitors log in, because a Visitor creates a plain
        // one for an account that has none. The news are fetched in a second loop, after the last
        // login, so whatever the logins have left for one another is gone when a test starts.
        settle("小麦", kOwnGuild, services::Leader);
        settle("栗子", kScarecrows, services::Member);
        settle("橡果", 3, services::Member);
        for (const char* name : {"小麦", "栗子", "橡果"}) m_people.emplace_back(m_services, name);
        for (Visitor& visitor : m_people) news(visitor);
    }

    void settle(const char* name, int32_t guild, int32_t title) {
        m_services.settle(name, [&](Player& player) {
            player.level = 20;
            player.strength.meleeAttack = 1'000'000;
            player.strength.hitRate = 30'000;
            // Only the leader gets 20,000; level, attack and hit rate are the same for all three.
            player.strength.speed = title == services::Leader ? 20'000 : 10'000;
            player.guild = guild;
            player.guildTitle = title;
        });
    }

    static std::vector<std::string> news(Visitor& visitor) { return notes::of(visitor.ask("0")); }
    /// Without what others have done before.
    static std::vector<std::string> ask(Visitor& visitor, const std::string& request) {
        // Whatever is waiting for the visitor is fetched and dropped first, so the notes returned
        // belong to this request and ElementsAre can demand an exact answer. A test that wants to
        // see waiting notes has to call news() before the next ask().
        news(visitor);
        return notes::of(visitor.ask(request));
    }
    static std::string idOf(const Visitor& visitor) { return std::to_string(visitor.player); }

    /// Both sides have come.
    void goToWar() {
        EXPECT_THAT(ask(attacker(), "58:18:1"), ElementsAre(StartsWith("111 3 号角"), "56 yes "));
        // This reads the defender's news directly, and before his first request: ask() would throw
        // the announcement away.
        EXPECT_THAT(news(defender()), Contains(StartsWith("111 3 号角"))) << "or nobody would come";
        // Both sides arrive on the same map, 4001, but at different ends: the attacker at 15,45
        // and the defender at 15,12.
        EXPECT_THAT(ask(attacker(), "10:11:1"), ElementsAre("8 yes", "104 4001 at 15,45"));
        EXPECT_THAT(ask(defender(), "10:11:1"), ElementsAre("8 yes", "104 4001 at 15,12"));
        news(attacker());
    }
    /// What the winner reads at the end.
    std::vector<std::string> fight(const std::string& opponent, Visitor* other = nullptr) {
        EXPECT_THAT(ask(attacker(), "17:" + opponent), Contains("13 yes "));
        for (int round = 0; round < 40; round++) {
            const std::string number = "18:" + std::to_string(round) + ":";
            // The other player gives his order first, so the attacker's order is the last of the
            // round and the closing note, which begins with 110, can be in the reply to it. Had
            // the note come earlier, ask() would have dropped it as old news.
            if (other) other->ask(number + "03:03");
            const std::vector<std::string> news = ask(attacker(), number + (other ? "000F:" : "0004:"));
            if (std::ranges::any_of(news, [](const std::string& note) { return note.starts_with("110"); }))
                return news;
        }
        // After 40 rounds this text stands in for the notes. The expectations on a fight's result
        // don't match it, so they fail with a readable reason instead of looping on.
        return {"it doesn't end"};
    }

    // These three rely on the order of names in the constructor: 小麦 of guild 9 is first, 栗子 of
    // guild 8 second and 橡果 of guild 3 last.
    Visitor& attacker() { return m_people.front(); }
    Visitor& defender() { return *std::next(m_people.begin()); }
    Visitor& stranger() { return m_people.back(); }

    // A list builds each visitor in place and doesn't move it when another is added, so Visitor
    // needn't be movable and references to the visitors stay valid.
    std::list<Visitor> m_people;
};

}  // namespace

TEST_F(GuildWar, LetsMembersIntoTheirHallAndBackToWhereTheyWere) {
    // Puts the attacker at 20,24, the place to which the way out of the hall must lead him back
    // below.
    ask(attacker(), "9:65602537:20:24");
    EXPECT_THAT(ask(stranger(), kIntoTheHall), ElementsAre(StartsWith("8 no")));
    EXPECT_THAT(ask(attacker(), kIntoTheHall), ElementsAre("8 yes", "104 3001 at 14,29"));
    EXPECT_THAT(ask(defender(), "10:3:8"), ElementsAre("8 yes", "104 3001 at 14,29"));
    // The notes for both halls are alike, 3001 at 14,29, so they can't tell one hall from the
    // other. This request can, as it is made while both players are inside.
    EXPECT_THAT(ask(attacker(), "35"), ElementsAre("33")) << "each guild has a hall of its own";
    EXPECT_THAT(ask(attacker(), kOutOfTheHall), ElementsAre("8 yes", "104 1001 at 20,24"));
    EXPECT_THAT(ask(attacker(), kOutOfTheHall), ElementsAre("8 yes", "104 1001 at 20,24"))
        << "already outside";
    // The request takes him out of his guild while he stands in its hall, so the answer must also
    // move him out to map 1001.
    EXPECT_THAT(ask(defender(), "58:13"), Contains(StartsWith("104 1001 at"))) << "the hall is for members";
}

TEST_F(GuildWar, TakesATerritoryFromWhoLosesHisGuards) {
    EXPECT_THAT(ask(defender(), "58:18:1"), ElementsAre(StartsWith("56 no"))) << "he doesn't lead";
    EXPECT_THAT(ask(attacker(), "58:18:3"), ElementsAre(StartsWith("56 no"))) << "too small a guild";
    EXPECT_THAT(ask(attacker(), "10:11:1"), ElementsAre(StartsWith("8 no"))) << "nobody fights there";
    goToWar();
    EXPECT_THAT(ask(attacker(), "58:18:1"), ElementsAre(StartsWith("56 no"), "56 yes "));
    // His guild 3 is on neither side, so the battlefield stays closed to him even during the war.
    EXPECT_THAT(ask(stranger(), "10:11:1"), ElementsAre(StartsWith("8 no")));

    EXPECT_THAT(ask(attacker(), "17:0:9051:9051"), ElementsAre(StartsWith("13 no"))) << "one of his own";
    EXPECT_THAT(fight("0:9001:9001"), IsSupersetOf({"134 0 op 2 9001", "146 op 1 0 50"}));
    // The defender took no part in this fight. He gets the notes on the beaten guard and the new
    // score all the same, as news.
    EXPECT_THAT(news(defender()), IsSupersetOf({"134 0 op 2 9001", "146 op 1 0 50"}));
    EXPECT_THAT(ask(attacker(), "17:0:9001:9001"), ElementsAre(StartsWith("13 no"))) << "he is beaten";
    // Each beaten guard brings 50 points. The first fight made it 50, these two raise it to 150,
    // and the fourth reaches 200, which ends the war at once and gives the place to guild 9.
    fight("0:9001:9002");
    fight("0:9001:9003");
    EXPECT_THAT(fight("0:9001:9004"), IsSupersetOf<testing::Matcher<std::string>>(
                                          {"146 op 1 0 200", "146 op 2 9 400 400 20", StartsWith("111")}));
    // The announcement of the end reaches even a player whose guild had no part in the war.
    EXPECT_THAT(news(stranger()), Contains(StartsWith("111")));

    // Guard 9005 hasn't been beaten yet, so the refusal comes from the end of the war and not from
    // the state of the guard.
    EXPECT_THAT(ask(attacker(), "17:0:9001:9005"), ElementsAre(StartsWith("13 no"))) << "it is over";
    EXPECT_THAT(ask(attacker(), "58:18:1"), ElementsAre(StartsWith("56 no"))) << "the place is his";
    EXPECT_THAT(ask(attacker(), "10:12"), Contains(StartsWith("104 1001 at")));
    EXPECT_THAT(ask(defender(), "10:12"), Contains(StartsWith("104 1001 at")));
}

TEST_F(GuildWar, LetsEnemiesFightWithoutAsking) {
    const std::string withoutAText = "13 no ";  // clients ask every three seconds
    EXPECT_THAT(ask(attacker(), "17:1:" + idOf(defender())), ElementsAre(withoutAText)) << "in peace";
    goToWar();
    // A victory over an enemy player counts 50 points, as much as one over a guard.
    EXPECT_THAT(fight("1:" + idOf(defender()), &defender()), Contains("146 op 1 0 50"));
    const std::string outOfBreath = "刚打完一场，还没喘过气来。";
    // The pause after a fight holds for winner and loser alike, and each is told about himself,
    // whichever of them asks for the next fight.
    EXPECT_THAT(ask(attacker(), "17:1:" + idOf(defender())), ElementsAre("13 no 你" + outOfBreath));
    EXPECT_THAT(ask(defender(), "17:1:" + idOf(attacker())), ElementsAre("13 no 你" + outOfBreath));

    // One asks and the other agrees. From then on the war no longer lets the attacker begin a
    // fight with him, and the refusal has no text.
    ask(attacker(), "22:2:" + idOf(defender()));
    EXPECT_THAT(ask(defender(), "22:4:" + idOf(attacker())), Contains(StartsWith("19 yes")));
    EXPECT_THAT(ask(attacker(), "17:1:" + idOf(defender())), ElementsAre(withoutAText)) << "a friend";
}

/// Or the enemies would beat a newcomer again and again, and win.
TEST_F(GuildWar, IsNotForWhoJoinsAGuildInTheMiddleOfIt) {
    // The order matters: the war is already on when the stranger leaves his guild, applies to
    // guild 9 and is accepted by its leader. Had he joined before, he would be one of its
    // fighters.
    goToWar();
    ask(stranger(), "58:13");
    ask(stranger(), "58:10:9");
    EXPECT_THAT(ask(attacker(), "58:11:" + idOf(stranger())), Contains("56 yes "));
    EXPECT_THAT(ask(stranger(), "10:11:1"), ElementsAre("8 no 你入会时这场战斗已经打响了，等下一场吧。"));
}

TEST(GuildWars, BeginWithAllWhoHaveJoinedBefore) {
    services::World world("resources", packedWorld(), "");
    settleResidents(world);
    const services::Territory& mill = world.territories.front();
    services::Guild& guild = *services::findGuild(kOwnGuild, world);
    // The reference is taken before the war begins and shows both beginnings below, because
    // beginWar changes this same object.
    const War& war = services::warFor(kMill, world);
    beginWar(mill, guild, world);
    Player& newMember = settle(world, "小麦", [](Player&) {});
    joinGuild(newMember, guild, world);
    EXPECT_FALSE(fightsIn(war, newMember));
    // Beginning again counts the members anew. The player who joined after the first beginning was
    // left out of that war and is part of this one.
    beginWar(mill, guild, world);
    EXPECT_TRUE(fightsIn(war, newMember));
}

TEST(GuildWars, GoOnWithoutWhoLeavesHisGuild) {
    services::World world("resources", packedWorld(), "");
    settleResidents(world);
    beginWar(world.territories.front(), *services::findGuild(kOwnGuild, world), world);
    const auto enter = [&](const char* name, services::GuildTitle title) -> Player& {
        return settle(world, name, [title](Player& player) {
            player.guild = kOwnGuild;
            player.guildTitle = title;
            player.map = services::kBattlefield;
            // The stay remembers where a player came from; map 1001 is where he must turn up when
            // he has to leave the battlefield.
            player.stay = {.kind = services::Stay::Battlefield, .owner = kMill, .map = 1001};
        });
    };
    Player& leader = enter("栗子", services::Member);
    Player& elder = enter("小麦", services::Elder);
    Player& follower = enter("橡果", services::Member);
    // The leader of the team is only a member in the guild, while the elder follows him. So the
    // elder can later dismiss the very player who leads his team.
    for (Player* each : {&elder, &follower}) joinTeam(*each, leader, world);
    const auto ask = [&](const std::string& message, Player& player) {
        services::Reply reply;
        manageGuild(services::Request("p=1&s=1&d=58:" + message + "&t=0&sn=1"), player, world, reply);
    };
    // The follower leaves the guild by himself. Then the elder dismisses the leader, who is sent
    // back to map 1001, but the elder must not be taken along although they were in one team.
    ask("13", follower);
    EXPECT_EQ(follower.map, 1001);
    ask("14:" + std::to_string(leader.id), elder);
    EXPECT_EQ(leader.map, 1001);
    EXPECT_EQ(elder.map, services::kBattlefield) << "it is still his war";
}

TEST(GuildWars, GivePointsToTheGuildOfTheLeaderOnceForEachGuard) {
    services::World world("resources", packedWorld(), "");
    settleResidents(world);
    beginWar(world.territories.front(), *services::findGuild(kOwnGuild, world), world);
    const auto enter = [&](const char* name, int32_t guild) {
        return &settle(world, name, [guild](Player& player) {
            player.guild = guild;
            player.stay = {.kind = services::Stay::Battlefield, .owner = kMill};
        });
    };
    // The first of the party leads it. His friend belongs to the guild that holds the mill, so the
    // test would notice if the points went by any member instead of the leader.
    const services::Party party = {enter("小麦", kOwnGuild), enter("栗子", kScarecrows)};  // friends
    constexpr int32_t kGuard = 9001;
    services::Fight fight = muster(party, world.groups.at(kGuard), world);
    fight.npc = kGuard;
    // Without further waves and with side 1 removed from the field, the fight counts as won and no
    // round has to be played.
    fight.waves.clear();
    std::erase_if(fight.field, [](const auto& entry) { return services::sideOf(entry.first) == 1; });
    // The same victory is scored twice, but the guard counts once: 50 points and not 100.
    for (int fights = 0; fights < 2; fights++) scoreFight(fight, world);
    EXPECT_EQ(services::warFor(kMill, world).attackerPoints, 50);
}

TEST(GuildWars, EndWhenTheirTimeIsUp) {
    services::World world("resources", packedWorld(), "");
    settleResidents(world);
    const services::Territory& mill = world.territories.front();
    services::Guild& attacker = *services::findGuild(kOwnGuild, world);
    // A copy from before the war, so that the last expectation can show that the holder's guild
    // gained exactly mill.stone.
    const int32_t stone = services::findGuild(kScarecrows, world)->stone;
    beginWar(mill, attacker, world);
    War& war = services::warFor(kMill, world);
    war.defenderPoints = war.attackerPoints = 50;
    // The time isn't up yet, so this call must change nothing, even with points on both sides.
    services::endWars(world);
    EXPECT_TRUE(war.isOn);
    // One step into the past is enough to end the war. With 50 points each the attacker isn't
    // ahead, and the holder stays.
    war.end = services::now() - 1;
    services::endWars(world);
    EXPECT_FALSE(war.isOn);
    EXPECT_EQ(war.holder, kScarecrows) << "who is as good keeps it";
    EXPECT_EQ(services::findGuild(kScarecrows, world)->stone, stone + mill.stone);
}

TEST(GuildWars, SendEverybodyHomeWhenTheyAreOver) {
    services::World world("resources", packedWorld(), "");
    settleResidents(world);
    const services::Territory& mill = world.territories.front();
    const services::Guild& attacker = *services::findGuild(kOwnGuild, world);
    const auto goToWar = [&](Player& player) {
        player.map = services::kBattlefield;
        player.stay = {.kind = services::Stay::Battlefield, .owner = kMill, .map = 1001, .x = 20, .y = 24};
    };
    Player& player = settle(world, "小麦", goToWar);
    beginWar(mill, attacker, world);
    // The war is still on, so nobody is sent away yet.
    clearBattlefields(world);
    EXPECT_EQ(player.map, services::kBattlefield);
    services::War& war = services::warFor(kMill, world);
    war.end = services::now() - 1;
    services::endWars(world);
    clearBattlefields(world);
    EXPECT_EQ(player.map, services::kBattlefield) << "he reads who has won";
    // The end now lies 60,001 before now() instead of 1, beyond the time left for reading the
    // result. Only the fight still keeps him, and once it is gone the next call sends him to map
    // 1001 and clears his stay.
    war.end -= 60'000;
    player.fight = std::make_shared<services::Fight>();
    clearBattlefields(world);
    EXPECT_EQ(player.map, services::kBattlefield) << "he still fights";
    player.fight = nullptr;
    clearBattlefields(world);
    EXPECT_EQ(player.map, 1001);
    EXPECT_EQ(player.stay.kind, services::Stay::None);
}
