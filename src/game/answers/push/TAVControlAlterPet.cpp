/*
 * Applies a list of attribute changes to one of the player's own pets. parseDataBlock() reads the
 * pet's ID and the list; execute() looks the pet up, applies the changes in their order, and
 * refreshes its model on the map.
 */
#include "game/answers/push/TAVControlAlterPet.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/pet/TAVPet.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlAlterPet::toString() {
    RecordText text("AlterPet " + TAVControl::toString());
    text.add("m_petID", m_petID);
    for (const auto& alter : alters) text.add("alter", alter->toString() + "\n");
    return text;
}

void TAVControlAlterPet::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_petID = in->readInt();
    alters = TAVAlter::readList(*in, in->readSignedByte());
}

void TAVControlAlterPet::execute() {
    log("TAVControlAlterPet::execute");
    TAVPet* pet = CWorld::instance()->getMyPet(m_petID);
    if (!pet) {
        log("ControlAlterPet, pet is null, petID=%d", m_petID);
        return;
    }
    // Order matters when an attribute occurs twice: Set 10 and then Add 5 ends at 15, the other
    // way round at 10. A wrong op is logged and the rest still runs.
    for (const auto& alter : alters) {
        log("TAVControlAlterPet petID=%d, attrID=%d, op=%d, value=%d", m_petID, alter->getAttrID(),
            alter->getOp(), alter->getValue());
        if (alter->getOp() == TAVAlter::Add) {
            pet->add(alter->getAttrID(), alter->getValue());
        } else if (alter->getOp() == TAVAlter::Set) {
            pet->set(alter->getAttrID(), alter->getValue());
        } else {
            log("CHandlerAlterPet, wrong op=%d", alter->getOp());
        }
        CWorld::instance()->refreshCPetModel(m_petID, pet);
    }
}
