#include "game/world/CPet.h"

#include "engine/util/NotBuilt.h"

CPet::CPet(TAVPet* /*pet*/) {}

int64_t CPet::getPetModelID(int32_t /*petID*/) {
    notBuilt("CPet::getPetModelID");
    return 0;
}

TAVPet* CPet::getPetData() {
    notBuilt("CPet::getPetData");
    return nullptr;
}

void CPet::setPetData(TAVPet* /*pet*/) {
    notBuilt("CPet::setPetData");
}

int32_t CPet::getPetID() {
    notBuilt("CPet::getPetID");
    return 0;
}

int32_t CPet::getSpriteID() {
    notBuilt("CPet::getSpriteID");
    return 0;
}

void CPet::initSprite() {
    notBuilt("CPet::initSprite");
}

int64_t CPet::getModelID() {
    notBuilt("CPet::getModelID");
    return 0;
}

bool CPet::isVisible() {
    notBuilt("CPet::isVisible");
    return false;
}

int32_t CPet::get(int32_t /*attrID*/) {
    notBuilt("CPet::get");
    return 0;
}

void CPet::set(int32_t /*attrID*/, int32_t /*value*/) {
    notBuilt("CPet::set");
}

std::string CPet::toString() {
    notBuilt("CPet::toString");
    return {};
}
