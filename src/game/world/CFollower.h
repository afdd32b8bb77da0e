#pragma once

#include "game/world/CModel.h"

/// A pet or helper that walks behind a player. It is visible when its owner is, but hidden while he is in a
/// team.
class CFollower : public CModel {
public:
    int64_t getOwnerID() { return m_ownerID; }
    void setOwnerID(int64_t id) { m_ownerID = id; }

    int32_t getSpriteID();  ///< The id of the NPC icon that it is drawn with.
    void initSprite();
    bool isVisible() override;

protected:
    CFollower(TAVModel* data, int64_t ownerID) : CModel(data), m_ownerID(ownerID) {}

    /// Makes a model id from two numbers, for models that aren't players.
    static int64_t joinID(int64_t high, int32_t low);

private:
    int64_t m_ownerID;
};
