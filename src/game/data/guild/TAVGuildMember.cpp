#include "game/data/guild/TAVGuildMember.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

const char* TAVGuildMember::getTitleText(int8_t title) {
    switch (title) {
        case Leader:
            return "会长";
        case Elder:
            return "长老";
        case Member:
            return "成员";
        case Newcomer:
            return "新人";
        default:
            return "null";
    }
}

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
