#include <algorithm>

#include "services/Progress.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

constexpr int kPetsChanged = 36;  // the reply
enum Operation { Release = 1, Place = 2, Rest = 3, BuySlot = 4 };

void answer(Operation operation, int result, const std::string& text, int32_t pet, Reply& reply) {
    ByteWriter& out = reply.add(kPetsChanged);
    out.shortInt(result);
    out.text(text);
    out.byte(operation);
    out.integer(pet);
}

void refuse(Operation operation, const std::string& reason, int32_t pet, Reply& reply) {
    constexpr int kRefused = -1;
    answer(operation, kRefused, reason, pet, reply);
}

void takeOutOfBattle(Player& player, int32_t pet) {
    std::ranges::replace(player.battlePets, pet, 0);
}

/// `become`, and the others on the map see who walks along now.
void settle(Player& player, Player after, World& world, Reply& reply) {
    const int32_t before = player.battlePets.at(Player::kMainPet);
    become(player, std::move(after), world, reply);
    if (player.battlePets.at(Player::kMainPet) != before) showCompanion(player, before, world);
}

void release(const Pet& pet, Player& player, World& world, Reply& reply) {
    const int32_t id = pet.id;
    const Tables::Row row = world.tables.row("tbl_pet_level_info", pet.level);
    const std::vector<Goods> thanks = {{.id = row.number("itemID"), .count = row.number("itemCount")}};
    Player after = player;
    if (!exchange(after, {}, thanks, world)) return refuse(Release, kBagIsFull, id, reply);
    takeOutOfBattle(after, id);
    std::erase_if(after.pets, [id](const Pet& each) { return each.id == id; });
    settle(player, std::move(after), world, reply);
    answer(Release, 0, textOf({.items = thanks}, world.tables), id, reply);
}

/// How strong the pets may be together that follow a player, as the client reckons it.
int32_t leadershipOf(const Player& player) {
    constexpr int32_t kAtFirst = 25, kLastSlowLevel = 39;
    return kAtFirst + player.level + std::max(0, player.level - kLastSlowLevel);
}

/// Why these pets can't fight together. Empty when they can.
std::string obstacle(const Player& player, const Tables& tables) {
    constexpr size_t kMostInBattle = 5;
    std::vector<int32_t> kinds;
    int32_t leadership = 0;
    for (const int32_t id : player.battlePets) {
        if (id == 0) continue;
        const Tables::Row kind = tables.row("tbl_pet_model", petOf(player, id).model);
        if (std::ranges::count(kinds, kind.number("groupId")) > 0) return "同一种宠物只能上阵一只。";
        kinds.push_back(kind.number("groupId"));
        leadership += kind.number("reqLp");
    }
    if (kinds.size() > kMostInBattle) return "最多只能上阵5只宠物。";
    return leadership > leadershipOf(player) ? "统御力不够。" : "";
}

void place(const Pet& pet, size_t position, Player& player, World& world, Reply& reply) {
    constexpr size_t kOfPlayer = 5;
    if (position >= Player::kBattlePlaces || position == kOfPlayer) throw Malformed("no pet can stand there");
    const int32_t id = pet.id;
    if (player.battlePets.at(position) == id) return answer(Place, 0, "", id, reply);
    Player after = player;
    takeOutOfBattle(after, id);
    after.battlePets.at(position) = id;
    if (const std::string reason = obstacle(after, world.tables); !reason.empty())
        return refuse(Place, reason, id, reply);
    settle(player, std::move(after), world, reply);
    answer(Place, 0, "", id, reply);
}

void rest(const Pet& pet, Player& player, World& world, Reply& reply) {
    const int32_t id = pet.id;
    Player after = player;
    takeOutOfBattle(after, id);
    settle(player, std::move(after), world, reply);
    answer(Rest, 0, "", id, reply);
}

void buySlot(Player& player, const World& world, Reply& reply) {
    constexpr int32_t kMostSlots = 200, kPrice = 50;  // what the client's question says
    constexpr int32_t kNoPet = 0;
    if (player.maxPets >= kMostSlots) return refuse(BuySlot, "已经达到最大宠物栏数量。", kNoPet, reply);
    if (player.diamonds < kPrice) return refuse(BuySlot, "钻石不够。", kNoPet, reply);
    Player after = player;
    after.diamonds -= kPrice;
    after.maxPets++;
    become(player, std::move(after), world, reply);
    answer(BuySlot, 0, "", kNoPet, reply);
}

}  // namespace

void keepPets(const Request& request, Player& player, World& world, Reply& reply) {
    const auto operation = request.integer<int32_t>(1);
    if (operation == BuySlot) return buySlot(player, world, reply);
    const Pet& pet = petOf(player, request.integer<int32_t>(2));
    switch (operation) {
        case Release:
            return release(pet, player, world, reply);
        case Place:
            return place(pet, request.integer<uint32_t>(3), player, world, reply);
        case Rest:
            return rest(pet, player, world, reply);
        default:
            throw Malformed("pets can't do that yet");
    }
}

}  // namespace services
