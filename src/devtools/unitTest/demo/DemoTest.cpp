/*
 * Logs a std::string through c_str(), as the %s format needs a C string.
 */
#include <UnitTest++/UnitTest++.h>

#include <string>

#include "platform/engine/base/Log.h"

SUITE(Simple) {
    TEST(HelloString) {
        const std::string text = "Hello Std:string";
        engine::log("%s", text.c_str());
    }
}
