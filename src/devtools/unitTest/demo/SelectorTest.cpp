#include <UnitTest++/UnitTest++.h>

#include <string>

#include "platform/engine/base/Log.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

using engine::log;

// Calls through pointers to member functions, as in menus.
SUITE(Selector) {
    class TestObject : public engine::Object {
    public:
        void simple(int count, const std::string& text) { log("repeat=%d text=%s", count, text.c_str()); }

        void loopText(int count, const std::string& format) {
            for (int i = 0; i < count; ++i) log("%s", engine::withNumbers(format, {i}).c_str());
        }

        void showRepeatText(int count, const std::string& text) {
            for (int i = 0; i < count; ++i) log("%s", text.c_str());
        }
    };

    TEST(Hello) {
        log("Hello Selector Test");
    }

    TEST(MySelector) {
        constexpr void (TestObject::*kSelectors[])(int, const std::string&) = {
            &TestObject::simple, &TestObject::loopText, &TestObject::showRepeatText};
        log("Testing MySelector");
        const auto object = engine::adopt(new TestObject);
        int number = 0;
        for (const auto selector : kSelectors) {
            log("Selector %d", number++);
            (*object.*selector)(5, "testing %d");
        }
    }
}
