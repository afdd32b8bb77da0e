/*
 * Ties the menus of the main screen to missions through two tables. kKeys decides whether a menu
 * is open, from the own player's missions. kOpenings decides what is announced at the moment a
 * mission is accepted or completed, and the announcement is queued as an OpenMenuAction. The
 * tables are read separately, so a change to one doesn't reach the other.
 */
#include "game/view/world/WorldMenuOpenMgr.h"

#include <algorithm>
#include <iterator>

#include "game/data/TAVActionManager.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/world/OpenMenuAction.h"
#include "game/view/world/OpenMenuID.h"
#include "game/world/CWorld.h"

namespace {

// Stands for no menu as well as for no mission.
constexpr int kNone = -1;

/// The caption that the player sees when a mission opens a menu, or a new part of a menu.
struct Opening {
    enum Moment { Accepted, Completed };

    int32_t mission;
    Moment moment;
    int menu;
    const char* caption;
    bool slidesIn = false;
};

// A mission may have only one row, because the search stops at the first match. A menu may have
// several: Pet opens with 103 and gets new parts with 120, 228 and 230.
constexpr Opening kOpenings[] = {
    {103, Opening::Accepted, OpenMenuID::Pet, "宠物开放"},
    {111, Opening::Completed, OpenMenuID::Player, "人物开放"},
    {112, Opening::Completed, OpenMenuID::Shop, "商城开放"},
    {120, Opening::Completed, OpenMenuID::Pet, "宠物进化开放"},
    {122, Opening::Completed, OpenMenuID::Nearby, "周边开放"},
    {202, Opening::Completed, OpenMenuID::Blacksmith, "铁匠开放"},
    {203, Opening::Completed, OpenMenuID::Blessing, "祝福开放", true},
    {210, Opening::Accepted, OpenMenuID::Schedule, "日程开放", true},
    {214, Opening::Completed, OpenMenuID::Blacksmith, "铁匠强化开放"},
    {228, Opening::Completed, OpenMenuID::Pet, "宠物资质开放"},
    {230, Opening::Completed, OpenMenuID::Pet, "宠物果实开放"},
    {246, Opening::Completed, OpenMenuID::Blacksmith, "铁匠镶嵌开放"},
    {304, Opening::Completed, OpenMenuID::Guild, "公会开放"},
    {306, Opening::Completed, OpenMenuID::Trade, "交易所开放"},
    {307, Opening::Completed, OpenMenuID::Ladder, "天榜开放"},
};

const Opening* findOpening(int32_t mission) {
    const auto* found = std::ranges::find(kOpenings, mission, &Opening::mission);
    return found == std::end(kOpenings) ? nullptr : found;
}

// The moment must match too: mission 103 gives Pet when it is accepted, but kNone when it is
// completed.
int menuOpenedBy(int32_t mission, Opening::Moment moment) {
    const Opening* opening = findOpening(mission);
    return opening && opening->moment == moment ? opening->menu : kNone;
}

/// The missions that open a menu. One of them is enough.
struct Key {
    int32_t completed;
    int32_t accepted = kNone;
};

// The menu's id is the index, so the rows must stay in the order of OpenMenuID. Mission 112 opens
// both Shop and Social, though its caption names only the shop.
constexpr Key kKeys[OpenMenuID::Count] = {
    {103, 103},  // Pet
    {122},       // Nearby
    {111},       // Player
    {103, 210},  // Schedule
    {203},       // Blessing
    {202},       // Blacksmith
    {306},       // Trade
    {307},       // Ladder
    {112},       // Shop
    {304},       // Guild
    {112},       // Social
};

}  // namespace

WorldMenuOpenMgr* WorldMenuOpenMgr::instance() {
    static WorldMenuOpenMgr manager;
    return &manager;
}

bool WorldMenuOpenMgr::canOpen(int menu) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player || menu < 0 || menu >= OpenMenuID::Count) return false;
    const Key& key = kKeys[menu];
    // For a menu without an accepted mission this asks about kNone, which must never count as
    // accepted.
    return player->isMissionComplete(key.completed) || player->isMissionAccept(key.accepted);
}

bool WorldMenuOpenMgr::openMenuWhenStartMission(int32_t missionID) {
    return showOpening(missionID, getOpenMenuIDByStartMissionID(missionID));
}

bool WorldMenuOpenMgr::openMenuWhenCompleteMission(int32_t missionID) {
    return showOpening(missionID, getOpenMenuIDByCompleteMissionID(missionID));
}

// The menu was already looked up for the right moment, so the caption and the animation can be
// found by the mission alone.
bool WorldMenuOpenMgr::showOpening(int32_t missionID, int menu) {
    if (menu == kNone) return false;
    TAVActionManager::instance()->addAction(
        new OpenMenuAction(menu, getOpenMenuTextByMissionID(missionID), isShowOpenAni(missionID)));
    return true;
}

int WorldMenuOpenMgr::getOpenMenuIDByStartMissionID(int32_t missionID) {
    return menuOpenedBy(missionID, Opening::Accepted);
}

int WorldMenuOpenMgr::getOpenMenuIDByCompleteMissionID(int32_t missionID) {
    return menuOpenedBy(missionID, Opening::Completed);
}

std::string WorldMenuOpenMgr::getOpenMenuTextByMissionID(int32_t missionID) {
    const Opening* opening = findOpening(missionID);
    return opening ? opening->caption : "";
}

// A mission without a row gives true; one with a row gives its slidesIn, which is false unless the
// row sets it.
bool WorldMenuOpenMgr::isShowOpenAni(int32_t missionID) {
    const Opening* opening = findOpening(missionID);
    return !opening || opening->slidesIn;
}
