/*
 * Shows buttons that differ in their pictures, colours and handlers. showButton() builds the
 * common one with pictures for three states and hooks up the handler it is given; the sub-tests
 * then add to it or recolour it. testNoImg() goes its own way with a bare button. Presses on the
 * first two end in changeButtonState(), which reads the button's state and moves it on.
 */
#include "devtools/engine/EngineButtonTest.h"

#include "engine/util/VisibleRect.h"
#include "game/data/style/CStyle.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/NineSliceSprite.h"

using engine::Button;
using engine::ControlState;

namespace {

constexpr float kTitleSize = 20;

// Makes a new sprite for each state, even if two states were to use the same picture.
void setBackground(Button* button, ControlState state, const std::string& picture) {
    button->setBackground(engine::NineSliceSprite::create(picture), state);
}

}  // namespace

EngineButtonTest::EngineButtonTest() {
    createDisplayLayer();
    createTestMenu({
        {"simple", [this] { testSimple(); }},
        {"noDisable", [this] { testNoDisable(); }},
        {"chgColor", [this] { testChgColor(); }},
        {"noImg", [this] { testNoImg(); }},
    });
    // The buttons of showButton() stand at y = 100, well below the menu.
    setMenuPosition(230, 500);  // above the buttons
}

// Adds the fourth picture, the one for the disabled state, which makes the end of the press cycle
// visible. Compare testNoDisable(), which differs in nothing else.
void EngineButtonTest::testSimple() {
    Button* button = showButton("Test", [](engine::Object* sender, auto) { changeButtonState(sender); });
    setBackground(button, ControlState::Disabled, CStyle::instance()->conversationInvalidButton[0]);
}

void EngineButtonTest::testNoDisable() {
    showButton("Test", [](engine::Object* sender, auto) { changeButtonState(sender); });
}

// Tints the background and the title with the same grey. The handler only logs, so the button
// keeps its state however often it is pressed.
void EngineButtonTest::testChgColor() {
    constexpr engine::Color3 kShade{150, 150, 150};
    Button* button = showButton("Change!", [](auto...) { engine::log("try to changeButtonColor"); });
    // A button may have no background at the moment; then only the title changes colour.
    if (engine::Node* background = button->background()) background->setColor(kShade);
    button->setTitleColor(kShade);
}

// Neither pictures nor a handler are set here: the long title alone shows how the button looks
// without them.
void EngineButtonTest::testNoImg() {
    Button* button = Button::create("Hello World ___________", CStyle::instance()->fontName, kTitleSize);
    button->setPosition(VisibleRect::center());
    addChildToDisplay(button);
}

/// The button has no picture for the disabled state, so that state looks like the normal one.
Button* EngineButtonTest::showButton(const std::string& title, engine::ControlHandler handler) {
    const CStyle* style = CStyle::instance();
    Button* button = Button::create(title, style->fontName, kTitleSize);
    setBackground(button, ControlState::Normal, style->button1[0]);
    setBackground(button, ControlState::Highlighted, style->button1[1]);
    setBackground(button, ControlState::Selected, style->button4[0]);
    button->setPreferredSize({100, 50});
    button->setPosition(240, 100);
    // The handler is taken by value and moved on, so it must not be used after this line.
    button->addHandler(this, std::move(handler), engine::ControlEvent::TouchUpInside);
    addChildToDisplay(button);
    return button;
}

// Goes from normal to selected to disabled. The first press finds the button unselected and
// selects it; the second finds it selected, takes the selection away and disables it. Nothing here
// enables it again, so a new button is needed for another round. It is static because all it needs
// comes with the sender.
void EngineButtonTest::changeButtonState(engine::Object* sender) {
    engine::log("try to changeButtonState");
    auto* button = dynamic_cast<Button*>(sender);
    // The cast gives null for a sender that is not a button; then the log line is all that
    // happens.
    if (!button) return;
    if (button->isSelected()) {
        Toasts::showToastText("Button turn to disable");
        button->setSelected(false);
        button->setEnabled(false);
    } else {
        Toasts::showToastText("Button turn to selected");
        button->setSelected(true);
    }
}
