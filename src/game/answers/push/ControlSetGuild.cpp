/*
 * Gives a character on the map its new guild data, or takes it away, and redraws the guild name.
 * Models that are gone or hold no TAVBasePlayer are ignored.
 */
#include "game/answers/push/ControlSetGuild.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/player/TAVBasePlayer.h"
#include "game/view/guild/TAVGuildView.h"
#include "game/view/scene/OpenViews.h"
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
    // Must be worked out before the assignment below, which overwrites the old guild. None to
    // some, or some to none, gives true; one guild object replaced by another gives false.
    const bool beginsOrEnds = (player->m_myGuildData == nullptr) != (guild == nullptr);
    player->m_myGuildData = guild;
    model->refreshGuildName();
    // With a new title the open page stays: renewed, it would be empty until the servers answer
    if (!beginsOrEnds || model != CWorld::instance()->getMyPlayer()) return;
    for (auto* window : openViews<TAVGuildView>()) window->refreshMyGuildView();
}
