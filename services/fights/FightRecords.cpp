/*
 * Turns the state and the events of a fight into the byte records that clients read. Records nest:
 * effects lie within turns, turns within a round, and fighters within the opening of a fight or a
 * wave. Fields carry no names, so their order and width are the format, and a change here needs
 * the same change in the client. The show functions only read the fight and add one push each to
 * the reply.
 */
#include "services/fights/FightRecords.h"

#include <algorithm>
#include <functional>

#include "services/Records.h"

namespace services {

namespace {

enum PushId { FightBegins = 108, Round = 109, FightEnds = 110, Wave = 117 };

constexpr size_t kSpellSlots = 7;  // MAX_BUFF_SIZE of the client

// Splits by number: 1 to 4 harm, 5 and above help. A new status has to fit this border, or it
// lands in the wrong row of slots.
bool helps(const Spell& spell) {
    return spell.status >= Spell::Recovering;
}

bool harms(const Spell& spell) {
    return !helps(spell);
}

/// The client has seven slots for each kind of spell: helping ones and harming ones.
void addSpells(ByteWriter& out, const std::vector<Spell>& spells, bool isOfKind(const Spell&)) {
    std::vector<int32_t> slots;
    for (const Spell& spell : spells)
        if (isOfKind(spell)) slots.push_back(spell.status);
    // Always writes seven: missing ones are filled with 0, and the latest beyond seven are cut
    // off. Poisoned and dizzy gives 1, 2, 0, 0, 0, 0, 0.
    slots.resize(kSpellSlots);
    for (const int32_t status : slots) out.byte(status);
}

ByteWriter fighterRecord(int place, const Fighter& fighter) {
    enum Status { Caught = 1, Escaped = 2 };
    ByteWriter out;
    out.byte(place);
    out.integer(fighter.id);
    out.text(fighter.name);
    out.byte(fighter.kind);
    out.integer(fighter.hitPoints);
    out.integer(fighter.strength.hitPoints);
    // Two bits in one byte, so that both can be told apart from 0, a fighter who is still there.
    out.byte((fighter.isCaught ? Caught : 0) | (fighter.hasEscaped ? Escaped : 0));
    for (int i = 0; i < 3; i++) out.text("");
    out.flag(fighter.pet != 0);
    out.integer(fighter.sprite);
    out.section(fighter.look.empty() ? ByteWriter() : lookRecord(fighter.look));
    addSpells(out, fighter.spells, helps);
    addSpells(out, fighter.spells, harms);
    // One number for each possible round, 0 where no skill was used. The length hangs on kRounds,
    // so changing that limit changes the record.
    for (int round = 0; round < kRounds; round++) out.integer(fighter.usedIn(round));
    return out;
}

ByteWriter effectRecord(const Effect& effect) {
    ByteWriter out;
    out.byte(effect.place);
    out.shortInt(effect.kind);
    out.integer(effect.value);
    out.integer(effect.flight);
    out.integer(effect.sprite);
    out.byte(effect.hit);
    out.text("");
    return out;
}

/// How a fighter strikes a plain blow: he runs to the target, or sends something.
void addBlow(ByteWriter& out, const std::vector<Effect>& effects) {
    // The first effect is the blow itself; ends of spells can follow it when the victim falls. The
    // check for an empty list must come first, as front() needs an element.
    const bool flies = !effects.empty() && effects.front().flight != 0;
    out.flag(!flies);
    out.byte(effects.empty() ? Effect::Plain : effects.front().hit);
    out.flag(flies);
}

void addMove(ByteWriter& out, const Move& move) {
    out.integer(move.readyAnimation);
    out.integer(move.readySprite);
    out.flag(move.runs);
    out.integer(move.animation);
    out.flag(move.flies);
}

ByteWriter turnRecord(const Turn& turn) {
    ByteWriter out;
    out.byte(turn.actor);
    out.byte(turn.target);
    out.byte(static_cast<int>(turn.deed));
    out.flag(turn.succeeded);
    out.text(turn.text);
    out.text(turn.words);
    // These parts exist only for their deed, which the client has read above. The deed is the one
    // that was really done: a skill that couldn't be used arrives here as a blow.
    if (turn.deed == Deed::Skill) addMove(out, turn.move);
    if (turn.deed == Deed::PetSwitch) out.integer(turn.pet);
    if (turn.deed == Deed::Blow) addBlow(out, turn.effects);
    addList(out, turn.effects, effectRecord);
    return out;
}

}  // namespace

void showFight(const Fight& fight, int32_t player, Reply& reply) {
    // Pets on the bench have no place of their own, so all of this player's pets are listed with
    // the place that belongs to his pet.
    const int placeOfPets = placeOfPet(fight.placeOf(player));
    std::vector<ByteWriter> pets;
    const auto addPet = [&](const Fighter& fighter) {
        if (fighter.owner == player && fighter.kind == Fighter::Pet)
            pets.push_back(fighterRecord(placeOfPets, fighter));
    };
    for (const auto& [place, fighter] : fight.field) addPet(fighter);
    std::ranges::for_each(fight.bench, addPet);

    ByteWriter out;
    out.integer(fight.id);
    out.byte(fight.round);
    addList(out, fight.field, [](const auto& entry) { return fighterRecord(entry.first, entry.second); });
    out.flag(false);  // not in a dungeon
    out.integer(fight.group);
    addList(out, pets, std::identity());
    reply.add(FightBegins).section(out);
}

void showRound(const Fight& fight, const std::vector<Turn>& turns, Reply& reply) {
    enum Kind { OfSomebody = 0, ByItself = 1 };
    // Gathered first because the count goes before the records and isn't the number of turns: two
    // turns of fighters and one by itself with three effects make five records.
    std::vector<std::pair<Kind, ByteWriter>> records;
    for (const Turn& turn : turns) {
        if (turn.actor >= 0)
            records.emplace_back(OfSomebody, turnRecord(turn));
        else
            for (const Effect& effect : turn.effects) records.emplace_back(ByItself, effectRecord(effect));
    }
    ByteWriter& out = reply.add(Round);
    // After playRound(), this is already the number of the next round.
    out.byte(fight.round);
    out.shortInt(static_cast<int>(records.size()));
    for (const auto& [kind, record] : records) {
        out.byte(kind);
        out.section(record);
    }
}

void showWave(const Fight& fight, const std::vector<int>& places, Reply& reply) {
    // Each place must be taken in the field, or at() throws; the places that bringNextWave()
    // returns are.
    addList(reply.add(Wave), places, [&](int place) { return fighterRecord(place, fight.field.at(place)); });
}

void showResult(Fight::Result result, const Gains& gains, Reply& reply) {
    ByteWriter& out = reply.add(FightEnds);
    out.byte(result);
    out.section(rewardRecord(gains));
}

ByteWriter rewardRecord(const Gains& gains) {
    ByteWriter out;
    out.integer(gains.experience);
    out.integer(gains.gold);
    out.integer(gains.silver);
    addGoods(out, gains.items);
    out.integer(gains.fame);
    // One number for each battle place. The main pet is shown the same experience as the player,
    // the others 0.
    for (size_t place = 0; place < Player::kBattlePlaces; place++)
        out.integer(place == Player::kMainPet ? gains.experience : 0);
    out.integer(0);  // devotion
    return out;
}

}  // namespace services
