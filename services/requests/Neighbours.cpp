/*
 * Writes what players get to see of each other: a list or a card on request, and pushes when
 * somebody arrives, steps, leaves, or changes clothes or companion. Requests are answered through
 * `reply`, while a push starts with its id from `push` and goes out through
 * `world.tellOthersOnMap`. The pushes read map and cell from the player himself, so an arrival or
 * a step is shown after he has been moved, and a departure before.
 */
#include <algorithm>

#include "services/Clothes.h"
#include "services/Teams.h"
#include "services/fights/Totals.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { Card = 9, Neighbours = 33 };
enum PushId { LookChanged = 103, PlayerOnMap = 105, Step = 106, Pets = 123 };
enum MapChange { Arrived = 0, Left = 1 };

ByteWriter push(PushId id) {
    ByteWriter out;
    out.shortInt(id);
    return out;
}

ByteWriter neighbourRecord(const Player& player) {
    constexpr int kNothing = 0;
    ByteWriter out;
    out.integer(player.id);
    out.text(player.name);
    out.shortInt(player.level);
    out.byte(player.job);
    out.shortInt(player.rank);
    out.flag(player.fight != nullptr);
    out.byte(kNothing);
    out.raw(lookRecord(player.look).bytes());
    return out;
}

ByteWriter cardRecord(const Player& player, const Tables& tables) {
    constexpr int kNothing = 0;
    const Strength strength = totalOf(player, tables);
    ByteWriter out;
    out.text(player.name);
    out.byte(kNothing);
    out.byte(player.job);
    out.byte(player.sex);
    out.shortInt(player.level);
    out.integer(strength.hitPoints);
    out.byte(player.attackType);
    // There is one field for the attack: a player with kMagic shows his magic attack, and any
    // other type shows the melee attack.
    out.integer(player.attackType == Player::kMagic ? strength.magicAttack : strength.meleeAttack);
    out.integer(strength.speed);
    // The count must come first, since the pets follow as plain pairs of model and level without
    // an end mark.
    out.byte(static_cast<int>(player.pets.size()));
    for (const Pet& pet : player.pets) {
        out.integer(pet.model);
        out.shortInt(pet.level);
    }
    return out;
}

}  // namespace

void listNeighbours(const Request&, Player& player, World& world, Reply& reply) {
    ByteWriter& out = reply.succeed(Neighbours);
    out.text("");
    addList(out, world.connectedOnMap(player),
            [](const World::Present& other) { return neighbourRecord(*other.player); });
}

/// Shows the card of any player, also of one on another map or without a connection.
void showCard(const Request& request, Player&, World& world, Reply& reply) {
    const Player* other = world.accounts.player(request.integer<int32_t>(1));
    if (!other) return reply.fail(Card, kNobodyLikeThat);
    ByteWriter& out = reply.succeed(Card);
    out.text("");
    out.section(cardRecord(*other, world.tables));
}

// The party must not be empty, and its members must stand on the new map already: the first one
// stands for all when the map id and the team are written.
void showArrival(const Party& party, World& world) {
    const Player& player = *party.front();
    ByteWriter out = push(PlayerOnMap);
    out.byte(Arrived);
    out.longInt(mapIdOnWire(player));
    addList(out, party, [&](const Player* each) { return mapPlayerRecord(*each, world); });
    // Without a team an empty section is sent, so the field keeps its place.
    out.section(player.team ? teamRecord(*player.team, world) : ByteWriter());
    world.tellOthersOnMap(player, out, party);
}

void showStep(const Player& player, World& world) {
    ByteWriter out = push(Step);
    out.integer(player.id);
    out.byte(player.x);
    out.byte(player.y);
    world.tellOthersOnMap(player, out);
}

// This push has room for one id, so a party of three makes three pushes.
void showDeparture(const Party& party, World& world) {
    for (const Player* player : party) {
        ByteWriter out = push(PlayerOnMap);
        out.byte(Left);
        out.longInt(mapIdOnWire(*player));
        out.integer(player->id);
        world.tellOthersOnMap(*player, out, party);
    }
}

void showClothes(int32_t place, Player& player, World& world, Reply& reply) {
    const auto part = partAt(place, player, world.tables);
    // An unknown part, or one that is worn already, ends here without a reply or a push.
    if (!part || player.look.at(part->slot) == part->look) return;
    player.look[part->slot] = part->look;
    ByteWriter out = push(LookChanged);
    out.integer(player.id);
    out.byte(static_cast<int>(part->slot));
    out.integer(part->look);
    // The player gets the same record in his own reply, so his client and the others change the
    // same slot.
    reply.add(out);
    world.tellOthersOnMap(player, out);
}

// `before` is the id of the pet that walked along until now. It is sent when none does any more:
// after pet 7 is released, the others get Gone, the player's id and 7.
void showCompanion(const Player& player, int32_t before, World& world) {
    enum Change { Gone = 2, WalksAlong = 3 };
    // An empty main place holds 0, so the search finds no pet and the player counts as alone.
    const auto pet = std::ranges::find(player.pets, player.battlePets.at(Player::kMainPet), &Pet::id);
    const bool isAlone = pet == player.pets.end();
    ByteWriter out = push(Pets);
    out.byte(isAlone ? Gone : WalksAlong);
    out.integer(player.id);
    if (isAlone)
        out.integer(before);
    else
        out.section(petRecord(*pet, player, world.tables));
    world.tellOthersOnMap(player, out);
}

}  // namespace services
