/*
 * Runs the setup of the configuration and logs the values in force after it.
 */
#include "game/data/config/TAVConfig.h"

#include <UnitTest++/UnitTest++.h>

#include "platform/engine/base/Log.h"

using engine::log;

SUITE(TAVConfig) {
    TEST(Hello) {
        log("Hello TAVConfig");
    }

    TEST(Config) {
        TAVConfig::setup();
        log("%s", TAVConfig::toString().c_str());
    }
}
