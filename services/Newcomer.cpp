#include "services/Newcomer.h"

#include "services/requests/Requests.h"

namespace services {

namespace {

constexpr int32_t kFirstMission = 649;  // resources/missions/main.txt
constexpr int32_t kMaxEnergy = 80;      // resources/game.cfg

/// What the four callings begin with.
struct Calling {
    int32_t attackType;
    Strength strength;
    int32_t skill;   // resources/tables/skills.sql
    int32_t weapon;  // resources/tables/equipment.sql, as all of this
    int32_t weaponLook;
};
constexpr Calling kCallings[] = {
    {1, {160, 20, 24, 8, 14, 8, 9500, 200, 400, 300}, 1, 100000, 100001},      // warrior: a sword
    {1, {140, 26, 22, 8, 11, 9, 9500, 500, 600, 200}, 11, 100013, 190001},     // ranger: gauntlets
    {2, {110, 18, 8, 26, 7, 14, 9600, 200, 500, 200}, 101, 100012, 180001},    // wizard: a staff
    {1, {120, 24, 25, 10, 8, 10, 9800, 400, 800, 100}, 1201, 100011, 200001},  // hunter: a bow
};

constexpr int32_t kHitPointsOfClothes = 66;  // what the coat, the trousers and wearing both add

/// Clothes that women wear have their own pictures, this much further on.
constexpr int32_t kWomensClothes = 5000;

/// The numbers are those of resources/figures/wardrobe.txt. Each calling has hair and eyes of its own.
std::vector<int32_t> firstLook(int32_t job, int32_t weaponLook, int32_t sex) {
    const int32_t cut = sex == 1 ? kWomensClothes : 0;
    std::vector<int32_t> look(Player::kLookSlots);
    look[1] = 10000 + job + cut;  // hair
    look[2] = 20001;
    look[3] = 30000 + job + cut;  // face
    look[5] = 50002 + cut;        // coat
    look[6] = 60002 + cut;        // trousers
    look[7] = 70001 + cut;
    look[9] = 80001 + cut;
    look[10] = 90001 + cut;
    look[11] = weaponLook;
    look[14] = sex;
    return look;
}

std::vector<Item> firstItems(int32_t weapon) {
    return {
        {.slot = 1, .id = 100002},  // maple coat
        {.slot = 2, .id = 100003},  // maple trousers
        {.slot = 3, .id = weapon},
        {.slot = 20, .id = 4001, .count = 5},   // baked apples
        {.slot = 21, .id = 50030, .count = 5},  // berry juice for fights
        {.slot = 22, .id = 50598, .count = 3},  // nets
        {.slot = 23, .id = 50013, .count = 3},  // honey bread for the sheep
    };
}

/// Everyone who comes gets the sheep with the flowers; resources/tables/pets.sql has more about it.
Pet firstPet() {
    Pet pet;
    pet.model = 40210001;
    pet.quality = 2;
    pet.race = 1;
    pet.birthPlace = 3;
    pet.sprite = 10011;
    pet.name = "花环羊";
    pet.talent = 2400;
    pet.strength = {70, 16, 14, 6, 7, 6, 9200, 300, 300, 100};
    pet.skills = {{.id = 1601}};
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
    player.hitPoints = calling.strength.hitPoints + kHitPointsOfClothes;
    player.silver = 100;
    player.energy = kMaxEnergy;
    player.energyTime = now();
    player.look = firstLook(job, calling.weaponLook, sex);
    player.items = firstItems(calling.weapon);
    player.skills = {{.id = calling.skill}};
    player.pets = {firstPet()};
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

}  // namespace services
