#include "services/Newcomer.h"

#include <Poco/JSON/Parser.h>

#include "services/Json.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

constexpr int32_t kFirstMission = 649;  // resources/missions/main.txt
constexpr int32_t kMaxEnergy = 80;      // resources/game.cfg

/// What the four callings begin with.
struct Calling {
    int32_t attackType;
    Strength strength;
    int32_t skill;
    int32_t weapon;
};
constexpr Calling kCallings[] = {
    {1, {160, 20, 24, 8, 14, 8, 9500, 200, 400, 300}, 1, 100000},      // warrior: a sword
    {1, {140, 26, 22, 8, 11, 9, 9500, 500, 600, 200}, 11, 100013},     // ranger: gauntlets
    {2, {110, 18, 8, 26, 7, 14, 9600, 200, 500, 200}, 101, 100012},    // wizard: a staff
    {1, {120, 24, 25, 10, 8, 10, 9800, 400, 800, 100}, 1201, 100011},  // hunter: a bow
};

constexpr int32_t kCoat = 100002;
constexpr int32_t kTrousers = 100003;

/// What the coat, the trousers and wearing both add: it is the second power of each.
int32_t hitPointsOfClothes(const Tables& tables) {
    const Tables::Row coat = tables.row("tbl_item", kCoat);
    const Tables::Row trousers = tables.row("tbl_item", kTrousers);
    const Tables::Row both = tables.row("tbl_item_set", coat.number("itemSet"));
    return coat.number("value4") + trousers.number("value4") + both.number("powerValue");
}

/// What isn't worn has the numbers of resources/figures/wardrobe.txt. Each calling has hair and eyes of its
/// own.
std::vector<int32_t> firstLook(int32_t job, int32_t weapon, int32_t sex, const Tables& tables) {
    constexpr int32_t kWomensCut = 5000;  // so much further on
    const bool isWoman = sex == 1;
    const int32_t cut = isWoman ? kWomensCut : 0;
    const auto lookOf = [&](int32_t item) {
        return tables.row("tbl_item", item).number(isWoman ? "femaleIcon" : "maleIcon");
    };
    std::vector<int32_t> look(Player::kLookSlots);
    look[1] = 10000 + job + cut;  // hair
    look[2] = 20001;
    look[3] = 30000 + job + cut;  // face
    look[5] = lookOf(kCoat);
    look[6] = lookOf(kTrousers);
    look[7] = 70001 + cut;
    look[9] = 80001 + cut;
    look[10] = 90001 + cut;
    look[11] = lookOf(weapon);
    look[14] = sex;
    return look;
}

std::vector<Item> firstItems(int32_t weapon) {
    return {
        {.slot = 1, .id = kCoat},
        {.slot = 2, .id = kTrousers},
        {.slot = 3, .id = weapon},
        {.slot = 20, .id = 4001, .count = 5},   // baked apples
        {.slot = 21, .id = 50030, .count = 5},  // berry juice for fights
        {.slot = 22, .id = 50598, .count = 3},  // nets
        {.slot = 23, .id = 50013, .count = 3},  // honey bread for the sheep
    };
}

/// Everyone who comes gets the sheep with the flowers.
Pet firstPet(const Tables& tables) {
    constexpr int32_t kSheep = 40210001;
    const Tables::Row sheep = tables.row("tbl_pet_model", kSheep);
    Pet pet;
    pet.model = kSheep;
    pet.quality = sheep.number("quality");
    pet.race = sheep.number("race");
    pet.birthPlace = sheep.number("birthPlace");
    pet.sprite = sheep.number("icon");
    pet.name = sheep.text("name");
    pet.attackType = sheep.number("atkType");
    pet.talent = sheep.number("talent");
    pet.strength = {70, 16, 14, 6, 7, 6, 9200, 300, 300, 100};
    pet.skills = {{.id = sheep.number("activeSkill1")}};
    return pet;
}

}  // namespace

Player newcomer(const World& world, const std::string& name, int32_t job, int32_t sex) {
    const Calling& calling = kCallings[job - 1];
    Player player;
    player.name = name;
    player.job = job;
    player.sex = sex;
    player.attackType = calling.attackType;
    player.strength = calling.strength;
    player.hitPoints = calling.strength.hitPoints + hitPointsOfClothes(world.tables);
    player.silver = 100;
    player.energy = kMaxEnergy;
    player.energyTime = now();
    player.look = firstLook(job, calling.weapon, sex, world.tables);
    player.items = firstItems(calling.weapon);
    player.skills = {{.id = calling.skill}};
    player.pets = {firstPet(world.tables)};
    player.nextMission = kFirstMission;
    player.rebornMap = world.firstMap().id;
    world.place(player, world.firstMap(), world.firstMap().entry);
    return player;
}

Player& settle(World& world, const std::string& name, const std::function<void(Player&)>& change) {
    constexpr int32_t kWarrior = 1;
    constexpr int32_t kMale = 0;
    const pack::Cell anywhere{-1, -1};
    Player player = newcomer(world, name, kWarrior, kMale);
    player.x = anywhere.x;
    player.y = anywhere.y;
    if (change) change(player);
    player.name = name;
    player.account = world.accounts.reserve(name).id;
    world.tables.row("tbl_pet_level_info", player.level);  // throws when nobody gets so far
    const pack::Map* map = world.map(player.map);
    if (!map) throw std::invalid_argument("there is no map " + std::to_string(player.map));
    world.place(player, *map, {player.x, player.y});

    if (const Player* older = world.accounts.playerNamed(name)) {
        showDeparture(*older, world);
        world.forget(*older);
        world.accounts.remove(*older);
    }
    return world.accounts.add(std::move(player));
}

Player& settle(World& world, const std::string& description) {
    const auto change = [&](const Poco::JSON::Object::Ptr& fields, Player& player) {
        const auto known = toJson(player).extract<Poco::JSON::Object>();
        for (const std::string& name : fields->getNames())
            if (!known.has(name)) throw Poco::NotFoundException("nobody has a field", name);
        fromJson(fields, player);
    };
    try {
        const auto fields = Poco::JSON::Parser().parse(description).extract<Poco::JSON::Object::Ptr>();
        return settle(world, fields->getValue<std::string>("name"),
                      [&](Player& player) { change(fields, player); });
    } catch (const Poco::Exception& error) {
        throw std::runtime_error(description + " is no character: " + error.displayText());
    }
}

}  // namespace services
