#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "services/Reply.h"
#include "services/Tables.h"
#include "tools/pack/Missions.h"

namespace services {

struct DaysWork;
struct Item;
struct Pet;
struct Player;
struct World;

// What players gain and lose. A request changes a copy of its player, which may turn out not to be possible,
// and hands it to `become` when all is well:
//
//     Player after = player;
//     if (!exchange(after, {price}, {goods}, world)) return reply.fail(...);
//     become(player, std::move(after), world, reply);
//
// That holds for all that changes hands, so that nothing is lost or doubled, whatever breaks off in between:
//
// - First everything is checked, then payment goes out, then there must be room for what comes in.
//   Two players, or a player and the goods on sale, are changed as copies, too, and put back last.
// - What belongs to nobody alone is kept in the file of the players. It is written before the reply goes out.
// - A refusal tells the player why. Only nonsense is Malformed.

using Goods = pack::Mission::Item;  ///< So many of an item.

int32_t countInBag(const Player& player, int32_t item);
std::optional<int32_t> freeSlot(const Player& player);  ///< The first one of the bag; none when it is full.

/// Takes things out of the bag, then puts others in: to their like, and then into the first free slots. False
/// when something is missing or there is no room; then the bag is as it was.
bool exchange(Player& player, const std::vector<Goods>& taken, const std::vector<Goods>& given,
              const World& world);
bool areAlike(const Item& item, Item other);  ///< So that both can lie in one slot.
/// Things as they are: bound, improved, with gems. False when there is no room; then the bag is as it was.
bool putInBag(Player& player, const Item& things, const World& world);

// What comes of bound things is bound: what is made of them, what was in them, and so on. Otherwise
// everything could be sold in the end.
bool becomesBound(const Tables::Row& kind, bool comesOfBound);  ///< Some kinds always are, and some never.
/// Whether `exchange` finds bound things among those that it takes. They go first.
bool takesBound(const std::vector<Goods>& taken, const Player& player);
/// Why the player can't draw so many things, or nothing. There must be a slot for each before the dice fall:
/// who were refused afterwards would draw until he likes what comes.
std::string obstacleToDraw(size_t count, const Player& player);
/// One of the things that lie in this slot of the bag. False when they aren't there.
bool useUp(Player& player, int32_t slot, int32_t item, const World& world);
/// What stands in three pairs of columns, such as itemID1 and itemCount1. Rows may leave pairs out.
std::vector<Goods> goodsIn(const Tables::Row& row, const std::string& idColumn,
                           const std::string& countColumn);
/// How the client reads what it shows as a reward.
void addGoods(ByteWriter& out, const std::vector<Goods>& goods);

/// What something costs, of all that can be paid with, and out of the bag.
struct Price {
    int64_t diamonds = 0;
    int64_t gold = 0;
    int64_t silver = 0;
    int64_t fame = 0;
    int64_t guildPoints = 0;
    std::vector<Goods> things = {};  ///< Of different kinds.

    Price times(int32_t count) const;
};
/// Takes it from the player. Why that can't be, as he reads it, or nothing; then he has all that he had.
std::string pay(const Price& price, Player& player, const World& world);

inline constexpr const char* kBagIsFull = "背包满了，先整理一下吧。";
inline constexpr const char* kTooFewDiamonds = "钻石不够。";
inline constexpr const char* kTooLittleSilver = "银币不够。";
std::string whatIsMissing(const Goods& missing, const Tables& tables);  ///< "材料不够，还差3个圆木。"

/// A pet joins the player. False when there is no room for it.
bool takeIn(Player& player, Pet pet, const World& world);
inline constexpr const char* kNoRoomForPets = "宠物栏满了，先给新朋友腾个位置吧。";

/// Counts anew how much is done of all targets of this type: `count` gets a target, and what was done before.
void countTargets(Player& player, const World& world, pack::Mission::Target::Type type,
                  const std::function<int32_t(const pack::Mission::Target&, int32_t)>& count);
/// What missions want collected is what lies in the bag. `exchange` sees to it.
void countCollected(Player& player, const World& world);

struct Gains {
    int32_t experience = 0;
    int32_t gold = 0;
    int32_t silver = 0;
    std::vector<Goods> items = {};
    int32_t fame = 0;
};
/// What the player reads: "获得：经验60，银币20，烤苹果×3". Nothing when there is nothing.
std::string textOf(const Gains& gains, const Tables& tables);

void regainEnergy(Player& player, const World& world);      ///< What has come back with the time.
void limitHitPoints(Player& player, const Tables& tables);  ///< When something is gone that has raised them.
/// Whose time is over: of everybody, as who is away can be challenged, too. Players hear of it.
void endBlessings(World& world);

void earn(int32_t& money, int32_t amount);  ///< As much as fits in the purse.

/// Adds experience, and the levels that come with it.
void learn(Player& player, int32_t experience, const World& world);
void learn(Pet& pet, int32_t experience, const World& world);

/// What the player has done today, with his map among those seen. Whatever counts for the day's targets adds
/// to it.
DaysWork& workOfToday(Player& player);

/// Commits a change: makes the player what `after` is, and tells its client all that is different.
void become(Player& player, Player after, World& world, Reply& reply);

// The control that shows the player a new level
ByteWriter newLevelBanner(const Player& player);
ByteWriter newLevelBanner(const Pet& pet);

}  // namespace services
