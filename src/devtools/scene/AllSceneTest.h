#pragma once

#include "devtools/navigator/BaseTest.h"

/// Straight into the scenes of the game: the title and the world. There is no way back from there, and the
/// other two entries lead nowhere.
class AllSceneTest : public BaseTest {
public:
    static const char* getName() { return "AllScene"; }
    static AllSceneTest* create() { return new AllSceneTest; }

    AllSceneTest();
    void subTestSelected(const std::string& tag) override;
};
