#pragma once

#include "game/data/battle/TAVHelper.h"
#include "game/world/CFollower.h"

/// A helper that a player has hired. He walks behind the player.
class CHelper : public CFollower {
public:
    CHelper(TAVHelper* helper, int64_t ownerID) : CFollower(helper, ownerID), m_helper(helper) {}

    static int64_t getHelperModelID(int64_t ownerID, int32_t helperID) { return joinID(ownerID, helperID); }

    TAVHelper* getHelperData() const { return m_helper; }
    void setHelperData(TAVHelper* helper);

    int64_t getModelID() override { return m_helper ? getHelperModelID(getOwnerID(), m_helper->m_id) : -1; }
    int8_t getType() override { return Helper; }

private:
    engine::Ref<TAVHelper> m_helper;  // the same object as m_data, with its own type
};
