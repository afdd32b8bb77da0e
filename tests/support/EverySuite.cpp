#include <gtest/gtest.h>

#include "engine/resource/QVResourceManager.h"
#include "engine/resource/QVResourceReader.h"
#include "game/data/TAVActionManager.h"
#include "game/data/login/TAVLoginInfo.h"
#include "game/data/login/TAVRegion.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/TAVNetwork.h"
#include "game/net/login/CLoginContext.h"
#include "game/world/CWorld.h"
#include "platform/engine/tree/Director.h"

namespace {

/// Cleans up after each suite of tests, so that the next one begins as if it were the first of its program.
class EverySuite : public testing::EmptyTestEventListener {
    void OnTestSuiteEnd(const testing::TestSuite&) override {
        engine::Director::instance()->reset();
        CWorld::instance()->cleanWorld(false);
        *CLoginContext::instance() = {};
        TAVNetwork::instance()->initSocket("");
        TAVActionManager::instance()->clear();
        QVResourceReader::instance()->ToBigFileMode("");  // with none: it falls back on them
        QVResourceReader::instance()->ToPlainFileMode();
        QVResourceManager::instance()->releaseUnusedResource();
    }
};

const bool kListens = [] {
    testing::UnitTest::GetInstance()->listeners().Append(new EverySuite);
    return true;
}();

}  // namespace
