#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVLoginInfo;
class TAVPlayer;
class TAVRegion;
class TAVServerInfo;

/// What the servers say between the account's login and the entry into the world, and what the player has
/// chosen of it. On the main thread.
///
/// In the order of the way in: the region list arrives, a region is chosen, its login server answers with the
/// account's session, its servers and its characters, and one of these is chosen, made or deleted.
///
/// Lookups that find nothing answer null, "" or 0.
class CLoginContext {
public:
    static CLoginContext* instance();

    // Regions
    void setRegionList(const std::vector<engine::Ref<TAVRegion>>& list);  ///< And none of them is chosen.
    const std::vector<engine::Ref<TAVRegion>>& getRegionList() const { return regions; }
    bool isHasRegionList() const { return !regions.empty(); }
    /// Sends the requests before the game to that region from now on. Null for an unknown code: then none is
    /// chosen.
    TAVRegion* setSelectedRegionWithCode(const std::string& code);
    TAVRegion* getSelectedRegion() const { return selectedRegion; }
    std::string getSelectedRegionName() const;
    std::string getSelectedRegionCode() const;
    TAVRegion* getDefaultRegion() const;  ///< The first that is open.
    void clear();                         ///< Of the regions alone.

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
    int32_t getPlayerLevel() const;                            ///< Of the chosen one.
    void setDeletePlayer(int32_t id) { deletePlayerID = id; }  ///< Before the server is asked to delete it.
    void deleteSelectedPlayer();                               ///< When it has.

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
