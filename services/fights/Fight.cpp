/*
 * Plays fights round by round on a Fight that the caller keeps, with all chance taken from the
 * caller's dice. For each call of playRound(), a short-lived Round fixes a plan for everyone who
 * stands, then lets them act, defenders and fast ones first. An act opens a Turn at the end of a
 * list, and the helpers for blows, healing and spells append their effects to it. Hit points and
 * spells change at once, so later actors meet the new state. When all have acted, lingering spells
 * work and count down, and the round number rises; result() and bringNextWave() then judge the
 * field.
 */
#include "services/fights/Fight.h"

#include <algorithm>

namespace services {

namespace {

constexpr int32_t kWhole = 10000;
constexpr int32_t kWakesTheFallen = 24;  // a power

/// What spells do to hit points at the end of each round, in percent of all that somebody can have.
constexpr std::pair<Spell::Status, int> kLingering[] = {
    {Spell::Poisoned, -6}, {Spell::Burning, -4}, {Spell::Recovering, 8}};
/// The most hit points that such a spell takes, for each level of the fighter. Without this limit, giants
/// would lose more by a spark than by all blows.
constexpr int64_t kMostLostByLevel = 6;

int64_t pointsOf(const Fighter& fighter, int percent) {
    // The limit bites on losses alone: of 5000 hit points, poison would take 300, but a fighter of
    // level 10 loses 60. Gains pass std::max() unchanged.
    const int64_t points = int64_t{fighter.strength.hitPoints} * percent / 100;
    return points == 0 ? percent : std::max(points, -kMostLostByLevel * fighter.level);
}

/// Each calling is strong against one other: warriors against rangers, rangers against hunters, hunters
/// against wizards, and wizards against warriors.
bool hasTheBetterOf(int32_t calling, int32_t other) {
    // The advantage works one way: the weaker calling merely gets no bonus. Calling 0 is in no
    // pair, so fighters without a calling neither have this advantage nor suffer from it.
    enum Calling { Warrior = 1, Ranger, Wizard, Hunter };
    constexpr std::pair<int32_t, int32_t> kPairs[] = {
        {Warrior, Ranger}, {Ranger, Hunter}, {Hunter, Wizard}, {Wizard, Warrior}};
    return std::ranges::find(kPairs, std::pair(calling, other)) != std::end(kPairs);
}

// Starts from the base strength and applies the powers of all current spells anew on each call.
// The base itself stays untouched, so nothing has to be undone when a spell ends.
Strength strengthNow(const Fighter& fighter) {
    std::vector<Power> powers;
    for (const Spell& spell : fighter.spells) powers.push_back(spell.power);
    return raised(fighter.strength, powers);
}

bool isHurt(const Fighter& fighter) {
    return fighter.hitPoints < fighter.strength.hitPoints;
}

// Tells only whether there is such a spell, not how many: two spells of the same status still work
// once at the end of a round.
bool isUnder(const Fighter& fighter, Spell::Status status) {
    return std::ranges::find(fighter.spells, status, &Spell::status) != fighter.spells.end();
}

class Round {
public:
    Round(Fight& fight, const Commands& commands, const Dice& dice)
        : m_fight(fight), m_commands(commands), m_dice(dice) {}

    // The order is fixed before anybody acts, so whoever has fallen, fled or been caught since
    // then must be skipped here. missesTurn() comes after stands() because it uses up a round of
    // dizziness. endSpells() must run before the list of turns is moved out, since it may add one.
    // Use a Round for one round only.
    std::vector<Turn> play() {
        for (const int place : order()) {
            if (aim(3 - sideOf(place), place) < 0) break;  // all others are beaten
            Fighter& fighter = m_fight.field.at(place);
            if (fighter.stands() && !missesTurn(fighter)) act(place);
        }
        endSpells();
        m_fight.round++;
        return std::move(m_turns);
    }

private:
    bool happens(int64_t chance, int64_t outOf = kWhole) { return m_dice(static_cast<int>(outOf)) < chance; }

    // ---- Who does what

    /// All fighters decide before the first one acts. Those who defend themselves act first.
    std::vector<int> order() {
        // Compared member by member from the top: false sorts before true, so defenders lead; then
        // the negated speed puts the fastest first; the lower place settles a tie.
        struct Entry {
            bool isLate;
            int32_t slowness;
            int place;
            auto operator<=>(const Entry&) const = default;
        };
        std::vector<Entry> entries;
        for (const auto& [place, fighter] : m_fight.field) {
            if (!fighter.stands()) continue;
            // Everyone who stands gets a plan here, and act() relies on that when it looks the
            // plan up with at().
            const Command& command = m_plans[place] = decide(place, fighter);
            // The speed includes spells that work at this moment. Spells cast later in the round
            // no longer change the order.
            entries.push_back({command.deed != Deed::Defence, -strengthNow(fighter).speed, place});
        }
        std::ranges::sort(entries);
        std::vector<int> places;
        for (const Entry& entry : entries) places.push_back(entry.place);
        return places;
    }

    // A given command goes before all else. Players and pets without one get the default, a blow
    // without a wanted place. Monsters try their habits in the listed order, each with its own
    // roll out of 100, and take the first that is both rolled and possible; otherwise they strike.
    Command decide(int place, const Fighter& fighter) {
        if (const auto command = m_commands.find(place); command != m_commands.end()) return command->second;
        if (fighter.owner != 0) return {};
        const int anybody = m_dice(kPlaces);
        for (const pack::Monster::Habit& habit : fighter.character.habits)
            if (happens(habit.chance, 100))
                if (const Command command = indulge(habit, fighter, anybody); command.deed != Deed::Nothing)
                    return command;
        return {.target = anybody};
    }

    /// What the monster does by this habit. `Deed::Nothing` when it isn't the time for it.
    Command indulge(const pack::Monster::Habit& habit, const Fighter& fighter, int target) const {
        // Strictly less than half: with 100 hit points at most, 49 is tired and 50 isn't.
        const bool isTired = 2 * fighter.hitPoints < fighter.strength.hitPoints;
        switch (habit.kind) {
            case pack::Monster::Habit::UsesSkill:
                if (const Move* move = fighter.move(habit.skill);
                    move && fighter.canUse(*move, m_fight.round))
                    return {.deed = Deed::Skill, .target = target, .id = habit.skill};
                break;
            case pack::Monster::Habit::Defends:
                return {.deed = Deed::Defence};
            case pack::Monster::Habit::Eats:
                if (isTired) return {.deed = Deed::Meal};
                break;
            case pack::Monster::Habit::RunsAway:
                if (isTired) return {.deed = Deed::Escape};
                break;
        }
        return {.deed = Deed::Nothing};
    }

    // Counts the dizziness down here, not in endSpells(), so that it costs a turn even when it was
    // cast after the victim had acted. The spell stays in the list with 0 rounds until endSpells()
    // removes it and reports its end.
    bool missesTurn(Fighter& fighter) {
        const auto dizzy = std::ranges::find(fighter.spells, Spell::Dizzy, &Spell::status);
        if (dizzy == fighter.spells.end()) return false;
        dizzy->rounds--;
        return true;
    }

    void act(int place) {
        Fighter& actor = m_fight.field.at(place);
        const Command& command = m_plans.at(place);
        // The turn must be in the list before the switch, because all deeds below write to it
        // through turn(). Its target is the actor himself until a deed names another.
        m_turns.push_back({.actor = place, .deed = command.deed, .target = place});
        switch (command.deed) {
            case Deed::Skill:
                // Checked again here since players' commands come in without a check of their
                // skills. A skill that is unknown or still rests becomes a plain blow.
                if (const Move* move = actor.move(command.id); move && actor.canUse(*move, m_fight.round))
                    return use(*move, place, command.target);
                // Aiming at the other side first matters: strike() would take a standing friend as
                // meant on purpose, and the target of a healing skill often is one. play() has
                // made sure that somebody stands there.
                return strike(place, aim(3 - sideOf(place), command.target));  // a friend was meant, maybe
            case Deed::Defence:
                // Only now does the defence count, so a dizzy fighter who misses his turn isn't
                // protected by his plan.
                m_defending.push_back(place);
                return;
            case Deed::Meal:
                return heal(place, actor.strength.hitPoints / 4, turn().effects);
            case Deed::Escape:
                turn().succeeded = actor.hasEscaped = happens(1, 2);
                return;
            case Deed::Catch:
                return throwNet(command);
            case Deed::PetSwitch:
                return switchPet(command.id);
            case Deed::Nothing:
                turn().text = command.excuse;
                return;
            case Deed::Blow:
                return strike(place, command.target);
        }
    }

    // Ask for it anew after anything that adds turns: leaveSpells() inserts into the vector, which
    // can move its entries and leave an older reference dangling.
    Turn& turn() { return m_turns.back(); }

    // ---- Blows and skills

    int aim(int side, int wanted) const {
        return nearestPlace(side, wanted, [&](int place) { return m_fight.stands(place); });
    }

    /// Players can strike a friend on purpose. Monsters name any place, but only strike the other side.
    void strike(int place, int wanted) {
        const Fighter& actor = m_fight.field.at(place);
        // A command may name the actor's own place, as automatic ones do; that counts as no wish,
        // and the nearest opponent is taken.
        const bool isMeant = actor.owner != 0 && wanted != place && m_fight.stands(wanted);
        turn().deed = Deed::Blow;
        turn().target = isMeant ? wanted : aim(3 - sideOf(place), wanted);
        if (const std::vector<std::string>& words = actor.character.words; !words.empty() && happens(1, 4))
            turn().words = words[static_cast<size_t>(m_dice(static_cast<int>(words.size())))];
        // The empty spell has status 0, so bewitch() does nothing after a plain blow.
        const Move blow{.isMagic = actor.isMagic, .bonus = kWhole, .flight = actor.flight};
        hit(blow, place, turn().target);
    }

    void use(const Move& move, int place, int wanted) {
        turn().move = move;
        turn().words = move.name;
        // Noted even if the skill misses; canUse() and the record for clients read it.
        m_fight.field.at(place).used[m_fight.round] = move.id;
        const int side = move.range.kind() == Range::OtherSide ? 3 - sideOf(place) : sideOf(place);
        // A waking skill prefers somebody fallen. If there is nobody to wake, it goes to those who
        // stand, like other skills.
        const int fallen = move.wakesTheFallen() ? nearestFallen(side, wanted) : -1;
        turn().target = fallen >= 0 ? fallen : aim(side, wanted);
        for (const int target : move.range.places(place, turn().target)) {
            // The range can cover empty places and other fallen fighters. Of the fallen, only the
            // chosen one is reached, so one use wakes one fighter at most.
            const bool isReached = m_fight.stands(target) || target == fallen;
            if (!isReached) continue;
            if (move.kind == Move::Harms) hit(move, place, target);
            if (move.kind == Move::Heals) comfort(move, place, target);
            if (move.kind == Move::Supports) bewitch(move, target);
        }
    }

    // Those who were caught or have escaped are out of the fight for good and can't be woken.
    int nearestFallen(int side, int wanted) const {
        return nearestPlace(side, wanted, [&](int place) {
            const auto fighter = m_fight.field.find(place);
            return fighter != m_fight.field.end() && fighter->second.isFallen() && !fighter->second.isGone();
        });
    }

    void hit(const Move& move, int place, int target) {
        const Fighter& actor = m_fight.field.at(place);
        Fighter& victim = m_fight.field.at(target);
        const Strength own = strengthNow(actor);
        const Strength other = strengthNow(victim);
        Effect effect{.place = target, .flight = move.flight, .sprite = move.hit, .hit = Effect::Missed};
        // Rates are in 1/10000: a hit rate of 9500 against a dodge of 500 hits in 90 of 100 cases.
        // A difference of 0 or less can't hit, one of 10000 or more can't miss.
        if (!happens(own.hitRate - other.dodge)) {
            turn().effects.push_back(effect);
            return;
        }
        const int64_t attack = move.isMagic ? own.magicAttack : own.meleeAttack;
        const int64_t defence = move.isMagic ? other.magicDefence : other.meleeDefence;
        // With attack 100 and defence 100, a bonus of 10000 gives 100 * 100 / 200 = 50, and
        // spread() makes 45 to 55 of it. The divisor is at least 1, so that two zeros don't divide
        // by zero.
        int64_t damage =
            spread(attack * attack / std::max<int64_t>(1, attack + defence) * move.bonus / kWhole);
        effect.hit = happens(own.critical - other.resilience) ? Effect::Heavy : Effect::Plain;
        // The factors apply one after the other, and each step drops the fraction. From 50, a
        // heavy hit makes 75, the better calling 93, and a defending victim brings it down to 65.
        if (effect.hit == Effect::Heavy) damage = damage * 3 / 2;
        if (hasTheBetterOf(actor.calling, victim.calling)) damage = damage * 5 / 4;
        if (std::ranges::find(m_defending, target) != m_defending.end()) damage = damage * 7 / 10;
        // A blow that lands costs at least 1 hit point, however strong the defence.
        change(effect, -std::max<int64_t>(1, damage), turn().effects);
        // change() has just ended all spells of a victim who fell. Without this check, he could
        // lie there with a new one.
        if (victim.stands()) bewitch(move, target);
    }

    /// A tenth more or less.
    int64_t spread(int64_t value) { return value * (90 + m_dice(21)) / 100; }

    void comfort(const Move& move, int place, int target) {
        const Strength own = strengthNow(m_fight.field.at(place));
        const Fighter& patient = m_fight.field.at(target);
        const int64_t attack = move.isMagic ? own.magicAttack : own.meleeAttack;
        int64_t points = spread(attack * move.bonus / kWhole);
        // Waking ignores the healer's strength: the spell's power gives the share in 1/10000.
        // Somebody with 2000 hit points at most and a power of 3000 comes back with 600.
        if (patient.isFallen())
            points = int64_t{patient.strength.hitPoints} * move.spell.power.value / kWhole;
        heal(target, points, turn().effects);
        bewitch(move, target);
    }

    void heal(int place, int64_t points, std::vector<Effect>& effects) {
        change({.place = place}, std::max<int64_t>(1, points), effects);
    }

    // ---- What changes

    void change(Effect effect, int64_t points, std::vector<Effect>& effects) {
        // The effect keeps the full amount while the hit points stop at 0 and at the maximum: 30
        // damage to somebody with 10 left is reported as -30. It is added before the ends of
        // spells, so that clients hear of the blow first.
        Fighter& fighter = m_fight.field.at(effect.place);
        effect.value = static_cast<int32_t>(std::clamp<int64_t>(points, -INT32_MAX, INT32_MAX));
        effects.push_back(effect);
        const int64_t left = int64_t{fighter.hitPoints} + effect.value;
        fighter.hitPoints = static_cast<int32_t>(std::clamp<int64_t>(left, 0, fighter.strength.hitPoints));
        if (fighter.isFallen()) endAllSpells(effect.place, effects);
    }

    void endAllSpells(int place, std::vector<Effect>& effects) {
        std::vector<Spell>& spells = m_fight.field.at(place).spells;
        for (const Spell& spell : spells) effects.push_back(ended(spell, place));
        spells.clear();
    }

    static Effect ended(const Spell& spell, int place) {
        return {.place = place, .kind = Effect::SpellEnds, .value = spell.status};
    }

    void bewitch(const Move& move, int place) {
        if (move.spell.status == 0 || !happens(move.chance)) return;
        Fighter& fighter = m_fight.field.at(place);
        // Reports the end of the old spell while it is being removed, so the end stands before the
        // beginning of the new one. The new spell starts with its full rounds, even if it replaces
        // one of its own kind.
        std::erase_if(fighter.spells, [&](const Spell& old) {
            if (old.group == move.spell.group) turn().effects.push_back(ended(old, place));
            return old.group == move.spell.group;
        });
        fighter.spells.push_back(move.spell);
        turn().effects.push_back({.place = place, .kind = Effect::SpellBegins, .value = move.spell.status});
    }

    /// Dizziness ends when the fighter has missed a turn. Other spells end after their number of rounds.
    void endSpells() {
        std::vector<Effect> effects;
        for (auto& [place, fighter] : m_fight.field) {
            // Spells work before they count down: poison with 2 rounds takes points at the end of
            // this round and of the next, then ends. stands() is asked each time because poison
            // may fell somebody before burning or recovery gets its turn.
            for (const auto& [status, percent] : kLingering)
                if (fighter.stands() && isUnder(fighter, status) && (percent < 0 || isHurt(fighter)))
                    change({.place = place}, pointsOf(fighter, percent), effects);
            for (Spell& spell : fighter.spells) {
                if (spell.status != Spell::Dizzy) spell.rounds--;
                if (spell.rounds <= 0) effects.push_back(ended(spell, place));
            }
            std::erase_if(fighter.spells, [](const Spell& spell) { return spell.rounds <= 0; });
        }
        // This turn keeps the default actor -1, and showRound() splits it into single effects.
        if (!effects.empty()) m_turns.push_back({.effects = effects});
    }

    // ---- Pets

    void throwNet(const Command& command) {
        const int target = nearestPlace(3 - sideOf(turn().actor), command.target, [&](int place) {
            return m_fight.stands(place) && m_fight.field.at(place).pet != 0;
        });
        if (target < 0) {
            turn().deed = Deed::Nothing;
            turn().text = "这里没有能捕捉的宠物。";
            return;
        }
        Fighter& prey = m_fight.field.at(target);
        const int64_t lost = prey.strength.hitPoints - prey.hitPoints;
        // A net of 2000, a prey that has lost half its hit points and slips out by 1000: 2000 +
        // 3000 - 1000 = 4000, or 40 percent. The chance never falls below 5 percent.
        const int64_t chance = command.strengthOfNet + 6000 * lost / prey.strength.hitPoints - prey.slipsOut;
        turn().target = target;
        turn().words = prey.name;
        // Where the fight lets everybody catch, no dice are rolled. A caught prey no longer
        // stands, so it does nothing more in this round.
        turn().succeeded = prey.isCaught = m_fight.letsCatch || happens(std::max<int64_t>(500, chance));
    }

    /// The new pet has no turn before the next round.
    void switchPet(int32_t id) {
        const int owner = m_fight.field.at(turn().actor).owner;
        const auto isOwn = [owner](const Fighter& fighter) {
            return fighter.kind == Fighter::Pet && fighter.owner == owner;
        };
        // The pet in the field may have fallen and can still be replaced, but the new one must
        // stand.
        const auto old =
            std::ranges::find_if(m_fight.field, [&](const auto& entry) { return isOwn(entry.second); });
        const auto fresh = std::ranges::find_if(
            m_fight.bench, [&](const Fighter& pet) { return isOwn(pet) && pet.id == id && pet.stands(); });
        turn().succeeded = old != m_fight.field.end() && fresh != m_fight.bench.end();
        if (!turn().succeeded) return;
        turn().pet = id;
        turn().target = old->first;
        // Must come before the swap, while the old pet is still at this place.
        leaveSpells(old->first);
        std::swap(old->second, *fresh);
        // The place may still be due in this round's order, and the newcomer would then carry out
        // the old pet's command.
        m_plans[old->first] = {.deed = Deed::Nothing};
    }

    /// Ends the pet's spells. Clients must hear of that before the pet goes: they take later news for news of
    /// the next pet.
    void leaveSpells(int place) {
        std::vector<Effect> effects;
        endAllSpells(place, effects);
        if (!effects.empty()) m_turns.insert(m_turns.end() - 1, {.effects = effects});
    }

    Fight& m_fight;
    const Commands& m_commands;
    const Dice& m_dice;
    // By place, filled in order() before the first act; switchPet() alone changes it later.
    Commands m_plans;
    // Places that have taken up defence in this round. The list goes with the Round, so defence
    // doesn't last into the next one.
    std::vector<int> m_defending;
    std::vector<Turn> m_turns;
};

}  // namespace

bool Move::wakesTheFallen() const {
    return spell.power.kind == kWakesTheFallen;
}

// The pointer leads into `moves` and is valid only as long as that vector doesn't change.
const Move* Fighter::move(int32_t wanted) const {
    const auto found = std::ranges::find(moves, wanted, &Move::id);
    return found == moves.end() ? nullptr : &*found;
}

int32_t Fighter::usedIn(int round) const {
    const auto use = used.find(round);
    return use == used.end() ? 0 : use->second;
}

// With a rest of 2, a skill used in round 3 is barred in rounds 4 and 5 and free again in 6. A
// rest of 0 bars it only in the round of its use.
bool Fighter::canUse(const Move& move, int round) const {
    return std::ranges::none_of(
        used, [&](const auto& use) { return use.second == move.id && use.first >= round - move.rest; });
}

Fight::Result Fight::result() const {
    // Side 1 isn't beaten while waves are still to come, even with nobody of it in the field.
    bool stands1 = !waves.empty();
    bool stands2 = false;
    for (const auto& [place, fighter] : field)
        if (fighter.stands()) (sideOf(place) == 1 ? stands1 : stands2) = true;
    if (!stands1 && !stands2) return BothLost;
    if (!stands1) return Side2Won;
    if (!stands2) return Side1Won;
    // The round counts from 0 and playRound() has already raised it, so 40 means that rounds 0 to
    // 39 are played. A side that wins in the last round still wins, since that is checked first.
    return round < (group == kWorldBoss ? kRoundsWithWorldBoss : kRounds) ? GoesOn : TimeOver;
}

bool Fight::stands(int place) const {
    const auto fighter = field.find(place);
    return fighter != field.end() && fighter->second.stands();
}

// Compares the kind too, as the ids of monsters and pets are numbered apart from those of players.
int Fight::placeOf(int32_t player) const {
    const auto found = std::ranges::find_if(field, [player](const auto& entry) {
        return entry.second.kind == Fighter::OfPlayer && entry.second.id == player;
    });
    return found == field.end() ? -1 : found->first;
}

Commands automaticCommands(const Fight& fight) {
    Commands commands;
    for (const auto& [place, fighter] : fight.field) {
        // Also keeps the remainder below from dividing by zero. Such fighters get no command, and
        // decide() chooses for them.
        if (fighter.automaticSkills.empty()) continue;
        // With the skills 7 and 0, rounds 0, 2 and 4 use skill 7, and the rounds between are plain
        // blows.
        const size_t turn = static_cast<size_t>(fight.round) % fighter.automaticSkills.size();
        const int32_t skill = fighter.automaticSkills[turn];
        commands[place] = {
            .deed = skill == 0 ? Deed::Blow : Deed::Skill, .target = place, .id = skill};  // face to face
    }
    return commands;
}

std::vector<Turn> playRound(Fight& fight, const Commands& commands, const Dice& dice) {
    return Round(fight, commands, dice).play();
}

std::vector<int> bringNextWave(Fight& fight) {
    const auto isLeft = [](const auto& entry) { return sideOf(entry.first) == 1 && entry.second.stands(); };
    if (fight.waves.empty() || std::ranges::any_of(fight.field, isLeft)) return {};
    // The old wave is copied to `beaten` and leaves the field first, because merge() skips places
    // that are still taken.
    std::erase_if(fight.field, [&](const auto& entry) {
        if (sideOf(entry.first) == 1) fight.beaten.push_back(entry.second);
        return sideOf(entry.first) == 1;
    });
    std::vector<int> places;
    // Must come before merge(), which moves the fighters out of the wave and leaves it without
    // them.
    for (const auto& [place, fighter] : fight.waves.front()) places.push_back(place);
    fight.field.merge(fight.waves.front());
    fight.waves.pop_front();
    return places;
}

}  // namespace services
