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

// What players gain and lose. A request changes a copy of the player. If all went well, it hands the copy to
// `become`:
//
//     Player after = player;
//     if (!exchange(after, {price}, {goods}, world)) return reply.fail(...);
//     become(player, std::move(after), world, reply);
//
// So nothing is lost or doubled when a request fails halfway. The same rules hold for all money and things:
//
// - Check everything first. Then take the payment, and only then put in what the player gets.
// - When two players deal, or a player buys from a stock, change copies of both sides. Put them back at the
//   end.
// - The file of the players is written before the reply goes out. It also holds what belongs to no single
//   player: Commons.h.
// - When something can't be done, the player reads why. Malformed is for requests that make no sense.

using Goods = pack::Mission::Item;  ///< An item, and how many of it.

int32_t countInBag(const Player& player, int32_t item);
std::optional<int32_t> freeSlot(const Player& player);  ///< The first one of the bag; none when it is full.

/// Takes things out of the bag, then puts others in: into slots that hold the same, then into free ones.
/// False when something is missing or there is no room; then the bag is as it was.
bool exchange(Player& player, const std::vector<Goods>& taken, const std::vector<Goods>& given,
              const World& world);
bool areAlike(const Item& item, Item other);  ///< Whether both can lie in one slot.
/// Puts things in as they are: bound, improved, with gems. False when there is no room; then the bag is as it
/// was.
bool putInBag(Player& player, const Item& things, const World& world);

// Players can't sell bound things to each other. What they make of them or find in them is bound, too:
// otherwise they could sell everything in the end.
/// Some kinds of things are always bound, and some never.
bool becomesBound(const Tables::Row& kind, bool comesOfBound);
/// Whether `exchange` would take bound things. It takes them before others of their kind.
bool takesBound(const std::vector<Goods>& taken, const Player& player);
/// Why the player can't draw so many prizes; empty when he can. He needs a free slot for each before he
/// draws. If he were refused afterwards, he could draw again until he likes what he gets.
std::string obstacleToDraw(size_t count, const Player& player);
/// Takes one thing out of this slot of the bag. False when the slot doesn't hold this item.
bool useUp(Player& player, int32_t slot, int32_t item, const World& world);
/// Reads three pairs of columns, such as itemID1 and itemCount1. Pairs without a value are left out.
std::vector<Goods> goodsIn(const Tables::Row& row, const std::string& idColumn,
                           const std::string& countColumn);
/// Writes goods as the client reads a reward.
void addGoods(ByteWriter& out, const std::vector<Goods>& goods);

/// What something costs: money and points of each kind, and things out of the bag.
struct Price {
    int64_t diamonds = 0;
    int64_t gold = 0;
    int64_t silver = 0;
    int64_t fame = 0;
    int64_t guildPoints = 0;
    std::vector<Goods> things = {};  ///< Each item stands here once.

    Price times(int32_t count) const;
};
/// Takes the price from the player, and returns an empty text. When he can't pay, nothing is taken, and the
/// text tells him why.
std::string pay(const Price& price, Player& player, const World& world);

inline constexpr const char* kBagIsFull = "背包满了，先整理一下吧。";
inline constexpr const char* kTooFewDiamonds = "钻石不够。";
inline constexpr const char* kTooLittleSilver = "银币不够。";
std::string whatIsMissing(const Goods& missing, const Tables& tables);  ///< "材料不够，还差3个圆木。"

/// A pet joins the player. False when there is no room for it.
bool takeIn(Player& player, Pet pet, const World& world);
inline constexpr const char* kNoRoomForPets = "宠物栏满了，先给新朋友腾个位置吧。";

/// Sets the counters of the player's missions for all targets of this type. `count` gets a target and its
/// counter, and returns the new one.
void countTargets(Player& player, const World& world, pack::Mission::Target::Type type,
                  const std::function<int32_t(const pack::Mission::Target&, int32_t)>& count);
/// The same for things to collect: it counts those in the bag. Whatever here changes the bag calls it.
void countCollected(Player& player, const World& world);

struct Gains {
    int32_t experience = 0;
    int32_t gold = 0;
    int32_t silver = 0;
    std::vector<Goods> items = {};
    int32_t fame = 0;
};
/// What the player reads: "获得：经验60，银币20，烤苹果×3". Empty when there is nothing.
std::string textOf(const Gains& gains, const Tables& tables);

void regainEnergy(Player& player, const World& world);  ///< Adds what has come back since the last time.
/// Lowers the hit points to their maximum. To call when clothes or a blessing are gone, which had raised it.
void limitHitPoints(Player& player, const Tables& tables);
/// Ends the blessings whose time is over, and tells the players. It does so for absent players, too: others
/// can still fight them on the ladder.
void endBlessings(World& world);

void earn(int32_t& money, int32_t amount);  ///< Adds as much as the purse can hold.

/// Adds experience, and the levels that come with it.
void learn(Player& player, int32_t experience, const World& world);
void learn(Pet& pet, int32_t experience, const World& world);

/// What the player has done today, for the day's targets. The map where he is counts as seen.
DaysWork& workOfToday(Player& player);

/// Commits a change: the player becomes what `after` is, and his client hears of all differences.
void become(Player& player, Player after, World& world, Reply& reply);

// The control that shows the player a new level
ByteWriter newLevelBanner(const Player& player);
ByteWriter newLevelBanner(const Pet& pet);

}  // namespace services
