/*
 * Hands the type and then the two values to a field visitor.
 */
#include "game/data/player/TAVPlayerReward.h"

void TAVPlayerReward::fields(FieldVisitor& visit) {
    visit("type", type);
    visit("value1", value1);
    visit("value2", value2);
}
