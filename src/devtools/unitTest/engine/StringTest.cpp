#include <UnitTest++/UnitTest++.h>

#include "platform/engine/base/Log.h"
#include "platform/engine/base/Text.h"

using engine::log;
using engine::Text;

SUITE(String) {
    TEST(Hello) {
        log("Hello String");
    }

    TEST(Create) {
        for (const Text* text : {Text::create("Std String"), Text::create("Data - ABCDEFGHJKL", 10),
                                 Text::createWithFormat("cstring with format %d", 123)})
            log("%s", text->chars());
    }

    TEST(ToNumeric) {
        for (const char* characters : {"1234", "true", "12.3", "123.4444"}) {
            const Text* text = Text::create(characters);
            log("[%s] int=%d bool=%d float=%f double=%g", text->chars(), text->toInt(), text->toBool(),
                text->toFloat(), text->toDouble());
        }
    }
}
