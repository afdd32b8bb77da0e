#pragma once

#include "engine/resource/QVResourceReader.h"
#include "game/TAVSetup.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/tables/TAVGameDB.h"
#include "platform/engine/base/Files.h"
#include "tests/PackedWorld.h"

/// Lets the game read the packed world as if an update had just brought it: pictures, tables, people,
/// missions.
inline void openPackedWorld() {
    engine::Files::setPackageRoot(packedWorld() / "package");
    engine::Files::addSearchPath("game/gui/");
    TAVConfig::RES_FULLPATH = packedWorld() / "res/";
    TAVSetup::setupResReader();
    TAVGameDB::instance()->openDB(packedWorld() / "res/table.db");
}

/// Closes the packed world, for the next tests in the same program.
inline void closePackedWorld() {
    QVResourceReader::instance()->ToPlainFileMode();
    TAVConfig::RES_FULLPATH.clear();
    engine::Files::setPackageRoot(".");
}
