#pragma once

#include <string>
#include <vector>

#include "devtools/navigator/BaseTest.h"

/// Blows, spells, catches and escapes from the server's records, one at a time.
class AniControlParseTest : public BaseTest {
public:
    static const char* getName() { return "Battle.AniControl Parse"; }
    static AniControlParseTest* create() { return new AniControlParseTest; }
    AniControlParseTest();

    void onEnter() override;

private:
    /// The first line is the player's action, the others are its effects.
    void resetBattle(const std::vector<std::string>& lines, const std::vector<int>& monsterPositions);
};
