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
// world, and writes its reply in the order of the wire. If the request makes no sense, it throws Malformed
// before it changes anything.
//
// To answer one more request, write its function in the file of its subject, and name it in Requests.cpp,
// which also says whether it may come in a fight. Below is what several of these files share.

/// What the player may do at his VIP level, by a column of tbl_vip.
inline int32_t granted(const char* column, const Player& player, const Tables& tables) {
    return tables.row("tbl_vip", player.vipLevel).number(column);
}

// Login.cpp
/// The answer to a player who isn't in the game any more: his client goes back to the title.
void sendToLogin(Reply& reply);

/// What somebody types to log in.
struct Credentials {
    std::string name;
    std::string password;
};
/// Nothing when the request is no login, or one of them is empty.
std::optional<Credentials> credentialsOf(const Request& request);

/// Deletes a character.
void remove(Player& player, World& world);

/// Why players go to a map that isn't part of the open world: a dungeon, or a guild's map.
struct Errand {
    std::shared_ptr<Expedition> expedition = nullptr;
    Stay stay = {};
};

// Presence.cpp
/// The player's connection has ended. His session and his fight go on, as he may come back through another
/// one.
void missPlayer(const World::Present& gone, World& world);
/// The player is there again, through the connection that he asks through now.
void welcomeBack(Player& player, World& world);
/// Brings the player and all who follow him to a cell of a map, or to the map's entry if nobody can stand on
/// that cell. Their fights end. So does a dungeon or a stay with a guild, unless the errand leads on there.
///
/// The followers and those who see it hear of it with their next replies. The caller writes the player's own.
void travel(Player& player, const pack::Map& map, pack::Cell cell, World& world, const Errand& errand = {});
/// Writes where the player is, and who and what is there.
void addWorld(Player& player, World& world, Reply& reply);

// Dungeons.cpp
/// From inside, it leads to the next level.
void enterDungeon(int32_t dungeon, Player& player, World& world, Reply& reply);
void leaveDungeon(Player& player, World& world, Reply& reply);
void returnToEntrance(Player& player, World& world);               ///< Does nothing outside dungeons.
int32_t levelOfDungeon(const Player& player, const World& world);  ///< Where the player is; 0 outside.
/// The winner has beaten a guard of the dungeon: his whole party hears of it.
void beatGuard(int32_t npc, int32_t group, Player& winner, World& world, Reply& reply);
void tellProgress(const DungeonProgress& progress, Reply& reply);

// Day.cpp: what counts by the day begins anew at midnight
/// For a player who is new, or comes back on another day. It only changes his record.
void beginDay(Player& player, const Tables& tables);
/// For all connected players who haven't begun this day yet. They hear of it with their next reply.
void beginDayOfAll(World& world);

// Rewards.cpp
void announceRewards(const Player& player, const World& world, Reply& reply);  ///< What he can get today.
OnlineGift firstOnlineGift(const Tables& tables);
void waitForGift(Player& player, Session& session);  ///< Counts his time in the game.

// WorldBoss.cpp: who has done the most damage to it today
void countDamage(Player& player, const std::vector<Turn>& turns);  ///< By the player and his pet.

// Battle.cpp
inline constexpr const char* kIsFighting = "还在战斗里呢。";
/// Begins a fight of the player and all who follow him against these monsters. Returns why they can't fight,
/// or an empty text. `npc` is whom they fight, by his place in the map's list of NPCs.
std::string fightMonsters(const pack::MonsterGroup& group, Player& player, World& world, int32_t npc = -1);

/// The player's client shows his fight, as it is now.
void showBattle(const Player& player, World& world);
/// Plays the next round, unless a player still has time to decide.
void playWhenDecided(const std::shared_ptr<Fight>& fight, World& world);
/// Takes the player out of his fight, if he is in one. He keeps his wounds.
void leaveBattle(Player& player);

// Teams.cpp
inline constexpr const char* kIsGone = "对方已经走远了。";
inline constexpr const char* kIsOver = "这个请求已经过期了。";

/// One player asks another, whose client shows the question.
void ask(Question::Kind question, const Player& player, const World::Present& other);
/// Notes a question, so that it can be answered. False when the same was asked less than ten seconds ago:
/// questions cover the screen, so it mustn't be shown again yet.
bool putQuestion(Question::Kind kind, int32_t about, Session& session);
/// Whether this question waits for an answer. It doesn't any more afterwards: each is answered once.
bool takeQuestion(Question::Kind kind, int32_t about, Session& session);

// Guilds.cpp
void manageGuild(const Request& request, Player& player, World& world, Reply& reply);
void enterHall(int32_t guild, Player& player, World& world, Reply& reply);
void enterBattlefield(int32_t territory, Player& player, World& world, Reply& reply);
/// Brings the player from a hall or a battlefield back to where he came from.
void endStay(Player& player, World& world, Reply& reply);
/// When a war is over, its players go home: after half a minute, and not before their fights end.
void clearBattlefields(World& world);
/// If the player has applied to a guild of residents, they take him in. Other guilds decide for themselves.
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
/// Why the player can't use this item. Empty when he can.
std::string obstacleToUse(const Tables::Row& item, const Player& player);
inline constexpr const char* kNotInBag = "背包里已经没有这个了。";

// Names.cpp
/// What is wrong with a name for a player or a pet. Empty when it is a good one.
std::string faultOfName(const std::string& name);
/// The same for a letter, a line or a notice of 1 to `longest` characters.
std::string faultOfText(const std::string& text, int longest = std::numeric_limits<int>::max());
/// The same for a new guild, whose name mustn't be taken.
std::string faultOfGuildName(const std::string& name, const World& world);
inline constexpr const char* kNameIsTaken = "已经有人叫这个名字了。";

// Friends.cpp
inline constexpr const char* kNobodyLikeThat = "没有这位玩家。";

// Mail.cpp
/// Puts a letter into a player's mail box. False when it is full.
bool deliver(Letter letter, Player& receiver);
/// Sends a letter that needs no answer, unless the player has the same one and hasn't read it yet. Residents
/// get none.
void writeNews(const std::string& sender, const std::string& text, Player& receiver);
void welcome(Player& newcomer);  ///< Sends the first letter, with a gift.
/// Writes how many letters the player hasn't read, if there are any.
void announceMail(const Player& player, Reply& reply);

// What the others on a player's map see. They hear of it with their next reply.
void showArrival(const Party& party, World& world);
void showStep(const Player& player, World& world);
void showDeparture(const Party& party, World& world);
/// Dresses the figure in what the player wears at this place of the body. He sees it, too.
void showClothes(int32_t place, Player& player, World& world, Reply& reply);
/// Shows the pet that follows the player now. `before` followed him until now; 0: none did.
void showCompanion(const Player& player, int32_t before, World& world);

/// Answers any request. If no function does, the reply stays empty. Throws Malformed for a sender who has
/// never been in the game.
void answer(const Request& request, World& world, Reply& reply);

}  // namespace services
