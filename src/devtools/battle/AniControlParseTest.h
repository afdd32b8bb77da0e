#pragma once

#include <string>
#include <vector>

#include "devtools/navigator/BaseTest.h"

/// Blows, spells, catches and flights as the servers tell of them, one at a time.
class AniControlParseTest : public BaseTest {
public:
    static const char* getName() { return "Battle.AniControl Parse"; }
    static AniControlParseTest* create() { return new AniControlParseTest; }
    AniControlParseTest();

    void onEnter() override;

private:
    /// The first line is what the player does, the others are what comes of it.
    void resetBattle(const std::vector<std::string>& lines, const std::vector<int>& monsterPositions);
};
