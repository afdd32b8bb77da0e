#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVLoginInfo;
class TAVPlayer;
class TAVRegion;
class TAVServerInfo;

/// What the servers send between the account's login and the entry into the world, and what the player has
/// chosen from it. On the main thread.
///
/// A login has these steps. The region list arrives, and the player chooses a region. The login server of
/// that region answers with the account's session, the game servers and the account's characters. The player
/// chooses a character, makes a new one or deletes one.
///
/// Lookups that find nothing answer null, "" or 0.
class CLoginContext {
public:
    static CLoginContext* instance();

    // Regions
    void setRegionList(const std::vector<engine::Ref<TAVRegion>>& list);  ///< Afterwards no region is chosen.
    const std::vector<engine::Ref<TAVRegion>>& getRegionList() const { return regions; }
    bool isHasRegionList() const { return !regions.empty(); }
    /// Chooses the region. HTTP requests go to it from now on. An unknown code gives null, and no region is
    /// chosen.
    TAVRegion* setSelectedRegionWithCode(const std::string& code);
    TAVRegion* getSelectedRegion() const { return selectedRegion; }
    std::string getSelectedRegionName() const;
    std::string getSelectedRegionCode() const;
    TAVRegion* getDefaultRegion() const;  ///< The first that is open.
    void clear();                         ///< Forgets only the regions.

    // The account's session
    void setLoginInfo(TAVLoginInfo* info);  ///< Null changes nothing.
    TAVLoginInfo* getLoginInfo() const { return loginInfo; }
    int32_t getLoginSessionID() const;  ///< -1 before a login.
    std::string getLoginUID() const;
    std::string getLoginZone() const;

    // Servers
    void setServerList(const std::vector<engine::Ref<TAVServerInfo>>& list);
    TAVServerInfo* getDefaultServer() const;

    // Characters
    void setPlayerList(const std::vector<engine::Ref<TAVPlayer>>& list);
    const std::vector<engine::Ref<TAVPlayer>>& getPlayerList() const { return players; }
    void addNewPlayer(TAVPlayer* player);
    TAVPlayer* getPlayerAtIndex(int index) const;
    TAVPlayer* getPlayerWithID(int32_t id) const;
    void setSelectedPlayer(int32_t id) { selectedPlayerID = id; }
    int32_t getSelectedPlayerID() const { return selectedPlayerID; }
    std::string getSelectedPlayerName() const;
    int32_t getPlayerLevel() const;  ///< Of the chosen character.
    /// Remembers which one the server shall delete.
    void setDeletePlayer(int32_t id) { deletePlayerID = id; }
    void deleteSelectedPlayer();  ///< Takes that one off the list.

    // For the log and developers
    std::string infoLoginDetail() const;
    std::string getRegionListString() const;
    std::string getServerListString() const;
    std::string getPlayerListString() const;
    std::string getLoginInfoString() const;
    std::string toString() const;

private:
    std::vector<engine::Ref<TAVRegion>> regions;
    engine::Ref<TAVRegion> selectedRegion;
    engine::Ref<TAVLoginInfo> loginInfo;
    std::vector<engine::Ref<TAVServerInfo>> servers;
    std::vector<engine::Ref<TAVPlayer>> players;
    int32_t deletePlayerID = 0;
    int32_t selectedPlayerID = 0;
};
