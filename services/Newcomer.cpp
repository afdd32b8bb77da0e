/*
 * Builds characters, either fresh ones or ones that have already come some way. newcomer makes a
 * beginner from the table of callings. settle makes one as a trial to learn what is wanted, then a
 * second one that it raises, takes through the missions, changes and places in the world. The text
 * form of settle turns JSON fields into such a change.
 */
#include "services/Newcomer.h"

#include <Poco/JSON/Parser.h>

#include <set>

#include "services/Clothes.h"
#include "services/Json.h"
#include "services/Pets.h"
#include "services/Progress.h"
#include "services/Records.h"
#include "services/fights/Totals.h"
#include "services/parts/AllParts.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

/// What the four callings begin with, and what each level adds to their strength.
struct Calling {
    int32_t attackType;
    Strength strength;
    Strength growth;  // rates don't grow
    int32_t skill;
    int32_t weapon;
};
// Indexed by job - 1, so the order must stay that of the jobs 1 to 4 which isJob accepts.
constexpr Calling kCallings[] = {
    // warrior: a sword
    {1, {160, 20, 24, 8, 14, 8, 9500, 200, 400, 300}, {20, 2, 4, 1, 3, 1}, 1, 100000},
    // ranger: gauntlets
    {1, {140, 26, 22, 8, 11, 9, 9500, 500, 600, 200}, {17, 3, 4, 1, 2, 2}, 11, 100013},
    // wizard: a staff
    {2, {110, 18, 8, 26, 7, 14, 9600, 200, 500, 200}, {13, 2, 1, 5, 1, 3}, 101, 100012},
    // hunter: a bow
    {1, {120, 24, 25, 10, 8, 10, 9800, 400, 800, 100}, {15, 3, 4, 1, 2, 2}, 1201, 100011},
};

constexpr int32_t kSheep = 40210001;  // the one with the flowers: every newcomer gets it

constexpr int32_t kCoat = 100002;
constexpr int32_t kTrousers = 100003;

/// The numbers for hair, face and body are those of resources/figures/wardrobe.txt. Each calling has its own
/// hair and face.
std::vector<int32_t> firstLook(const Player& player, const Tables& tables) {
    // Women's numbers are the men's plus a fixed offset, so one formula serves both: a male
    // warrior, job 1, has hair 10001 and face 30001.
    const int32_t cut = player.sex == kFemale ? kWomensCut : 0;
    std::vector<int32_t> look(Player::kLookSlots);
    look[1] = 10000 + player.job + cut;  // hair
    look[2] = 20001;
    look[3] = 30000 + player.job + cut;  // face
    look[10] = 90001 + cut;
    look[14] = player.sex;
    // Runs after the defaults, so that a worn part replaces what stood in its slot. Places from
    // kFirstBagSlot on are left out, and a place without a part changes nothing.
    for (int32_t place = 0; place < kFirstBagSlot; place++)
        if (const auto part = partAt(place, player, tables)) look[part->slot] = part->look;
    return look;
}

// Clothes and weapon take the slots 1 to 3, where firstLook finds them; the provisions begin at
// slot 20.
std::vector<Item> firstItems(int32_t weapon) {
    return {
        {.slot = 1, .id = kCoat},
        {.slot = 2, .id = kTrousers},
        {.slot = 3, .id = weapon},
        {.slot = 20, .id = 4001, .count = 5},   // baked apples
        {.slot = 21, .id = 50030, .count = 5},  // berry juice for after fights
        {.slot = 22, .id = 50598, .count = 3},  // nets
        {.slot = 23, .id = 50013, .count = 3},  // honey bread for the sheep
    };
}

// Follows the main line from the player's next mission and notes each one passed as completed.
// Nothing happens when the player is there already. A mission that the line doesn't reach, or that
// lies behind the player, ends in the exception.
void completeMissionsBefore(int32_t next, Player& player, const World& world) {
    while (player.nextMission != next) {
        const auto mission = world.missions.find(player.nextMission);
        // Without the test for repeats, the walk would circle on the last mission forever. That
        // mission can still be asked for, as the loop compares before it gets here.
        if (mission == world.missions.end() || mission->second.repeats)  // the last one follows itself
            throw std::invalid_argument("the main line has no mission " + std::to_string(next));
        player.completedMissions.push_back(mission->first);
        player.nextMission = mission->second.next;
    }
}

}  // namespace

// The job must be from 1 to 4, since it picks the row of the table unchecked.
Player newcomer(const World& world, const std::string& name, int32_t job, int32_t sex) {
    const Calling& calling = kCallings[job - 1];
    Player player;
    player.name = name;
    player.job = job;
    player.sex = sex;
    player.attackType = calling.attackType;
    player.strength = calling.strength;
    player.diamonds = 500;
    player.silver = 100;
    player.bagSize = world.constants.firstBagSize();
    player.energy = world.constants.mostEnergy();
    player.energyTime = now();
    player.items = firstItems(calling.weapon);
    // Needs job, sex and items, so it comes after them.
    player.look = firstLook(player, world.tables);
    player.skills = {{.id = calling.skill}};
    // The total is taken once strength and items are set, so that the character begins with full
    // hit points.
    player.hitPoints = totalOf(player, world.tables).hitPoints;
    player.pets = {newPet(kSheep, 1, world.tables)};
    player.nextMission = world.constants.number("FIRST_MISSION", 649);
    beginDay(player, world.tables);
    player.rebornMap = world.firstMap().id;
    world.place(player, world.firstMap(), world.firstMap().entry);
    return player;
}

// Adds the growth once for each level between the old and the new one: from 1 to 30 that is 29
// times. The job must be valid here too.
void raise(Player& player, int32_t level) {
    const Strength& growth = kCallings[player.job - 1].growth;
    const int32_t levels = level - player.level;
    player.level = level;
    player.strength.hitPoints += levels * growth.hitPoints;
    player.strength.speed += levels * growth.speed;
    player.strength.meleeAttack += levels * growth.meleeAttack;
    player.strength.magicAttack += levels * growth.magicAttack;
    player.strength.meleeDefence += levels * growth.meleeDefence;
    player.strength.magicDefence += levels * growth.magicDefence;
    // The current hit points grow by the same amount as the strength, so a character in full
    // health isn't left wounded by its rise.
    player.hitPoints += levels * growth.hitPoints;
}

Player& settle(World& world, const std::string& name, const std::function<void(Player&)>& change) {
    constexpr int32_t kWarrior = 1;
    constexpr int32_t kMale = 0;
    // This one only collects wishes and is thrown away. Its job and sex stand in until change has
    // named others.
    Player wanted = newcomer(world, name, kWarrior, kMale);
    change(wanted);
    if (!isJob(wanted.job)) throw std::invalid_argument("there is no job " + std::to_string(wanted.job));

    // Starts afresh, because strength, clothes, look and skill depend on the job and sex that are
    // known only now.
    Player player = newcomer(world, name, wanted.job, wanted.sex);
    raise(player, wanted.level);
    completeMissionsBefore(wanted.nextMission, player, world);
    // Drops the newcomer's position on the first map, which would mean nothing on another one. The
    // values stay at -1 unless change sets a position.
    const pack::Cell anywhere{-1, -1};
    player.x = anywhere.x;
    player.y = anywhere.y;
    // Comes after the level and the missions, so that explicit wishes win over what was worked out
    // for them.
    change(player);
    // Set again because change may have altered it, and the account is reserved under the same
    // name.
    player.name = name;
    player.account = world.accounts.reserve(name).id;
    experienceOfLevel(player.level, world.tables);  // throws when nobody gets so far
    countCollected(player, world);
    const pack::Map* map = world.map(player.map);
    if (!map) throw std::invalid_argument("there is no map " + std::to_string(player.map));
    world.place(player, *map, {player.x, player.y});

    // The older character goes only after the checks above, so a mistake in the wishes doesn't
    // cost it.
    if (Player* older = world.accounts.playerNamed(name)) remove(*older, world);
    return world.accounts.add(std::move(player));
}

Player& settle(World& world, const std::string& description) {
    const auto change = [&](const Poco::JSON::Object::Ptr& fields, Player& player) {
        std::set<std::string> known;
        player.fields([&](const char* name, auto&) { known.insert(name); });
        // Refuses a misspelt field, with the names that Player itself visits as the measure.
        for (const std::string& name : fields->getNames())
            if (!known.contains(name)) throw Poco::NotFoundException("nobody has a field", name);
        fromJson(fields, player);
    };
    try {
        const auto fields = Poco::JSON::Parser().parse(description).extract<Poco::JSON::Object::Ptr>();
        return settle(world, fields->getValue<std::string>("name"), [&](Player& player) {
            // Comes before the fields, so that the text has the last word.
            welcome(player);
            change(fields, player);
        });
    } catch (const Poco::Exception& error) {
        // Turns Poco's exceptions, as for bad JSON or an unknown field, into one that quotes the
        // text. The std::invalid_argument from the other settle is no Poco exception and passes
        // unchanged.
        throw std::runtime_error(description + " is no character: " + error.displayText());
    }
}

}  // namespace services
