/*
 * Passes the player's guild and rank to a visitor.
 */
#include "game/data/guild/TAVMyGuildData.h"

void TAVMyGuildData::fields(FieldVisitor& visit) {
    visit("id", id);
    visit("name", name);
    visit("title", title);
}
