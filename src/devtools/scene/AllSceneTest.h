#pragma once

#include "devtools/navigator/BaseTest.h"

/// Opens the scenes of the game: the title and the world. There is no way back from them. The other two
/// entries do nothing.
class AllSceneTest : public BaseTest {
public:
    static const char* getName() { return "AllScene"; }
    static AllSceneTest* create() { return new AllSceneTest; }

    AllSceneTest();
    void subTestSelected(const std::string& tag) override;
};
