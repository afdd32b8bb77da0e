/*
 * Stores pushed attribute changes in the fields that all players share. A list is taken apart into
 * single changes, and the operation of each picks `set` or `add`. Both are virtual, so a subclass
 * can accept more attributes than the few handled here.
 */
#include "game/data/player/TAVBasePlayer.h"

#include "game/data/RecordText.h"
#include "game/data/TAVCommon.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/player/TAVAlter.h"
#include "game/data/player/TAVAttrID.h"
#include "platform/engine/base/Log.h"

TAVBasePlayer::TAVBasePlayer() = default;
TAVBasePlayer::TAVBasePlayer(Type type) : TAVModel(type) {}
TAVBasePlayer::~TAVBasePlayer() = default;

bool TAVBasePlayer::set(int32_t attrID, int32_t value) {
    // Converted before the switch, so even the grid place, stored in 32 bits, takes only the range
    // of a byte.
    const int8_t byte = TAVCommon::int2byte(value);
    switch (attrID) {
        case TAVAttrID::Level:
            m_level = byte;
            return true;
        case TAVAttrID::Sex:
            m_sex = byte;
            return true;
        case TAVAttrID::Job:
            m_job = byte;
            return true;
        case TAVAttrID::GridX:
            m_gx = byte;
            return true;
        case TAVAttrID::GridY:
            m_gy = byte;
            return true;
        case TAVAttrID::Mode:
            m_mode = byte;
            return true;
        default:
            return false;
    }
}

// The results of `set` and `add` are dropped, so an attribute that the player doesn't have passes
// silently. So does an unknown operation.
void TAVBasePlayer::handleAlter(const TAVAlter* alter) {
    if (!alter) {
        engine::log("handleAlter: alter is NULL");
    } else if (alter->getOp() == TAVAlter::Add) {
        // Changes nothing unless a subclass overrides `add`.
        add(alter->getAttrID(), alter->getValue());
    } else if (alter->getOp() == TAVAlter::Set) {
        set(alter->getAttrID(), alter->getValue());
    }
}

void TAVBasePlayer::handleAlterList(const std::vector<engine::Ref<TAVAlter>>& alters) {
    // Applied in list order: of two Set changes to one attribute, the later wins.
    for (const engine::Ref<TAVAlter>& alter : alters) handleAlter(alter);
}

std::string TAVBasePlayer::toString() {
    const std::string own = RecordText()
                                .add("mode", m_mode)
                                .add("gx", m_gx)
                                .add("gy", m_gy)
                                .add("job", m_job)
                                .add("sex", m_sex)
                                .add("level", m_level)
                                .add("team", m_teamID)
                                .add("mapID", m_mapID)
                                .add("icon", "[" + m_icon.toString() + "]");
    return TAVModel::toString() + own;
}
