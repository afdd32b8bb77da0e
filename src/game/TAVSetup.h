#pragma once

/// Brings the game up, and through the background and back. Main thread.
class TAVSetup {
public:
    static void setUp();        ///< At the launch; ends with the first scene.
    static void setupEngine();  ///< One step of it: tells the engine layer how large things are.

    // When the resources are up to date
    static void
    setupResReader();  ///< Reads from the installed resources; then the missions and NPCs in them.
    static void setupMissionData();
    static void setupNPCData();
    static void setupResource();  ///< Opens the database.

    // Nothing is saved: the phone may end the game in the background at any time.
    static void becomeBackground();
    static void becomeActive();
    static void tearDown();

private:
    static void setupTarnel();
    static void setupContentScaleFullRes();
    static void setupDefaultScene();
};
