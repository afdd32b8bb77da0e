#include "game/data/login/TAVServerInfo.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVServerInfo::toString() {
    return RecordText().add("id", id).add("name", name).add("httpURL", httpURL).add("socketURL", socketURL);
}

void TAVServerInfo::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    id = in.readByte();
    name = in.readUTF8wL();
    httpURL = in.readUTF8wL();
    socketURL = in.readUTF8wL();
}
