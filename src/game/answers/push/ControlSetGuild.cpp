#include "game/answers/push/ControlSetGuild.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/player/TAVBasePlayer.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"

std::string ControlSetGuild::toString() {
    return "SetGuild ";
}

void ControlSetGuild::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    modelID = in->readInt();
    guild = in->readObject<TAVMyGuildData>();
}

void ControlSetGuild::execute() {
    CModel* model = CWorld::instance()->getModel(modelID);
    auto* player = model ? dynamic_cast<TAVBasePlayer*>(model->getData()) : nullptr;
    if (!player) return;
    player->m_myGuildData = guild;
    model->refreshGuildName();
}
