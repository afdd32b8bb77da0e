/*
 * Logs a text put into a colour and three texts with marks such as /i100020/ after conversion; in
 * the last one, two marks touch.
 */
#include "game/world/mission/MacroText.h"

#include <UnitTest++/UnitTest++.h>

#include "platform/engine/base/Log.h"

using engine::log;

SUITE(MacroText) {
    TEST(createColorText) {
        log("createColorText: %s", MacroText::createColorText("0xffffff66", "Test string").c_str());
    }

    TEST(MacroText) {
        int i = 0;
        for (const char* text :
             {"ItemType item1 /i100020/ item2/i100001/", "MissionType /q52/ /q53/", "xxx /n52//m53/"})
            log("%d:%s", i++, MacroText::convert(text, true).c_str());
    }
}
