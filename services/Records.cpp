/*
 * Turns the state of players, pets, items, missions and guilds into the byte records that the
 * client reads. A function here fills a ByteWriter of its own and returns it, and the larger
 * records put the smaller ones in as sections or lists. Sections and lists carry a length or
 * count, but the plain fields have neither name nor mark. The order and the width of the calls
 * therefore are the format: one call too many or too few shifts whatever comes behind it.
 */
#include "services/Records.h"

#include <algorithm>

#include "services/Expedition.h"
#include "services/Teams.h"
#include "services/World.h"
#include "services/fights/Totals.h"
#include "services/parts/Donations.h"
#include "services/parts/DungeonBook.h"
#include "services/parts/GiftsTaken.h"

namespace services {

namespace {

// Stands in fields that must be there although there is nothing to tell. The call decides the
// width, so byte, shortInt, integer and longInt must stay as they are even for a zero.
constexpr int kNothing = 0;

/// A record that isn't there: a length of 0.
void addNone(ByteWriter& out) {
    out.integer(kNothing);
}

/// How far the player is with a reward that is taken bit by bit.
ByteWriter donationRecord(const Player& player) {
    constexpr int kDonations = 3;
    ByteWriter out;
    out.byte(kDonations);
    out.integer(player.part<Donations>().made);
    out.integer(player.part<Donations>().rewarded);
    return out;
}

// itemRecord writes the slot of each item, so free slots need no entry in the list.
ByteWriter bagRecord(const Player& player) {
    ByteWriter out;
    out.shortInt(player.bagSize);
    addList(out, player.items, itemRecord);
    return out;
}

/// One bit for each mission, the first of a byte in its highest bit.
ByteWriter completedRecord(const std::vector<int32_t>& missions) {
    // Grows only as far as the highest mission needs, and the new bytes are zero. No missions give
    // an empty record. Numbers must not be negative, as they become an index and a shift.
    std::string bits;
    for (const int32_t mission : missions) {
        const auto byte = static_cast<size_t>(mission / 8);
        if (bits.size() <= byte) bits.resize(byte + 1);
        // The remainder is taken first, then the shift, then the or. Mission 10 belongs to byte 1,
        // where 0x80 >> 2 sets 0x20. A mission that is listed twice sets the same bit again.
        bits[byte] = static_cast<char>(bits[byte] | 0x80 >> mission % 8);
    }
    ByteWriter out;
    out.raw(bits);
    return out;
}

}  // namespace

// Packs three numbers into one: the kind from bit 56 on, the owner from bit 16 on, the map below.
// Party 5 on map 100 gives 1 << 56 | 5 << 16 | 100. The parts are only joined by or, so a map must
// fit into 16 bits or it would run into the owner. An expedition goes before a stay.
int64_t mapIdOnWire(const Player& player) {
    constexpr int kDungeon = 1;
    const auto id = [&player](int64_t kind, int64_t owner) { return kind << 56 | owner << 16 | player.map; };
    if (player.expedition) return id(kDungeon, player.expedition->id);
    if (player.stay.kind != Stay::None) return id(player.stay.kind, player.stay.owner);
    // Outside of dungeons and stays the map is its own owner, so everybody on map 100 gets 100 <<
    // 16 | 100 = 6553700.
    return id(0, player.map);
}

// The row comes from the table of the pets even when a player's level is asked, so a change to
// that table shifts both.
int32_t experienceOfLevel(int32_t level, const Tables& tables) {
    return tables.row("tbl_pet_level_info", level).number("exp");
}

// Tells the client everything about its own player. Fields without a source here are written as
// kNothing or as an empty text, to keep the later ones in their places.
ByteWriter playerRecord(const Player& player, const World& world) {
    const Tables& tables = world.tables;
    const Strength& strength = player.strength;
    ByteWriter out;
    out.integer(player.id);
    out.text(player.name);
    out.text(userId(player.account));  // with the region below, what the analytics call this player
    out.text("");
    out.text(kRegionCode);
    out.byte(player.attackType);
    out.byte(player.job);
    out.byte(player.sex);
    out.longInt(mapIdOnWire(player));
    out.byte(player.x);
    out.byte(player.y);
    out.integer(player.rebornMap);
    out.shortInt(player.level);
    out.integer(player.experience);
    out.integer(experienceOfLevel(player.level, tables));
    out.integer(player.diamonds);
    out.integer(player.gold);
    out.integer(player.silver);
    // These ten values come in another order than in petRecord, so the two blocks can't share one
    // function as they stand.
    out.integer(strength.hitPoints);
    out.integer(strength.speed);
    out.integer(strength.meleeAttack);
    out.integer(strength.magicAttack);
    out.integer(strength.meleeDefence);
    out.integer(strength.magicDefence);
    out.integer(strength.hitRate);
    out.integer(strength.dodge);
    out.integer(strength.critical);
    out.integer(strength.resilience);
    out.integer(player.hitPoints);
    out.flag(player.fight != nullptr);
    out.integer(player.team ? player.team->id : kNothing);
    out.integer(player.nextMission);
    out.section(lookRecord(player.look));
    out.section(bagRecord(player));
    addList(out, player.skills, skillRecord);
    // The time that has passed, not a moment: the client needn't have the same clock as the
    // server.
    out.longInt(now() - player.energyTime);
    addList(out, player.missions, missionRecord);
    out.section(completedRecord(player.completedMissions));
    addList(out, player.blessings, blessingRecord);
    // No count goes in front, unlike in addNumbers. The client can't see how many there are, so
    // automaticSkills has to give a fixed number of them.
    for (const int32_t skill : automaticSkills(player, tables)) out.integer(skill);
    out.shortInt(kNothing);  // helpers
    addList(out, player.part<DungeonBook>().dungeons, dungeonRecord);
    // This count and the section behind it form a list by hand, with the same layout that addList
    // writes.
    out.shortInt(1);  // one kind of reward is taken bit by bit
    out.section(donationRecord(player));
    addNumbers(out, player.part<DungeonBook>().sweptDungeons);
    // addList hands over just the pet, so the lambda adds the owner and the tables that petRecord
    // needs.
    addList(out, player.pets, [&](const Pet& pet) { return petRecord(pet, player, tables); });
    out.integer(player.maxPets);
    out.integer(player.bagSize);
    addNumbers(out, player.formulas);
    out.integer(player.energy);
    out.integer(player.paid);
    out.shortInt(player.rank);
    out.byte(kNothing);
    out.longInt(kNothing);
    out.integer(player.fame);
    out.byte(player.vipLevel);
    out.byte(kNothing);     // VIP for some time
    out.longInt(kNothing);  // which is over
    out.byte(kNothing);     // today's gift for VIPs
    for (const int32_t pet : player.battlePets) out.integer(pet);
    out.byte(kNothing);
    addNone(out);
    out.integer(kNothing);  // devotion
    out.byte(player.energyBought);
    out.byte(kNothing);
    out.byte(kNothing);  // gift for paying: its day
    out.byte(kNothing);  // and whether there is one
    // Without a guild the section is empty, but its length still goes out, so the client finds the
    // next field.
    out.section(membershipRecord(player, world));
    out.integer(player.guildPoints);
    out.integer(static_cast<int32_t>(player.part<GiftsTaken>().signInsAround(today()).size()));
    return out;
}

ByteWriter itemRecord(const Item& item) {
    ByteWriter out;
    out.shortInt(item.slot);
    out.integer(item.id);
    out.shortInt(item.count);
    out.flag(item.isBound);
    // The end goes out as it is stored, while blessingRecord turns its end into the time that is
    // left.
    out.longInt(item.end);
    out.byte(item.improvement);
    // All sockets are written without a count, free ones too; at() throws if the item holds fewer
    // than kGems.
    for (size_t socket = 0; socket < Item::kGems; socket++) out.integer(item.gems.at(socket));
    return out;
}

/// The client shows how long it lasts, not until when.
ByteWriter blessingRecord(const Blessing& blessing) {
    ByteWriter out;
    out.integer(blessing.buff);
    // An end of 0 stays 0, as subtracting the time would make it a large negative number.
    // Otherwise an end of 5000 at the time 4000 gives 1000, and an end that has passed gives a
    // negative number.
    out.longInt(blessing.end == 0 ? kNothing : blessing.end - now());
    return out;
}

ByteWriter skillRecord(const Skill& skill) {
    ByteWriter out;
    out.integer(skill.id);
    out.byte(skill.level);
    out.byte(kNothing);
    return out;
}

ByteWriter dungeonRecord(const DungeonProgress& progress) {
    ByteWriter out;
    out.integer(progress.dungeon);
    out.byte(progress.level);
    // The field is one signed byte: 200 tries go out as 127, where the uncut number would be read
    // as -56.
    out.byte(std::min(progress.tries, INT8_MAX));
    out.flag(progress.isRewardTaken);
    out.byte(progress.bought);
    return out;
}

ByteWriter missionRecord(const AcceptedMission& mission) {
    ByteWriter out;
    out.integer(mission.id);
    for (const int32_t counter : mission.counters) out.integer(counter);
    out.longInt(mission.startTime);
    out.byte(kNothing);
    return out;
}

ByteWriter mapPlayerRecord(const Player& player, const World& world) {
    const int32_t mainPet = player.battlePets.at(Player::kMainPet);
    // battlePets holds ids, not pets. If no pet of the player has this id, an empty section goes
    // out below instead of a pet.
    const auto pet = std::ranges::find(player.pets, mainPet, &Pet::id);
    ByteWriter out;
    out.integer(player.id);
    out.text(player.name);
    out.byte(player.job);
    out.shortInt(player.level);
    out.byte(player.sex);
    out.longInt(mapIdOnWire(player));
    out.byte(player.x);
    out.byte(player.y);
    out.section(lookRecord(player.look));
    out.flag(player.fight != nullptr);
    out.integer(player.team ? player.team->id : kNothing);
    out.shortInt(kNothing);  // helpers
    out.section(pet == player.pets.end() ? ByteWriter() : petRecord(*pet, player, world.tables));
    out.section(membershipRecord(player, world));
    return out;
}

// The player only knows the number of the guild; name and existence come from the commons. A
// number that no guild has gives the same empty record as no guild at all.
ByteWriter membershipRecord(const Player& player, const World& world) {
    ByteWriter out;
    const auto& guilds = world.accounts.commons.guilds;
    const auto guild = std::ranges::find(guilds, player.guild, &Guild::id);
    if (guild == guilds.end()) return out;
    out.integer(guild->id);
    out.text(guild->name);
    out.byte(player.guildTitle);
    return out;
}

ByteWriter petRecord(const Pet& pet, const Player& owner, const Tables& tables) {
    const Strength& strength = pet.strength;
    ByteWriter out;
    out.integer(pet.id);
    out.text(pet.name);
    out.shortInt(pet.level);
    out.integer(pet.experience);
    out.integer(experienceOfLevel(pet.level, tables));
    out.integer(pet.talent);
    out.byte(pet.attackType);
    // Attack, defence and speed stand in a different order here than in playerRecord, and the
    // fruits below have a third one. Don't align them.
    out.integer(strength.hitPoints);
    out.integer(strength.magicAttack);
    out.integer(strength.meleeAttack);
    out.integer(strength.meleeDefence);
    out.integer(strength.magicDefence);
    out.integer(strength.speed);
    out.integer(strength.dodge);
    out.integer(strength.critical);
    out.integer(strength.hitRate);
    out.integer(strength.resilience);
    out.integer(pet.sprite);
    out.integer(owner.id);
    for (const int32_t skill : automaticSkills(pet, tables)) out.integer(skill);
    out.byte(pet.quality);
    out.byte(pet.race);
    out.byte(pet.birthPlace);
    out.integer(pet.model);
    out.flag(true);  // bound to its owner
    out.byte(tables.row("tbl_pet_model", pet.model).number("rLevel"));
    out.integer(pet.fruits.magicAttack);
    out.integer(pet.fruits.meleeAttack);
    out.integer(pet.fruits.magicDefence);
    out.integer(pet.fruits.meleeDefence);
    out.integer(pet.fruits.speed);
    out.integer(pet.fruits.hitPoints);
    out.integer(pet.fruits.critical);
    out.integer(pet.fruits.dodge);
    out.integer(pet.fruits.hitRate);
    out.integer(pet.fruits.resilience);
    addList(out, pet.skills, skillRecord);
    // The blessings are those of the owner, as is the id above; a pet's record changes when they
    // do.
    addList(out, owner.blessings, blessingRecord);
    out.byte(tables.row("tbl_pet_strength", pet.model).number("job"));
    return out;
}

ByteWriter lookRecord(const std::vector<int32_t>& look) {
    // The slots in the order of the wire, not of their numbers; 0 and 12 don't go out. As 15 is
    // the highest, `look` needs at least 16 entries, or at() throws.
    constexpr size_t kOrder[] = {1, 2, 3, 4, 6, 7, 9, 10, 5, 8, 11, 13, 14, 15};
    ByteWriter out;
    for (const size_t slot : kOrder) out.integer(look.at(slot));
    return out;
}

}  // namespace services
