#pragma once

#include <algorithm>
#include <limits>
#include <optional>

#include "services/Reply.h"
#include "services/Request.h"
#include "services/World.h"

namespace services {

struct DungeonProgress;
struct Letter;
struct OnlineGift;
struct Turn;

// What the servers answer to each request. A function reads what it needs from the request, changes the
// world, and writes its reply in the order of the wire. What it doesn't add, the client doesn't get; a
// request that makes no sense throws Malformed, before anything has changed.
//
// To answer one more, write its function in the file of its subject, and name it in Requests.cpp, which also
// says when it may come: not every client keeps to the rules. Here is what several of these files share.

/// What the player's VIP level grants: a column of tbl_vip.
inline int32_t granted(const char* column, const Player& player, const Tables& tables) {
    return tables.row("tbl_vip", player.vipLevel).number(column);
}

// Login.cpp: before the player is in the game
/// For who isn't in the game any more, and asks: the client goes back to the title.
void sendToLogin(Reply& reply);

/// What somebody types to log in.
struct Credentials {
    std::string name;
    std::string password;
};
/// Nothing when the request is no login, or one of them is empty.
std::optional<Credentials> credentialsOf(const Request& request);

/// Takes a character out of the world for ever.
void remove(Player& player, World& world);

/// What leads players to maps that aren't part of the open world.
struct Errand {
    std::shared_ptr<Expedition> expedition = nullptr;
    Stay stay = {};
};

// Presence.cpp
/// Who has no connection any more may come back through another one: his session stays, and so does his
/// fight.
void missPlayer(const World::Present& gone, World& world);
/// The counterpart: he is there again, through the present connection.
void welcomeBack(Player& player, World& world);
/// To a cell of a map, or to its entry where nobody can stand there, with all who follow the player, out of
/// their fights. They hear of it with their next reply, as do those who see it; the player's own reply is the
/// caller's.
/// It ends a run through a dungeon, unless it leads on there, and any stay with a guild.
void travel(Player& player, const pack::Map& map, pack::Cell cell, World& world, const Errand& errand = {});
/// Where the player is, with all that the client has to know about it.
void addWorld(Player& player, World& world, Reply& reply);

// Dungeons.cpp
void enterDungeon(int32_t dungeon, Player& player, World& world, Reply& reply);  ///< Or its next level.
void leaveDungeon(Player& player, World& world, Reply& reply);
void returnToEntrance(Player& player, World& world);               ///< Whoever is in a dungeon.
int32_t levelOfDungeon(const Player& player, const World& world);  ///< Where the player is; 0 outside.
/// After a fight with somebody who stood in the way: the whole party hears of it.
void beatGuard(int32_t npc, int32_t group, Player& winner, World& world, Reply& reply);
void tellProgress(const DungeonProgress& progress, Reply& reply);

// Day.cpp: what counts by the day begins anew at midnight
/// On the player's record alone, for one who is new, or comes back on another day.
void beginDay(Player& player, const Tables& tables);
/// For all who are connected, as soon as it is another day: they hear of it with their next reply.
void beginDayOfAll(World& world);

// Rewards.cpp
void announceRewards(const Player& player, const World& world, Reply& reply);  ///< What can be had today.
OnlineGift firstOnlineGift(const Tables& tables);
void waitForGift(Player& player, Session& session);  ///< Counts the time in the game.

// WorldBoss.cpp: who has hurt it most today
void countDamage(Player& player, const std::vector<Turn>& turns);  ///< The player's, and its pet's.

// Battle.cpp
inline constexpr const char* kIsFighting = "还在战斗里呢。";
/// Begins a fight of the player, and all who follow him, with these monsters. Why that can't be, or nothing.
/// `npc` is who wants it, by the place among those of the map.
std::string fightMonsters(const pack::MonsterGroup& group, Player& player, World& world, int32_t npc = -1);

/// Brings the player's fight to his screen, as it is now.
void showBattle(const Player& player, World& world);
/// Plays the next round of a fight when nobody has to be waited for any longer.
void playWhenDecided(const std::shared_ptr<Fight>& fight, World& world);
/// Ends the player's fight, if there is one, with what it has done so far.
void leaveBattle(Player& player);

// Teams.cpp
inline constexpr const char* kIsGone = "对方已经走远了。";
inline constexpr const char* kIsOver = "这个请求已经过期了。";

/// One player asks another, who finds the question among those that wait for an answer.
void ask(Question::Kind question, const Player& player, const World::Present& other);
/// Notes what is asked. False when it mustn't be yet: it covers the screen, so the same comes again after ten
/// seconds at the earliest.
bool putQuestion(Question::Kind kind, int32_t about, Session& session);
/// Whether that has been asked. Each question is answered once.
bool takeQuestion(Question::Kind kind, int32_t about, Session& session);

// Guilds.cpp
void manageGuild(const Request& request, Player& player, World& world, Reply& reply);
void enterHall(int32_t guild, Player& player, World& world, Reply& reply);
void enterBattlefield(int32_t territory, Player& player, World& world, Reply& reply);
/// Where the player came from, out of a hall or off a battlefield.
void endStay(Player& player, World& world, Reply& reply);
void clearBattlefields(World& world);  ///< Everybody goes home when a war is over, and his fight, too.
/// Residents are glad about everybody who has applied to their guild. The others decide for themselves.
void hearFromResidents(Player& player, World& world);

// Pets.cpp
/// One of the player's pets.
template <class MaybeConstPlayer>
auto& petOf(MaybeConstPlayer& player, int32_t id) {
    const auto pet = std::ranges::find(player.pets, id, &Pet::id);
    if (pet == player.pets.end()) throw Malformed("the player has no such pet");
    return *pet;
}

// Bag.cpp
/// Why the player can't put this to use. Empty when it can.
std::string obstacleToUse(const Tables::Row& item, const Player& player);
inline constexpr const char* kNotInBag = "背包里已经没有这个了。";

// Names.cpp
/// Empty for a name that players and pets can have; otherwise what is wrong with it.
std::string faultOfName(const std::string& name);
/// The same for a letter, a line or a notice: it has to have 1 to `longest` characters, or as many as a
/// request can carry.
std::string faultOfText(const std::string& text, int longest = std::numeric_limits<int>::max());
/// The same for guilds, each of which has a name of its own.
std::string faultOfGuildName(const std::string& name, const World& world);
inline constexpr const char* kNameIsTaken = "已经有人叫这个名字了。";

// Friends.cpp
inline constexpr const char* kNobodyLikeThat = "没有这位玩家。";

// Mail.cpp
/// Puts a letter into a player's mail box. False when it is full.
bool deliver(Letter letter, Player& receiver);
/// A letter of the game's own, which needs no answer. The same one doesn't come again before it is read.
/// Residents get none.
void writeNews(const std::string& sender, const std::string& text, Player& receiver);
void welcome(Player& newcomer);  ///< With the first letter, and what lies in it.
/// How much there is to read. Nothing when there is nothing.
void announceMail(const Player& player, Reply& reply);

// What the others on a player's map see, with the reply to their next request
void showArrival(const Party& party, World& world);
void showStep(const Player& player, World& world);
void showDeparture(const Party& party, World& world);
/// Puts on the figure what the player wears at this place of the body. The player sees it, too.
void showClothes(int32_t place, Player& player, World& world, Reply& reply);
/// The pet that walks along now, in place of this one; 0 where there was none.
void showCompanion(const Player& player, int32_t before, World& world);

/// Answers any request: with nothing when no function does, or when its sender isn't who it says.
void answer(const Request& request, World& world, Reply& reply);

}  // namespace services
