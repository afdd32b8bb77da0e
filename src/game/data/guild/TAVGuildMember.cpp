#include "game/data/guild/TAVGuildMember.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

std::string TAVGuildMember::toString() {
    return RecordText()
        .add("guildId", guildId)
        .add("title", title)
        .add("playerID", playerID)
        .add("name", name)
        .add("level", level)
        .add("job", job)
        .add("sex", sex)
        .add("isOnline", isOnline);
}

void TAVGuildMember::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    guildId = in.readInt();
    title = in.readSignedByte();
    playerID = in.readInt();
    name = in.readUTF8wL();
    level = in.readSignedByte();
    job = in.readSignedByte();
    sex = in.readSignedByte();
    isOnline = in.readBool();
}
