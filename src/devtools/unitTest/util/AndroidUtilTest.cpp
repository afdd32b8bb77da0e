/*
 * Logs the storage root and the free space, and compares the free space with fixed limits.
 */
#include <UnitTest++/UnitTest++.h>

#include "engine/phone/QVAndroidUtil.h"
#include "game/data/config/TAVConfig.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(AndroidUtil) {
    TEST(getSDRootPath) {
        log("getSDRootPath");
        log("sdRoot=%s", QVAndroidUtil::getSDRootPath().c_str());
    }

    /// Numbers of bytes that don't fit into 32 bits.
    TEST(testGetFreeSpace) {
        constexpr long long kSample = 2625740800;
        // 64 bits wide so that the products below are too: 5000 * 1048576 is 5242880000, which no
        // 32-bit integer can hold.
        constexpr int64_t kMegabyte = 1 << 20;
        const auto answer = [](bool is) { return is ? "true" : "false"; };
        const long long space = QVAndroidUtil::getFreeSpace();
        log("fressSpace1:%lld", space);
        log("fressSpace2:%lld", kSample);
        log("fressSpace3:%lld", kSample);
        log("fressSpace4:%s", answer(space == kSample));
        log("result1 %s", answer(TAVConfig::FREE_SPACE < 200 * kMegabyte));
        log("result2 %s", answer(TAVConfig::FREE_SPACE < 5000 * kMegabyte));
    }
}
