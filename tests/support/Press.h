#pragma once

#include <string>

#include "game/view/widget/PanelnetLoading.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/support/Patience.h"
#include "tests/support/Shown.h"

/// Lets frames go by while the player waits for the servers: the spinner keeps touches from all that lies
/// below it. Questions lie above it, and can be answered meanwhile.
inline void waitForServers() {
    comesTrue([] {
        const engine::Scene* scene = engine::Director::instance()->runningScene();
        const engine::NodeList views = scene ? scene->children() : engine::NodeList();
        if (!dynamic_cast<PanelnetLoading*>(views.at(views.count() - 1))) return true;
        engine::TestDriver::frame();
        return false;
    });
}

/// Presses the front-most button with this title, or else the front-most label with this text, such as a row
/// of a list. It first gives a new window the time to open, and the servers the time to answer. False when
/// there is neither.
inline bool pressWhatSays(const std::string& text) {
    constexpr int kFramesOfOpening = 20;
    engine::TestDriver::frames(kFramesOfOpening);
    waitForServers();
    const engine::Scene* scene = engine::Director::instance()->runningScene();
    if (!scene) return false;
    engine::Node* found = nullptr;
    for (engine::Label* label : shown<engine::Label>(scene))
        if (label->getString() == text) found = label;
    for (engine::Button* button : shown<engine::Button>(scene))
        if (button->title() == text) found = button;
    if (found) engine::TestDriver::tap(found);
    return found;
}
