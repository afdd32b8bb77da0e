/*
 * Puts two developer buttons over the world, one for a cheat console and one that sends a logout
 * request. Both are made by addButton, which ties a button to a method of this layer.
 */
#include "game/view/world/TAVWorldViewDebugLayer.h"

#include "game/net/requests/LoginRequests.h"
#include "game/view/DeveloperTools.h"
#include "game/view/widget/Buttons.h"

TAVWorldViewDebugLayer* TAVWorldViewDebugLayer::create() {
    return engine::autoreleased(new TAVWorldViewDebugLayer);
}

TAVWorldViewDebugLayer::TAVWorldViewDebugLayer() {
    addButton("Cheat", {50, 200}, &TAVWorldViewDebugLayer::onCheatPressed);
    addButton("登出", {50, 280}, &TAVWorldViewDebugLayer::onLogoutPressed);
}

// The handler keeps a plain pointer to this layer. The button is a child of the layer, and its
// press runs the given method on it.
void TAVWorldViewDebugLayer::addButton(const std::string& title, const engine::Point& position,
                                       void (TAVWorldViewDebugLayer::*press)()) {
    constexpr engine::Size kSize{60, 60};
    engine::Button* button =
        Buttons::createButton(title, TAVTextSize::Normal, kSize, this,
                              [this, press](engine::Object*, engine::ControlEvent) { (this->*press)(); });
    button->setPosition(position);
    addChild(button);
}

void TAVWorldViewDebugLayer::onCheatPressed() {
    constexpr int kInFrontOfButtons = 200;
    DeveloperTools* tools = DeveloperTools::instance();
    // Without developer tools, or when they give no console, the press does nothing.
    engine::Node* console = tools ? tools->createCheatConsole() : nullptr;
    if (console) addChild(console, kInFrontOfButtons);
}

void TAVWorldViewDebugLayer::onLogoutPressed() {
    LoginRequests::sendLogout();
}
