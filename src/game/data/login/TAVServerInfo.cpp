/*
 * Names a game server's fields for a visitor, in record order.
 */
#include "game/data/login/TAVServerInfo.h"

void TAVServerInfo::fields(FieldVisitor& visit) {
    visit("id", id);
    visit("name", name);
    visit("httpURL", httpURL);
    visit("socketURL", socketURL);
}
