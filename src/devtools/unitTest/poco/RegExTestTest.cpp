/*
 * Logs a greeting, which shows that the suite runs.
 */
#include <UnitTest++/UnitTest++.h>

#include "platform/engine/base/Log.h"

SUITE(RegExTest) {
    TEST(Hello) {
        engine::log("Hello UnitTest");
    }
}
