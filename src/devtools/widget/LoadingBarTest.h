#pragma once

#include "devtools/navigator/BaseTest.h"

class LoadingBarTest : public BaseTest {
public:
    static const char* getName() { return "LoadingBar"; }
    static LoadingBarTest* create() { return new LoadingBarTest; }

    LoadingBarTest();
    void onExit() override;  ///< Nobody else would hide what it shows.
};
