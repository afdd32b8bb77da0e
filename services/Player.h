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

// What the servers remember of a player. This header has what most subjects read, so a new field here
// compiles a hundred files. What only one subject needs is a part of the player, in a header of its own:
//
//     #include "services/parts/Mailbox.h"
//
//     if (player.part<Mailbox>().letters.empty()) ...
//
// To add a part, write a struct with `fields` in services/parts/ and name it in AllParts.h there. That saves
// it in the file of the players.

struct Expedition;
struct Fight;
struct Team;

/// How strong a character, a pet or a monster is. The last four values are rates in 1/10000.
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

    int32_t slot = 0;  ///< Items in the slots 0 to 19 are worn. The bag begins at slot 20.
    int32_t id = 0;
    int32_t count = 1;
    bool isBound = false;     ///< Its owner can't sell it to other players.
    int64_t end = 0;          ///< When it falls to dust, in ms since 1970; 0 never.
    int32_t improvement = 0;  ///< The level to which it has been improved.
    // By socket
    std::array<int32_t, kGems> gems = {};    ///< The item id of the gem; 0 for an empty socket.
    std::array<bool, kGems> boundGems = {};  ///< Whether the gem is bound when it is taken out again.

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
    /// Its row in tbl_pet_model. The next four fields are copied from there.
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
    Strength fruits;  ///< The strength that it has gained by eating fruits.
    std::vector<Skill> skills;
    std::vector<int32_t> automaticSkills;  ///< In the order of use. Empty until its owner sorts them.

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

/// A stay on a map outside the open world: in the hall of a guild, or on the battlefield of a territory.
struct Stay {
    enum Kind { None = 0, Hall = 3, Battlefield = 4 };  // the first byte of a map's number on the wire

    int32_t kind = None;
    int32_t owner = 0;  ///< The guild, or the territory.
    // Where the player goes when the stay ends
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
    int32_t account = 0;  ///< The account that it belongs to; 0: none, it is a resident.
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
    int32_t energyBought = 0;  ///< How often it has bought energy today.

    std::vector<int32_t> look = std::vector<int32_t>(kLookSlots);  ///< What the sprite is dressed in.
    int32_t bagSize = 48;
    std::vector<Item> items;
    std::vector<Skill> skills;
    std::vector<int32_t> automaticSkills;  ///< In the order of use. Empty until the player sorts them.
    std::vector<Blessing> blessings;
    std::vector<int32_t> formulas;  ///< What it has learnt to make.
    int32_t fame = 0;
    int32_t maxPets = 10;
    std::vector<Pet> pets;
    std::vector<int32_t> formerPets;                     ///< Models that its pets had before.
    std::array<int32_t, kBattlePlaces> battlePets = {};  ///< The id of the pet at each place; 0: none.
    int32_t nextMission = 0;  ///< The first mission of the main line that isn't done yet.
    std::vector<AcceptedMission> missions;
    std::vector<int32_t> completedMissions;
    int32_t vipLevel = 0;
    std::vector<int32_t> friends;
    int32_t paid = 0;        ///< In all, in yuan.
    int32_t rank = 0;        ///< On the ladder; 0: it hasn't joined.
    int32_t guild = 0;       ///< 0: none.
    int32_t guildTitle = 0;  ///< 1 leads it, 2 is an elder, 9 a member.
    int32_t guildPoints = 0;

    // These aren't in the file of the players: they end when the player leaves, or the servers stop.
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

    /// What one subject keeps of the player, by its class. A copy of the player has parts of its own.
    ///
    /// A reference to a part is no longer valid after `become` (Progress.h), which replaces all parts. One to
    /// a field, such as `player.pets`, is still valid, but not one to a single pet.
    template <class T>
    T& part();
    template <class T>
    const T& part() const;

    void fields(auto&& visit);  ///< Its own fields and those of its parts: see services/parts/AllParts.h.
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

inline constexpr int32_t kFirstResident = 900'000;  ///< Players with a client have smaller ids.

/// Whether this is somebody who lives in the valley without a client: see Residents.h.
inline bool isResident(const Player& player) {
    return player.account == 0;
}

/// What clients call an account.
inline std::string userId(int32_t account) {
    return "u" + std::to_string(account);
}

}  // namespace services
