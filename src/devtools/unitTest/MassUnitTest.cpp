/*
 * Empties the shared logger, runs one self-check, then shows the logger's lines in a scrolling
 * list, without those from before.
 */
#include "devtools/unitTest/MassUnitTest.h"

#include "devtools/unitTest/MassTest.h"
#include "engine/util/QVLogger.h"
#include "platform/engine/control/ScrollView.h"

MassUnitTest::MassUnitTest() {
    QVLogger::instance()->clear();
    runOneTest();
    constexpr float kFontSize = 20;
    constexpr size_t kMaxChars = 33;
    addChild(createScrollStringList(QVLogger::instance()->getStringList(), kFontSize, kMaxChars));
}
