#pragma once

/// Opens the installed resources when they are up to date.
class ResourceSetup {
public:
    static void setupResReader();  ///< Reads from them from now on; then the missions and NPCs in them.
    static void setupMissionData();
    static void setupNPCData();
    static void setupResource();  ///< Opens the database.
};
