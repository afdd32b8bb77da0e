#pragma once

#include "game/world/ResourceSetup.h"

/// Brings the game up, and through the background and back. Main thread.
class TAVSetup : public ResourceSetup {
public:
    static void setUp();        ///< At the launch; ends with the first scene.
    static void setupEngine();  ///< One step of it: tells the engine layer how large things are.
    /// Another: whoever stands below hears of those above him. Replies are read from then on, and stories
    /// told.
    static void setupListeners();

    // Nothing is saved: the phone may end the game in the background at any time.
    static void becomeBackground();
    static void becomeActive();
    static void tearDown();

private:
    static void setupTarnel();
    static void setupContentScaleFullRes();
    static void setupDefaultScene();
};
