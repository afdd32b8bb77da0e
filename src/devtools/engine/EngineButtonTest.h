#pragma once

#include "devtools/navigator/BaseTest.h"
#include "platform/engine/control/Control.h"

namespace engine {
class Button;
}

/// Buttons in all their states: a press selects one, the next one disables it.
class EngineButtonTest : public BaseTest {
public:
    static const char* getName() { return "engine.Button"; }
    static EngineButtonTest* create() { return new EngineButtonTest; }

    EngineButtonTest();

private:
    void testSimple();
    void testNoDisable();
    void testChgColor();
    void testNoImg();

    engine::Button* showButton(const std::string& title, engine::ControlHandler handler);
    static void changeButtonState(engine::Object* sender);
};
