/*
 * Sends thousands of requests in the name of a player who is in a fight, and checks that none of
 * them moves him or his follower or changes their fight, team or guild. The requests go straight
 * to the function that answers them, without a connection. At the end the fight is left and one of
 * the same requests is sent again, to show that it was the fight that held him.
 */
#include "services/requests/Requests.h"

#include <tuple>

#include "services/Guilds.h"
#include "services/Newcomer.h"
#include "services/Teams.h"
#include "tests/PackedWorld.h"

using services::Player;

namespace {

constexpr int32_t kOwnGuild = 9, kMill = 1, kGuard = 9001;

/// Two in a war, far from home. The second follows the first, and both could go anywhere.
class RequestsInFights : public testing::Test {
protected:
    // The result of findGuild is dereferenced at once, so the guild must exist before the war
    // begins. The leader has to enter before the follower, as requests are sent with the first
    // session.
    RequestsInFights() {
        settleResidents(m_world);
        beginWar(m_world.territories.front(), *services::findGuild(kOwnGuild, m_world), m_world);
        m_leader = &enter("小麦", services::Elder);
        m_follower = &enter("栗子", services::Member);
        joinTeam(*m_follower, *m_leader, m_world);
    }

    // Sends a request as the leader. An exception doesn't end the test, and as the state is
    // compared afterwards, a request that fails halfway is checked too.
    void ask(const std::string& message) {
        const std::string sender = "p=" + std::to_string(m_leader->id) + "&s=" + std::to_string(m_session);
        services::Reply reply;
        try {
            answer(services::Request(sender + "&d=" + message + "&t=0&sn=1"), m_world, reply);
        } catch (const std::exception&) {
            // Most of what is asked here makes no sense.
        }
    }

    /// All that a fight depends on.
    auto state() const {
        // The tuples hold copies, so a state taken earlier doesn't follow later changes of the
        // players.
        const auto of = [](const Player& player) {
            return std::tuple(player.fight, player.team, player.guild, player.map, player.stay.kind);
        };
        return std::pair(of(*m_leader), of(*m_follower));
    }

    services::World m_world{"resources", packedWorld(), ""};
    Player* m_leader = nullptr;
    Player* m_follower = nullptr;

private:
    Player& enter(const char* name, services::GuildTitle title) {
        Player& player = settle(m_world, name, [title](Player& player) {
            player.level = 30;
            player.vipLevel = 5;
            player.guild = kOwnGuild;
            player.guildTitle = title;
            player.map = services::kBattlefield;
            player.stay = {.kind = services::Stay::Battlefield, .owner = kMill, .map = 1006};
        });
        m_world.connection = 1;
        const int32_t session = m_world.enter(player);
        // m_leader is set only after the first call has returned, so it is still null here for the
        // leader and no longer for the follower.
        if (!m_leader) m_session = session;
        return player;
    }

    int32_t m_session = 0;
};

}  // namespace

TEST_F(RequestsInFights, LeadNobodyOutOfThem) {
    // An empty answer means that the fight has begun. Without one, the loops below would prove
    // nothing.
    ASSERT_EQ(fightMonsters(m_world.groups.at(kGuard), *m_leader, m_world, kGuard), "");
    const auto before = state();
    constexpr int kFirst = 6, kPlan = 18, kLast = 100, kLastOperation = 18;
    const int32_t whom[] = {1, 1001, kOwnGuild, m_follower->id, m_leader->team->id};
    for (int type = kFirst; type <= kLast; type++) {
        // The type kPlan is left out entirely, as the condition fails at its first operation. That
        // leaves 94 types with 19 operations and 5 ids each, 8930 requests.
        for (int operation = 0; operation <= kLastOperation && type != kPlan; operation++) {
            for (const int32_t id : whom) {
                const std::string message =
                    std::to_string(type) + ":" + std::to_string(operation) + ":" + std::to_string(id);
                ask(message + ":20:24");
                // Stops at the first change, as all later requests would start from a different
                // state.
                ASSERT_EQ(state(), before) << message;
            }
        }
    }

    for (Player* player : {m_leader, m_follower}) leaveBattle(*player);
    // The loops have sent this very request before, as type 10, operation 12 and id 1, and it
    // changed nothing then.
    ask("10:12:1:20:24");
    EXPECT_NE(m_leader->map, services::kBattlefield) << "nothing else has kept him there";
}
