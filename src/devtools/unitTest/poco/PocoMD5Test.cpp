/*
 * Logs a greeting; the GetMD5 case has an empty body.
 */
#include <UnitTest++/UnitTest++.h>

#include "platform/engine/base/Log.h"

SUITE(PocoMD5) {
    TEST(Hello) {
        engine::log("Hello UnitTest");
    }

    TEST(GetMD5) {}
}
