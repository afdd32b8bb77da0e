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
using Party = std::vector<Player*>;  ///< Who goes together.

class Reply;

/// A control that goes with the next reply, whatever is asked.
struct Push {
    ByteWriter control;
    /// In ms, from when the player hears of what came before: what shows on the screen may have to wait for
    /// what is there.
    int64_t delay = 0;
    int64_t due = 0;  ///< In ms since 1970; 0 until he has heard.
};

/// What another player has asked this one. Nobody says no.
struct Question {
    enum Kind {
        // Clients ask these with a question of their own, which numbers them so.
        Duel = 1,
        Invitation = 2,
        Application = 3,
        // These come with the news about missions.
        MissionToAccept,
        MissionToHandIn
    };

    Kind kind;
    int32_t about;  ///< Who asks, or the mission.
    int64_t time;   ///< In ms since 1970.
};

/// A character that is in the game.
struct Session {
    int32_t id = 0;
    bool isOver = false;
    int connection = 0;     ///< Where the last request came from; 0 when that has ended.
    int64_t goneSince = 0;  ///< In ms since 1970: when the last connection ended.

    std::vector<Push> pushes = {};
    int32_t lastLetterKnown = -1;  ///< The player's latest, when the client last heard how many wait.
    std::vector<Question> questions = {};
    /// Followers who want to leave a run through a dungeon, and which: the player has heard of them.
    std::map<int32_t, int32_t> waiting = {};

    int64_t restsSince = 0;  ///< In ms since 1970: hit points come back with the time.
    int64_t waitsSince = 0;  ///< In ms since 1970: until then the wait for a gift is counted.

    // A client that has missed an answer asks again, with the same number. It must not happen twice.
    int32_t lastNumber = -1;  ///< Of its requests: each has a higher one than those before it.
    std::string lastReply = {};
    std::pair<int32_t, int32_t> login = {};  ///< What has begun it: the account's session, and the number.

    Pace pace = {};
};

/// All that the servers know. Requests read and change it one at a time.
struct World {
    /// Throws when a source can't be read, or the file of the players.
    World(const std::filesystem::path& sources, const std::filesystem::path& packed,
          const std::filesystem::path& playersFile);

    const pack::Map* map(int32_t id) const;                             ///< Null when there is none.
    const pack::Map& firstMap() const { return maps.begin()->second; }  ///< Where everybody begins.
    /// Puts a player on a free cell: this one, or else where everybody arrives.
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
    std::vector<Present> othersOnMap(const Player& player);     ///< In a dungeon, of the same party.
    std::vector<Present> connectedOnMap(const Player& player);  ///< The others who can be seen there.
    Present neighbour(const Player& player, int32_t id);        ///< Of them; nulls for anybody else.
    Present playerInTheGame(int32_t id);                        ///< Nulls for anybody else.
    std::vector<Present> connected();
    bool isConnected(const Player& player);
    bool isOnline(const Player& player);  ///< As the others see it: those who live here always are.
    std::vector<Present> connectedThrough(int connection);
    std::vector<Present> goneBefore(int64_t time);  ///< Who has had no connection since then.
    /// With the next reply to the player, which is this one when it has asked.
    void tell(const Player& player, Reply& news);
    /// The same, in place of news of these kinds that he hasn't heard yet.
    void tellNewest(const Player& player, Reply& news);
    /// What somebody else has done about this player, in a line that shows for a moment. Who has asked for it
    /// himself reads the answer instead.
    void letKnow(const Player& player, const std::string& words);
    /// All but those of the party.
    void tellOthersOnMap(const Player& player, const ByteWriter& control, const Party& party = {});
    void tellAll(const ByteWriter& control);  ///< Who is in the game.
    void tellMembers(int32_t guild, const ByteWriter& control);
    /// Drops what comes to somebody who has long stopped asking, as those above do, from `letKnow` on.
    void tellUnlessAbsent(const Present& player, const ByteWriter& control);

    std::string regionUrl;    ///< Where players log in.
    std::string gameAddress;  ///< Where they play: HOST:PORT.
    bool obeysCheats = false;
    int connection = 0;  ///< The one whose request is being answered; 0 for HTTP.
    struct {
        int32_t player = 0;
        Reply* reply = nullptr;
    } asker;  ///< Who is in the game and gets an answer now.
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
    /// Whatever anybody hears of is a change for the file of the players, too.
    void tell(const Present& player, const ByteWriter& control);
    std::vector<Present> present(const std::function<bool(const Player&, const Session&)>& isMeant);

    std::map<int32_t, Session> m_sessions;  // by player
};

}  // namespace services
