#pragma once

#include <functional>

#include "devtools/navigator/BaseTest.h"

namespace engine {
class Action;
}

/// Each sub-test shows a button in the middle of the screen, on which one action runs.
class EngineActionTest : public BaseTest {
public:
    static const char* getName() { return "engine.Action"; }
    static EngineActionTest* create() { return new EngineActionTest; }

    EngineActionTest();

private:
    SubTest runs(const std::string& entry, const std::function<engine::Action*()>& createAction);
    engine::Node* showTestNode();
};
