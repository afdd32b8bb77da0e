#pragma once

#include "platform/engine/base/Files.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/PackedWorld.h"
#include "tests/support/GameTables.h"

/// The game as it runs: pictures and layouts of the packed world, and its tables.
class PackedGame {
public:
    PackedGame() {
        engine::TestDriver::start();
        engine::Files::setPackageRoot(packedWorld() / "package");
        engine::Director::instance()->runFirstScene(scene);
        engine::TestDriver::frame();
    }
    ~PackedGame() { engine::Files::setPackageRoot("."); }

    engine::Ref<engine::Scene> scene = engine::Scene::create();

private:
    const GameTables m_tables;
};
