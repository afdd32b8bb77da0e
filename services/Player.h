#pragma once

#include <algorithm>
#include <array>
#include <cstdint>
#include <map>
#include <memory>
#include <set>
#include <string>
#include <vector>

namespace services {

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

/// The gift for staying in the game that a player waits for. They come one after the other, anew each day.
struct OnlineGift {
    int32_t id = 0;    ///< Its row in the table, which ends before it when all are taken.
    int64_t wait = 0;  ///< How many ms in the game it still takes.

    void fields(auto&& visit) {
        visit("id", id);
        visit("wait", wait);
    }
};

/// What a player has done on one day, for its targets.
struct DaysWork {
    int32_t day = 0;  ///< 20261225 on that day.
    int32_t fightsWon = 0;
    int32_t missionsDone = 0;
    int32_t dungeonsDone = 0;
    std::vector<int32_t> mapsSeen = {};
    std::vector<int32_t> rewardedTargets = {};
    int32_t ladderFights = 0;  ///< That it has begun itself.
    int32_t worldBossDamage = 0;

    void fields(auto&& visit) {
        visit("day", day);
        visit("fightsWon", fightsWon);
        visit("missionsDone", missionsDone);
        visit("dungeonsDone", dungeonsDone);
        visit("mapsSeen", mapsSeen);
        visit("rewardedTargets", rewardedTargets);
        visit("ladderFights", ladderFights);
        visit("worldBossDamage", worldBossDamage);
    }
};

/// In a player's mail box.
struct Letter {
    int32_t id = 0;
    int32_t sender = 0;  ///< From 10 to 100: the game itself, which reads no answers.
    std::string senderName = {};
    std::string title = {};
    std::string text = {};
    int64_t time = 0;  ///< In ms since 1970.
    bool isRead = false;

    // What lies in it
    int32_t item = 0;  ///< 0: none.
    int32_t itemCount = 0;
    int32_t diamonds = 0;
    int32_t gold = 0;
    int32_t silver = 0;

    bool hasGoods() const { return item != 0 || diamonds > 0 || gold > 0 || silver > 0; }

    void fields(auto&& visit) {
        visit("id", id);
        visit("sender", sender);
        visit("senderName", senderName);
        visit("title", title);
        visit("text", text);
        visit("time", time);
        visit("isRead", isRead);
        visit("item", item);
        visit("itemCount", itemCount);
        visit("diamonds", diamonds);
        visit("gold", gold);
        visit("silver", silver);
    }
};

/// How far a player is in a dungeon.
struct DungeonProgress {
    int32_t dungeon = 0;
    int32_t level = 0;           ///< The last one that is done, since the player has last entered.
    bool isRewardTaken = false;  ///< For the last level.
    int32_t tries = 0;           ///< Today, as those that were bought.
    int32_t bought = 0;

    void fields(auto&& visit) {
        visit("dungeon", dungeon);
        visit("level", level);
        visit("isRewardTaken", isRewardTaken);
        visit("tries", tries);
        visit("bought", bought);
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

/// A run through a dungeon. Those who have gone in together share it, also when they part in there.
struct Expedition {
    int32_t id = 0;
    int32_t dungeon = 0;
    int32_t levelsDone = 0;
    std::map<int32_t, std::set<int32_t>> beaten = {};  ///< By map: guards, by their place among its NPCs.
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
    int64_t energyTime = 0;  ///< When the last point of energy came, in ms since 1970.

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
    std::vector<int32_t> signIns;  ///< The days on which it has signed in, as 20261225.
    std::vector<std::string> usedCodes;
    std::vector<DungeonProgress> dungeons;
    std::vector<int32_t> sweptDungeons;  ///< Those that it knows well enough to be swept.
    std::vector<int32_t> friends;
    std::vector<Letter> letters;  ///< The oldest first.
    int32_t lastLetter = 0;       ///< The number of the latest one, which may be gone.
    int32_t paid = 0;             ///< In all, in yuan.
    int32_t rank = 0;             ///< On the ladder; 0: it hasn't joined.
    int32_t guild = 0;            ///< 0: none.
    int32_t guildTitle = 0;       ///< 1 leads it, 2 is an elder, 9 a member.
    int32_t guildPoints = 0;

    // What counts by the day, as the tries in `dungeons` do. It is the day of `daysWork`, until beginDay
    // begins another.
    DaysWork daysWork;
    OnlineGift onlineGift;
    int32_t energyBought = 0;
    int32_t donations = 0;
    int32_t rewardedDonations = 0;  ///< How many of them the last reward was for.

    // These aren't kept: they end with the servers, or when the player leaves.
    std::shared_ptr<Fight> fight = nullptr;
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
    bool hasSignedIn(int32_t day) const { return std::ranges::find(signIns, day) != signIns.end(); }
    /// Those in the month of a day.
    std::vector<int32_t> signInsAround(int32_t day) const {
        std::vector<int32_t> days = signIns;
        std::erase_if(days, [day](int32_t each) { return each / 100 != day / 100; });
        return days;
    }

    void fields(auto&& visit) {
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
        visit("signIns", signIns);
        visit("usedCodes", usedCodes);
        visit("dungeons", dungeons);
        visit("sweptDungeons", sweptDungeons);
        visit("friends", friends);
        visit("letters", letters);
        visit("lastLetter", lastLetter);
        visit("paid", paid);
        visit("rank", rank);
        visit("guild", guild);
        visit("guildTitle", guildTitle);
        visit("guildPoints", guildPoints);
        visit("daysWork", daysWork);
        visit("onlineGift", onlineGift);
        visit("energyBought", energyBought);
        visit("donations", donations);
        visit("rewardedDonations", rewardedDonations);
    }
};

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
