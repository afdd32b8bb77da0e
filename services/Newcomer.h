#pragma once

#include <cstdint>
#include <functional>
#include <string>

namespace services {

struct Player;
struct World;

/// A character on its first day, where everybody arrives: with what its calling wears and can do, something
/// to eat, and a sheep. Whose it is, is up to the caller.
Player newcomer(const World& world, const std::string& name, int32_t job, int32_t sex);

/// Brings a player to a higher level, with the strength that its calling gains on the way.
void raise(Player& player, int32_t level);

/// Adds a character without anybody's playing: a newcomer, and what `change` makes of it. It takes the place
/// of an older one of this name, and waits for the account that is called the same.
///
/// `change` is asked twice: first for job, sex, level and next mission, then to change somebody who has come
/// so far, with the strength of that level, and all missions done that lead there.
Player& settle(World& world, const std::string& name, const std::function<void(Player&)>& change);

/// The same from a text: {"name": "rose", "level": 30}, with the fields of Player.h. Throws the reason when
/// it describes nobody.
Player& settle(World& world, const std::string& description);

constexpr bool isJob(int32_t job) {
    return job >= 1 && job <= 4;
}

}  // namespace services
