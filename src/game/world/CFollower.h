#pragma once

#include "game/world/CModel.h"

/// Whoever walks behind a player: it shows when its owner does, and hides while he is in a team.
class CFollower : public CModel {
public:
    int64_t getOwnerID() { return m_ownerID; }
    void setOwnerID(int64_t id) { m_ownerID = id; }

    int32_t getSpriteID();  ///< The NPC icon that it is drawn as.
    void initSprite();
    bool isVisible() override;

protected:
    CFollower(TAVModel* data, int64_t ownerID) : CModel(data), m_ownerID(ownerID) {}

    /// How the world names those who aren't players: by two numbers.
    static int64_t joinID(int64_t high, int32_t low);

private:
    int64_t m_ownerID;
};
