/*
 * Checks that what Accounts holds survives being written to a file and read again. The first test
 * lets Accounts load and save a sample file, then compares the sets of field names before and
 * after, in both directions; small helpers collect these sets from the JSON and subtract one from
 * the other. The second test stores an account under a name full of awkward characters and looks
 * it up through a new Accounts. Both let the first Accounts go out of scope before they look at
 * the file again.
 */
#include "services/Accounts.h"

#include <Poco/JSON/Parser.h>
#include <gmock/gmock.h>

#include <set>
#include <string>

#include "tests/support/TemporaryFolder.h"

using Poco::Dynamic::Var;
using testing::IsEmpty;

namespace {

/// Every name that a file of the players can have: somebody has such a file, and wants all of it back. Add
/// the names of new fields. One that is here stays, unless Accounts reads the old name too.
constexpr const char* kFile = R"({
  "accounts": [{"id": 1, "name": "rose", "password": "its hash"}],
  "players": [{
    "id": 10001, "account": 1, "name": "rose", "job": 1, "sex": 1, "level": 30, "experience": 1,
    "attackType": 1,
    "strength": {
      "hitPoints": 1, "speed": 1, "meleeAttack": 1, "magicAttack": 1, "meleeDefence": 1, "magicDefence": 1,
      "hitRate": 1, "dodge": 1, "critical": 1, "resilience": 1
    },
    "hitPoints": 1, "map": 1006, "x": 1, "y": 1, "rebornMap": 1001,
    "stay": {"kind": 3, "owner": 1, "map": 1, "x": 1, "y": 1},
    "diamonds": 1, "gold": 1, "silver": 1, "energy": 1, "energyTime": 1, "look": [1], "bagSize": 48,
    "items": [{
      "slot": 20, "id": 4001, "count": 1, "isBound": true, "end": 1, "improvement": 1, "gems": [1],
      "boundGems": [true]
    }],
    "skills": [{"id": 1, "level": 1}], "automaticSkills": [1],
    "blessings": [{"buff": 1, "end": 1}], "formulas": [1], "fame": 1, "maxPets": 10,
    "pets": [{
      "id": 1, "model": 1, "quality": 1, "race": 1, "birthPlace": 1, "sprite": 1, "name": "sheep", "level": 1,
      "experience": 1, "wounds": 1, "attackType": 1, "talent": 1,
      "strength": {
        "hitPoints": 1, "speed": 1, "meleeAttack": 1, "magicAttack": 1, "meleeDefence": 1, "magicDefence": 1,
        "hitRate": 1, "dodge": 1, "critical": 1, "resilience": 1
      },
      "fruits": {
        "hitPoints": 1, "speed": 1, "meleeAttack": 1, "magicAttack": 1, "meleeDefence": 1, "magicDefence": 1,
        "hitRate": 1, "dodge": 1, "critical": 1, "resilience": 1
      },
      "skills": [{"id": 1, "level": 1}], "automaticSkills": [1]
    }],
    "formerPets": [1], "battlePets": [1], "nextMission": 655,
    "missions": [{"id": 655, "counters": [1], "startTime": 1}], "completedMissions": [1], "vipLevel": 1,
    "signIns": [20261225], "usedCodes": ["code"],
    "dungeons": [{"dungeon": 1, "level": 1, "isRewardTaken": true, "tries": 1, "bought": 1}],
    "sweptDungeons": [1], "friends": [1],
    "letters": [{
      "id": 1, "sender": 1, "senderName": "ming", "title": "hello", "text": "rose", "time": 1, "isRead": true,
      "item": 1, "itemCount": 1, "diamonds": 1, "gold": 1, "silver": 1
    }],
    "lastLetter": 1, "paid": 1, "rank": 1, "guild": 1, "guildTitle": 1, "guildPoints": 1,
    "daysWork": {
      "day": 20261225, "fightsWon": 1, "missionsDone": 1, "dungeonsDone": 1, "mapsSeen": [1],
      "rewardedTargets": [1], "ladderFights": 1, "worldBossDamage": 1
    },
    "onlineGift": {"id": 1, "wait": 1}, "energyBought": 1, "donations": 1, "rewardedDonations": 1
  }],
  "commons": {
    "lastPlayer": 10001,
    "guilds": [{
      "id": 1, "name": "meadow", "notice": "hello", "stone": 1, "wood": 1, "diamonds": 1, "liveness": 1,
      "buildings": [{"id": 1, "level": 1, "done": 1}], "applicants": [1]
    }],
    "lastGuild": 1,
    "wars": [{
      "territory": 1, "holder": 1, "defender": 1, "defenderName": "meadow", "attacker": 1,
      "attackerName": "hill", "defenderPoints": 1, "attackerPoints": 1, "beaten": [1], "isOn": true, "end": 1
    }],
    "ladder": {
      "begin": 1, "lastFight": 1,
      "fights": [{
        "id": 1, "challenger": {"player": 1, "name": "rose", "rank": 1, "film": "film"},
        "challenged": {"player": 1, "name": "ming", "rank": 2, "film": "film"}, "isWon": true, "time": 1
      }]
    },
    "sales": [{"day": 20261225, "shop": 1, "item": 1, "count": 1}],
    "tradeHouse": {
      "goods": [{
        "id": 1, "seller": 1, "offer": 1,
        "item": {
          "slot": 20, "id": 4001, "count": 1, "isBound": true, "end": 1, "improvement": 1, "gems": [1],
          "boundGems": [true]
        },
        "price": 1, "isSold": true, "end": 1
      }],
      "lastId": 1
    },
    "orders": [{"number": 1, "player": 1, "package": 1, "price": 1}]
  }
})";

/// Adds what stands in a record and below it, as "players.pets.level".
void addNames(const Var& json, const std::string& path, std::set<std::string>& names) {
    // Elements get the path of their array without an index, so all of them fall together under
    // the same names. An empty array adds nothing, which is why each array in kFile has an
    // element: without one, its loss would go unnoticed.
    if (json.type() == typeid(Poco::JSON::Array::Ptr)) {
        for (const Var& element : *json.extract<Poco::JSON::Array::Ptr>()) addNames(element, path, names);
    } else if (json.type() == typeid(Poco::JSON::Object::Ptr)) {
        // The outermost names get no dot, since the path is still empty there. For {"pets":
        // [{"level": 1}]} the path grows from "" to "pets", stays so through the array, and ends
        // as "pets.level".
        for (const auto& [name, value] : *json.extract<Poco::JSON::Object::Ptr>())
            addNames(value, path.empty() ? name : path + "." + name, names);
    } else {
        // Only the path of a plain value is kept, not the value, so a changed number doesn't fail
        // the comparison.
        names.insert(path);
    }
}

// The root has the empty path. Text that isn't JSON makes the parser throw, which fails the test.
std::set<std::string> namesIn(const std::string& file) {
    std::set<std::string> names;
    addNames(Poco::JSON::Parser().parse(file), "", names);
    return names;
}

// Takes the first set by value, as it erases from that copy. Names that only the second set has
// are not reported, so the test calls this both ways.
std::set<std::string> without(std::set<std::string> names, const std::set<std::string>& others) {
    std::erase_if(names, [&](const std::string& name) { return others.contains(name); });
    return names;
}

}  // namespace

TEST(Accounts, LoseNothingThatAFileHolds) {
    const TemporaryFolder folder;
    const std::string file = folder.write("players.json", kFile);
    {
        // The file is read back only after this block, when accounts has been destroyed.
        services::Accounts accounts(file);
        accounts.noteChange();
    }
    const auto before = namesIn(kFile), after = namesIn(folder.read("players.json"));
    EXPECT_THAT(without(before, after), IsEmpty()) << "players lose this with the next start";
    EXPECT_THAT(without(after, before), IsEmpty()) << "is new: add it to the file above";
}

TEST(Accounts, KeepNamesWithAnyCharacter) {
    const TemporaryFolder folder;
    const std::string file = folder.path("players.json");
    // Quotes, the backslash, the line break, the tab and the control character 1 have to be
    // escaped in JSON, while the Chinese characters take several bytes each. \x01 stands last
    // because a hex escape swallows any hex digits that follow.
    const std::string name = "\"小麦\"\\ \n\t/\x01";
    {
        services::Accounts accounts(file);
        // Takes id 1, so that the awkward name gets 2. If the file were lost as a whole, that name
        // would come first and get 1, and the check below would notice.
        accounts.reserve("rose");
        accounts.reserve(name);
        accounts.noteChange();
    }
    EXPECT_EQ(services::Accounts(file).reserve(name).id, 2) << "this is a new account";
}
