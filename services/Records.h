#pragma once

#include <string>

#include "services/Player.h"
#include "services/Tables.h"
#include "tools/pack/ByteWriter.h"

namespace services {

using pack::ByteWriter;

struct DungeonProgress;
struct World;

inline constexpr const char* kRegionCode = "a";

/// The number of the place where a player is. Players with different numbers don't see each other, even on
/// the same map: each party has its own dungeon, and each guild its own hall.
int64_t mapIdOnWire(const Player& player);

// Each function writes a record as the client reads it, field by field in the order of the wire.

ByteWriter playerRecord(const Player& player, const World& world);  ///< For the player's own client.
ByteWriter itemRecord(const Item& item);
ByteWriter skillRecord(const Skill& skill);
ByteWriter dungeonRecord(const DungeonProgress& progress);
ByteWriter missionRecord(const AcceptedMission& mission);
ByteWriter mapPlayerRecord(const Player& player, const World& world);   ///< For all others on its map.
ByteWriter membershipRecord(const Player& player, const World& world);  ///< Empty for players without guild.
ByteWriter blessingRecord(const Blessing& blessing);
ByteWriter petRecord(const Pet& pet, const Player& owner, const Tables& tables);
ByteWriter lookRecord(const std::vector<int32_t>& look);

/// The experience that it takes from this level to the next, for players and pets alike.
int32_t experienceOfLevel(int32_t level, const Tables& tables);

/// A list: the number of records, then each with its length in front.
template <class List, class Write>
void addList(ByteWriter& out, const List& list, Write record) {
    out.shortInt(static_cast<int>(std::size(list)));
    for (const auto& element : list) out.section(record(element));
}

/// A list of plain numbers.
template <class List>
void addNumbers(ByteWriter& out, const List& numbers) {
    out.shortInt(static_cast<int>(std::size(numbers)));
    for (const int32_t number : numbers) out.integer(number);
}

}  // namespace services
