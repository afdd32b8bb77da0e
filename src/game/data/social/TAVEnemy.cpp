#include "game/data/social/TAVEnemy.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVEnemy::toString() {
    return RecordText().add("playerId", playerId).add("name", name);
}

void TAVEnemy::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    playerId = in.readInt();
    name = in.readUTF8wL();
}
