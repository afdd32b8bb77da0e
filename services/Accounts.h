#pragma once

#include <filesystem>
#include <functional>
#include <map>
#include <mutex>
#include <vector>

#include "services/Commons.h"
#include "services/PasswordCheck.h"
#include "services/Player.h"

namespace services {

struct Account {
    int32_t id = 0;
    std::string name = {};
    std::string password = {};  ///< Its hash. Empty until the first login.
    int32_t session = 0;        ///< The number of the last login. 0 after a start of the servers.

    void fields(auto&& visit) {
        visit("id", id);
        visit("name", name);
        visit("password", password);
    }
};

/// Keeps other servers from using a file, for as long as this lives.
class Claim {
public:
    /// Throws when other servers use the file. Does nothing when the path is empty.
    explicit Claim(const std::filesystem::path& file);
    ~Claim();
    Claim(const Claim&) = delete;
    Claim& operator=(const Claim&) = delete;

private:
    int m_lock = -1;
};

/// All accounts and their characters, in memory and in a file. It belongs to `World`: whoever uses it has
/// locked the world, as `Game` does for each request.
class Accounts {
public:
    /// Reads the file if it exists. Throws when that fails, as the next write would destroy the file. With an
    /// empty path, nothing is saved.
    explicit Accounts(const std::filesystem::path& file);
    ~Accounts();

    /// The hash of an account's password. Empty when nobody has logged in with this name yet.
    std::string passwordOf(const std::string& name);
    /// Null when the password is wrong. The first login with a name registers it, with any password.
    ///
    /// A check takes milliseconds. So `Game` looks up `passwordOf` the name, unlocks the world, makes the
    /// check, and locks the world again to log in.
    Account* logIn(const std::string& name, const PasswordCheck& check);
    /// The account with this name. A new one has no password: the first login sets it.
    Account& reserve(const std::string& name);
    /// Null unless `session` is the number of the account's last login.
    Account* find(const std::string& userId, int32_t session);

    std::vector<Player*> everybody();
    std::vector<Player*> playersOf(const Account& account);
    std::vector<Player*> playersWho(const std::function<bool(const Player&)>& areMeant);
    Player* player(int32_t id);  ///< Null when there is none.
    Player* playerNamed(const std::string& name);
    /// Gives new numbers to the pets, and to a player whose number is 0. If no pet follows the player, the
    /// first one does from now on.
    Player& add(Player player);
    /// The next free number for a pet. Pets of residents have much higher numbers than those of players.
    int32_t newPetId(bool isResidents = false) const;
    int32_t lastRank() const;  ///< The last place of the ladder that is taken; 0: none.
    void remove(const Player& player);
    void clear();

    /// Tells that something has changed that the file holds. Until then, there is nothing to save.
    void noteChange() { m_hasChanged = true; }
    /// Saves the changes if a player has got or lost money or things (`Player::hasDealt`). `Game` calls this
    /// after each request, before it sends the reply, and the world stays locked meanwhile: no client may
    /// hear of something that a crash would undo.
    void saveDeals();
    /// Saves what `saveDeals` has left. `Game` calls this once in a while, with the lock of the world. Others
    /// can have the world while the file is written.
    void saveRest(std::unique_lock<std::mutex>& world);
    /// Saves all changes. So does the destructor. These functions log a failure, and the next call tries
    /// again.
    void saveAtOnce();

    Commons commons;  ///< In the same file.

private:
    Account* accountNamed(const std::string& name);  ///< Null when there is none.
    int32_t newPlayerId();
    std::string contents();  ///< All that the file holds.
    void write(const std::string& contents) const;

    const std::filesystem::path m_file;
    const Claim m_claim;  // two programs would overwrite each other's players
    std::map<int32_t, Account> m_accounts;
    std::map<int32_t, Player> m_players;
    bool m_hasChanged = false;  // since the file was written
    std::mutex m_writing;       // whoever locks the world, too, does that first
};

}  // namespace services
