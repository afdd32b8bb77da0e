/*
 * Passes the fields of a guild list entry to a visitor.
 */
#include "game/data/guild/TAVGuildInfo.h"

void TAVGuildInfo::fields(FieldVisitor& visit) {
    visit("id", id);
    visit("name", name);
    visit("level", level);
    visit("rank", rank);
}
