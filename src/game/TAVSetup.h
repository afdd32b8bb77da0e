#pragma once

#include "game/world/ResourceSetup.h"

/// Starts the game, and sends it into the background and back. Main thread.
class TAVSetup : public ResourceSetup {
public:
    static void setUp();  ///< At the launch; ends with the first scene.
    /// A step of `setUp`: tells the engine layer the scale, the aspect ratio and the viewport.
    static void setupEngine();
    /// A step of `setUp`: hands the lower floors what they call on the upper ones. From then on replies are
    /// read and stories are told.
    static void setupListeners();

    // These two save nothing. The phone may end the game in the background at any time.
    static void becomeBackground();
    static void becomeActive();
    static void tearDown();

private:
    static void setupTarnel();
    static void setupContentScaleFullRes();
    static void setupDefaultScene();
};
