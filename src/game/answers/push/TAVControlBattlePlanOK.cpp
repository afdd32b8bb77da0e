/*
 * Reads a push made of a type, an actor byte and an animation id, in that order. Executing it only
 * writes a log line, so the fields serve just the text form here.
 */
#include "game/answers/push/TAVControlBattlePlanOK.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlBattlePlanOK::toString() {
    return RecordText("BattlePlanOK " + TAVControl::toString())
        .add("m_actor", m_actor)
        .add("m_readyAniID", m_readyAniID);
}

void TAVControlBattlePlanOK::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_actor = in->readByte();
    m_readyAniID = in->readInt();
}

void TAVControlBattlePlanOK::execute() {
    log("TAVControlBattlePlanOK::execute");
}
