/*
 * Declares the menu scene for the ladder's views; its constructor makes the entries.
 */
#pragma once

#include "devtools/screen/ScreenTest.h"

/// The ladder.
class RanklistTest : public ScreenTest {
public:
    static const char* getName() { return "Ranklist"; }
    static RanklistTest* create() { return new RanklistTest; }

    RanklistTest();
};
