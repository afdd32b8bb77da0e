/*
 * Sets the own player's energy together with the time from which its recovery is counted.
 */
#include "game/answers/push/TAVControlUpdateEnergy.h"

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVTimeUtil.h"
#include "game/data/RecordText.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlUpdateEnergy::toString() {
    return RecordText("UpdateEnergy " + TAVControl::toString())
        .add("m_energy", m_energy)
        .add("m_lastUpdateTime", m_lastUpdateTime);
}

void TAVControlUpdateEnergy::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_energy = in->readInt();
    // The block holds a span, not a moment: 60000 becomes the time one minute before now on the
    // client's clock. Converting while parsing keeps a wait before execute from shifting it.
    m_lastUpdateTime = QVTimeUtil::millisAgo(in->readLong());
}

void TAVControlUpdateEnergy::execute() {
    log("TAVControlUpdateEnergy::execute");
    TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) {
        log("CHandlerUpdateEnergy, myPlayer is null");
        return;
    }
    // Value and base time belong together, so both are replaced at once.
    player->set(TAVAttrID::Energy, m_energy);
    player->m_energyBaseTime = m_lastUpdateTime;
}
