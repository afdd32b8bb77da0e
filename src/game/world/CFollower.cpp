/*
 * Gives followers their sprite, their visibility and their model ids.
 */
#include "game/world/CFollower.h"

#include "game/data/player/TAVModel.h"
#include "game/world/CWorld.h"

int32_t CFollower::getSpriteID() {
    return m_data ? m_data->m_spriteID : 0;
}

void CFollower::initSprite() {
    setSpriteByNPCIcon(getSpriteID());
}

bool CFollower::isVisible() {
    CModel* owner = CWorld::instance()->getModel(m_ownerID);
    // A follower whose owner isn't in the world is hidden.
    return owner && owner->isVisible() && !owner->isLeaderOrFollower();
}

int64_t CFollower::joinID(int64_t high, int32_t low) {
    // The high number is moved up 32 bits: 5 and 7 give 21474836487. The unsigned cast keeps a
    // negative low number from overwriting the upper half.
    return static_cast<int64_t>(static_cast<uint64_t>(high) << 32 | static_cast<uint32_t>(low));
}
