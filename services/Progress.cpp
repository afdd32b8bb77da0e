/*
 * Works out what players gain and lose: things in the bag, money, experience, energy and
 * blessings. exchange and putInBag build their result in a sorted copy of the items, which
 * replaces the player's own only when all has worked, and then bring the counters of collecting
 * missions up to date. Pricing, paying and comparing wealth share one table, kMoney. At the end,
 * become compares the changed copy with the old player, reports the differences and overwrites the
 * old state.
 */
#include "services/Progress.h"

#include <algorithm>

#include "services/Changes.h"
#include "services/Newcomer.h"
#include "services/Pets.h"
#include "services/Records.h"
#include "services/TryForEach.h"
#include "services/World.h"
#include "services/fights/Totals.h"
#include "services/parts/DaysWork.h"

namespace services {

namespace {

constexpr int kNewLevel = 130;  // a push

/// Those that are bound go first: the others can still be sold.
bool take(std::vector<Item>& items, Goods goods) {
    for (const bool wanted : {true, false}) {
        for (Item& item : items) {
            if (item.slot < kFirstBagSlot || item.id != goods.id || item.isBound != wanted) continue;
            // Goes on from stack to stack until the debt is 0. To take 5 from a bound stack of 3
            // and an unbound one of 4, it takes 3, then 2, and leaves 2. When the things don't
            // reach, the stacks stay emptied, so callers pass a copy of the items.
            const int32_t taken = std::min(item.count, goods.count);
            item.count -= taken;
            goods.count -= taken;
        }
    }
    std::erase_if(items, [](const Item& item) { return item.count == 0; });
    return goods.count == 0;
}

std::optional<int32_t> freeSlot(const std::vector<Item>& items, int32_t bagSize) {
    // A bag of 48 that begins at slot 20 has the slots 20 to 67.
    for (int32_t slot = kFirstBagSlot; slot < kFirstBagSlot + bagSize; slot++)
        if (std::ranges::find(items, slot, &Item::slot) == items.end()) return slot;
    return std::nullopt;
}

bool put(std::vector<Item>& items, Item things, int32_t bagSize, const Tables& tables) {
    const Tables::Row row = tables.row("tbl_item", things.id);
    // With a stack size of 0, the loop below would add empty stacks until the bag is full.
    const int32_t stack = std::max(1, row.number("maxStackCount"));
    // This is settled before the search for like stacks, because areAlike compares the binding,
    // too.
    things.isBound = becomesBound(row, things.isBound);
    for (Item& item : items) {
        if (item.slot < kFirstBagSlot || item.count >= stack || !areAlike(item, things)) continue;
        // With stacks of 10, 25 things and a stack of 8 in the bag, 2 go here. The loop below then
        // opens slots for 10, 10 and 3.
        const int32_t added = std::min(stack - item.count, things.count);
        item.count += added;
        things.count -= added;
    }
    while (things.count > 0) {
        const std::optional<int32_t> slot = freeSlot(items, bagSize);
        if (!slot) return false;
        things.slot = *slot;
        items.push_back(things);
        items.back().count = std::min(stack, things.count);
        things.count -= items.back().count;
    }
    return true;
}

/// Adds experience, and returns the level that it leads to.
int32_t grow(int32_t level, int32_t& experience, int32_t gained, int32_t highest, const Tables& tables) {
    int64_t all = int64_t{experience} + gained;
    // The cost of a level is subtracted before the level rises. If level 5 costs 100 and level 6
    // costs 150, a total of 280 at level 5 leaves 180 at level 6 and 30 at level 7.
    for (; all >= experienceOfLevel(level, tables) && level < highest; level++)
        all -= experienceOfLevel(level, tables);
    // At the highest level the loop stops with experience left over. It is cut to the cost of that
    // level, so it can't pile up.
    experience = static_cast<int32_t>(std::min<int64_t>(all, experienceOfLevel(level, tables)));
    return level;
}

/// What is paid with, and what is said when it doesn't reach.
constexpr struct {
    // Each row ties a field of Price to the player's purse for it. The order of the rows decides
    // which shortage pay names when there are several.
    int64_t Price::*amount;
    int32_t Player::*purse;
    const char* explanation;
} kMoney[] = {
    {&Price::diamonds, &Player::diamonds, kTooFewDiamonds},    {&Price::gold, &Player::gold, "金币不够。"},
    {&Price::silver, &Player::silver, kTooLittleSilver},       {&Price::fame, &Player::fame, "声望不够。"},
    {&Price::guildPoints, &Player::guildPoints, "积分不够。"},
};

bool ownsTheSame(const Player& player, const Player& other) {
    // This compares whole items in their order, so a change of slot, gems or binding counts as
    // well as one of number.
    return player.items == other.items && std::ranges::all_of(kMoney, [&](const auto& money) {
               return player.*money.purse == other.*money.purse;
           });
}

void rememberFormerPets(const Player& before, Player& after) {
    // Catches pets that have left and pets that have evolved, as both leave no pet of the old
    // model. If two of one model go at once, the second finds the entry of the first and adds
    // none.
    for (const Pet& pet : before.pets)
        if (std::ranges::count(after.pets, pet.model, &Pet::model) == 0 &&
            std::ranges::count(after.formerPets, pet.model) == 0)
            after.formerPets.push_back(pet.model);
}

// `whose` is 1 for a player and 2 for a pet; the two public overloads fill it in.
ByteWriter newLevelBanner(int whose, int32_t level) {
    ByteWriter out;
    out.shortInt(kNewLevel);
    out.byte(whose);
    out.integer(level);
    return out;
}

}  // namespace

int32_t countInBag(const Player& player, int32_t id) {
    int32_t count = 0;
    for (const Item& item : player.items)
        if (item.slot >= kFirstBagSlot && item.id == id) count += item.count;
    return count;
}

std::optional<int32_t> freeSlot(const Player& player) {
    return freeSlot(player.items, player.bagSize);
}

bool exchange(Player& player, const std::vector<Goods>& taken, const std::vector<Goods>& given,
              const World& world) {
    std::vector<Item> items = player.items;
    // In this order, things are taken from the lowest slots first, and like stacks are filled from
    // the front of the bag.
    std::ranges::sort(items, {}, &Item::slot);
    for (const Goods& goods : taken)
        if (!take(items, goods)) return false;
    // Giving comes after taking, so a slot emptied by the payment can hold what is bought, even in
    // a full bag.
    for (const Goods& goods : given)
        if (!put(items, {.id = goods.id, .count = goods.count}, player.bagSize, world.tables)) return false;
    player.items = std::move(items);
    countCollected(player, world);
    return true;
}

bool becomesBound(const Tables::Row& kind, bool comesOfBound) {
    enum Binding { Always = 1, Never = 2 };
    const int32_t binding = kind.number("bindingType");
    // For a kind that is neither, the binding follows the source: bound material makes a bound
    // product.
    return binding == Always || (comesOfBound && binding != Never);
}

bool takesBound(const std::vector<Goods>& taken, const Player& player) {
    // Ask this before the exchange, which may remove the bound things that it looks for.
    return std::ranges::any_of(player.items, [&](const Item& item) {
        return item.slot >= kFirstBagSlot && item.isBound &&
               std::ranges::count(taken, item.id, &Goods::id) > 0;
    });
}

bool areAlike(const Item& item, Item other) {
    // Slot and count are made equal in the copy, so the comparison decides by all other fields:
    // id, binding, end, improvement and gems.
    other.slot = item.slot;
    other.count = item.count;
    return item == other;
}

bool putInBag(Player& player, const Item& things, const World& world) {
    std::vector<Item> items = player.items;
    std::ranges::sort(items, {}, &Item::slot);
    if (!put(items, things, player.bagSize, world.tables)) return false;
    player.items = std::move(items);
    countCollected(player, world);
    return true;
}

std::string obstacleToDraw(size_t count, const Player& player) {
    const auto taken =
        std::ranges::count_if(player.items, [](const Item& item) { return item.slot >= kFirstBagSlot; });
    // Counts occupied slots, not things, and ignores what is worn. With 45 of 48 slots occupied, 3
    // prizes fit and 4 don't, even if they could join a stack.
    const bool hasRoom = static_cast<size_t>(taken) + count <= static_cast<size_t>(player.bagSize);
    return hasRoom ? "" : "先在背包里空出" + std::to_string(count) + "格吧。";
}

bool useUp(Player& player, int32_t slot, int32_t id, const World& world) {
    const auto item = std::ranges::find(player.items, slot, &Item::slot);
    // Slots below the bag hold what is worn, which can't be used up here.
    if (slot < kFirstBagSlot || item == player.items.end() || item->id != id) return false;
    if (--item->count == 0) player.items.erase(item);
    countCollected(player, world);
    return true;
}

std::vector<Goods> goodsIn(const Tables::Row& row, const std::string& idColumn,
                           const std::string& countColumn) {
    std::vector<Goods> goods;
    for (const std::string number : {"1", "2", "3"})
        goods.push_back({row.number(idColumn + number), row.number(countColumn + number)});
    std::erase_if(goods, [](const Goods& each) { return each.id < 1 || each.count < 1; });
    return goods;
}

void addGoods(ByteWriter& out, const std::vector<Goods>& goods) {
    out.byte(static_cast<int>(goods.size()));
    for (const Goods& each : goods) {
        out.integer(each.id);
        out.byte(each.count);
    }
}

Price Price::times(int32_t count) const {
    Price price = *this;
    // Money is multiplied in 64 bits: 2'000'000 silver times 2'000 stays 4'000'000'000, which pay
    // then refuses, since no purse can hold it.
    for (const auto& [amount, purse, explanation] : kMoney) price.*amount *= count;
    for (Goods& goods : price.things) goods.count *= count;
    return price;
}

std::string pay(const Price& price, Player& player, const World& world) {
    for (const auto& [amount, purse, explanation] : kMoney)
        if (player.*purse < price.*amount) return explanation;
    for (const auto& [id, count] : price.things)
        if (const int32_t there = countInBag(player, id); there < count)
            return whatIsMissing({id, count - there}, world.tables);
    // The counts were checked one item at a time, which is enough because each item stands in the
    // price once. The mission counters are brought up to date in here, too.
    if (!price.things.empty()) exchange(player, price.things, {}, world);
    for (const auto& [amount, purse, explanation] : kMoney)
        player.*purse -= static_cast<int32_t>(price.*amount);
    return "";
}

std::string whatIsMissing(const Goods& missing, const Tables& tables) {
    return "材料不够，还差" + std::to_string(missing.count) + "个" +
           tables.row("tbl_item", missing.id).text("name") + "。";
}

bool takeIn(Player& player, Pet pet, const World& world) {
    if (player.pets.size() >= static_cast<size_t>(player.maxPets)) return false;
    pet.id = world.accounts.newPetId();
    // Lifts the id above those of all pets that the player has, so several pets taken into one
    // copy stay distinct. With pets 7 and 9, a new id of 9 becomes 10.
    for (const Pet& each : player.pets) pet.id = std::max(pet.id, each.id + 1);
    player.pets.push_back(std::move(pet));
    return true;
}

void countTargets(Player& player, const World& world, pack::Mission::Target::Type type,
                  const std::function<int32_t(const pack::Mission::Target&, int32_t)>& count) {
    for (AcceptedMission& accepted : player.missions) {
        const auto mission = world.missions.find(accepted.id);
        if (mission == world.missions.end()) continue;  // it isn't told any more
        const std::vector<pack::Mission::Target>& targets = mission->second.targets;
        for (size_t i = 0; i < targets.size(); i++) {
            if (targets[i].type != type) continue;
            // Counter i belongs to target i. A mission with more targets than kCounters makes `at`
            // throw.
            int32_t& counter = accepted.counters.at(i);
            // Caps the counter at the goal, but lets it sink: for a target of 5, 8 things in the
            // bag give 5, and 2 give 2.
            counter = std::min(targets[i].count, count(targets[i], counter));
        }
    }
}

void countCollected(Player& player, const World& world) {
    countTargets(player, world, pack::Mission::Target::Collect,
                 [&](const pack::Mission::Target& target, int32_t) { return countInBag(player, target.id); });
}

std::string textOf(const Gains& gains, const Tables& tables) {
    std::string text;
    const auto add = [&](const std::string& name, const std::string& count) {
        text += (text.empty() ? "获得：" : "，") + name + count;
    };
    if (gains.experience > 0) add("经验", std::to_string(gains.experience));
    if (gains.gold > 0) add("金币", std::to_string(gains.gold));
    if (gains.silver > 0) add("银币", std::to_string(gains.silver));
    for (const Goods& goods : gains.items)
        add(tables.row("tbl_item", goods.id).text("name"), "×" + std::to_string(goods.count));
    return text;
}

void regainEnergy(Player& player, const World& world) {
    const int32_t most = world.constants.mostEnergy();
    const int64_t timeOfPoint = world.constants.number("ENERGY_UPDATE_INTERVAL", 3'000'000);  // ms
    // Only whole points count. At 3'000'000 ms a point, 7'000'000 ms give 2 points. A clock that
    // has gone back gives none.
    const int64_t points = std::max<int64_t>(0, now() - player.energyTime) / timeOfPoint;
    player.energy = static_cast<int32_t>(std::min<int64_t>(player.energy + points, most));
    // Moving the time by whole points keeps the remainder, 1'000'000 ms in that example, for the
    // next point. At full energy the time starts afresh, so that waiting while full saves up
    // nothing.
    player.energyTime = player.energy == most ? now() : player.energyTime + points * timeOfPoint;
}

void limitHitPoints(Player& player, const Tables& tables) {
    player.hitPoints = std::min(player.hitPoints, totalOf(player, tables).hitPoints);
}

void endBlessings(World& world) {
    // The time is read once, so the choice of players and the removal of their blessings agree on
    // what is over.
    const auto isOver = [time = now()](const Blessing& blessing) {
        return blessing.end != 0 && blessing.end <= time;
    };
    const auto isConcerned = [&](const Player& player) {
        return std::ranges::any_of(player.blessings, isOver);
    };
    tryForEach(world.accounts.playersWho(isConcerned), [&](Player* player) {
        Player after = *player;
        std::erase_if(after.blessings, isOver);
        // The blessings must be gone by now, or the maximum would still include them.
        limitHitPoints(after, world.tables);
        Reply news;
        become(*player, std::move(after), world, news);
        world.tell(*player, news);
    });
}

void earn(int32_t& money, int32_t amount) {
    // The sum is made in 64 bits and then cut: 2'147'483'000 and 1'000 more give 2'147'483'647
    // instead of overflowing.
    money = static_cast<int32_t>(std::min<int64_t>(int64_t{money} + amount, INT32_MAX));
}

void learn(Player& player, int32_t experience, const World& world) {
    const int32_t highest = world.constants.number("MAX_PLAYER_LEVEL", 70);
    // grow writes the remaining experience into the player through its reference, and raise gets
    // the level that it returns.
    raise(player, grow(player.level, player.experience, experience, highest, world.tables));
}

void learn(Pet& pet, int32_t experience, const World& world) {
    const int32_t highest = world.constants.highestLevelOfPets();
    pet.level = grow(pet.level, pet.experience, experience, highest, world.tables);
    // Comes after the new level is stored, since teachSkills compares pet.level with what each
    // skill requires.
    teachSkills(pet, world.tables);
}

DaysWork& workOfToday(Player& player) {
    DaysWork& work = player.part<DaysWork>();
    // A map is entered once, however often this is called there.
    if (std::ranges::find(work.mapsSeen, player.map) == work.mapsSeen.end())
        work.mapsSeen.push_back(player.map);
    return work;
}

void become(Player& player, Player after, World& world, Reply& reply) {
    // This and the next two steps need the old state beside the new one, so they come before the
    // move. hasDealt is only ever switched on here: a later change without a deal doesn't clear
    // it.
    rememberFormerPets(player, after);
    after.hasDealt |= !ownsTheSame(player, after);
    tellChanges(player, after, world, reply);
    player = std::move(after);
}

ByteWriter newLevelBanner(const Player& player) {
    constexpr int kOfPlayer = 1;
    return newLevelBanner(kOfPlayer, player.level);
}

ByteWriter newLevelBanner(const Pet& pet) {
    constexpr int kOfPet = 2;
    return newLevelBanner(kOfPet, pet.level);
}

}  // namespace services
