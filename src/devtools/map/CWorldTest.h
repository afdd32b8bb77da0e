#pragma once

#include "devtools/navigator/BaseTest.h"

/// The world without a server. Other players can be added and removed; the remaining ones stay in CWorld.
class CWorldTest : public BaseTest {
public:
    static const char* getName() { return "World.CWorld"; }
    static CWorldTest* create() { return new CWorldTest; }

    CWorldTest();
    void onEnter() override;
    void subTestSelected(const std::string& tag) override;

private:
    static void testAddMapPlayer();  ///< Beside the own player.
    static void testRemoveFirstMapPlayer();
};
