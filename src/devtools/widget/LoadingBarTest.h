#pragma once

#include "devtools/navigator/BaseTest.h"

class LoadingBarTest : public BaseTest {
public:
    static const char* getName() { return "LoadingBar"; }
    static LoadingBarTest* create() { return new LoadingBarTest; }

    LoadingBarTest();
    void onExit() override;  ///< Hides the loading bar, which would stay otherwise.
};
