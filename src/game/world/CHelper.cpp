#include "game/world/CHelper.h"

#include "engine/util/NotBuilt.h"

CHelper::CHelper(TAVHelper* /*helper*/, int64_t /*ownerID*/) {}

int64_t CHelper::getHelperModelID(int64_t /*ownerID*/, int32_t /*helperID*/) {
    notBuilt("CHelper::getHelperModelID");
    return 0;
}

TAVHelper* CHelper::getHelperData() {
    notBuilt("CHelper::getHelperData");
    return nullptr;
}

void CHelper::setHelperData(TAVHelper* /*helper*/, int64_t /*ownerID*/) {
    notBuilt("CHelper::setHelperData");
}

int32_t CHelper::getSpriteID() {
    notBuilt("CHelper::getSpriteID");
    return 0;
}

void CHelper::initSprite() {
    notBuilt("CHelper::initSprite");
}

int64_t CHelper::getModelID() {
    notBuilt("CHelper::getModelID");
    return 0;
}

bool CHelper::isVisible() {
    notBuilt("CHelper::isVisible");
    return false;
}
