#include <random>

#include "services/Newcomer.h"
#include "services/Records.h"
#include "services/fights/Muster.h"
#include "services/fights/Spoils.h"
#include "tests/PackedWorld.h"

using namespace services;

namespace {

/// What comes of many fights, on average.
struct Outcome {
    double won = 0;
    double rounds = 0;
    double experience = 0;
};

class Balance : public testing::Test {
protected:
    /// Somebody with a pet who have come so far, in their first clothes and with their first skills.
    Player playerOf(int job, int level) {
        return settle(m_world, "小麦", [&](Player& player) {
            player.job = job;
            player.level = level;
            for (Pet& pet : player.pets) pet.level = level;
        });
    }

    Outcome fight(Player player, int group) {
        constexpr int kFights = 100;
        const Fight start = muster({&player}, m_world.groups.at(group), m_world);
        Outcome outcome;
        for (int i = 0; i < kFights; i++) {
            Fight fight = start;
            while (fight.result() == Fight::GoesOn) {
                playRound(fight, {choose(fight, kPlaceOfPlayer), choose(fight, kPlaceOfPet)}, m_dice);
                bringNextWave(fight);
            }
            outcome.won += fight.result() == Fight::Side2Won ? 1.0 / kFights : 0;
            outcome.rounds += 1.0 * fight.round / kFights;
            outcome.experience += 1.0 * spoilsOf(fight, m_world.tables, m_dice).experience / kFights;
        }
        return outcome;
    }

    World m_world{"resources", packedWorld(), ""};

private:
    /// As the automatic mode does: the first skill that has rested.
    static Commands::value_type choose(const Fight& fight, int place) {
        const Fighter& fighter = fight.field.at(place);
        for (const Move& move : fighter.moves)
            if (fighter.canUse(move, fight.round)) return {place, {.deed = Deed::Skill, .id = move.id}};
        return {place, {}};
    }

    std::mt19937 m_random{1};
    const Dice m_dice = [this](int sides) {
        return static_cast<int>(m_random() % static_cast<unsigned>(sides));
    };
};

}  // namespace

TEST_F(Balance, GivesEveryCallingAFairFight) {
    // Groups, each with the level at which players meet it.
    constexpr std::pair<int, int> kGroups[] = {{1, 1},   {2, 4},   {3, 15},  {61, 2}, {62, 2}, {63, 3},
                                               {64, 4},  {65, 5},  {66, 6},  {91, 6}, {92, 8}, {93, 8},
                                               {94, 10}, {95, 12}, {96, 14}, {4, 8},  {5, 10}};
    for (const auto& [group, level] : kGroups)
        for (int job = 1; job <= 4; job++) {
            SCOPED_TRACE("group " + std::to_string(group) + " against job " + std::to_string(job));
            const Outcome outcome = fight(playerOf(job, level), group);
            const double fights = experienceOfLevel(level, m_world.tables) / outcome.experience;
            EXPECT_GE(outcome.won, group == 1 ? 0.99 : 0.9);
            EXPECT_GE(outcome.rounds, 2);
            EXPECT_LE(outcome.rounds, 7);
            EXPECT_GE(fights, group == 1 ? 2 : 5) << "until the next level";
            EXPECT_LE(fights, group == 1 ? 3 : 16);
        }
}
