/*
 * Hands the attacker's id and then his name to a field visitor.
 */
#include "game/data/social/TAVEnemy.h"

void TAVEnemy::fields(FieldVisitor& visit) {
    visit("playerId", playerId);
    visit("name", name);
}
