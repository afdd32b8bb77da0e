#pragma once

#include <chrono>
#include <filesystem>
#include <functional>
#include <map>
#include <vector>

#include "services/Commons.h"
#include "services/Player.h"

namespace services {

struct Account {
    int32_t id = 0;
    std::string name = {};
    std::string password = {};  ///< Its hash; empty until the first login.
    int32_t session = 0;        ///< Of the last login, until the servers stop.

    void fields(auto&& visit) {
        visit("id", id);
        visit("name", name);
        visit("password", password);
    }
};

/// A file that this program alone may write, for as long as this lives.
class Claim {
public:
    explicit Claim(const std::filesystem::path& file);  ///< Throws when another program has it. Empty: none.
    ~Claim();
    Claim(const Claim&) = delete;
    Claim& operator=(const Claim&) = delete;

private:
    int m_lock = -1;
};

/// Who has registered, and their characters. They are kept in memory, and in a file when there is one.
class Accounts {
public:
    /// Reads the file, if it is there already. Throws when it can't be used: it would be lost otherwise.
    explicit Accounts(const std::filesystem::path& file);
    ~Accounts();

    /// The first login with a name registers it. Null when the password is a different one.
    Account* logIn(const std::string& name, const std::string& password);
    /// The account of this name, for a character that is there before its owner. The first login gives a new
    /// one its password.
    Account& reserve(const std::string& name);
    /// Null unless that is the account's last login.
    Account* find(const std::string& userId, int32_t session);

    std::vector<Player*> everybody();
    std::vector<Player*> playersOf(const Account& account);
    std::vector<Player*> playersWho(const std::function<bool(const Player&)>& areMeant);
    Player* player(int32_t id);  ///< Null when there is none.
    Player* playerNamed(const std::string& name);
    /// Gives new numbers to the pets, and one to the player, unless it has one. The first pet comes along,
    /// unless another one does.
    Player& add(Player player);
    /// Residents' pets have numbers of their own, far behind those that players catch.
    int32_t newPetId(bool isResidents = false) const;
    int32_t lastRank() const;  ///< On the ladder; 0 while it is empty.
    void remove(const Player& player);
    void clear();

    void noteChange() { m_hasChanged = true; }  ///< Players aren't what the file says any more.
    /// Writes the file when there is something new: at once when money or things have come or gone, so that
    /// no client hears of what a crash would undo. Otherwise once a second at most: a later call writes what
    /// is left, and so does the end of this object. A failure is logged.
    void save();
    void saveAtOnce();

    Commons commons;  ///< It changes as the players do, and goes with them.

private:
    int32_t newPlayerId();
    void write() const;

    const std::filesystem::path m_file;  // empty: none
    const Claim m_claim;                 // others would overwrite these players with theirs
    std::map<int32_t, Account> m_accounts;
    std::map<int32_t, Player> m_players;
    bool m_hasChanged = false;                        // since the file was written
    std::chrono::steady_clock::time_point m_savedAt;  // or tried to
};

}  // namespace services
