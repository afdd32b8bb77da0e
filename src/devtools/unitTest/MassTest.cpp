/*
 * Runs the registered UnitTest++ cases, and holds the cases for the caches of drawings. A full run
 * first prepares the resources, then passes through the same filter as a single case. The cache
 * cases count objects in shared managers, so each of them empties its manager before it ends;
 * otherwise the next count would be wrong.
 */
#include "devtools/unitTest/MassTest.h"

#include <UnitTest++/UnitTest++.h>

#include "devtools/TestHelper.h"
#include "devtools/unitTest/TestReporterStringBuffer.h"
#include "engine/resource/QVResourceManager.h"
#include "engine/sprite/QVFragmentFileManager.h"
#include "engine/sprite/QVSpriteDataManager.h"
#include "engine/util/QVByteArray2D.h"
#include "game/TAVSetup.h"
#include "game/data/config/TAVConfig.h"
#include "game/net/update/UnzipRunnable.h"
#include "platform/engine/base/Ref.h"

int runTests(const std::string& suiteName, const std::string& caseName) {
    TestReporterStringBuffer reporter;
    const UnitTest::TestRunner runner(reporter);
    // The runner selects the suite and this function selects the case. An empty name of either
    // kind lets each case through here, so a case name without a suite name has no effect.
    const auto isSelected = [&](const UnitTest::Test* test) {
        return suiteName.empty() || caseName.empty() || caseName == test->m_details.testName;
    };
    constexpr int kNoTimeLimit = 0;
    // To UnitTest++ a null suite name means all suites, while an empty string would match only a
    // suite with an empty name.
    return runner.RunTestsIf(UnitTest::Test::GetTestList(), suiteName.empty() ? nullptr : suiteName.c_str(),
                             isSelected, kNoTimeLimit);
}

int runTests(const char* suiteName, const char* caseName) {
    // The conversions choose the other overload; without them this function would call itself.
    // Neither pointer may be null.
    runTests(std::string(suiteName), std::string(caseName));
    return 0;
}

int runAllTests() {
    // Install and open the resources, as the first scene does in the game.
    TAVConfig::RES_VERSION = 0;  // otherwise the resources of an earlier run would stay
    // The order matters: the resources are unpacked before their version is read again and the
    // readers are set up.
    UnzipRunnable().doUnzipFullRes({});
    TAVConfig::refreshResVersion();
    TAVSetup::setupResReader();
    TAVSetup::setupResource();
    TestHelper::instance()->setupTestFiles();
    // std::string objects choose the overload that returns the number of failures. Two literals
    // would choose the other one, and the result would be 0 even after failures.
    return runTests(std::string(), std::string());
}

int runOneTest() {
    return runTests("AndroidUtil", "getSDRootPath");
}

// ---- The caches of drawings. These cases come first, while both are still empty.

namespace {

constexpr const char* kSprite = "test/ani/npc_221.ani";

QVObjectManager* getFragmentFileManager() {
    return QVResourceManager::instance()->getFragmentFileManager();
}

QVObjectManager* getSpriteDataManager() {
    return QVResourceManager::instance()->getSpriteDataManager();
}

// A caller that drops the result leaves the manager as the only holder; one that keeps it makes
// the object count as used. The retain and release cases below differ in just this.
engine::Ref<engine::Object> addObjectToFragmentFileManager() {
    constexpr int kUnusedId = 100;  // no drawing has this number
    engine::Ref<engine::Object> object = engine::adopt(new engine::Object);
    getFragmentFileManager()->setIntObject(kUnusedId, object);
    return object;
}

/// The call that loads an object also gives the caller a reference to it.
engine::Ref<engine::Object> loadSprite() {
    // Adopting takes over that reference, so it ends with the result. Left alone, it would keep
    // the sprite in use for good.
    return engine::adopt(getSpriteDataManager()->getObject(kSprite));
}

}  // namespace

TEST(ByteArray2DTest) {
    QVByteArray2D grid;
    grid.setSize(12, 34);
    grid.setData(1, 2, 3);
    // The size is the number of cells, here 408.
    CHECK_EQUAL(12 * 34, grid.getSize());
    CHECK_EQUAL(3, grid.getData(1, 2));
}

TEST(FragmentFileManagerReleaseAllTest) {
    addObjectToFragmentFileManager();
    getFragmentFileManager()->releaseAllObject();
    CHECK_EQUAL(0, getFragmentFileManager()->getIntObjectCount());
}

TEST(FragmentFileManagerRetainTest) {
    // This reference lives until the case ends, so releaseUnusedObject() has to keep the entry.
    const engine::Ref<engine::Object> object = addObjectToFragmentFileManager();
    getFragmentFileManager()->releaseUnusedObject();
    CHECK_EQUAL(1, getFragmentFileManager()->getIntObjectCount());
    getFragmentFileManager()->releaseAllObject();
}

TEST(FragmentFileManagerReleaseTest) {
    addObjectToFragmentFileManager();
    getFragmentFileManager()->releaseUnusedObject();
    CHECK_EQUAL(0, getFragmentFileManager()->getIntObjectCount());
    // A failed CHECK_EQUAL doesn't end the case, so the manager is emptied for the next one either
    // way.
    getFragmentFileManager()->releaseAllObject();
}

TEST(SpriteDataManagerLoadTest) {
    loadSprite();
    CHECK_EQUAL(1, getSpriteDataManager()->getObjectCount());
    getSpriteDataManager()->releaseAllObject();
}

TEST(SpriteDataManagerReleaseAllTest) {
    loadSprite();
    getSpriteDataManager()->releaseAllObject();
    CHECK_EQUAL(0, getSpriteDataManager()->getObjectCount());
}

TEST(SpriteDataManagerRetainTest) {
    const engine::Ref<engine::Object> sprite = loadSprite();
    getSpriteDataManager()->releaseUnusedObject();
    CHECK_EQUAL(1, getSpriteDataManager()->getObjectCount());
    getSpriteDataManager()->releaseAllObject();
}

TEST(SpriteDataManagerRetainReleaseTest) {
    // The reference is gone at the end of this statement, which leaves the sprite unused.
    loadSprite();
    getSpriteDataManager()->releaseUnusedObject();
    CHECK_EQUAL(0, getSpriteDataManager()->getObjectCount());
    getSpriteDataManager()->releaseAllObject();
}
