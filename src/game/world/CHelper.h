#pragma once

#include "game/world/CModel.h"

class TAVHelper;

/// Somebody whom a player has hired. Walks behind his employer, and hides while that one is in a team.
class CHelper : public CModel {
public:
    CHelper(TAVHelper* helper, int64_t ownerID);

    static int64_t getHelperModelID(int64_t ownerID, int32_t helperID);

    TAVHelper* getHelperData();
    void setHelperData(TAVHelper* helper, int64_t ownerID);
    int32_t getSpriteID();
    void initSprite();

    int64_t getModelID() override;
    int8_t getType() override { return Helper; }
    bool isVisible() override;

private:
    int64_t m_ownerID = 0;
};
