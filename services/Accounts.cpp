/*
 * Keeps accounts and players in maps, finds and numbers them, and writes them with the commons as
 * one JSON text to a file. The constructor claims the file and reads it; from then on the maps
 * lead and the file follows. A save does nothing until `noteChange` has been called, so whoever
 * changes something has to call that too. Two locks are in play: the caller holds the world's
 * while the maps are used, and `m_writing`, taken second, keeps the writes in order.
 */
#include "services/Accounts.h"

#include <Poco/JSON/Parser.h>
#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <cstring>
#include <fstream>
#include <ranges>
#include <sstream>
#include <utility>

#include "services/Json.h"
#include "services/Log.h"
#include "services/Random.h"
#include "services/parts/AllParts.h"
#include "tools/pack/Source.h"

namespace fs = std::filesystem;

namespace services {

namespace {

constexpr int32_t kFirstPlayer = 10001;  // smaller numbers speak for the system in chats

/// All that the file holds.
struct Contents {
    std::map<int32_t, Account>& accounts;
    std::map<int32_t, Player>& players;
    Commons& commons;

    void fields(auto&& visit) {
        visit("accounts", accounts);
        visit("players", players);
        visit("commons", commons);
    }
};

/// In files from before they could hatch, eggs have other numbers.
void renumberEggs(Player& player) {
    // Egg 360005 becomes 70000005. The new numbers lie outside the old range, so it does no harm
    // that this runs at each start.
    constexpr int32_t kFirst = 360000, kLast = 360999, kFirstNow = 70'000'000;
    for (Item& item : player.items)
        if (item.id >= kFirst && item.id <= kLast) item.id += kFirstNow - kFirst;
}

/// Gives the pets numbers from `next` on, also where they stand. Those without one go by their place in the
/// list, from 1 on.
void renumberPets(Player& player, int32_t next) {
    // The old places are kept apart: otherwise a number just given could be taken for the old
    // number of a later pet. Say two pets have no numbers, the second one stands, and `next` is
    // 50: they become 50 and 51, and the 2 in the place turns into 51.
    const auto former = std::exchange(player.battlePets, {});
    for (size_t i = 0; i < player.pets.size(); i++) {
        Pet& pet = player.pets[i];
        const int32_t number = pet.id == 0 ? static_cast<int32_t>(i + 1) : pet.id;
        for (size_t place = 0; place < Player::kBattlePlaces; place++)
            if (former[place] == number) player.battlePets[place] = next;
        pet.id = next++;
    }
}

/// Waits until a file, or the names in a folder, are really on the disk.
bool flush(const fs::path& path) {
    const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    const bool isFlushed = file >= 0 && fsync(file) == 0;
    if (file >= 0) close(file);
    return isFlushed;
}

/// Returns whether it has worked.
bool tryToSave(const std::function<void()>& save) {
    try {
        save();
        return true;
    } catch (const std::exception& error) {
        log("the players can't be saved: %s", error.what());
        return false;
    }
}

}  // namespace

Claim::Claim(const fs::path& file) {
    if (file.empty()) return;
    // The lock is on a file of its own, as `write` puts a new file in the place of the old one,
    // and a `flock` would stay with the old one.
    m_lock = open((file.string() + ".lock").c_str(), O_CREAT | O_RDWR | O_CLOEXEC, S_IRUSR | S_IWUSR);
    if (m_lock >= 0 && flock(m_lock, LOCK_EX | LOCK_NB) == 0) return;
    // Read before `close`, which may set `errno` anew.
    const std::string reason = errno == EWOULDBLOCK ? "other servers have it" : std::strerror(errno);
    close(m_lock);
    throw std::runtime_error(file.string() + " can't be used: " + reason);
}

Claim::~Claim() {
    close(m_lock);
}

Accounts::Accounts(const fs::path& file) : m_file(file.empty() ? file : fs::absolute(file)), m_claim(m_file) {
    if (!fs::exists(m_file)) return;
    Contents contents{m_accounts, m_players, commons};
    try {
        fromJson(Poco::JSON::Parser().parse(pack::readFile(m_file)), contents);
    } catch (const Poco::Exception& error) {
        // As the constructor throws, the destructor doesn't run, and nothing is written over the
        // file that couldn't be read.
        throw std::runtime_error(m_file.string() + " holds no players: " + error.displayText());
    }
    for (Player& player : std::views::values(m_players)) renumberEggs(player);
}

Accounts::~Accounts() {
    saveAtOnce();
}

std::string Accounts::passwordOf(const std::string& name) {
    const Account* account = accountNamed(name);
    return account ? account->password : "";
}

Account* Accounts::logIn(const std::string& name, const PasswordCheck& check) {
    Account& account = reserve(name);
    const bool isOutdated = check.known != account.password;  // somebody else has just registered this name
    // Checks again, this time with the world locked, so the password can't change once more before
    // it is compared.
    if (isOutdated) return logIn(name, PasswordCheck(check.typed, account.password));
    if (!check.isRight) return nullptr;
    account.password = check.hash;
    account.session = randomId();
    return &account;
}

Account& Accounts::reserve(const std::string& name) {
    if (Account* known = accountNamed(name)) return *known;
    const int32_t id = m_accounts.empty() ? 1 : m_accounts.rbegin()->first + 1;
    return m_accounts[id] = {.id = id, .name = name};
}

Account* Accounts::find(const std::string& user, int32_t session) {
    // Without the test for 0, an account that hasn't logged in since the start would match a
    // request that gives 0 as its session.
    for (auto& [id, account] : m_accounts)
        if (userId(id) == user && session != 0 && account.session == session) return &account;
    return nullptr;
}

std::vector<Player*> Accounts::everybody() {
    std::vector<Player*> players;
    for (auto& [id, player] : m_players) players.push_back(&player);
    return players;
}

std::vector<Player*> Accounts::playersOf(const Account& account) {
    return playersWho([&](const Player& player) { return player.account == account.id; });
}

std::vector<Player*> Accounts::playersWho(const std::function<bool(const Player&)>& areMeant) {
    std::vector<Player*> players;
    for (auto& [id, player] : m_players)
        if (areMeant(player)) players.push_back(&player);
    return players;
}

Player* Accounts::player(int32_t id) {
    const auto found = m_players.find(id);
    return found == m_players.end() ? nullptr : &found->second;
}

Player* Accounts::playerNamed(const std::string& name) {
    const auto found =
        std::ranges::find(m_players, name, [](const auto& entry) { return entry.second.name; });
    return found == m_players.end() ? nullptr : &found->second;
}

Player& Accounts::add(Player player) {
    if (player.id == 0) player.id = newPlayerId();
    renumberPets(player, newPetId(isResident(player)));
    const int32_t first = player.pets.empty() ? 0 : player.pets.front().id;
    int32_t& companion = player.battlePets[Player::kMainPet];
    // Without pets, `first` is 0, which the empty main place already holds, so nothing is set. A
    // first pet that stands in another place stays there, and isn't put in two.
    if (companion == 0 && std::ranges::count(player.battlePets, first) == 0) companion = first;
    return m_players[player.id] = std::move(player);
}

Account* Accounts::accountNamed(const std::string& name) {
    const auto found =
        std::ranges::find(m_accounts, name, [](const auto& entry) { return entry.second.name; });
    return found == m_accounts.end() ? nullptr : &found->second;
}

int32_t Accounts::newPlayerId() {
    const auto next = m_players.lower_bound(kFirstResident);
    const int32_t highest = next == m_players.begin() ? 0 : std::prev(next)->first;
    // The last number given is remembered in the file, so that of a removed player isn't given
    // again: with 10003 as the highest and 10005 as the last, the next is 10006. Residents don't
    // count, as the search stops before them.
    commons.lastPlayer = std::max({kFirstPlayer - 1, highest, commons.lastPlayer}) + 1;
    return commons.lastPlayer;
}

int32_t Accounts::newPetId(bool isResidents) const {
    constexpr int32_t kBeforeResidents = 1'000'000'000;
    int32_t last = isResidents ? kBeforeResidents : 0;
    for (const auto& [id, player] : m_players)
        if (isResident(player) == isResidents)
            for (const Pet& pet : player.pets) last = std::max(last, pet.id);
    return last + 1;
}

int32_t Accounts::lastRank() const {
    int32_t last = 0;
    for (const auto& [id, player] : m_players) last = std::max(last, player.rank);
    return last;
}

void Accounts::remove(const Player& player) {
    // Comes first, as `player` may be the very entry that is erased below.
    for (auto& [id, each] : m_players) std::erase(each.friends, player.id);
    m_players.erase(player.id);
}

void Accounts::clear() {
    m_accounts.clear();
    m_players.clear();
    commons = {};
}

void Accounts::saveDeals() {
    if (std::ranges::any_of(std::views::values(m_players), &Player::hasDealt)) saveAtOnce();
}

void Accounts::saveRest(std::unique_lock<std::mutex>& world) {
    if (m_file.empty() || !m_hasChanged) return;
    const bool isSaved = tryToSave([&] {
        const std::string all = contents();
        // Cleared while the world is still locked: a change that comes during the write sets it
        // again, and isn't lost.
        m_hasChanged = false;
        // Locked before others get the world: what they write is newer, and has to come later.
        const std::lock_guard writing(m_writing);
        world.unlock();
        write(all);
    });
    // `contents` can throw before the world is unlocked, and locking it twice would throw too. By
    // now `m_writing` is free again: waiting for the world while holding it would block for good
    // against a `saveAtOnce` that has the world.
    if (!world.owns_lock()) world.lock();
    if (!isSaved) m_hasChanged = true;
}

void Accounts::saveAtOnce() {
    if (m_file.empty() || !m_hasChanged) return;
    const bool isSaved = tryToSave([&] {
        const std::lock_guard writing(m_writing);
        write(contents());
    });
    // After a failure the marks stay, so the next `saveDeals` tries again.
    if (!isSaved) return;
    m_hasChanged = false;
    for (Player& player : std::views::values(m_players)) player.hasDealt = false;
}

std::string Accounts::contents() {
    Contents contents{m_accounts, m_players, commons};
    std::ostringstream json;
    json.exceptions(std::ios::badbit);  // or the text ends early when memory runs out
    writeJson(contents, json);
    return std::move(json).str();
}

void Accounts::write(const std::string& contents) const {
    // In the same folder, so that `rename` can replace the old file in one step: a crash leaves
    // either the old text or the new one, not half of it.
    const fs::path fresh = m_file.string() + ".new";
    std::ofstream json(fresh);
    fs::permissions(fresh, fs::perms::owner_read | fs::perms::owner_write);  // before passwords stand in it
    json << contents;
    json.close();
    // Unless it is flushed, a power cut can leave an empty file under the old name.
    if (!json || !flush(fresh)) throw std::runtime_error(fresh.string() + ": can't be written");
    fs::rename(fresh, m_file);
    flush(m_file.parent_path());  // it has the new name
}

}  // namespace services
