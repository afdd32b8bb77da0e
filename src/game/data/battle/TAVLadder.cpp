/*
 * Lists a ladder place in byte order; the pet list is read but never printed.
 */
#include "game/data/battle/TAVLadder.h"

void TAVLadder::fields(FieldVisitor& visit) {
    visit("rank", rank);
    visit("name", name);
    visit("level", level);
    visit("job", job);
    visit("sex", sex);
    visit("iconType", iconType);
    visit("iconPetId", iconPetId);
    visit.unprinted(petList);
}
