#pragma once

#include <cstdint>
#include <functional>
#include <string>

namespace services {

struct Player;
struct World;

/// A new character, at the place where everybody arrives. It has clothes, the weapon and the skill of its
/// calling, something to eat, and a sheep. The caller gives it to an account.
Player newcomer(const World& world, const std::string& name, int32_t job, int32_t sex);

/// Brings a player to a higher level, with the strength that its calling gains on the way.
void raise(Player& player, int32_t level);

/// Adds a character that nobody has played yet: a newcomer, and what `change` makes of it. It replaces an
/// older character of this name, and belongs to the account of the same name.
///
/// `change` is called twice. First it tells the job, the sex, the level and the next mission. Then it changes
/// the character that has come so far: with the strength of that level, and all earlier missions done.
Player& settle(World& world, const std::string& name, const std::function<void(Player&)>& change);

/// The same from a text: {"name": "rose", "level": 30}, with the fields of Player.h. Throws the reason when
/// the text has a mistake.
Player& settle(World& world, const std::string& description);

constexpr bool isJob(int32_t job) {
    return job >= 1 && job <= 4;
}

}  // namespace services
