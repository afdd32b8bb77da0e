#pragma once

#include <string>

#include "services/Player.h"
#include "services/Tables.h"
#include "tools/pack/ByteWriter.h"

namespace services {

using pack::ByteWriter;

inline constexpr const char* kRegionCode = "a";

/// A map of the open world. Other kinds of maps have more in their numbers.
constexpr int64_t mapIdOnWire(int32_t map) {
    return int64_t{map} << 16 | map;
}

// What the client reads as one record each, field by field in the order of the wire.

ByteWriter playerRecord(const Player& player, const Tables& tables);  ///< For its owner.
ByteWriter itemRecord(const Item& item);
ByteWriter missionRecord(const AcceptedMission& mission);
ByteWriter mapPlayerRecord(const Player& player, const Tables& tables);  ///< For all others on its map.
ByteWriter petRecord(const Pet& pet, int32_t owner, const Tables& tables);
ByteWriter lookRecord(const std::vector<int32_t>& look);

/// From this level to the next. Players need as much as their pets.
int32_t experienceOfLevel(int32_t level, const Tables& tables);

/// A list: the number of records, then each with its length in front.
template <class List, class Write>
void addList(ByteWriter& out, const List& list, Write record) {
    out.shortInt(static_cast<int>(std::size(list)));
    for (const auto& element : list) out.section(record(element));
}

}  // namespace services
