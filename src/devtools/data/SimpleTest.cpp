/*
 * Puts a label on the scene and writes one line through QVLogger and one through engine::log, all
 * in the constructor.
 */
#include "devtools/data/SimpleTest.h"

#include "engine/util/QVLogger.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/text/Label.h"

SimpleTest::SimpleTest() {
    engine::Label* label = engine::Label::create("Simple Test", "Arial", 24);
    label->setPosition(100, 200);
    addChild(label);
    QVLogger::instance()->log("SimpleTest: a line for the developers' list");
    engine::log("SimpleTest: a line for the system's log");
}
