/*
 * Compares two states of a player, before and after some change, and adds pushes to the reply for
 * what differs. `tellChanges` calls one function for each kind of thing, in an order that the
 * client depends on. Entries of lists are paired through `findBy`, by number or by slot: one
 * without a partner is new or gone, and one with a partner is compared further. Neither state is
 * changed here. A new level goes further than the reply, to the others on the map.
 */
#include "services/Changes.h"

#include <algorithm>
#include <type_traits>

#include "services/Records.h"
#include "services/Reply.h"
#include "services/World.h"
#include "services/fights/Totals.h"
#include "services/parts/Donations.h"
#include "services/parts/Mailbox.h"

namespace services {

namespace {

enum PushId {
    Attributes = 101,
    Bag = 102,
    Skills = 107,
    Blessings = 114,
    Missions = 116,
    Pets = 123,
    PetAttributes = 124,
    ItemAttribute = 125,
    Formulas = 126,
    Letters = 127,
    Energy = 133,
    AutomaticSkills = 135
};
constexpr int kOfPet = 2;

// Null when no entry has the value. The pointer leads into `all`, so it holds only as long as that
// list isn't changed.
template <class T, class Key>
const T* findBy(Key T::*key, const Key& value, const std::vector<T>& all) {
    const auto found = std::ranges::find(all, value, key);
    return found == all.end() ? nullptr : &*found;
}

void tellBag(const Player& before, const Player& after, Reply& reply) {
    enum Change { Less = 1, NewOrMore = 3 };
    // Tells how many are gone as a negative number: 5 that became 3 give -2, and an emptied slot
    // that held 5 gives -5. A slot that holds another item now is left to the loop below.
    for (const Item& old : before.items) {
        const Item* item = findBy(&Item::slot, old.slot, after.items);
        if (item && (item->id != old.id || item->count >= old.count)) continue;
        ByteWriter& out = reply.add(Bag);
        out.byte(Less);
        out.shortInt(old.slot);
        out.shortInt((item ? item->count : 0) - old.count);
        out.integer(old.id);
    }
    // A new item, another one in the slot, or more of the same: here the client gets the whole
    // record instead of the difference.
    for (const Item& item : after.items) {
        const Item* old = findBy(&Item::slot, item.slot, before.items);
        if (old && old->id == item.id && old->count >= item.count) continue;
        ByteWriter& out = reply.add(Bag);
        out.byte(NewOrMore);
        out.section(itemRecord(item));
    }
}

/// What the blacksmith has changed about items that are still in the same slot.
void tellItems(const Player& before, const Player& after, Reply& reply) {
    enum Attribute { Binding = 1, Improvement = 2, FirstGem = 3 };
    for (const Item& item : after.items) {
        const Item* old = findBy(&Item::slot, item.slot, before.items);
        // With fewer of the same item, the bag has told only the difference in number, so the
        // other fields still have to be compared here.
        if (!old || old->id != item.id || old->count < item.count) continue;  // the bag tells it
        const auto tell = [&](size_t attribute, int32_t value) {
            ByteWriter& out = reply.add(ItemAttribute);
            out.shortInt(item.slot);
            out.integer(item.id);
            out.byte(static_cast<int>(attribute));
            out.integer(value);
        };
        if (item.isBound != old->isBound) tell(Binding, item.isBound);
        if (item.improvement != old->improvement) tell(Improvement, item.improvement);
        // The sockets are numbered from `FirstGem` on: the first is attribute 3, and each further
        // one is one higher.
        for (size_t socket = 0; socket < Item::kGems; socket++)
            if (item.gems.at(socket) != old->gems.at(socket)) tell(FirstGem + socket, item.gems[socket]);
    }
}

/// Comes before the values that blessings raise.
void tellBlessings(const Player& before, const Player& after, Reply& reply) {
    enum Change { Begun = 1, Over = 2 };
    for (const Blessing& blessing : before.blessings) {
        if (findBy(&Blessing::buff, blessing.buff, after.blessings)) continue;
        ByteWriter& out = reply.add(Blessings);
        out.byte(Over);
        out.integer(blessing.buff);
    }
    for (const Blessing& blessing : after.blessings) {
        if (findBy(&Blessing::buff, blessing.buff, before.blessings)) continue;
        ByteWriter& out = reply.add(Blessings);
        out.byte(Begun);
        out.section(blessingRecord(blessing));
    }
}

void tellFormulas(const Player& before, const Player& after, Reply& reply) {
    constexpr int kLearnt = 1;
    // What is left after the known ones are struck out goes into a single push. If nothing is
    // left, there is no push.
    std::vector<int32_t> learnt = after.formulas;
    std::erase_if(learnt, [&](int32_t formula) { return std::ranges::count(before.formulas, formula) > 0; });
    if (learnt.empty()) return;
    ByteWriter& out = reply.add(Formulas);
    out.byte(kLearnt);
    addNumbers(out, learnt);
}

ByteWriter& tellMission(int change, int32_t mission, Reply& reply) {
    ByteWriter& out = reply.add(Missions);
    out.byte(change);
    out.integer(mission);
    return out;
}

void tellCounters(const Player& before, const Player& after, Reply& reply) {
    constexpr int kCounterSet = 5;
    for (const AcceptedMission& mission : after.missions) {
        const AcceptedMission* old = findBy(&AcceptedMission::id, mission.id, before.missions);
        // A mission that was just accepted has no old counters to compare: `tellAccepted` sends
        // its whole record.
        for (size_t i = 0; old && i < AcceptedMission::kCounters; i++) {
            if (mission.counters.at(i) == old->counters.at(i)) continue;
            ByteWriter& out = tellMission(kCounterSet, mission.id, reply);
            out.byte(static_cast<int>(i));
            out.integer(mission.counters.at(i));
        }
    }
}

constexpr int kLevel = 1, kExperienceLimit = 3;
using Changes = std::vector<std::pair<int, int32_t>>;  // attributes, each with its new value

// Writes the number of changes and then each of them: level 12 alone becomes 1, 2, 1, 12, which is
// one change, set, attribute 1, value 12.
void addChanges(const Changes& changes, ByteWriter& out) {
    constexpr int kSet = 2;
    out.byte(static_cast<int>(changes.size()));
    for (const auto& [attribute, value] : changes) {
        out.byte(kSet);
        out.shortInt(attribute);
        out.integer(value);
    }
}

/// Of a player, or of a pet.
template <class Owner>
void tellSkills(const Owner& before, const Owner& after, const Tables& tables, Reply& reply) {
    // A player is 0 in the push for skills but 1 in the one for the order, while a pet is 2 in
    // both.
    constexpr int kLearnt = 1, kPlayersOwn = 0, kPlayersOrder = 1;
    constexpr bool isPet = std::is_same_v<Owner, Pet>;
    for (const Skill& skill : after.skills) {
        const Skill* old = findBy(&Skill::id, skill.id, before.skills);
        if (old && old->level == skill.level) continue;
        ByteWriter& out = reply.add(Skills);
        out.byte(kLearnt);
        out.byte(isPet ? kOfPet : kPlayersOwn);
        out.integer(after.id);
        out.section(skillRecord(skill));
    }
    // The order is worked out for both states and sent whole when they differ. A pet's number goes
    // with it, as there can be several pets; a player's doesn't.
    const std::vector<int32_t> order = automaticSkills(after, tables);
    if (order == automaticSkills(before, tables)) return;
    ByteWriter& out = reply.add(AutomaticSkills);
    out.byte(isPet ? kOfPet : kPlayersOrder);
    if (isPet) out.integer(after.id);
    addNumbers(out, order);
}

void tellNew(const Pet& pet, const Player& owner, const Tables& tables, Reply& reply) {
    constexpr int kNew = 1;
    ByteWriter& out = reply.add(Pets);
    out.byte(kNew);
    out.integer(owner.id);
    out.section(petRecord(pet, owner, tables));
}

/// The hit points that the pet has left. They aren't in the pet's record, so the client must hear of them.
int32_t hitPointsOf(const Pet& pet, const Player& owner, const Tables& tables) {
    // Wounds are stored, not hit points, so the result moves with the limit: 30 wounds leave 70 of
    // 100 and 90 of 120. More wounds than the limit give 0.
    return std::max(0, totalOf(pet, owner, tables).hitPoints - pet.wounds);
}

/// The new level comes first: it allows for more fruits.
Changes changesOf(const Pet& before, const Pet& after, const Tables& tables) {
    constexpr std::pair<int, int32_t Strength::*> fruits[] = {
        {92, &Strength::hitPoints},   {93, &Strength::speed},        {94, &Strength::meleeAttack},
        {95, &Strength::magicAttack}, {96, &Strength::meleeDefence}, {97, &Strength::magicDefence},
        {98, &Strength::hitRate},     {99, &Strength::dodge},        {100, &Strength::critical},
        {101, &Strength::resilience},
    };
    Changes changes;
    // The limit of the experience goes with a new level, since it is worked out from the level.
    if (before.level != after.level)
        changes = {{kExperienceLimit, experienceOfLevel(after.level, tables)}, {kLevel, after.level}};
    if (before.experience != after.experience) changes.emplace_back(2, after.experience);
    if (before.talent != after.talent) changes.emplace_back(45, after.talent);
    for (const auto& [attribute, value] : fruits)
        if (before.fruits.*value != after.fruits.*value) changes.emplace_back(attribute, after.fruits.*value);
    return changes;
}

/// The same pet in this list. Null when it isn't there, or has another form or another name: then the client
/// gets its whole record again.
const Pet* findSame(const Pet& pet, const std::vector<Pet>& pets) {
    const Pet* same = findBy(&Pet::id, pet.id, pets);
    return same && same->model == pet.model && same->name == pet.name ? same : nullptr;
}

void tellPets(const Player& before, const Player& after, const Tables& tables, Reply& reply) {
    for (const Pet& pet : after.pets) {
        const Pet* old = findSame(pet, before.pets);
        if (old)
            tellSkills(*old, pet, tables, reply);
        else
            tellNew(pet, after, tables, reply);
        Changes changes = old ? changesOf(*old, pet, tables) : Changes{};
        // The hit points depend on the owner too, so the old ones are worked out with the owner as
        // they were before. A known pet is passed over only when these are equal as well; a new
        // one gets them in any case.
        const int32_t hitPoints = hitPointsOf(pet, after, tables);
        if (old && changes.empty() && hitPoints == hitPointsOf(*old, before, tables)) continue;
        changes.emplace_back(14, hitPoints);
        ByteWriter& out = reply.add(PetAttributes);
        out.integer(pet.id);
        addChanges(changes, out);
    }
}

// Pets first leave their places, and only then are places filled. When 5 and 7 swap, the client
// hears that 5 rests, 7 rests, 7 stands in the first place and 5 in the second, so at no time is a
// pet in two. `tellPets` has to run earlier, so that the client has the record of a new pet before
// it stands.
void tellFormation(const Player& before, const Player& after, Reply& reply) {
    enum Change { Gone = 2, Rests = 4, Stands = 6 };
    const auto tell = [&](Change change) -> ByteWriter& {
        ByteWriter& out = reply.add(Pets);
        out.byte(change);
        out.integer(after.id);
        return out;
    };
    const auto hasChanged = [&](size_t place) {
        return before.battlePets.at(place) != after.battlePets.at(place);
    };
    // The client has got a whole new record of such a pet, so it is placed again even if its place
    // is the same.
    const auto hasNewForm = [&](int32_t id) {
        const Pet* pet = findBy(&Pet::id, id, after.pets);
        return pet && !findSame(*pet, before.pets);
    };
    for (size_t place = 0; place < Player::kBattlePlaces; place++)
        if (hasChanged(place) && before.battlePets[place] != 0) tell(Rests).integer(before.battlePets[place]);
    for (const Pet& pet : before.pets)
        if (!findBy(&Pet::id, pet.id, after.pets)) tell(Gone).integer(pet.id);
    for (size_t place = 0; place < Player::kBattlePlaces; place++) {
        const int32_t pet = after.battlePets[place];
        if (pet == 0 || (!hasChanged(place) && !hasNewForm(pet))) continue;
        ByteWriter& out = tell(Stands);
        out.byte(static_cast<int>(place));
        out.integer(pet);
    }
}

// Goes through a table of attribute numbers, each with a function that reads the value, and sends
// what differs in one push. The order of the table is the order in which the client gets the
// values, so a new line has to stand behind those it depends on.
void tellAttributes(const Player& before, const Player& after, const Tables& tables, Reply& reply) {
    constexpr int kMissionCompleted = 80;
    using Read = int32_t (*)(const Player&);
    // The hit points come after their limit.
    constexpr std::pair<int, Read> attributes[] = {
        {2, [](const Player& player) { return player.experience; }},
        {kLevel, [](const Player& player) { return player.level; }},
        {6, [](const Player& player) { return player.diamonds; }},
        {7, [](const Player& player) { return player.gold; }},
        {8, [](const Player& player) { return player.silver; }},
        {35, [](const Player& player) { return player.energyBought; }},
        {40, [](const Player& player) { return player.rank; }},
        {42, [](const Player& player) { return player.fame; }},
        {43, [](const Player& player) { return player.guildPoints; }},
        {47, [](const Player& player) { return player.vipLevel; }},
        {50, [](const Player& player) { return player.paid; }},
        {56, [](const Player& player) { return player.part<Donations>().made; }},
        {57, [](const Player& player) { return player.part<Donations>().rewarded; }},
        {82, [](const Player& player) { return player.maxPets; }},
        {83, [](const Player& player) { return player.bagSize; }},
        {16, [](const Player& player) { return player.strength.hitPoints; }},
        {18, [](const Player& player) { return player.strength.speed; }},
        {24, [](const Player& player) { return player.strength.meleeAttack; }},
        {26, [](const Player& player) { return player.strength.magicAttack; }},
        {28, [](const Player& player) { return player.strength.meleeDefence; }},
        {30, [](const Player& player) { return player.strength.magicDefence; }},
        {14, [](const Player& player) { return player.hitPoints; }},
    };

    Changes changes;
    // Ahead of the table, so that the limit is known before the experience and the level that it
    // belongs to.
    if (after.level != before.level)
        changes.emplace_back(kExperienceLimit, experienceOfLevel(after.level, tables));
    for (const auto& [attribute, read] : attributes)
        if (read(after) != read(before)) changes.emplace_back(attribute, read(after));
    // The same attribute number appears once for each newly completed mission, with the mission as
    // its value.
    for (const int32_t mission : after.completedMissions)
        if (!before.hasCompleted(mission)) changes.emplace_back(kMissionCompleted, mission);
    if (changes.empty()) return;

    ByteWriter& out = reply.add(Attributes);
    out.integer(after.id);
    addChanges(changes, out);
}

/// The others on the map need it for their lists of teams.
void tellLevelToOthers(const Player& player, World& world) {
    // This goes to other clients, so it can't use the reply and has to write the number of the
    // push itself.
    ByteWriter out;
    out.shortInt(Attributes);
    out.integer(player.id);
    addChanges({{kLevel, player.level}}, out);
    world.tellOthersOnMap(player, out);
}

void tellEnergy(const Player& player, Reply& reply) {
    ByteWriter& out = reply.add(Energy);
    out.integer(player.energy);
    // Sends how long ago it was, not the time itself, so the clocks of the two sides needn't
    // agree.
    out.longInt(now() - player.energyTime);
}

enum class Line { Main, Side };

/// Missions that the player no longer has, or that were completed without being accepted.
void tellEnded(Line line, const Player& before, const Player& after, const World& world, Reply& reply) {
    constexpr int kEnded = 2;
    // A mission that leaves the accepted ones because it is completed meets both conditions, but
    // is told once. The caller asks for main and side missions separately, as they go out at
    // different moments.
    for (const auto& [id, mission] : world.missions) {
        const bool isOver = (before.hasAccepted(id) && !after.hasAccepted(id)) ||
                            (!before.hasCompleted(id) && after.hasCompleted(id));
        if (isOver && mission.isMain == (line == Line::Main)) tellMission(kEnded, id, reply);
    }
}

void tellAccepted(const Player& before, const Player& after, Reply& reply) {
    constexpr int kAccepted = 1;
    for (const AcceptedMission& mission : after.missions) {
        if (before.hasAccepted(mission.id)) continue;
        ByteWriter& out = reply.add(Missions);
        out.byte(kAccepted);
        out.section(missionRecord(mission));
    }
}

/// Only for letters that the player already had: `deliver` brings new ones.
void tellLetters(const Player& before, const Player& after, Reply& reply) {
    enum Change { Gone = 2, Read = 3, GoodsTaken = 4 };
    const auto tell = [&](Change change, int32_t value) {
        ByteWriter& out = reply.add(Letters);
        out.byte(change);
        out.integer(value);
    };
    // Goes through the old letters, so new ones are passed over. One letter can give two pushes,
    // when it is read and its goods are taken in the same step.
    for (const Letter& old : before.part<Mailbox>().letters) {
        const Letter* letter = findBy(&Letter::id, old.id, after.part<Mailbox>().letters);
        if (!letter) tell(Gone, old.id);
        if (letter && letter->isRead && !old.isRead) tell(Read, old.id);
        if (letter && old.hasGoods() && !letter->hasGoods()) tell(GoodsTaken, old.id);
    }
}

}  // namespace

// `before` has to be a copy made ahead of the changes, as both states are read here. The order of
// the calls matters: blessings before the attributes they raise, the bag before the details of its
// items, pets before the places they take.
void tellChanges(const Player& before, const Player& after, World& world, Reply& reply) {
    constexpr int kNextMission = 6;
    tellBlessings(before, after, reply);
    tellFormulas(before, after, reply);
    tellSkills(before, after, world.tables, reply);
    tellBag(before, after, reply);
    tellCounters(before, after, reply);
    // When the client hears that a mission is completed, it looks whether a main one is still there, and
    // which side ones are left to take.
    tellEnded(Line::Main, before, after, world, reply);
    tellAttributes(before, after, world.tables, reply);
    if (after.energy != before.energy) tellEnergy(after, reply);
    tellItems(before, after, reply);
    // Waits until `tellAttributes` has told the completed missions, unlike the call for the main
    // ones.
    tellEnded(Line::Side, before, after, world, reply);
    tellAccepted(before, after, reply);
    tellPets(before, after, world.tables, reply);
    tellFormation(before, after, reply);
    tellLetters(before, after, reply);
    if (after.nextMission != before.nextMission) tellMission(kNextMission, after.nextMission, reply);
    if (after.level != before.level) tellLevelToOthers(after, world);
}

}  // namespace services
