#pragma once

/// Opens the installed resources when they are up to date.
class ResourceSetup {
public:
    static void setupResReader();  ///< Opens the resource files, and reads the missions and NPCs from them.
    static void setupMissionData();
    static void setupNPCData();
    static void setupResource();  ///< Opens the database.
};
