#pragma once

#include "devtools/navigator/BaseTest.h"

/// The world without a server, and other players to add and to remove. What is left of them stays in CWorld.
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
