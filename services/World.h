#pragma once

#include <filesystem>
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "services/Accounts.h"
#include "services/Clock.h"
#include "services/Constants.h"
#include "services/Offers.h"
#include "services/Pace.h"
#include "services/Request.h"
#include "services/Residents.h"
#include "services/Tables.h"
#include "services/Territories.h"
#include "services/Ways.h"
#include "tools/pack/ByteWriter.h"
#include "tools/pack/Map.h"
#include "tools/pack/Missions.h"
#include "tools/pack/Monsters.h"
#include "tools/pack/Npcs.h"
#include "tools/pack/Shops.h"

namespace services {

using pack::ByteWriter;
using Party = std::vector<Player*>;  ///< Players who go together.

class Reply;

/// A control that goes with the next reply, whatever is asked.
struct Push {
    ByteWriter control;
    /// In ms, counted from the next reply: a line may have to wait until the screen shows the end of a fight.
    int64_t delay = 0;
    int64_t due = 0;  ///< When the delay is over, in ms since 1970; 0 until that reply.
};

/// Something that a player has been asked and may still say yes to. Clients never send a no.
struct Question {
    enum Kind {
        // Clients have one control for these three, and it gives them their numbers.
        Duel = 1,
        Invitation = 2,
        Application = 3,
        // These come with the news about missions.
        MissionToAccept,
        MissionToHandIn
    };

    Kind kind;
    int32_t about;  ///< The player who asks, or the mission.
    int64_t time;   ///< In ms since 1970.
};

/// A character that is in the game.
struct Session {
    int32_t id = 0;
    bool isOver = false;
    int connection = 0;     ///< The one through which the last request came; 0 when it has ended.
    int64_t goneSince = 0;  ///< In ms since 1970: when the last connection ended.

    std::vector<Push> pushes = {};
    int32_t lastLetterKnown = -1;  ///< The latest letter when the client last heard how many there are.
    std::vector<Question> questions = {};
    /// By follower: the run through a dungeon that he wants to leave. The player, his leader, has read of it.
    std::map<int32_t, int32_t> waiting = {};

    int64_t restsSince = 0;  ///< In ms since 1970: hit points that come back are counted up to this time.
    int64_t waitsSince = 0;  ///< In ms since 1970: the wait for a gift is counted up to this time.

    // A client that has missed an answer asks again, with the same number. It must not happen twice.
    int32_t lastNumber = -1;  ///< Of its requests: each has a higher one than those before it.
    std::string lastReply = {};
    /// The login that has begun this session, for the same reason: the account's session, and the number.
    std::pair<int32_t, int32_t> login = {};

    Pace pace = {};  ///< Of the client's requests.
};

/// All that the servers know. Requests read and change it one at a time.
struct World {
    /// Throws when a source or the file of the players can't be read.
    World(const std::filesystem::path& sources, const std::filesystem::path& packed,
          const std::filesystem::path& playersFile);

    const pack::Map* map(int32_t id) const;                             ///< Null when there is none.
    const pack::Map& firstMap() const { return maps.begin()->second; }  ///< Where everybody begins.
    /// Puts a player on this cell, or on the map's entry when the cell isn't free.
    void place(Player& player, const pack::Map& map, pack::Cell cell) const;

    int32_t enter(const Player& player);  ///< Returns the session's id; an older one of this player ends.
    void forget(const Player& player);
    void forgetEverybody();
    Session* session(const Request& request);  ///< Null when the sender isn't who it says.

    /// Somebody who is in the game.
    struct Present {
        Player* player;
        Session* session;
    };
    std::vector<Present> othersOnMap(const Player& player);     ///< In a dungeon: only his own party.
    std::vector<Present> connectedOnMap(const Player& player);  ///< Of these, the ones who can be seen.
    Present neighbour(const Player& player, int32_t id);        ///< One of these; nulls for anybody else.
    Present playerInTheGame(int32_t id);                        ///< Nulls when he isn't in the game.
    std::vector<Present> connected();
    bool isConnected(const Player& player);
    bool isOnline(const Player& player);  ///< As other players see it: residents always are.
    std::vector<Present> connectedThrough(int connection);
    std::vector<Present> goneBefore(int64_t time);  ///< Those who lost their connection before then.
    /// Sends news to the player: with the reply that is being written if it is his, otherwise with his next.
    void tell(const Player& player, Reply& news);
    /// The same, but it replaces news of the same kinds that still waits for him.
    void tellNewest(const Player& player, Reply& news);
    /// Shows the player a line for a moment, about something that somebody else has done. It shows nothing to
    /// the player whose request is being answered: he reads the answer.
    void letKnow(const Player& player, const std::string& words);
    /// Tells everybody else on the player's map, except for this party.
    void tellOthersOnMap(const Player& player, const ByteWriter& control, const Party& party = {});
    void tellAll(const ByteWriter& control);  ///< Everybody in the game.
    void tellMembers(int32_t guild, const ByteWriter& control);
    /// Drops the control when the player has long stopped asking. The four functions above do the same.
    void tellUnlessAbsent(const Present& player, const ByteWriter& control);

    std::string regionUrl;    ///< Where players log in.
    std::string gameAddress;  ///< Where they play: HOST:PORT.
    bool obeysCheats = false;
    int connection = 0;  ///< The connection whose request is being answered; 0 for HTTP.
    struct {
        int32_t player = 0;
        Reply* reply = nullptr;
    } asker;  ///< The player whose request is being answered, and the reply to it. Nobody before the login.
    std::map<int32_t, pack::Map> maps;
    std::map<int32_t, pack::Mission> missions;
    std::map<int, pack::Monster> monsters;
    std::map<int, pack::MonsterGroup> groups;
    pack::Npcs npcs;
    std::map<int, pack::Shop> shops;
    Offers offers;
    std::vector<TradeOffer> tradeOffers;
    Residents residents;
    std::vector<Territory> territories;
    Constants constants;
    Ways ways;
    Tables tables;
    Accounts accounts;

private:
    /// Also notes that the file of the players is out of date: all news comes from a change.
    void tell(const Present& player, const ByteWriter& control);
    std::vector<Present> present(const std::function<bool(const Player&, const Session&)>& isMeant);

    std::map<int32_t, Session> m_sessions;  // by player
};

}  // namespace services
