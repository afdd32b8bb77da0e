/*
 * Hands a team member's fields to a visitor, the leader flag last.
 */
#include "game/data/social/TAVMember.h"

void TAVMember::fields(FieldVisitor& visit) {
    visit("playerId", playerId);
    visit("name", name);
    visit("level", level);
    visit("job", job);
    visit("sex", sex);
    visit("leader", leader);
}
