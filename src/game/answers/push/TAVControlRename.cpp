/*
 * Brings a new name to the places that keep their own copy of it. For a player these are his team
 * entry and the data of his model; for a guild, the guild data of each member's model. The label
 * over a model is refreshed right after its data has changed.
 */
#include "game/answers/push/TAVControlRename.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/player/TAVBasePlayer.h"
#include "game/data/social/TAVMember.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/TeamManager.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlRename::toString() {
    return RecordText("Rename " + TAVControl::toString()).add("kind", kind).add("id", id);
}

void TAVControlRename::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    kind = in->readByte();
    id = in->readInt();
    name = in->readString();
}

void TAVControlRename::execute() {
    log("TAVControlRename::execute");
    // The team entry is changed by id, apart from the loop below, so it doesn't depend on the
    // player being on the map.
    if (kind == Player)
        TeamManager::instance()->changeMember(id, [this](TAVMember& member) { member.name = name; });
    CWorld* world = CWorld::instance();
    std::vector<CModel*> models = world->getMapPlayerList();
    if (world->getMyPlayer()) models.push_back(world->getMyPlayer());
    // The loop has no early exit, because many players can belong to the renamed guild.
    for (CModel* model : models) {
        // Gives null for data that isn't a player's, and such models are skipped.
        auto* player = dynamic_cast<TAVBasePlayer*>(model->getData());
        if (!player) continue;
        if (kind == Player && player->m_id == id) {
            player->m_name = name;
            model->updateNameLabel();
        } else if (kind == Guild && player->m_myGuildData && player->m_myGuildData->id == id) {
            player->m_myGuildData->name = name;
            model->updateGuildLabel();
        }
    }
}
