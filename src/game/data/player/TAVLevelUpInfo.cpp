/*
 * Names the fields to a visitor in one fixed order, with the skill list last.
 */
#include "game/data/player/TAVLevelUpInfo.h"

void TAVLevelUpInfo::fields(FieldVisitor& visit) {
    visit("level", level);
    visit("str", str);
    visit("con", con);
    visit("agi", agi);
    visit("wil", wil);
    visit("ilt", ilt);
    visit.unprinted(skillList);
}
