/*
 * Carries out what a player does with his pets: release, place in battle, rest, evolve, or buy a
 * slot, and lists the groups he has met. `keepPets` reads the operation and the pet, then passes
 * both to a handler. The handler changes a copy of the player and commits it by `settle`, or by
 * plain `become` when only the slots grow. The pet is handed down as a reference into
 * `player.pets`, which the commit replaces, so the handlers copy its id first and use that
 * afterwards.
 */
#include <algorithm>
#include <set>

#include "services/Pets.h"
#include "services/Progress.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { PetsChanged = 36, PetsMet = 55 };
enum Operation { Release = 1, Place = 2, Rest = 3, BuySlot = 4, Evolve = 5 };

// `result` is 0 when it worked and -1 from `refuse`. `pet` is 0 when the operation concerns no
// pet.
void answer(Operation operation, int result, const std::string& text, int32_t pet, Reply& reply) {
    ByteWriter& out = reply.add(PetsChanged);
    out.shortInt(result);
    out.text(text);
    out.byte(operation);
    out.integer(pet);
}

void refuse(Operation operation, const std::string& reason, int32_t pet, Reply& reply) {
    constexpr int kRefused = -1;
    answer(operation, kRefused, reason, pet, reply);
}

// The place is set to 0 and not removed, so the other pets keep their positions. Nothing happens
// to a pet that isn't in battle.
void takeOutOfBattle(Player& player, int32_t pet) {
    std::ranges::replace(player.battlePets, pet, 0);
}

// The id 0 stands for an empty place and has no pet to look up, so it must be caught before
// `petOf`.
int32_t formOf(int32_t id, const Player& player) {
    return id == 0 ? 0 : petOf(player, id).model;
}

/// Calls `become`. Then the others on the map see which pet walks along now.
void settle(Player& player, Player after, World& world, Reply& reply) {
    // Id and form are read now because `become` overwrites the player.
    const int32_t before = player.battlePets.at(Player::kMainPet);
    const int32_t formBefore = formOf(before, player);
    become(player, std::move(after), world, reply);
    const int32_t now = player.battlePets.at(Player::kMainPet);
    // The id alone isn't enough: a pet that evolves keeps its id and gets another model, and the
    // others must see that too.
    if (now != before || formOf(now, player) != formBefore) showCompanion(player, before, world);
}

void release(const Pet& pet, Player& player, World& world, Reply& reply) {
    const int32_t id = pet.id;
    const Tables::Row row = world.tables.row("tbl_pet_level_info", pet.level);
    const std::vector<Goods> thanks = {{.id = row.number("itemID"), .count = row.number("itemCount")}};
    Player after = player;
    if (!exchange(after, {}, thanks, world)) return refuse(Release, kBagIsFull, id, reply);
    // The place must be cleared along with the pet. Otherwise it would hold an id that is no
    // longer among the player's pets, and `formOf` and `obstacle` would look it up.
    takeOutOfBattle(after, id);
    std::erase_if(after.pets, [id](const Pet& each) { return each.id == id; });
    settle(player, std::move(after), world, reply);
    answer(Release, 0, textOf({.items = thanks}, world.tables), id, reply);
}

/// How strong all pets of a player together may be when they fight. The client uses the same rule.
int32_t leadershipOf(const Player& player) {
    constexpr int32_t kAtFirst = 25, kLastSlowLevel = 39;
    // Above level 39 each level counts twice: level 30 gives 25 + 30 = 55, and level 45 gives 25 +
    // 45 + 6 = 76.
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
        // The group is compared and not the model, so two forms from the same group can't stand
        // side by side either.
        if (std::ranges::count(kinds, kind.number("groupId")) > 0) return "同一种宠物只能上阵一只。";
        kinds.push_back(kind.number("groupId"));
        leadership += kind.number("reqLp");
    }
    // Each pet in battle has added one entry, as a second one of the same group has returned
    // above. So the size is the number of pets.
    if (kinds.size() > kMostInBattle) return "最多只能上阵5只宠物。";
    return leadership > leadershipOf(player) ? "领导力不够。" : "";
}

void place(const Pet& pet, size_t position, Player& player, World& world, Reply& reply) {
    constexpr size_t kOfPlayer = 5;
    // The position comes straight from the client and must be checked before `at` uses it. Place 5
    // is kept for the player himself.
    if (position >= Player::kBattlePlaces || position == kOfPlayer) throw Malformed("no pet can stand there");
    const int32_t id = pet.id;
    // The pet stands there already, which counts as success and changes nothing.
    if (player.battlePets.at(position) == id) return answer(Place, 0, "", id, reply);
    Player after = player;
    // The pet leaves its old place first, or it would count twice in `obstacle`. If pet 7 moves
    // from place 1 to place 3, where pet 8 stands, place 1 becomes 0 and pet 8 is out of battle,
    // but still owned.
    takeOutOfBattle(after, id);
    after.battlePets.at(position) = id;
    // The rules are checked on the copy, so a refusal needs no undoing.
    if (const std::string reason = obstacle(after, world.tables); !reason.empty())
        return refuse(Place, reason, id, reply);
    settle(player, std::move(after), world, reply);
    answer(Place, 0, "", id, reply);
}

// A pet that isn't in battle may be sent to rest too; the answer is the same success.
void rest(const Pet& pet, Player& player, World& world, Reply& reply) {
    const int32_t id = pet.id;
    Player after = player;
    takeOutOfBattle(after, id);
    settle(player, std::move(after), world, reply);
    answer(Rest, 0, "", id, reply);
}

void buySlot(Player& player, World& world, Reply& reply) {
    constexpr int32_t kNoPet = 0;
    const int32_t most = world.constants.number("MAX_PET_SLOT_COUNT", 200);
    const int32_t price = world.constants.number("COST_BUY_PET_SLOT_MONEY1", 50);
    if (player.maxPets >= most) return refuse(BuySlot, "已经达到最大宠物栏数量。", kNoPet, reply);
    if (player.diamonds < price) return refuse(BuySlot, kTooFewDiamonds, kNoPet, reply);
    Player after = player;
    after.diamonds -= price;
    after.maxPets++;
    // No pet changes here, so there is no companion to show and `settle` isn't needed.
    become(player, std::move(after), world, reply);
    answer(BuySlot, 0, "", kNoPet, reply);
}

/// The models of the pets that are used up when this form evolves. Pets of the same group will do, too.
std::vector<int32_t> formsToUseUp(const Tables::Row& evolution) {
    // A place that asks for nothing keeps its 0, so the index here matches the index in the pets
    // offered.
    std::vector<int32_t> forms;
    for (const std::string number : {"1", "2", "3", "4"})
        forms.push_back(evolution.number("reqPetGroup" + number));
    return forms;
}

/// The ids of the pets that the player offers to use up; 0 where he offers none.
std::vector<int32_t> petsOffered(const Request& request, size_t places) {
    constexpr size_t kCount = 4;
    const auto count = request.integer<uint16_t>(kCount);
    std::vector<int32_t> pets;
    // No more parameters are read than there are places, whatever count the client sends. With a
    // count of 2 and four places, parameters 5 and 6 are read, and `resize` fills the other two
    // places with 0.
    for (size_t i = 1; i <= std::min<size_t>(count, places); i++)
        pets.push_back(request.integer<int32_t>(kCount + i));
    pets.resize(places);
    return pets;
}

/// Why one of the pets offered can't be used up. Empty when all can.
std::string obstacle(const std::vector<int32_t>& forms, const std::vector<int32_t>& offered, int32_t evolving,
                     const Player& player, const Tables& tables) {
    const auto groupOf = [&](int32_t model) { return tables.row("tbl_pet_model", model).number("groupId"); };
    // Both lists have the same length, because `petsOffered` was given the size of `forms`.
    for (size_t i = 0; i < forms.size(); i++) {
        if (forms[i] == 0 && offered[i] == 0) continue;
        if (forms[i] == 0) throw Malformed("nobody asked for this pet");
        const std::string wanted = tables.row("tbl_pet_model", forms[i]).text("name");
        if (offered[i] == 0) return "还缺一只" + wanted + "。";
        const Pet& pet = petOf(player, offered[i]);
        // The evolving pet belongs to the player as well, but can't be used up for itself.
        if (pet.id == evolving || groupOf(pet.model) != groupOf(forms[i]))
            return "这里要一只" + wanted + "。";
        if (std::ranges::count(offered, pet.id) > 1) return "一只宠物不能当两只用。";
        // A pet in battle is refused here, so using pets up leaves no place with the id of a lost
        // one.
        if (std::ranges::count(player.battlePets, pet.id) > 0) return pet.name + "正在上阵，先让它休息吧。";
    }
    return "";
}

void evolve(const Request& request, const Pet& pet, Player& player, World& world, Reply& reply) {
    const int32_t id = pet.id;
    const std::vector<Tables::Row> rows = world.tables.rows("tbl_pet_improve", pet.model);
    if (rows.empty()) return refuse(Evolve, pet.name + "已经是最后的样子了。", id, reply);
    // If the table has several rows for this model, the first one counts.
    const Tables::Row& evolution = rows.front();
    const auto wanted = request.integer<int32_t>(3);
    const int32_t form = evolution.number("newPet1");
    // The client may send 0 and leave the form to the table.
    if (wanted != 0 && wanted != form) throw Malformed("it doesn't grow into that");

    const std::vector<int32_t> forms = formsToUseUp(evolution);
    const std::vector<int32_t> offered = petsOffered(request, forms.size());
    std::string reason = obstacle(forms, offered, id, player, world.tables);
    // A later reason replaces an earlier one: a level that is too low is told first, then missing
    // silver, then the pets.
    if (player.silver < evolution.number("reqMoney3")) reason = kTooLittleSilver;
    if (pet.level < evolution.number("reqLevel"))
        reason = pet.name + "到了" + evolution.text("reqLevel") + "级才能进化。";
    if (!reason.empty()) return refuse(Evolve, reason, id, reply);

    Player after = player;
    after.silver -= evolution.number("reqMoney3");
    // Places without a pet are 0 in `offered` and match none of the player's pets.
    std::erase_if(after.pets, [&](const Pet& each) { return std::ranges::count(offered, each.id) > 0; });
    // The qualified name calls the function of the outer namespace, which changes the pet, and not
    // this handler again.
    services::evolve(petOf(after, id), form, world.tables);
    // The new form may have another group or need more leadership, so a pet in battle must pass
    // the rules again in its new form. A resting pet needn't.
    const bool isInBattle = std::ranges::count(player.battlePets, id) > 0;
    if (reason = isInBattle ? obstacle(after, world.tables) : ""; !reason.empty())
        return refuse(Evolve, reason, id, reply);
    settle(player, std::move(after), world, reply);
    answer(Evolve, 0, "", id, reply);
}

}  // namespace

void keepPets(const Request& request, Player& player, World& world, Reply& reply) {
    const auto operation = request.integer<int32_t>(1);
    // Buying a slot names no pet, so it must branch off before the pet is looked up.
    if (operation == BuySlot) return buySlot(player, world, reply);
    const Pet& pet = petOf(player, request.integer<int32_t>(2));
    switch (operation) {
        case Release:
            return release(pet, player, world, reply);
        case Place:
            return place(pet, request.integer<uint32_t>(3), player, world, reply);
        case Rest:
            return rest(pet, player, world, reply);
        case Evolve:
            return evolve(request, pet, player, world, reply);
        default:
            throw Malformed("pets can't do that yet");
    }
}

/// For the encyclopaedia: the groups of all pets that the player has ever had.
void listPetsMet(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int kBrowse = 1;
    if (request.integer<int32_t>(1) != kBrowse) return reply.fail(PetsMet, "图鉴没有奖励。");
    // The set keeps a group once, however many pets or forms of it the player had, and sends the
    // groups in ascending order.
    std::set<int32_t> groups;
    std::vector<int32_t> models = player.formerPets;
    for (const Pet& pet : player.pets) models.push_back(pet.model);
    for (const int32_t model : models)
        groups.insert(world.tables.row("tbl_pet_model", model).number("groupId"));

    ByteWriter& out = reply.succeed(PetsMet, kBrowse);
    out.shortInt(static_cast<int>(groups.size()));
    for (const int32_t group : groups) out.integer(group);
}

}  // namespace services
