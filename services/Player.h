#pragma once

#include <algorithm>
#include <any>
#include <array>
#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <typeindex>
#include <vector>

namespace services {

// What the servers remember of a player. Here is what most subjects read: a new field compiles a hundred
// files. What one subject keeps of him is a part of him, in a header that its readers alone include:
//
//     #include "services/parts/Mailbox.h"
//
//     if (player.part<Mailbox>().letters.empty()) ...
//
// A new part is a struct with `fields` in services/parts/, named in AllParts.h there: that puts it into the
// file of the players.

struct Expedition;
struct Fight;
struct Team;

/// What characters and pets are good at before anything adds to it. Rates are in 1/10000.
struct Strength {
    int32_t hitPoints = 0;
    int32_t speed = 0;
    int32_t meleeAttack = 0;
    int32_t magicAttack = 0;
    int32_t meleeDefence = 0;
    int32_t magicDefence = 0;
    int32_t hitRate = 0;
    int32_t dodge = 0;
    int32_t critical = 0;
    int32_t resilience = 0;

    void fields(auto&& visit) {
        visit("hitPoints", hitPoints);
        visit("speed", speed);
        visit("meleeAttack", meleeAttack);
        visit("magicAttack", magicAttack);
        visit("meleeDefence", meleeDefence);
        visit("magicDefence", magicDefence);
        visit("hitRate", hitRate);
        visit("dodge", dodge);
        visit("critical", critical);
        visit("resilience", resilience);
    }
};

struct Skill {
    int32_t id = 0;
    int32_t level = 1;

    void fields(auto&& visit) {
        visit("id", id);
        visit("level", level);
    }
};

struct Item {
    static constexpr size_t kGems = 6;

    int32_t slot = 0;  ///< Below 20 it is worn, from there on it lies in the bag.
    int32_t id = 0;
    int32_t count = 1;
    bool isBound = false;     ///< To its owner: nobody else can have it.
    int64_t end = 0;          ///< When it falls to dust, in ms since 1970; 0 never.
    int32_t improvement = 0;  ///< Its level.
    // By socket
    std::array<int32_t, kGems> gems = {};    ///< 0 where there is none.
    std::array<bool, kGems> boundGems = {};  ///< Whether the gem is bound, as it was in the bag.

    void fields(auto&& visit) {
        visit("slot", slot);
        visit("id", id);
        visit("count", count);
        visit("isBound", isBound);
        visit("end", end);
        visit("improvement", improvement);
        visit("gems", gems);
        visit("boundGems", boundGems);
    }

    bool operator==(const Item&) const = default;
};

/// What makes a player and its pets stronger for some time.
struct Blessing {
    int32_t buff = 0;  ///< Its row in the table.
    int64_t end = 0;   ///< In ms since 1970; 0 never.

    void fields(auto&& visit) {
        visit("buff", buff);
        visit("end", end);
    }
};

struct AcceptedMission {
    static constexpr size_t kCounters = 4;

    int32_t id = 0;
    std::array<int32_t, kCounters> counters = {};  ///< How much of each target is done.
    int64_t startTime = 0;                         ///< In ms since 1970.

    void fields(auto&& visit) {
        visit("id", id);
        visit("counters", counters);
        visit("startTime", startTime);
    }
};

struct Pet {
    static constexpr size_t kAutomaticSkills = 4;

    int32_t id = 0;
    /// Its row in the table of pets; quality, race, place of birth and sprite are that one's.
    int32_t model = 0;
    int32_t quality = 0;
    int32_t race = 0;
    int32_t birthPlace = 0;
    int32_t sprite = 0;
    std::string name;
    int32_t level = 1;
    int32_t experience = 0;
    int32_t wounds = 0;  ///< Hit points that it lacks.
    int32_t attackType = 1;
    int32_t talent = 0;
    Strength strength;
    Strength fruits;  ///< What it has gained by eating them.
    std::vector<Skill> skills;
    std::vector<int32_t> automaticSkills;  ///< In the order of use; none: its owner has never ordered them.

    void fields(auto&& visit) {
        visit("id", id);
        visit("model", model);
        visit("quality", quality);
        visit("race", race);
        visit("birthPlace", birthPlace);
        visit("sprite", sprite);
        visit("name", name);
        visit("level", level);
        visit("experience", experience);
        visit("wounds", wounds);
        visit("attackType", attackType);
        visit("talent", talent);
        visit("strength", strength);
        visit("fruits", fruits);
        visit("skills", skills);
        visit("automaticSkills", automaticSkills);
    }
};

/// A stay on a map that isn't part of the open world, but a guild's or a territory's.
struct Stay {
    enum Kind { None = 0, Hall = 3, Battlefield = 4 };  // as the numbers of maps begin

    int32_t kind = None;
    int32_t owner = 0;  ///< The guild, or the territory.
    // Where it leads back to
    int32_t map = 0;
    int32_t x = 0;
    int32_t y = 0;

    void fields(auto&& visit) {
        visit("kind", kind);
        visit("owner", owner);
        visit("map", map);
        visit("x", x);
        visit("y", y);
    }
};

/// A character, as the servers remember it.
struct Player {
    static constexpr size_t kLookSlots = 16;
    static constexpr size_t kBattlePlaces = 10;
    static constexpr size_t kMainPet = 4;             ///< The place of the pet that walks behind its owner.
    static constexpr int32_t kMelee = 1, kMagic = 2;  ///< The types of attack, of pets and skills too.

    int32_t id = 0;
    int32_t account = 0;  ///< Whose it is; 0: nobody's.
    std::string name;
    int32_t job = 1;  ///< 1 warrior, 2 ranger, 3 wizard, 4 hunter.
    int32_t sex = 0;  ///< 1 female.
    int32_t level = 1;
    int32_t experience = 0;
    int32_t attackType = kMelee;
    Strength strength;
    int32_t hitPoints = 0;

    int32_t map = 0;
    int32_t x = 0;
    int32_t y = 0;
    int32_t rebornMap = 0;
    Stay stay;

    int32_t diamonds = 0;
    int32_t gold = 0;
    int32_t silver = 0;
    int32_t energy = 0;
    int64_t energyTime = 0;    ///< When the last point of energy came, in ms since 1970.
    int32_t energyBought = 0;  ///< Today, how often.

    std::vector<int32_t> look = std::vector<int32_t>(kLookSlots);  ///< What the sprite is dressed in.
    int32_t bagSize = 48;
    std::vector<Item> items;
    std::vector<Skill> skills;
    std::vector<int32_t> automaticSkills;  ///< In the order of use; none: it has never ordered them.
    std::vector<Blessing> blessings;
    std::vector<int32_t> formulas;  ///< What it has learnt to make.
    int32_t fame = 0;
    int32_t maxPets = 10;
    std::vector<Pet> pets;
    std::vector<int32_t> formerPets;  ///< The models of those that it has had, besides the present ones.
    std::array<int32_t, kBattlePlaces> battlePets = {};  ///< Who stands where; 0: nobody.
    int32_t nextMission = 0;  ///< Of the main line; the one at hand until it is done.
    std::vector<AcceptedMission> missions;
    std::vector<int32_t> completedMissions;
    int32_t vipLevel = 0;
    std::vector<int32_t> friends;
    int32_t paid = 0;        ///< In all, in yuan.
    int32_t rank = 0;        ///< On the ladder; 0: it hasn't joined.
    int32_t guild = 0;       ///< 0: none.
    int32_t guildTitle = 0;  ///< 1 leads it, 2 is an elder, 9 a member.
    int32_t guildPoints = 0;

    // These aren't kept: they end with the servers, or when the player leaves.
    std::shared_ptr<Fight> fight = nullptr;
    std::shared_ptr<const Fight> lastFight = nullptr;  ///< Null when the player left before its end.
    std::shared_ptr<Team> team = nullptr;
    std::shared_ptr<Expedition> expedition = nullptr;  ///< Null outside dungeons.
    int64_t fightShownUntil = 0;  ///< In ms since 1970: when its client has played the last fight to its end.
    bool hasDealt = false;        ///< Money or things have come or gone since the file was written.

    bool hasAccepted(int32_t mission) const {
        return std::ranges::find(missions, mission, &AcceptedMission::id) != missions.end();
    }
    bool hasCompleted(int32_t mission) const {
        return std::ranges::find(completedMissions, mission) != completedMissions.end();
    }

    /// What a subject keeps of the player, by its class. It is a value: a copy of the player has its own.
    template <class T>
    T& part();
    template <class T>
    const T& part() const;

    void fields(auto&& visit);  ///< With those of the parts: services/parts/AllParts.h.
    void ownFields(auto&& visit) {
        visit("id", id);
        visit("account", account);
        visit("name", name);
        visit("job", job);
        visit("sex", sex);
        visit("level", level);
        visit("experience", experience);
        visit("attackType", attackType);
        visit("strength", strength);
        visit("hitPoints", hitPoints);
        visit("map", map);
        visit("x", x);
        visit("y", y);
        visit("rebornMap", rebornMap);
        visit("stay", stay);
        visit("diamonds", diamonds);
        visit("gold", gold);
        visit("silver", silver);
        visit("energy", energy);
        visit("energyTime", energyTime);
        visit("energyBought", energyBought);
        visit("look", look);
        visit("bagSize", bagSize);
        visit("items", items);
        visit("skills", skills);
        visit("automaticSkills", automaticSkills);
        visit("blessings", blessings);
        visit("formulas", formulas);
        visit("fame", fame);
        visit("maxPets", maxPets);
        visit("pets", pets);
        visit("formerPets", formerPets);
        visit("battlePets", battlePets);
        visit("nextMission", nextMission);
        visit("missions", missions);
        visit("completedMissions", completedMissions);
        visit("vipLevel", vipLevel);
        visit("friends", friends);
        visit("paid", paid);
        visit("rank", rank);
        visit("guild", guild);
        visit("guildTitle", guildTitle);
        visit("guildPoints", guildPoints);
    }

private:
    std::map<std::type_index, std::any> m_parts;
};

template <class T>
T& Player::part() {
    std::any& part = m_parts[typeid(T)];
    if (!part.has_value()) part = T();
    return std::any_cast<T&>(part);
}

template <class T>
const T& Player::part() const {
    static const T untouched = {};
    const auto found = m_parts.find(typeid(T));
    return found == m_parts.end() ? untouched : std::any_cast<const T&>(found->second);
}

inline constexpr int32_t kFirstResident = 900'000;  ///< Those who play have smaller numbers.

/// Lives in the valley without a client: see Residents.h.
inline bool isResident(const Player& player) {
    return player.account == 0;
}

/// What clients call an account.
inline std::string userId(int32_t account) {
    return "u" + std::to_string(account);
}

}  // namespace services
