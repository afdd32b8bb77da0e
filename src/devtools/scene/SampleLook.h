#pragma once

#include "game/data/player/QVIcon.h"

/// Somebody to look at, in clothes of chance.
class SampleLook {
public:
    static QVIcon create();
};
