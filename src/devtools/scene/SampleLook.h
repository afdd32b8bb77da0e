#pragma once

#include "game/data/player/QVIcon.h"

/// A sample person in random clothes.
class SampleLook {
public:
    static QVIcon create();
};
