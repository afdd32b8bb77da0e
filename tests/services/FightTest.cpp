/*
 * Plays single rounds of fights set up by hand, without servers. The field has places 0 to 9 for
 * one side and 10 to 19 for the other; a test fills some, gives commands by place and calls
 * playRound(), which changes the fight and returns the turns in the order they happened. The work
 * of lasting spells comes in a turn at the end of the round. Chance comes from a function handed
 * in, so results are exact.
 */
#include "services/fights/Fight.h"

#include <gmock/gmock.h>

using namespace services;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

/// Neither good luck nor bad: what is likely happens, and nothing else.
int middling(int sides) {
    // A chance above one half comes true and one below doesn't: critical 9000 gives a heavy blow,
    // but 9000 against resilience 5000 a plain one.
    return sides / 2;
}

constexpr int kMonster = 4;
constexpr int kPlayer = 15;
constexpr int kPet = 14;

Fighter fighter(int32_t attack = 40, int32_t defence = 10) {
    return {.strength = {.hitPoints = 100,
                         .speed = 10,
                         .meleeAttack = attack,
                         .meleeDefence = defence,
                         .hitRate = 10000},
            .hitPoints = 100};
}

/// Somebody who does what the player says, against one monster.
Fight duel() {
    Fight fight;
    fight.field[kMonster] = fighter();
    fight.field[kPlayer] = fighter();
    // An owner marks a player's fighter; with 0 he would hit at random like a monster. Speed 20
    // against 10 lets him act first, so front() is normally his turn.
    fight.field[kPlayer].owner = 10000;
    fight.field[kPlayer].strength.speed = 20;
    return fight;
}

/// What has become of hit points and spells: "4 -32", "4 begins 2", "4 ends 2".
std::vector<std::string> effectsOf(const Turn& turn) {
    std::vector<std::string> effects;
    for (const Effect& effect : turn.effects) {
        const char* kind = effect.kind == Effect::SpellBegins ? "begins "
                           : effect.kind == Effect::SpellEnds ? "ends "
                                                              : "";
        effects.push_back(std::to_string(effect.place) + " " + kind + std::to_string(effect.value));
    }
    return effects;
}

Move skill(const Spell& spell, Move::Kind kind = Move::Harms, int range = 19) {
    // Range 19 is a single enemy, the chance of 10000 makes the spell certain, and the bonus of
    // 10000 leaves the damage at a plain blow's 32.
    return {
        .id = 7, .kind = kind, .range = {range}, .rest = 2, .bonus = 10000, .spell = spell, .chance = 10000};
}
constexpr int kUses = 7;

}  // namespace

TEST(Range, CoversWhatTheMarkersShow) {
    // Each side has two rows, its even and its odd places, and 4 and 5 stand one behind the other.
    // Range 20 takes three of a row and shifts inward at the edge, so 0 gives 0, 2, 4. Range 23 is
    // a cross that loses what lies outside: 5 gives 3, 4, 5, 7, but 0 just 0, 1, 2. Ranges 7, 13
    // and 18 concern the actor's own side, 7 the actor himself whatever the target.
    const struct {
        int range;
        int actor;
        int target;
        std::vector<int> places;
    } cases[] = {
        {19, 15, 4, {4}},
        {20, 15, 0, {0, 2, 4}},
        {20, 15, 9, {5, 7, 9}},
        {21, 4, 13, {11, 13, 15, 17, 19}},
        {22, 15, 5, {4, 5}},
        {23, 15, 0, {0, 1, 2}},
        {23, 15, 5, {3, 4, 5, 7}},
        {7, 15, 4, {15}},
        {13, 15, 14, {14}},
        {18, 15, 14, {10, 11, 12, 13, 14, 15, 16, 17, 18, 19}},
        {24, 14, 3, {0, 1, 2, 3, 4, 5, 6, 7, 8, 9}},
    };
    for (const auto& shown : cases)
        EXPECT_EQ(Range{shown.range}.places(shown.actor, shown.target), shown.places)
            << shown.range << " at " << shown.target;
}

TEST(Fight, BlowsHurtAsAttackDefenceAndCallingsSay) {
    enum Calling { Warrior = 1, Ranger, Wizard, Hunter };
    // Attack 40 against defence 10 makes the plain 32. A heavy blow adds half, 48, and a
    // favourable calling a quarter, 40. Magic uses magicAttack, 20, and melee defence takes
    // nothing off it. Even a defence of 100000 lets 1 point through.
    const struct {
        const char* what;
        std::function<void(Fighter& actor, Fighter& victim)> change;
        int32_t points;
        Effect::Hit hit = Effect::Plain;
    } cases[] = {
        {"plain", [](auto&, auto&) {}, -32},
        {"on stone", [](auto&, auto& victim) { victim.strength.meleeDefence = 100000; }, -1},
        {"magic", [](auto& actor, auto&) { actor.isMagic = true, actor.strength.magicAttack = 20; }, -20},
        {"heavy", [](auto& actor, auto&) { actor.strength.critical = 9000; }, -48, Effect::Heavy},
        {"not so heavy",
         [](auto& actor, auto& victim) { actor.strength.critical = 9000, victim.strength.resilience = 5000; },
         -32},
        {"dodged", [](auto&, auto& victim) { victim.strength.dodge = 6000; }, 0, Effect::Missed},
        {"wizard on warrior",
         [](auto& actor, auto& victim) { actor.calling = Wizard, victim.calling = Warrior; }, -40},
        {"hunter on wizard",
         [](auto& actor, auto& victim) { actor.calling = Hunter, victim.calling = Wizard; }, -40},
        {"warrior on wizard",
         [](auto& actor, auto& victim) { actor.calling = Warrior, victim.calling = Wizard; }, -32},
    };
    for (const auto& blow : cases) {
        SCOPED_TRACE(blow.what);
        Fight fight = duel();
        blow.change(fight.field[kPlayer], fight.field[kMonster]);
        const Effect effect = playRound(fight, {}, middling).front().effects.front();
        EXPECT_EQ(effect.value, blow.points);
        EXPECT_EQ(effect.hit, blow.hit);
        EXPECT_EQ(fight.field[kMonster].hitPoints, 100 + blow.points);
    }
}

TEST(Fight, TheFastestAreFirstButForThoseWhoDefendThemselves) {
    Fight fight = duel();
    // The monster is slower, 10 against 20, yet its defence comes first, or it could not lessen
    // the blow of the same round from 32 to 22.
    fight.field[kMonster].character.habits = {{pack::Monster::Habit::Defends, 0, 100}};
    const std::vector<Turn> turns = playRound(fight, {}, middling);
    ASSERT_EQ(turns.size(), 2u);
    EXPECT_EQ(turns[0].actor, kMonster);
    EXPECT_EQ(turns[0].deed, Deed::Defence);
    EXPECT_THAT(effectsOf(turns[1]), ElementsAre("4 -22"));
}

TEST(Fight, WhoCannotBeHitIsReplacedByTheNearest) {
    Fight fight = duel();
    fight.field[0] = fight.field[9] = fighter();
    fight.field[kMonster].hitPoints = 0;
    // Nearest goes by the numbers of the places: from the fallen 4 it is 4 steps to 0 and 5 to 9,
    // so 0 is hit. An empty place, one's own and -1 are replaced the same way. A round changes the
    // fight, hence the copy.
    for (const auto& [wanted, hit] : {std::pair(9, 9), {kMonster, 0}, {kPlayer, 9}, {8, 9}, {-1, 0}}) {
        Fight copy = fight;
        EXPECT_EQ(playRound(copy, {{kPlayer, {.target = wanted}}}, middling).front().target, hit) << wanted;
    }
}

TEST(Fight, PlayersMayMeanAFriend) {
    Fight fight = duel();
    fight.field[kPet] = fighter();
    const auto hitBy = [&](int32_t owner, Deed deed = Deed::Blow) {
        Fight copy = fight;
        copy.field[kPlayer].owner = owner;
        return playRound(copy, {{kPlayer, {.deed = deed, .target = kPet}}}, middling).front().target;
    };
    EXPECT_EQ(hitBy(10000), kPet);
    EXPECT_EQ(hitBy(0), kMonster) << "a monster hits at random";
    EXPECT_EQ(hitBy(10000, Deed::Skill), kMonster) << "he would have healed him, if he could";
}

TEST(Fight, SkillsHaveToRest) {
    Fight fight = duel();
    fight.field[kPlayer].moves = {skill({})};
    // Enough hit points for the seven blows of 32; the player is refilled after each round of the
    // loop, as the monster's fourth blow would fell him.
    fight.field[kMonster].strength.hitPoints = fight.field[kMonster].hitPoints = 1000;
    std::string deeds;
    for (int round = 0; round < 6; round++) {
        const Turn turn = playRound(fight, {{kPlayer, {.deed = Deed::Skill, .id = kUses}}}, middling).front();
        deeds += turn.deed == Deed::Skill ? "skill " : "blow ";
        fight.field[kPlayer].hitPoints = 100;
    }
    EXPECT_EQ(deeds, "skill blow blow skill blow blow ");
    const Turn unknown = playRound(fight, {{kPlayer, {.deed = Deed::Skill, .id = 8}}}, middling).front();
    EXPECT_EQ(unknown.deed, Deed::Blow);
}

TEST(Fight, DizzinessCostsOneTurn) {
    // Faster than the monster, the player costs it this round's turn; slower, he costs it the next
    // one, as it has already acted. In the second case one round of dizziness therefore has to
    // outlast the end of the first round. The skill rests in round two and can't renew the spell.
    for (const int speed : {20, 1}) {  // before the monster, and after it
        SCOPED_TRACE(speed);
        Fight fight = duel();
        fight.field[kPlayer].strength.speed = speed;
        fight.field[kPlayer].moves = {skill({.group = 1, .status = Spell::Dizzy, .rounds = 1})};
        int turns = 0;
        std::vector<std::string> ends;
        for (int round = 0; round < 2; round++)
            for (const Turn& turn :
                 playRound(fight, {{kPlayer, {.deed = Deed::Skill, .id = kUses}}}, middling)) {
                turns += turn.actor == kMonster;
                if (turn.actor < 0) ends = effectsOf(turn);
            }
        EXPECT_EQ(turns, 1);
        EXPECT_THAT(ends, ElementsAre("4 ends 2"));
    }
}

TEST(Fight, SpellsWorkAtTheEndOfEachRoundUntilTheyAreOver) {
    Fight fight = duel();
    fight.field[kMonster].spells = {{.group = 1, .status = Spell::Poisoned, .rounds = 2}};
    fight.field[kPlayer].spells = {{.group = 2, .status = Spell::Recovering, .rounds = 9}};
    const auto atTheEnd = [&] { return effectsOf(playRound(fight, {}, middling).back()); };
    EXPECT_THAT(atTheEnd(), ElementsAre("4 -6", "15 8"));
    EXPECT_THAT(atTheEnd(), ElementsAre("4 -6", "4 ends 1", "15 8"));
    // By now the monster has lost 32, 6, 32 and 6, and this round's blow takes the last 24. Its
    // poison was over a round earlier, so just the player's recovery remains.
    EXPECT_THAT(atTheEnd(), ElementsAre("15 8"));

    Fighter& giant = fight.field[kMonster];
    giant.level = 30;
    // Six in a hundred, as for the poison above, would be 16'920 here; at level 30 the loss is
    // expected to be no more than 180.
    giant.strength.hitPoints = giant.hitPoints = 282'000;
    giant.spells = {{.group = 1, .status = Spell::Burning, .rounds = 2}};
    EXPECT_THAT(atTheEnd(), testing::Contains("4 -180"));
}

TEST(Fight, SpellsOfOneGroupReplaceEachOtherAndEndWithTheirBearer) {
    Fight fight = duel();
    fight.field[kMonster].spells = {{.group = 1, .status = Spell::Burning, .rounds = 1}};
    fight.field[kPlayer].moves = {skill({.group = 1, .status = Spell::Poisoned, .rounds = 3})};
    const Commands commands{{kPlayer, {.deed = Deed::Skill, .id = kUses}}};
    EXPECT_THAT(effectsOf(playRound(fight, commands, middling).front()),
                ElementsAre("4 -32", "4 ends 4", "4 begins 1"));
    // The skill is resting now, so this is a plain blow. It shows the full 32 though 5 were left,
    // and the poison ends at once, in the turn that fells its bearer.
    fight.field[kMonster].hitPoints = 5;
    EXPECT_THAT(effectsOf(playRound(fight, commands, middling).front()), ElementsAre("4 -32", "4 ends 1"));
    EXPECT_EQ(fight.result(), Fight::Side2Won);
}

TEST(Fight, SkillsWakeTheFallenBeforeTheyHelpOthers) {
    constexpr int kSomeoneOfTheTeam = 13;
    Fight fight = duel();
    // An attack of 40 takes 32, more than the 30 with which the pet wakes; with 1 it is still
    // standing in round two.
    fight.field[kMonster] = fighter(1);
    fight.field[kPet] = fighter();
    fight.field[kPet].hitPoints = 0;
    fight.field[kPlayer].moves = {skill({.power = {24, 3000}}, Move::Heals, kSomeoneOfTheTeam)};
    fight.field[kPlayer].moves.front().rest = 0;
    const Commands commands{{kPlayer, {.deed = Deed::Skill, .target = kPlayer, .id = kUses}}};
    EXPECT_THAT(effectsOf(playRound(fight, commands, middling).front()), ElementsAre("14 30"));
    EXPECT_THAT(effectsOf(playRound(fight, commands, middling).front()), ElementsAre("15 40"));
}

TEST(Fight, NetsCatchPetsAlone) {
    Fight fight = duel();
    const Commands commands{{kPlayer, {.deed = Deed::Catch, .target = kMonster, .strengthOfNet = 2500}}};
    Turn turn = playRound(fight, commands, middling).front();
    EXPECT_EQ(turn.deed, Deed::Nothing);
    EXPECT_NE(turn.text, "");

    fight.field[kMonster].pet = 1;
    fight.field[kMonster].name = "野生小斑鹿";
    turn = playRound(fight, commands, middling).front();
    EXPECT_EQ(turn.deed, Deed::Catch);
    EXPECT_FALSE(turn.succeeded) << "it isn't tired";

    Fight tired = fight;
    // Ten of 100 hit points let the same net succeed with the same middling luck; the catch
    // empties the other side and so wins the fight.
    tired.field[kMonster].hitPoints = 10;
    turn = playRound(tired, commands, middling).front();
    EXPECT_TRUE(turn.succeeded);
    EXPECT_EQ(turn.words, "野生小斑鹿");
    EXPECT_EQ(tired.result(), Fight::Side2Won);

    // The largest roll is the worst luck, so this catch works by letsCatch and not by chance. The
    // monster is still here because the last catch was made in a copy.
    fight.letsCatch = true;
    EXPECT_TRUE(playRound(fight, commands, [](int sides) { return sides - 1; }).front().succeeded);
}

TEST(Fight, PetsComeFromTheBench) {
    Fight fight = duel();
    fight.bench = {fighter()};
    fight.field[kPet] = fighter();
    for (Fighter* pet : {&fight.field[kPet], &fight.bench[0]}) {
        pet->kind = Fighter::Pet;
        pet->owner = 10000;
    }
    fight.field[kPet].id = 1;
    fight.bench[0].id = 2;
    const auto switchTo = [&](int32_t pet) {
        return playRound(fight, {{kPlayer, {.deed = Deed::PetSwitch, .id = pet}}}, middling);
    };
    EXPECT_FALSE(switchTo(3).front().succeeded);
    fight.field[kPet].spells = {{.status = Spell::Burning, .rounds = 3}};
    // Ending the spell takes a turn of its own before the switch, which is therefore turns[1] and
    // not front().
    const std::vector<Turn> turns = switchTo(2);
    ASSERT_EQ(turns.front().effects.size(), 1u) << "clients forget the spell while it is there";
    EXPECT_EQ(turns.front().effects[0].kind, Effect::SpellEnds);
    EXPECT_EQ(turns.front().effects[0].place, kPet);
    EXPECT_TRUE(turns[1].succeeded);
    EXPECT_EQ(turns[1].target, kPet);
    EXPECT_EQ(fight.field[kPet].id, 2);
    EXPECT_EQ(fight.bench[0].id, 1);
    fight.bench[0].hitPoints = 0;
    EXPECT_FALSE(switchTo(1).front().succeeded);
}

TEST(Fight, EndsWithTheLastWaveOrAfterFortyRounds) {
    Fight fight = duel();
    fight.waves.push_back({{3, fighter()}, {5, fighter()}});
    EXPECT_THAT(bringNextWave(fight), IsEmpty());
    fight.field[kMonster].hitPoints = 1;
    playRound(fight, {}, middling);
    // Nobody of that side stands, but a wave is still waiting, so the fight isn't won yet.
    EXPECT_EQ(fight.result(), Fight::GoesOn);
    EXPECT_THAT(bringNextWave(fight), ElementsAre(3, 5));
    EXPECT_EQ(fight.beaten.size(), 1u);
    fight.field[3].hitPoints = 0;
    fight.field[5].hasEscaped = true;
    EXPECT_EQ(fight.result(), Fight::Side2Won);

    Fight endless = duel();
    // Dodging 10000 cancels the hit rate of 10000, so neither is hurt, and the loop below depends
    // on TimeOver to end.
    endless.field[kMonster].strength.dodge = endless.field[kPlayer].strength.dodge = 10000;
    while (endless.result() == Fight::GoesOn) playRound(endless, {}, middling);
    EXPECT_EQ(endless.result(), Fight::TimeOver);
    EXPECT_EQ(endless.round, kRounds);
}
