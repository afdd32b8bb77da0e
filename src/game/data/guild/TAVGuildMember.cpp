/*
 * Turns a member's rank into a text for display and passes the member's fields to a visitor.
 */
#include "game/data/guild/TAVGuildMember.h"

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
            // An unknown rank gives this word as text, so callers never get a null pointer.
            return "null";
    }
}

void TAVGuildMember::fields(FieldVisitor& visit) {
    visit("guildId", guildId);
    visit("title", title);
    visit("playerID", playerID);
    visit("name", name);
    visit("level", level);
    visit("job", job);
    visit("sex", sex);
    visit("isOnline", isOnline);
}
