#include <algorithm>

#include "services/Records.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum PushId { PlayerOnMap = 105, Step = 106, Pets = 123 };
enum MapChange { Arrived = 0, Left = 1 };

/// Who has stopped asking would keep the news of days otherwise.
constexpr size_t kMostPushes = 1000;

ByteWriter push(PushId id) {
    ByteWriter out;
    out.shortInt(id);
    return out;
}

void tellOthers(const Player& player, World& world, const ByteWriter& push) {
    for (const World::Present& other : world.othersOnMap(player))
        if (other.session->pushes.size() < kMostPushes) other.session->pushes.push_back({push});
}

}  // namespace

void showArrival(const Player& player, World& world) {
    ByteWriter out = push(PlayerOnMap);
    out.byte(Arrived);
    out.longInt(mapIdOnWire(player.map));
    out.shortInt(1);
    out.section(mapPlayerRecord(player, world.tables));
    out.integer(0);  // team
    tellOthers(player, world, out);
}

void showStep(const Player& player, World& world) {
    ByteWriter out = push(Step);
    out.integer(player.id);
    out.byte(player.x);
    out.byte(player.y);
    tellOthers(player, world, out);
}

void showDeparture(const Player& player, World& world) {
    ByteWriter out = push(PlayerOnMap);
    out.byte(Left);
    out.longInt(mapIdOnWire(player.map));
    out.integer(player.id);
    tellOthers(player, world, out);
}

void showCompanion(const Player& player, int32_t before, World& world) {
    enum Change { Gone = 2, WalksAlong = 3 };
    const auto pet = std::ranges::find(player.pets, player.battlePets.at(Player::kMainPet), &Pet::id);
    const bool isAlone = pet == player.pets.end();
    ByteWriter out = push(Pets);
    out.byte(isAlone ? Gone : WalksAlong);
    out.integer(player.id);
    if (isAlone)
        out.integer(before);
    else
        out.section(petRecord(*pet, player.id, world.tables));
    tellOthers(player, world, out);
}

}  // namespace services
