/*
 * Loads the game's data, keeps the sessions of the players in the game and brings news to them.
 * Lookups mostly filter the sessions through present and return pairs of pointers to a player and
 * his session. News ends in the private tell, which adds it to the reply being written if the
 * player is the asker, and otherwise queues it in his session. So asker and connection have to be
 * set for the current request before these functions are used.
 */
#include "services/World.h"

#include <algorithm>

#include "services/Random.h"
#include "services/Records.h"
#include "services/Reply.h"
#include "tools/pack/Source.h"

namespace fs = std::filesystem;

namespace services {

namespace {

std::map<int32_t, pack::Map> readMaps(const fs::path& sources) {
    std::map<int32_t, pack::Map> maps;
    pack::References references;
    const pack::Things things = pack::readThings(sources / "things.txt");
    for (const fs::path& file : pack::sourcesIn(sources / "maps", ".txt")) {
        pack::Map map = pack::readMap(file, things, references);
        // emplace doesn't overwrite: of two maps with the same id, the first one read stays.
        maps.emplace(map.id, std::move(map));
    }
    // firstMap dereferences the beginning of this container, so it must never be empty.
    if (maps.empty()) throw std::runtime_error(sources.string() + " has no maps");
    return maps;
}

std::map<int32_t, pack::Mission> readMissions(const fs::path& sources) {
    std::map<int32_t, pack::Mission> missions;
    pack::References references;
    for (pack::Mission& mission : pack::readMissions(sources / "missions", references))
        missions.emplace(mission.id, std::move(mission));
    return missions;
}

pack::Npcs readNpcs(const fs::path& sources) {
    // Both locals are dropped on return; only the NPCs are kept.
    pack::References references;
    pack::Resources packed;
    return pack::addNpcs(sources / "npcs", references, packed);
}

template <class Thing>
Thing readAll(Thing read(const fs::path&, pack::References&), const fs::path& file) {
    pack::References references;
    return read(file, references);
}

}  // namespace

// Members are initialised in the order in which the header declares them, not in the order of this
// list. ways reads npcs and maps, so it has to stay declared after both.
World::World(const fs::path& sources, const fs::path& packed, const fs::path& playersFile)
    : maps(readMaps(sources)),
      missions(readMissions(sources)),
      monsters(readAll(pack::readMonsters, sources / "monsters.txt")),
      groups(readAll(pack::readGroups, sources / "groups.txt")),
      npcs(readNpcs(sources)),
      shops(readAll(pack::readShops, sources / "shops.txt")),
      offers(readOffers(sources / "offers.txt")),
      tradeOffers(readTradeOffers(sources / "trade.txt")),
      residents(readResidents(sources / "residents.txt")),
      territories(readTerritories(sources / "territories.txt")),
      constants(sources / "game.cfg"),
      ways(npcs, maps),
      tables(packed / "res/table.db"),
      accounts(playersFile) {}

const pack::Map* World::map(int32_t id) const {
    const auto found = maps.find(id);
    return found == maps.end() ? nullptr : &found->second;
}

void World::place(Player& player, const pack::Map& map, pack::Cell cell) const {
    const pack::Cell free = map.isFree(cell) ? cell : map.entry;
    player.map = map.id;
    player.x = free.x;
    player.y = free.y;
}

int32_t World::enter(const Player& player) {
    const int32_t id = randomId();
    Session& session = m_sessions[player.id];
    // Everything but the pace starts afresh: pushes, questions and the last reply of an older
    // session are lost. The pace is read before the assignment replaces it, so entering again
    // doesn't reset it.
    session = {.id = id, .connection = connection, .waitsSince = now(), .pace = session.pace};
    return id;
}

void World::forget(const Player& player) {
    // Pointers to this session, such as those in a Present, dangle from here on.
    m_sessions.erase(player.id);
}

void World::forgetEverybody() {
    m_sessions.clear();
    accounts.clear();
}

Session* World::session(const Request& request) {
    const auto found = m_sessions.find(request.player);
    // Once enter has given out a new id, requests with the old one get null. A session that is
    // over is still found, so callers have to look at isOver themselves.
    return found != m_sessions.end() && found->second.id == request.session ? &found->second : nullptr;
}

std::vector<World::Present> World::othersOnMap(const Player& player) {
    return present([&](const Player& other, const Session& session) {
        return other.id != player.id && mapIdOnWire(other) == mapIdOnWire(player) && !session.isOver;
    });
}

std::vector<World::Present> World::connectedOnMap(const Player& player) {
    std::vector<Present> others = othersOnMap(player);
    std::erase_if(others, [](const Present& other) { return other.session->connection == 0; });
    return others;
}

World::Present World::neighbour(const Player& player, int32_t id) {
    for (const Present& other : connectedOnMap(player))
        if (other.player->id == id) return other;
    return {};
}

World::Present World::playerInTheGame(int32_t id) {
    const auto found = m_sessions.find(id);
    if (found == m_sessions.end() || found->second.isOver) return {};
    return {accounts.player(id), &found->second};
}

std::vector<World::Present> World::connected() {
    return present([](const Player&, const Session& session) { return session.connection != 0; });
}

bool World::isConnected(const Player& player) {
    const Session* session = playerInTheGame(player.id).session;
    return session && session->connection != 0;
}

bool World::isOnline(const Player& player) {
    return isResident(player) || isConnected(player);
}

std::vector<World::Present> World::connectedThrough(int connection) {
    return present([&](const Player&, const Session& session) { return session.connection == connection; });
}

std::vector<World::Present> World::goneBefore(int64_t time) {
    return present([&](const Player&, const Session& session) {
        // goneSince counts only while there is no connection; after a reconnect it may still hold
        // an old time.
        return !session.isOver && session.connection == 0 && session.goneSince < time;
    });
}

void World::tell(const Player& player, Reply& news) {
    const Present listener = playerInTheGame(player.id);
    // Returns before the controls are taken, so news keeps them when nobody is there to listen.
    if (!listener.session) return;
    for (const ByteWriter& control : news.takeControls()) tell(listener, control);
}

void World::tellNewest(const Player& player, Reply& news) {
    const auto isReplaced = [&](const Push& push) { return news.holdsOneLike(push.control); };
    const Present listener = playerInTheGame(player.id);
    const bool isListening = player.id == asker.player;  // this reply already has the news that waited
    // Has to come before tell: afterwards the new controls would wait among the pushes and match
    // as well.
    if (listener.session && !isListening) std::erase_if(listener.session->pushes, isReplaced);
    tell(player, news);
}

void World::letKnow(const Player& player, const std::string& words) {
    const Present listener = playerInTheGame(player.id);
    if (!listener.session || player.id == asker.player) return;
    Reply news;
    news.addMessage(words);
    // Only the first control is passed on, so addMessage has to leave at least one.
    tellUnlessAbsent(listener, news.controls().front());
}

void World::tellOthersOnMap(const Player& player, const ByteWriter& control, const Party& party) {
    // Compares addresses, so a party must hold the accounts' own players and not copies. Players
    // without a connection are told too: the control waits for their next request.
    for (const Present& other : othersOnMap(player))
        if (std::ranges::find(party, other.player) == party.end()) tellUnlessAbsent(other, control);
}

void World::tellAll(const ByteWriter& control) {
    for (const Present& player :
         present([](const Player&, const Session& session) { return !session.isOver; }))
        tellUnlessAbsent(player, control);
}

void World::tellMembers(int32_t guild, const ByteWriter& control) {
    const auto isMember = [guild](const Player& player, const Session& session) {
        return player.guild == guild && !session.isOver;
    };
    for (const Present& member : present(isMember)) tellUnlessAbsent(member, control);
}

void World::tellUnlessAbsent(const Present& player, const ByteWriter& control) {
    constexpr size_t kMostPushes = 1000;  // enough for a player who has stopped asking
    // With 1000 pushes waiting, the next control is dropped and the older ones stay. News that
    // comes as a Reply through tell or tellNewest skips this limit.
    if (player.session->pushes.size() < kMostPushes) tell(player, control);
}

void World::tell(const Present& player, const ByteWriter& control) {
    accounts.noteChange();
    // Whoever sets asker.player must set asker.reply too, since it is used without a check. Before
    // the login the player is 0, and news is queued.
    if (player.player->id == asker.player)
        asker.reply->add(control);
    else
        player.session->pushes.push_back({control});
}

std::vector<World::Present> World::present(
    const std::function<bool(const Player&, const Session&)>& isMeant) {
    std::vector<Present> found;
    // The references matter: the pointers collected here lead into the map itself. Its nodes don't
    // move when others are added or erased, so a pointer holds until its own session is erased.
    // isMeant must not add or remove sessions while this loop runs.
    for (auto& [id, session] : m_sessions) {
        Player* player = accounts.player(id);
        // A session whose player the accounts don't find is passed over.
        if (player && isMeant(*player, session)) found.push_back({player, &session});
    }
    return found;
}

}  // namespace services
