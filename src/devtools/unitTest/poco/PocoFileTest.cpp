/*
 * Logs a greeting and creates a folder below the work path; createDirectories also makes missing
 * parents and accepts an existing folder.
 */
#include <Poco/File.h>
#include <UnitTest++/UnitTest++.h>

#include "game/data/config/TAVConfig.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(PocoFile) {
    TEST(Hello) {
        log("Hello UnitTest");
    }

    TEST(MakeDir) {
        const std::string testDir = TAVConfig::WORK_FULLPATH + "/test.tav";
        log("testDir=%s", testDir.c_str());
        Poco::File(testDir).createDirectories();
    }
}
