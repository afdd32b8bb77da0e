/*
 * Adds a skill to the own player or one of his pets, or takes one away. execute first resolves the
 * owner through findOwner and stops if there is none, then applies the op, and at last lets the
 * skill panel choose its active skills anew.
 */
#include "game/answers/push/TAVControlSkill.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/player/PanelNewPlayerSkill.h"
#include "game/view/player/TAVPlayerScene.h"
#include "game/view/scene/RunningScene.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

// A pet is found by its id among the own pets. For OwnPlayer the id must also match the own
// player's, so a message about somebody else gives null, as does an unknown kind such as 1.
TAVModel* findOwner(uint8_t kind, int32_t id) {
    if (kind == TAVControlSkill::Pet) return CWorld::instance()->getMyPet(id);
    TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    return kind == TAVControlSkill::OwnPlayer && player && player->m_id == id ? player : nullptr;
}

}  // namespace

std::string TAVControlSkill::toString() {
    return RecordText("Skill " + TAVControl::toString())
        .add("op", op)
        .add("ownerKind", ownerKind)
        .add("ownerID", ownerID)
        .add("skillID", skillID);
}

void TAVControlSkill::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    op = in->readByte();
    ownerKind = in->readByte();
    ownerID = in->readInt();
    if (op == Learn) skill = in->readObject<TAVModelSkill>();
    if (op == Forget) skillID = in->readInt();
}

void TAVControlSkill::execute() {
    log("TAVControlSkill::execute");
    TAVModel* owner = findOwner(ownerKind, ownerID);
    if (!owner) return;
    if (op == Learn && skill) owner->addSkill(skill);
    if (op == Forget) owner->removeSkill(skillID);
    // Comes after the change, so that the choice is made from the new set of skills, and only
    // while the player scene is running.
    if (ownerKind == OwnPlayer && runningScene<TAVPlayerScene>())
        PanelNewPlayerSkill::autoSetActiveSkillList();
}
