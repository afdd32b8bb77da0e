/*
 * Plays many fights with the packed game data and checks that their averages stay within bounds.
 * playerOf makes a player, dress gives him the gear of earlier missions, and fight plays 60 fights
 * from the same start and returns an Outcome. The dice have a fixed seed, so a run repeats itself
 * as long as the data, the rules and the order of fights stay the same. One test goes through many
 * groups with all four jobs, the other shows that two groups are too hard without gear.
 */
#include <random>

#include "services/Clothes.h"
#include "services/Newcomer.h"
#include "services/Pets.h"
#include "services/Records.h"
#include "services/fights/Muster.h"
#include "services/fights/Spoils.h"
#include "tests/PackedWorld.h"

using namespace services;

namespace {

/// What comes of many fights, on average.
struct Outcome {
    // The share of fights won, from 0 to 1.
    double won = 0;
    double rounds = 0;
    double experience = 0;
};

class Balance : public testing::Test {
protected:
    /// A player and his pet at this level, with their first clothes and skills.
    Player playerOf(int job, int level) {
        return settle(m_world, "小麦", [&](Player& player) {
            player.job = job;
            player.level = level;
            for (Pet& pet : player.pets) pet.level = level;
        });
    }

    /// Wears all that the main line has given before this mission.
    void dress(Player& player, int32_t mission) {
        // Follows next from the player's next mission and stops before the given one, whose own
        // gifts aren't worn yet. The loop ends only there, so that mission has to lie on this
        // chain.
        for (int32_t id = player.nextMission; id != mission; id = m_world.missions.at(id).next)
            for (const pack::Mission::Item& gift : m_world.missions.at(id).items) {
                const std::optional<int32_t> place = placeOf(m_world.tables.row("tbl_item", gift.id));
                if (!place) continue;
                // Keeps one piece at each place: the first clothes, or what an earlier mission
                // gave, make way for the later gift.
                std::erase_if(player.items, [&](const Item& item) { return item.slot == place; });
                player.items.push_back({.slot = *place, .id = gift.id});
            }
        // Comes after the loop, because the total depends on the gear worn by then.
        player.hitPoints = totalOf(player, m_world.tables).hitPoints;
    }

    Outcome fight(Player player, int group) {
        constexpr int kFights = 60;
        // Each fight begins with a copy of this, so neither wounds nor used skills carry over to
        // the next.
        const Fight start = muster({&player}, m_world.groups.at(group), m_world);
        Outcome outcome;
        for (int i = 0; i < kFights; i++) {
            Fight fight = start;
            while (fight.result() == Fight::GoesOn) {
                playRound(fight, {choose(fight, kPlaceOfPlayer), choose(fight, kPlaceOfPet)}, m_dice);
                bringNextWave(fight);
            }
            // The player stands on side 2. Each win adds 1/60, so 57 wins make about 0.95. The 1.0
            // keeps this from being a division of integers, which would give 0.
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

    // googletest builds a new fixture for each test, so each starts from seed 1. Within a test all
    // fights draw from one sequence, so a group put in between shifts the dice of those after it.
    std::mt19937 m_random{1};
    // Gives 0 to sides - 1, and sides must not be 0. The remainder is the same with every standard
    // library, which std::uniform_int_distribution doesn't promise.
    const Dice m_dice = [this](int sides) {
        return static_cast<int>(m_random() % static_cast<unsigned>(sides));
    };
};

}  // namespace

TEST_F(Balance, GivesEveryCallingAFairFight) {
    // Groups, each with the level at which players meet it.
    using Meeting = std::pair<int, int>;
    constexpr Meeting kOutside[] = {{1, 1},     {2, 4},     {3, 15},    {61, 2},   {62, 2},  {63, 3},
                                    {64, 4},    {65, 5},    {66, 6},    {91, 6},   {92, 8},  {93, 8},
                                    {94, 10},   {95, 12},   {96, 14},   {97, 13},  {98, 17}, {5, 10},
                                    {9001, 16}, {9002, 17}, {9051, 16}, {9052, 17}};
    constexpr Meeting kInDungeons[] = {
        {10111, 7},  {10101, 7},  {10121, 8},  {10122, 9},  {10102, 10}, {10131, 11}, {10132, 11},
        {10103, 12}, {10211, 12}, {10201, 12}, {10221, 13}, {10222, 14}, {10202, 14}, {10231, 15},
        {10232, 15}, {10203, 16}, {10311, 8},  {10301, 9},  {10321, 10}, {10322, 10}, {10302, 11},
        {10331, 12}, {10332, 12}, {10303, 13}, {10411, 30}, {10401, 32}, {10421, 33}, {10422, 33},
        {10402, 34}, {10431, 35}, {10432, 35}, {10403, 37}, {10511, 16}, {10501, 16}, {10521, 18},
        {10522, 18}, {10502, 18}, {10531, 20}, {10532, 20}, {10503, 21}};
    std::vector<Meeting> meetings(std::begin(kOutside), std::end(kOutside));
    meetings.insert(meetings.end(), std::begin(kInDungeons), std::end(kInDungeons));
    for (const auto& [group, level] : meetings)
        for (int job = 1; job <= 4; job++) {
            SCOPED_TRACE("group " + std::to_string(group) + " against job " + std::to_string(job));
            // True for 10103, 10203, 10303, 10403 and 10503. Group 3 leaves the remainder 3 as
            // well, so the first condition is needed.
            const bool endsDungeon = group > 10000 && group % 100 == 3;
            const Outcome outcome = fight(playerOf(job, level), group);
            // With 500 points to the next level and 100 from an average fight, this is 5.
            const double fights = experienceOfLevel(level, m_world.tables) / outcome.experience;
            EXPECT_GE(outcome.won, group == 1 ? 0.99 : 0.9);
            EXPECT_GE(outcome.rounds, 2);
            EXPECT_LE(outcome.rounds, endsDungeon ? 10 : 7);
            EXPECT_GE(fights, group == 1 ? 2 : endsDungeon ? 4 : 5) << "until the next level";
            EXPECT_LE(fights, group == 1 ? 3 : 16);
        }
}

TEST_F(Balance, WantsTheGearOfTheMissionsBeforeLevelTen) {
    constexpr int32_t kGrownSheep = 40210002;
    struct Meeting {
        int group;
        int level;
        int sheep;  ///< Its level, when nobody has fed it.
        int32_t mission;
    };
    for (const auto& [group, level, sheep, mission] : {Meeting{67, 7, 2, 122}, Meeting{4, 9, 3, 652}}) {
        int losers = 0;
        for (int job = 1; job <= 4; job++) {
            SCOPED_TRACE("group " + std::to_string(group) + " against job " + std::to_string(job));
            Player player = playerOf(job, level);
            // playerOf has given the pet the player's level. This lowers it again, to 2 instead of
            // 7 for group 67.
            player.pets.front().level = sheep;
            evolve(player.pets.front(), kGrownSheep, m_world.tables);
            if (fight(player, group).won < 0.5) losers++;
            // fight took a copy, so the same unharmed player goes in again, this time with gear.
            dress(player, mission);
            const Outcome outcome = fight(player, group);
            EXPECT_GE(outcome.won, 0.8);
            EXPECT_LE(outcome.rounds, 9);
        }
        EXPECT_GE(losers, 3) << "of group " << group << ", in their first clothes";
    }
}
