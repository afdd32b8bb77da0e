/*
 * Appends the labels of a menu to the caller's list. Nothing here empties the list, so a caller
 * that reuses one must clear it first.
 */
#include "game/world/social/MenuHelper.h"

#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

void MenuHelper::getMyTeamMenuList(const TAVMember* member, std::vector<std::string>& list) {
    if (!member) return;
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player) return engine::log("getMyTeamMenuList() my player is null");
    // The member alone isn't enough: without an own team the list stays as it was.
    if (!player->hasTeam()) return engine::log("getMyTeamMenuList() error member ,my team is null");
    list.emplace_back("查看详细");
}

void MenuHelper::getRelationMenuList(bool /*isOnline*/, std::vector<std::string>& list) {
    list.insert(list.end(), {WRITE_MAIL, REMOVE_FRIEND});
}
