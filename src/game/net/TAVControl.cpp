/*
 * Turns raw bytes into a data block that a subclass parses into fields.
 */
#include "game/net/TAVControl.h"

#include "engine/util/QVDataBlock.h"

std::string TAVControl::toString() {
    return "type=" + std::to_string(type);
}

void TAVControl::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    parseDataBlock(&in);
}
