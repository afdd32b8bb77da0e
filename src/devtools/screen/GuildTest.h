#pragma once

#include "devtools/screen/ScreenTest.h"

/// Guilds, and the war for the territories.
class GuildTest : public ScreenTest {
public:
    static const char* getName() { return "Guild"; }
    static GuildTest* create() { return new GuildTest; }

    GuildTest();
};
