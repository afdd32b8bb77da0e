#include "services/Progress.h"

#include <algorithm>
#include <map>
#include <type_traits>

#include "services/Newcomer.h"
#include "services/Pets.h"
#include "services/Records.h"
#include "services/fights/Totals.h"

namespace services {

namespace {

constexpr int32_t kHighestLevel = 70;  // MAX_PLAYER_LEVEL of the client

enum PushId {
    Attributes = 101,
    Bag = 102,
    Skills = 107,
    Blessings = 114,
    Missions = 116,
    Pets = 123,
    PetAttributes = 124,
    ItemAttribute = 125,
    Formulas = 126,
    Letters = 127,
    NewLevel = 130,
    Energy = 133,
    AutomaticSkills = 135
};
constexpr int kOfPet = 2;

bool take(std::vector<Item>& items, Goods goods) {
    for (Item& item : items) {
        if (item.slot < kFirstBagSlot || item.id != goods.id) continue;
        const int32_t taken = std::min(item.count, goods.count);
        item.count -= taken;
        goods.count -= taken;
    }
    std::erase_if(items, [](const Item& item) { return item.count == 0; });
    return goods.count == 0;
}

std::optional<int32_t> freeSlot(const std::vector<Item>& items, int32_t bagSize) {
    for (int32_t slot = kFirstBagSlot; slot < kFirstBagSlot + bagSize; slot++)
        if (std::ranges::find(items, slot, &Item::slot) == items.end()) return slot;
    return std::nullopt;
}

bool put(std::vector<Item>& items, Item things, int32_t bagSize, const Tables& tables) {
    constexpr int32_t kBindsToWhoGetsIt = 1;
    const Tables::Row row = tables.row("tbl_item", things.id);
    const int32_t stack = std::max(1, row.number("maxStackCount"));
    if (row.number("bindingType") == kBindsToWhoGetsIt) things.isBound = true;
    for (Item& item : items) {
        if (item.slot < kFirstBagSlot || item.count >= stack || !areAlike(item, things)) continue;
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

template <class T, class Key>
const T* findBy(Key T::*key, const Key& value, const std::vector<T>& all) {
    const auto found = std::ranges::find(all, value, key);
    return found == all.end() ? nullptr : &*found;
}

void tellBag(const Player& before, const Player& after, Reply& reply) {
    enum Change { Less = 1, NewOrMore = 3 };
    for (const Item& old : before.items) {
        const Item* item = findBy(&Item::slot, old.slot, after.items);
        if (item && (item->id != old.id || item->count >= old.count)) continue;
        ByteWriter& out = reply.add(Bag);
        out.byte(Less);
        out.shortInt(old.slot);
        out.shortInt((item ? item->count : 0) - old.count);
        out.integer(old.id);
    }
    for (const Item& item : after.items) {
        const Item* old = findBy(&Item::slot, item.slot, before.items);
        if (old && old->id == item.id && old->count >= item.count) continue;
        ByteWriter& out = reply.add(Bag);
        out.byte(NewOrMore);
        out.section(itemRecord(item));
    }
}

/// What the blacksmith has changed about something that is where it was.
void tellItems(const Player& before, const Player& after, Reply& reply) {
    enum Attribute { Binding = 1, Improvement = 2, FirstGem = 3 };
    for (const Item& item : after.items) {
        const Item* old = findBy(&Item::slot, item.slot, before.items);
        if (!old || old->id != item.id || old->count < item.count) continue;  // the bag tells it
        const auto tell = [&](size_t attribute, int32_t value) {
            ByteWriter& out = reply.add(ItemAttribute);
            out.shortInt(item.slot);
            out.integer(item.id);
            out.byte(static_cast<int>(attribute));
            out.integer(value);
        };
        if (item.isBound != old->isBound) tell(Binding, item.isBound);
        if (item.improvement != old->improvement) tell(Improvement, item.improvement);
        for (size_t socket = 0; socket < Item::kGems; socket++)
            if (item.gems.at(socket) != old->gems.at(socket)) tell(FirstGem + socket, item.gems[socket]);
    }
}

/// Before anything that they make stronger.
void tellBlessings(const Player& before, const Player& after, Reply& reply) {
    enum Change { Begun = 1, Over = 2 };
    for (const Blessing& blessing : before.blessings) {
        if (findBy(&Blessing::buff, blessing.buff, after.blessings)) continue;
        ByteWriter& out = reply.add(Blessings);
        out.byte(Over);
        out.integer(blessing.buff);
    }
    for (const Blessing& blessing : after.blessings) {
        if (findBy(&Blessing::buff, blessing.buff, before.blessings)) continue;
        ByteWriter& out = reply.add(Blessings);
        out.byte(Begun);
        out.section(blessingRecord(blessing));
    }
}

void tellFormulas(const Player& before, const Player& after, Reply& reply) {
    constexpr int kLearnt = 1;
    std::vector<int32_t> learnt = after.formulas;
    std::erase_if(learnt, [&](int32_t formula) { return std::ranges::count(before.formulas, formula) > 0; });
    if (learnt.empty()) return;
    ByteWriter& out = reply.add(Formulas);
    out.byte(kLearnt);
    addNumbers(out, learnt);
}

ByteWriter& tellMission(int change, int32_t mission, Reply& reply) {
    ByteWriter& out = reply.add(Missions);
    out.byte(change);
    out.integer(mission);
    return out;
}

void tellCounters(const Player& before, const Player& after, Reply& reply) {
    constexpr int kCounterSet = 5;
    for (const AcceptedMission& mission : after.missions) {
        const AcceptedMission* old = findBy(&AcceptedMission::id, mission.id, before.missions);
        for (size_t i = 0; old && i < AcceptedMission::kCounters; i++) {
            if (mission.counters.at(i) == old->counters.at(i)) continue;
            ByteWriter& out = tellMission(kCounterSet, mission.id, reply);
            out.byte(static_cast<int>(i));
            out.integer(mission.counters.at(i));
        }
    }
}

constexpr int kExperienceLimit = 3;
using Changes = std::vector<std::pair<int, int32_t>>;  // attributes, each with its new value

void addChanges(const Changes& changes, ByteWriter& out) {
    constexpr int kSet = 2;
    out.byte(static_cast<int>(changes.size()));
    for (const auto& [attribute, value] : changes) {
        out.byte(kSet);
        out.shortInt(attribute);
        out.integer(value);
    }
}

/// Of a player, or of a pet.
template <class Owner>
void tellSkills(const Owner& before, const Owner& after, const Tables& tables, Reply& reply) {
    constexpr int kLearnt = 1, kPlayersOwn = 0, kPlayersOrder = 1;
    constexpr bool isPet = std::is_same_v<Owner, Pet>;
    for (const Skill& skill : after.skills) {
        const Skill* old = findBy(&Skill::id, skill.id, before.skills);
        if (old && old->level == skill.level) continue;
        ByteWriter& out = reply.add(Skills);
        out.byte(kLearnt);
        out.byte(isPet ? kOfPet : kPlayersOwn);
        out.integer(after.id);
        out.section(skillRecord(skill));
    }
    const std::vector<int32_t> order = automaticSkills(after, tables);
    if (order == automaticSkills(before, tables)) return;
    ByteWriter& out = reply.add(AutomaticSkills);
    out.byte(isPet ? kOfPet : kPlayersOrder);
    if (isPet) out.integer(after.id);
    addNumbers(out, order);
}

void tellNew(const Pet& pet, const Player& owner, const Tables& tables, Reply& reply) {
    constexpr int kNew = 1;
    ByteWriter& out = reply.add(Pets);
    out.byte(kNew);
    out.integer(owner.id);
    out.section(petRecord(pet, owner, tables));
}

/// Nothing tells the client what is left of a pet's hit points but this: its record doesn't.
int32_t hitPointsOf(const Pet& pet, const Player& owner, const Tables& tables) {
    return std::max(0, totalOf(pet, owner, tables).hitPoints - pet.wounds);
}

/// The new level comes first: it allows for more fruits.
Changes changesOf(const Pet& before, const Pet& after, const Tables& tables) {
    constexpr std::pair<int, int32_t Strength::*> fruits[] = {
        {92, &Strength::hitPoints},   {93, &Strength::speed},        {94, &Strength::meleeAttack},
        {95, &Strength::magicAttack}, {96, &Strength::meleeDefence}, {97, &Strength::magicDefence},
        {98, &Strength::hitRate},     {99, &Strength::dodge},        {100, &Strength::critical},
        {101, &Strength::resilience},
    };
    Changes changes;
    if (before.level != after.level)
        changes = {{kExperienceLimit, experienceOfLevel(after.level, tables)}, {1, after.level}};
    if (before.experience != after.experience) changes.emplace_back(2, after.experience);
    if (before.talent != after.talent) changes.emplace_back(45, after.talent);
    for (const auto& [attribute, value] : fruits)
        if (before.fruits.*value != after.fruits.*value) changes.emplace_back(attribute, after.fruits.*value);
    return changes;
}

/// Null when it wasn't there, or the client has to get to know it anew: in another form, with another name.
const Pet* findSame(const Pet& pet, const std::vector<Pet>& pets) {
    const Pet* same = findBy(&Pet::id, pet.id, pets);
    return same && same->model == pet.model && same->name == pet.name ? same : nullptr;
}

void tellPets(const Player& before, const Player& after, const Tables& tables, Reply& reply) {
    for (const Pet& pet : after.pets) {
        const Pet* old = findSame(pet, before.pets);
        if (old)
            tellSkills(*old, pet, tables, reply);
        else
            tellNew(pet, after, tables, reply);
        Changes changes = old ? changesOf(*old, pet, tables) : Changes{};
        const int32_t hitPoints = hitPointsOf(pet, after, tables);
        if (old && changes.empty() && hitPoints == hitPointsOf(*old, before, tables)) continue;
        changes.emplace_back(14, hitPoints);
        ByteWriter& out = reply.add(PetAttributes);
        out.integer(pet.id);
        addChanges(changes, out);
    }
}

void tellFormation(const Player& before, const Player& after, Reply& reply) {
    enum Change { Gone = 2, Rests = 4, Stands = 6 };
    const auto tell = [&](Change change) -> ByteWriter& {
        ByteWriter& out = reply.add(Pets);
        out.byte(change);
        out.integer(after.id);
        return out;
    };
    const auto hasChanged = [&](size_t place) {
        return before.battlePets.at(place) != after.battlePets.at(place);
    };
    const auto hasNewForm = [&](int32_t id) {
        const Pet* pet = findBy(&Pet::id, id, after.pets);
        return pet && !findSame(*pet, before.pets);
    };
    for (size_t place = 0; place < Player::kBattlePlaces; place++)
        if (hasChanged(place) && before.battlePets[place] != 0) tell(Rests).integer(before.battlePets[place]);
    for (const Pet& pet : before.pets)
        if (!findBy(&Pet::id, pet.id, after.pets)) tell(Gone).integer(pet.id);
    for (size_t place = 0; place < Player::kBattlePlaces; place++) {
        const int32_t pet = after.battlePets[place];
        if (pet == 0 || (!hasChanged(place) && !hasNewForm(pet))) continue;
        ByteWriter& out = tell(Stands);
        out.byte(static_cast<int>(place));
        out.integer(pet);
    }
}

void tellAttributes(const Player& before, const Player& after, const Tables& tables, Reply& reply) {
    constexpr int kMissionCompleted = 80;
    using Read = int32_t (*)(const Player&);
    // The hit points come after their limit.
    constexpr std::pair<int, Read> attributes[] = {
        {2, [](const Player& player) { return player.experience; }},
        {1, [](const Player& player) { return player.level; }},
        {6, [](const Player& player) { return player.diamonds; }},
        {7, [](const Player& player) { return player.gold; }},
        {8, [](const Player& player) { return player.silver; }},
        {35, [](const Player& player) { return player.energyBought; }},
        {40, [](const Player& player) { return player.rank; }},
        {42, [](const Player& player) { return player.fame; }},
        {43, [](const Player& player) { return player.guildPoints; }},
        {47, [](const Player& player) { return player.vipLevel; }},
        {50, [](const Player& player) { return player.paid; }},
        {56, [](const Player& player) { return player.donations; }},
        {57, [](const Player& player) { return player.rewardedDonations; }},
        {82, [](const Player& player) { return player.maxPets; }},
        {83, [](const Player& player) { return player.bagSize; }},
        {16, [](const Player& player) { return player.strength.hitPoints; }},
        {18, [](const Player& player) { return player.strength.speed; }},
        {24, [](const Player& player) { return player.strength.meleeAttack; }},
        {26, [](const Player& player) { return player.strength.magicAttack; }},
        {28, [](const Player& player) { return player.strength.meleeDefence; }},
        {30, [](const Player& player) { return player.strength.magicDefence; }},
        {14, [](const Player& player) { return player.hitPoints; }},
    };

    Changes changes;
    if (after.level != before.level)
        changes.emplace_back(kExperienceLimit, experienceOfLevel(after.level, tables));
    for (const auto& [attribute, read] : attributes)
        if (read(after) != read(before)) changes.emplace_back(attribute, read(after));
    for (const int32_t mission : after.completedMissions)
        if (!before.hasCompleted(mission)) changes.emplace_back(kMissionCompleted, mission);
    if (changes.empty()) return;

    ByteWriter& out = reply.add(Attributes);
    out.integer(after.id);
    addChanges(changes, out);
}

void tellEnergy(const Player& player, Reply& reply) {
    ByteWriter& out = reply.add(Energy);
    out.integer(player.energy);
    out.longInt(now() - player.energyTime);
}

/// Missions that the player no longer has, or that were completed without being accepted.
void tellEnded(const Player& before, const Player& after, const World& world, bool isMain, Reply& reply) {
    constexpr int kEnded = 2;
    for (const auto& [id, mission] : world.missions) {
        const bool isOver = (before.hasAccepted(id) && !after.hasAccepted(id)) ||
                            (!before.hasCompleted(id) && after.hasCompleted(id));
        if (isOver && mission.isMain == isMain) tellMission(kEnded, id, reply);
    }
}

void tellAccepted(const Player& before, const Player& after, Reply& reply) {
    constexpr int kAccepted = 1;
    for (const AcceptedMission& mission : after.missions) {
        if (before.hasAccepted(mission.id)) continue;
        ByteWriter& out = reply.add(Missions);
        out.byte(kAccepted);
        out.section(missionRecord(mission));
    }
}

/// New ones come by `deliver`.
void tellLetters(const Player& before, const Player& after, Reply& reply) {
    enum Change { Gone = 2, Read = 3, GoodsTaken = 4 };
    const auto tell = [&](Change change, int32_t value) {
        ByteWriter& out = reply.add(Letters);
        out.byte(change);
        out.integer(value);
    };
    for (const Letter& old : before.letters) {
        const Letter* letter = findBy(&Letter::id, old.id, after.letters);
        if (!letter) tell(Gone, old.id);
        if (letter && letter->isRead && !old.isRead) tell(Read, old.id);
        if (letter && old.hasGoods() && !letter->hasGoods()) tell(GoodsTaken, old.id);
    }
}

/// Adds experience, and returns the level that it leads to.
int32_t grow(int32_t level, int32_t& experience, int32_t gained, int32_t highest, const Tables& tables) {
    int64_t all = int64_t{experience} + gained;
    for (; all >= experienceOfLevel(level, tables) && level < highest; level++)
        all -= experienceOfLevel(level, tables);
    experience = static_cast<int32_t>(std::min<int64_t>(all, experienceOfLevel(level, tables)));
    return level;
}

/// What is paid with, and what is said when it doesn't reach.
constexpr struct {
    int64_t Price::*amount;
    int32_t Player::*purse;
    const char* explanation;
} kMoney[] = {
    {&Price::diamonds, &Player::diamonds, kTooFewDiamonds},    {&Price::gold, &Player::gold, "金币不够。"},
    {&Price::silver, &Player::silver, kTooLittleSilver},       {&Price::fame, &Player::fame, "声望不够。"},
    {&Price::guildPoints, &Player::guildPoints, "积分不够。"},
};

bool ownsTheSame(const Player& player, const Player& other) {
    return player.items == other.items && std::ranges::all_of(kMoney, [&](const auto& money) {
               return player.*money.purse == other.*money.purse;
           });
}

void rememberFormerPets(const Player& before, Player& after) {
    for (const Pet& pet : before.pets)
        if (!findBy(&Pet::model, pet.model, after.pets) &&
            std::ranges::count(after.formerPets, pet.model) == 0)
            after.formerPets.push_back(pet.model);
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
    std::ranges::sort(items, {}, &Item::slot);
    for (const Goods& goods : taken)
        if (!take(items, goods)) return false;
    for (const Goods& goods : given)
        if (!put(items, {.id = goods.id, .count = goods.count}, player.bagSize, world.tables)) return false;
    player.items = std::move(items);
    countCollected(player, world);
    return true;
}

bool areAlike(const Item& item, Item other) {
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

Price Price::times(int32_t count) const {
    Price price = *this;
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
    if (!price.things.empty()) exchange(player, price.things, {}, world);
    for (const auto& [amount, purse, explanation] : kMoney)
        player.*purse -= static_cast<int32_t>(price.*amount);
    return "";
}

std::string whatIsMissing(const Goods& missing, const Tables& tables) {
    return "材料不够，还差" + std::to_string(missing.count) + "个" +
           tables.row("tbl_item", missing.id).text("name") + "。";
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

bool useUp(Player& player, int32_t slot, int32_t id, const World& world) {
    const auto item = std::ranges::find(player.items, slot, &Item::slot);
    if (slot < kFirstBagSlot || item == player.items.end() || item->id != id) return false;
    if (--item->count == 0) player.items.erase(item);
    countCollected(player, world);
    return true;
}

bool takeIn(Player& player, Pet pet, const World& world) {
    if (player.pets.size() >= static_cast<size_t>(player.maxPets)) return false;
    pet.id = world.accounts.newPetId();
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
            int32_t& counter = accepted.counters.at(i);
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

void regainEnergy(Player& player) {
    constexpr int64_t kTimeOfPoint = 50 * 60 * 1000;  // as the clients count it
    const int64_t points = std::max<int64_t>(0, now() - player.energyTime) / kTimeOfPoint;
    player.energy = static_cast<int32_t>(std::min<int64_t>(player.energy + points, kMaxEnergy));
    player.energyTime = player.energy == kMaxEnergy ? now() : player.energyTime + points * kTimeOfPoint;
}

void limitHitPoints(Player& player, const Tables& tables) {
    player.hitPoints = std::min(player.hitPoints, totalOf(player, tables).hitPoints);
}

bool loseBlessings(Player& player) {
    return std::erase_if(player.blessings, [time = now()](const Blessing& blessing) {
               return blessing.end != 0 && blessing.end <= time;
           }) > 0;
}

void earn(int32_t& money, int32_t amount) {
    money = static_cast<int32_t>(std::min<int64_t>(int64_t{money} + amount, INT32_MAX));
}

void learn(Player& player, int32_t experience, const Tables& tables) {
    raise(player, grow(player.level, player.experience, experience, kHighestLevel, tables));
}

void learn(Pet& pet, int32_t experience, const Tables& tables) {
    pet.level = grow(pet.level, pet.experience, experience, kHighestLevelOfPets, tables);
    teachSkills(pet, tables);
}

DaysWork& workOfToday(Player& player) {
    DaysWork& work = player.daysWork;
    if (work.day != today()) work = {.day = today()};
    if (std::ranges::find(work.mapsSeen, player.map) == work.mapsSeen.end())
        work.mapsSeen.push_back(player.map);
    return work;
}

void become(Player& player, Player after, const World& world, Reply& reply) {
    constexpr int kNextMission = 6;
    rememberFormerPets(player, after);
    after.hasDealt |= !ownsTheSame(player, after);
    tellBlessings(player, after, reply);
    tellFormulas(player, after, reply);
    tellSkills(player, after, world.tables, reply);
    tellBag(player, after, reply);
    tellCounters(player, after, reply);
    // When the client hears that a mission is completed, it looks whether a main one is still there, and
    // which side ones are left to take.
    tellEnded(player, after, world, true, reply);
    tellAttributes(player, after, world.tables, reply);
    if (after.energy != player.energy) tellEnergy(after, reply);
    tellItems(player, after, reply);
    tellEnded(player, after, world, false, reply);
    tellAccepted(player, after, reply);
    tellPets(player, after, world.tables, reply);
    tellFormation(player, after, reply);
    tellLetters(player, after, reply);
    if (after.nextMission != player.nextMission) tellMission(kNextMission, after.nextMission, reply);
    player = std::move(after);
}

Push newLevelBanner(const Player& player, int64_t notBefore) {
    constexpr int kOfPlayer = 1;
    ByteWriter out;
    out.shortInt(NewLevel);
    out.byte(kOfPlayer);
    out.integer(player.level);
    return {out, notBefore};
}

void addNewLevelBanner(const Pet& pet, Reply& reply) {
    ByteWriter& out = reply.add(NewLevel);
    out.byte(kOfPet);
    out.integer(pet.level);
}

}  // namespace services
