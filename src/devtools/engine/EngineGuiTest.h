/*
 * Declares the scene for edit boxes and buttons, whose sub-tests build on showEditBox().
 */
#pragma once

#include "devtools/navigator/BaseTest.h"

namespace engine {
class EditBox;
}

/// The engine's own edit boxes and buttons.
class EngineGuiTest : public BaseTest {
public:
    static const char* getName() { return "engine.Gui"; }
    static EngineGuiTest* create() { return new EngineGuiTest; }

    EngineGuiTest();
    // Logs the tag of the chosen entry, then leaves the rest to BaseTest.
    void subTestSelected(const std::string& tag) override;

private:
    void testEditBoxSimple();
    void testEditBoxStyle();
    void testButtonSimple();

    engine::EditBox* showEditBox(const engine::Size& size, const engine::Point& position);
};
