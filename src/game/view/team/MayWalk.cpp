#include "game/view/team/MayWalk.h"

#include "game/view/widget/Toasts.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"

// Refusing also shows the toast, so call it only when the player really tries to move.
bool mayWalk() {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player || !player->isTeamMember()) return true;
    Toasts::showToastText("组队中，跟随的队员不能移动!");
    return false;
}
