/*
 * Builds a Fight from players, their pets and groups of monsters. Both kinds of muster() place
 * players with lineUp(), and each side's members go through a fighterOf() that copies what the
 * fight needs. The copies are the fight's own, so what happens in it doesn't reach the players
 * from here. Monsters are first sorted into waves, of which the first enters the field at once.
 */
#include "services/fights/Muster.h"

#include <algorithm>
#include <array>

#include "services/Teams.h"

namespace services {

namespace {

/// What is usual for monsters of level 1, and what each level adds.
constexpr Strength kUsual = {50, 18, 16, 16, 10, 10, 9500, 0, 0, 200};
constexpr Strength kUsualGrowth = {8, 2, 5, 5, 3, 3};

// Number 0 means no spell and isn't looked up. The empty spell has status 0, which bewitch() takes
// as nothing to do.
Spell spellOf(int32_t buff, const Tables& tables) {
    if (buff == 0) return {};
    const Tables::Row row = tables.row("tbl_buff_model", buff);
    return {.group = row.number("groupId"),
            .status = row.number("status"),
            .power = {row.number("power"), row.number("powerValue")},
            .rounds = row.number("round")};
}

// The table's numbers for the kind are those of Move::Kind and are taken over as they are.
// Designated initializers must keep the order in which Move declares its fields, so a new one has
// to go to the right spot.
Move moveOf(const Tables::Row& row, const Tables& tables) {
    return {
        .id = row.number("id"),
        .name = row.text("name"),
        .kind = static_cast<Move::Kind>(row.number("useType")),
        .isMagic = row.number("atkType") == Player::kMagic,
        .range = {row.number("range")},
        .rest = row.number("cdRound"),
        .bonus = row.number("bonus"),
        .spell = spellOf(row.number("buff1"), tables),
        .chance = row.number("powerHitrate1"),
        .readyAnimation = row.number("actorReadyAniID"),
        .readySprite = row.number("actorSkillReadySprID"),
        .runs = row.number("actorMoveType") == 1,
        .animation = row.number("actorAttackAniID"),
        .flight = row.number("atkEffSprID"),
        .hit = row.number("targetColSprID"),
        .flies = row.number("actorAtkColType") == 1,
    };
}

std::vector<Move> movesOf(const std::vector<Skill>& skills, const Tables& tables) {
    std::vector<Move> moves;
    for (const Skill& skill : activeSkills(skills, tables))
        moves.push_back(moveOf(skillRow(skill, tables), tables));
    return moves;
}

/// The sprite that a bow or a staff sends; 0 for weapons that strike from near.
int32_t flightOf(const Player& player, const Tables& tables) {
    enum { Weapon = 3, Bow = 12, Staff = 13 };
    const auto weapon = std::ranges::find(player.items, int32_t{Weapon}, &Item::slot);
    // Without a weapon the player runs to the target himself, just as with one that strikes from
    // near.
    if (weapon == player.items.end()) return 0;
    const int32_t type = tables.row("tbl_item", weapon->id).number("type");
    return type == Bow ? 502 : type == Staff ? 503 : 0;
}

// Where players stand: the leader first. The leaders of both sides face each other.
using Places = std::array<int, Team::kMostMembers>;
// Indexed by the position in the party: the leader of side 1 stands at 4, the second member at 2.
constexpr Places kSide1 = {4, 2, 6, 0, 8};
constexpr Places kSide2 = {kPlaceOfPlayer, 13, 17, 11, 19};

void lineUp(const Party& party, const Places& places, const Tables& tables, Fight& fight) {
    for (size_t i = 0; i < party.size(); i++) {
        const Player& player = *party[i];
        // at() throws if a party has more members than there are places.
        fight.field[places.at(i)] = fighterOf(player, tables);
        for (const int32_t id : player.battlePets) {
            const auto pet = std::ranges::find(player.pets, id, &Pet::id);
            // An id without a pet of that number is passed over, and the player simply brings one
            // pet less.
            if (pet == player.pets.end()) continue;
            Fighter fighter = fighterOf(*pet, player, tables);
            // Only the main pet starts in the field, at the place that goes with its owner's. The
            // others wait on the bench, where switchPet() looks for them.
            if (id == player.battlePets.at(Player::kMainPet))
                fight.field[placeOfPet(places.at(i))] = std::move(fighter);
            else
                fight.bench.push_back(std::move(fighter));
        }
    }
}

}  // namespace

Fight muster(const Party& party, const pack::MonsterGroup& group, const World& world) {
    Fight fight{.group = group.id, .letsCatch = group.letsCatch};
    // Runs on through all waves, so that ids stay unique in the fight: after a first wave of
    // three, the second begins with 4.
    int32_t id = 0;
    for (const std::vector<pack::MonsterGroup::Member>& members : group.waves) {
        std::map<int, Fighter>& wave = fight.waves.emplace_back();
        for (const pack::MonsterGroup::Member& member : members) {
            Fighter& monster = wave[member.place];
            monster = fighterOf(member, world);
            monster.id = ++id;  // no client takes it for a player or a pet
        }
    }
    // The field is still empty here, so this moves the first wave in. It has to come after the
    // loop that fills the waves; `fight.waves` then holds only those that are still to come.
    bringNextWave(fight);
    lineUp(party, kSide2, world.tables, fight);
    return fight;
}

// There are no waves, so result() looks only at who stands, and group 0 gives the usual limit of
// rounds.
Fight muster(const Party& challengers, const Party& challenged, const World& world) {
    Fight fight{.isDuel = true};
    lineUp(challengers, kSide1, world.tables, fight);
    lineUp(challenged, kSide2, world.tables, fight);
    return fight;
}

// The owner is the player himself, which makes decide() wait for his commands and not roll for
// habits. He enters with his present hit points, which can be below the maximum in `strength`.
Fighter fighterOf(const Player& player, const Tables& tables) {
    return {
        .id = player.id,
        .owner = player.id,
        .name = player.name,
        .kind = Fighter::OfPlayer,
        .level = player.level,
        .calling = player.job,
        .isMagic = player.attackType == Player::kMagic,
        .strength = totalOf(player, tables),
        .hitPoints = player.hitPoints,
        .moves = movesOf(player.skills, tables),
        .automaticSkills = automaticSkills(player, tables),
        .look = player.look,
        .flight = flightOf(player, tables),
    };
}

// Hit points come from the wounds: 300 at most with 40 wounds gives 260. With more wounds than hit
// points the pet has 0 and counts as fallen, so it can't be switched in. It has no calling, so it
// neither gains nor suffers by that advantage.
Fighter fighterOf(const Pet& pet, const Player& owner, const Tables& tables) {
    const Strength strength = totalOf(pet, owner, tables);
    return {
        .id = pet.id,
        .owner = owner.id,
        .name = pet.name,
        .kind = Fighter::Pet,
        .level = pet.level,
        .isMagic = pet.attackType == Player::kMagic,
        .strength = strength,
        .hitPoints = std::max(0, strength.hitPoints - pet.wounds),
        .moves = movesOf(pet.skills, tables),
        .automaticSkills = automaticSkills(pet, tables),
        .sprite = pet.sprite,
    };
}

Fighter fighterOf(const pack::MonsterGroup::Member& member, const World& world) {
    const Tables& tables = world.tables;
    // A copy, because the level may be replaced for this fight alone; the world's monster stays as
    // it is. A level of 0 in the group keeps the monster's own.
    pack::Monster monster = world.monsters.at(member.monster);
    if (member.level != 0) monster.level = member.level;
    // A value that is usually 50 and grows by 8 is 50 + 9 * 8 = 122 at level 10; a monster with
    // 150 percent of it gets 183. The result is at least 1, even for 0 percent.
    const auto share = [&](int32_t Strength::*value, int percent) {
        return std::max(1, (kUsual.*value + (monster.level - 1) * kUsualGrowth.*value) * percent / 100);
    };
    constexpr int kPerCent = 100;  // rates are in 1/10000
    // What isn't set below, such as the hit rate and the resilience, stays at the usual value.
    Strength strength = kUsual;
    strength.hitPoints = share(&Strength::hitPoints, monster.hitPoints);
    strength.speed = share(&Strength::speed, monster.speed);
    strength.meleeAttack = strength.magicAttack = share(&Strength::meleeAttack, monster.attack);
    strength.meleeDefence = strength.magicDefence = share(&Strength::meleeDefence, monster.defence);
    strength.dodge = monster.dodge * kPerCent;
    // hit() subtracts the victim's resilience. Adding the usual one here lets 5 percent come out
    // as 5 percent against victims with just that resilience.
    strength.critical = monster.heavyBlows * kPerCent + kUsual.resilience;

    // The owner stays 0, so decide() lets this fighter follow its habits.
    Fighter fighter{
        .name = monster.name,
        .level = monster.level,
        .calling = monster.calling,
        .isMagic = monster.isMagic,
        .strength = strength,
        .hitPoints = strength.hitPoints,
        .sprite = monster.figure,
        .pet = monster.pet,
        .character = monster,
    };
    // Only monsters that can be caught have a row to look up.
    if (monster.pet != 0) fighter.slipsOut = tables.row("tbl_pet_model", monster.pet).number("rstCatch");
    // indulge() finds a skill through the fighter's moves, so each skill named by a habit must be
    // among them, or the habit would do nothing.
    for (const pack::Monster::Habit& habit : monster.habits)
        if (habit.kind == pack::Monster::Habit::UsesSkill)
            fighter.moves.push_back(moveOf(skillRow({.id = habit.skill}, tables), tables));
    return fighter;
}

}  // namespace services
