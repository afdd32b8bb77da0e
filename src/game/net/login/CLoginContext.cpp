/*
 * Keeps the lists and choices of a login in memory and looks records up in them. Choosing a region
 * also points the network's HTTP requests at it, which has to happen before that region's login
 * server can be asked. The chosen region is held as a reference, but the chosen character and the
 * one to delete are only ids, looked up in the current list at each use. Replacing a list
 * therefore can't leave an old character chosen by pointer.
 */
#include "game/net/login/CLoginContext.h"

#include <algorithm>

#include "game/data/login/TAVLoginInfo.h"
#include "game/data/login/TAVRegion.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/TAVNetwork.h"

using engine::Ref;

namespace {

/// The first record of the list whose field has this value, or null.
template <class T, class Owner, class Value>
T* findBy(const std::vector<Ref<T>>& list, Value Owner::*field, const Value& value) {
    // `Owner` is deduced apart from `T`, because a field inherited from a base class belongs to
    // that base.
    const auto found = std::ranges::find(list, value, [&](const Ref<T>& each) { return (*each).*field; });
    return found == list.end() ? nullptr : found->get();
}

template <class T>
std::string describe(const char* title, const std::vector<Ref<T>>& list) {
    // The brackets build a `std::string` first, since two plain C strings can't be added. Two
    // regions give "Region count=2".
    std::string text = title + (" count=" + std::to_string(list.size())) + "\n";
    for (const Ref<T>& each : list) text += each->toString() + "\n";
    return text;
}

}  // namespace

CLoginContext* CLoginContext::instance() {
    static CLoginContext context;
    return &context;
}

// Regions

void CLoginContext::setRegionList(const std::vector<Ref<TAVRegion>>& list) {
    regions = list;
    // The old choice may not be in the new list, so the player has to choose again.
    selectedRegion = nullptr;
}

TAVRegion* CLoginContext::setSelectedRegionWithCode(const std::string& code) {
    // An unknown code drops the earlier choice, but HTTP requests keep going to the address set
    // before.
    selectedRegion = findBy(regions, &TAVRegion::code, code);
    if (selectedRegion) TAVNetwork::instance()->initHTTP(selectedRegion->httpURL);
    return selectedRegion;
}

std::string CLoginContext::getSelectedRegionName() const {
    return selectedRegion ? selectedRegion->name : "";
}

std::string CLoginContext::getSelectedRegionCode() const {
    return selectedRegion ? selectedRegion->code : "";
}

TAVRegion* CLoginContext::getDefaultRegion() const {
    // With several open regions, the order of the list decides.
    return findBy(regions, &TAVRegion::status, TAVRegion::Open);
}

void CLoginContext::clear() {
    // Goes through the setter, so the chosen region is dropped together with the list. The
    // network's HTTP address stays.
    setRegionList({});
}

// The account's session

void CLoginContext::setLoginInfo(TAVLoginInfo* info) {
    if (info) loginInfo = info;
}

int32_t CLoginContext::getLoginSessionID() const {
    return loginInfo ? loginInfo->userSession : -1;
}

std::string CLoginContext::getLoginUID() const {
    return loginInfo ? loginInfo->m_uid : "";
}

std::string CLoginContext::getLoginZone() const {
    return loginInfo ? loginInfo->m_zone : "";
}

// Servers

void CLoginContext::setServerList(const std::vector<Ref<TAVServerInfo>>& list) {
    servers = list;
}

TAVServerInfo* CLoginContext::getDefaultServer() const {
    return servers.empty() ? nullptr : servers.front().get();
}

// Characters

void CLoginContext::setPlayerList(const std::vector<Ref<TAVPlayer>>& list) {
    players = list;
}

void CLoginContext::addNewPlayer(TAVPlayer* player) {
    // If the id is already listed, the old record stays and the new one is ignored.
    if (player && !getPlayerWithID(player->m_id)) players.push_back(player);
}

TAVPlayer* CLoginContext::getPlayerAtIndex(int index) const {
    // A negative index is ruled out before the list is read. With three characters, 0 to 2 are
    // valid, and 3 gives null.
    return index >= 0 && index < static_cast<int>(players.size()) ? players[index].get() : nullptr;
}

TAVPlayer* CLoginContext::getPlayerWithID(int32_t id) const {
    return findBy(players, &TAVPlayer::m_id, id);
}

std::string CLoginContext::getSelectedPlayerName() const {
    // Looked up anew each time, so the name is empty once the chosen character has left the list.
    const TAVPlayer* player = getPlayerWithID(selectedPlayerID);
    return player ? player->m_name : "";
}

int32_t CLoginContext::getPlayerLevel() const {
    const TAVPlayer* player = getPlayerWithID(selectedPlayerID);
    return player ? player->m_level : 0;
}

void CLoginContext::deleteSelectedPlayer() {
    const auto found =
        std::ranges::find(players, deletePlayerID, [](const auto& each) { return each->m_id; });
    // An id that isn't listed changes nothing. `selectedPlayerID` is left as it is, even if it
    // names the character just removed.
    if (found != players.end()) players.erase(found);
    // Forgotten in either case, so that a second call doesn't use the same id again.
    deletePlayerID = 0;
}

// Texts

std::string CLoginContext::infoLoginDetail() const {
    std::string text = "Region: count=" + std::to_string(regions.size()) + "\n";
    for (const Ref<TAVRegion>& region : regions) {
        // The status appears as its number, not as a word.
        text += region->name + ": status: " + std::to_string(region->status) + "\n";
    }
    return text;
}

std::string CLoginContext::getRegionListString() const {
    return describe("Region", regions);
}

std::string CLoginContext::getServerListString() const {
    return describe("Server", servers);
}

std::string CLoginContext::getPlayerListString() const {
    return describe("Player", players);
}

std::string CLoginContext::getLoginInfoString() const {
    return loginInfo ? loginInfo->toString() : "No login yet";
}

std::string CLoginContext::toString() const {
    return "[Region]\n" + getRegionListString() + "[LoginInfo]\n" + getLoginInfoString() + "[ServerList]\n" +
           getServerListString() + "[PlayerList]\n" + getPlayerListString();
}
