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

/// Where a player is. Who has another number is somewhere else, even on the same map: in another party's
/// dungeon, or in another guild's hall.
int64_t mapIdOnWire(const Player& player);

// What the client reads as one record each, field by field in the order of the wire.

ByteWriter playerRecord(const Player& player, const World& world);  ///< For its owner.
ByteWriter itemRecord(const Item& item);
ByteWriter skillRecord(const Skill& skill);
ByteWriter dungeonRecord(const DungeonProgress& progress);
ByteWriter missionRecord(const AcceptedMission& mission);
ByteWriter mapPlayerRecord(const Player& player, const World& world);   ///< For all others on its map.
ByteWriter membershipRecord(const Player& player, const World& world);  ///< Empty for who is in no guild.
ByteWriter blessingRecord(const Blessing& blessing);
ByteWriter petRecord(const Pet& pet, const Player& owner, const Tables& tables);
ByteWriter lookRecord(const std::vector<int32_t>& look);

/// From this level to the next. Players need as much as their pets.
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
