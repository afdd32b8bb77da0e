#pragma once

/// Brings the game up, and through the background and back.
class TAVSetup {
public:
    static void setUp();  ///< At the launch; ends with the first scene.
    static void becomeBackground();
    static void becomeActive();
    static void tearDown();
};
