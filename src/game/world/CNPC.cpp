#include "game/world/CNPC.h"

#include "engine/util/NotBuilt.h"

CNPC::CNPC() = default;

CNPC::~CNPC() = default;

void CNPC::setSourcePosition(int /*gx*/, int /*gy*/) {
    notBuilt("CNPC::setSourcePosition");
}

void CNPC::initNPCData() {
    notBuilt("CNPC::initNPCData");
}

std::string CNPC::getName() {
    notBuilt("CNPC::getName");
    return {};
}

std::string CNPC::getNPCName() {
    notBuilt("CNPC::getNPCName");
    return {};
}

int CNPC::getNPCType() {
    notBuilt("CNPC::getNPCType");
    return 0;
}

bool CNPC::isShop() {
    notBuilt("CNPC::isShop");
    return false;
}

int32_t CNPC::getNPCIconID() {
    notBuilt("CNPC::getNPCIconID");
    return 0;
}

int CNPC::isSideNPCInGuildBattle() {
    notBuilt("CNPC::isSideNPCInGuildBattle");
    return 0;
}

QVGameEvent* CNPC::getRootEvent() {
    notBuilt("CNPC::getRootEvent");
    return nullptr;
}

std::vector<QVJumpMapEvent*> CNPC::getJumpMapEventList() {
    notBuilt("CNPC::getJumpMapEventList");
    return {};
}

QVJumpMapEvent* CNPC::getJumpMapEvent(int32_t /*mapID*/) {
    notBuilt("CNPC::getJumpMapEvent");
    return nullptr;
}

int32_t CNPC::get(int32_t /*attrID*/) {
    notBuilt("CNPC::get");
    return 0;
}

void CNPC::set(int32_t /*attrID*/, int32_t /*value*/) {
    notBuilt("CNPC::set");
}

void CNPC::setCanMove(bool /*can*/) {
    notBuilt("CNPC::setCanMove");
}

void CNPC::setVisibleStatus(NPCVisibleStatus /*status*/) {
    notBuilt("CNPC::setVisibleStatus");
}

void CNPC::update() {
    notBuilt("CNPC::update");
}

std::string CNPC::toString() {
    notBuilt("CNPC::toString");
    return {};
}
