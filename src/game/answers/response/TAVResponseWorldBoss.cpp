/*
 * Reads the ranking of damage to the world boss, with the player's own damage, and passes both to
 * the open boss views.
 */
#include "game/answers/response/TAVResponseWorldBoss.h"

#include "engine/util/QVDataBlock.h"
#include "game/net/msg/TAVMsgWorldBoss.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/worldboss/TAVWorldBossView.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseWorldBoss::toString() {
    return "WorldBoss " + TAVResponse::toString();
}

void TAVResponseWorldBoss::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    m_op = in->readSignedByte();
    if (m_op != TAVMsgWorldBoss::BrowseRank) return;
    myDamage = in->readInt();
    damageList = in->readObjectList<TAVWorldBossDamage>();
}

void TAVResponseWorldBoss::execute() {
    log("ResponseWorldBoss::execute");
    // The result is not used: after the toast for a failure, a BrowseRank reply still refreshes
    // the views with what was read.
    toastFailure();
    if (m_op != TAVMsgWorldBoss::BrowseRank) return;
    for (auto* window : openViews<TAVWorldBossView>())
        window->refreshDamageRankListView(damageList, myDamage);
}
