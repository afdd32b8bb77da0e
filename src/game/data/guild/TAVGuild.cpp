/*
 * Passes the fields of a guild to a visitor, which decides what happens to each name and value.
 */
#include "game/data/guild/TAVGuild.h"

void TAVGuild::fields(FieldVisitor& visit) {
    visit("id", id);
    visit("name", name);
    visit("level", level);
    visit("stone", stone);
    visit("wood", wood);
    visit("money1", money1);
    visit("liveness", liveness);
    visit("notice", notice);
    visit("memberCount", memberCount);
    visit("masterName", masterName);
}
