/*
 * Shows edit boxes in several styles, and one button with two pictures. The box tests get their
 * boxes from showEditBox(), which creates, places and adds a box and returns it for further
 * styling. The chosen entry's tag passes through subTestSelected(), where it is logged before the
 * base class deals with it.
 */
#include "devtools/engine/EngineGuiTest.h"

#include "engine/util/VisibleRect.h"
#include "game/data/style/CStyle.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/draw/NineSliceSprite.h"

using engine::EditBox;
using engine::NineSliceSprite;

EngineGuiTest::EngineGuiTest() {
    createDisplayLayer();
    createTestMenu({
        {"EditBoxSimple", [this] { testEditBoxSimple(); }},
        {"EditBoxStyle", [this] { testEditBoxStyle(); }},
        {"ButtonSimple", [this] { testButtonSimple(); }},
    });
    setMenuPosition(230, 640);  // above the boxes
}

// The call of the base class has to stay: this override takes its place, and by itself it does
// nothing but log.
void EngineGuiTest::subTestSelected(const std::string& tag) {
    engine::log("stringTag=%s", tag.c_str());
    BaseTest::subTestSelected(tag);
}

void EngineGuiTest::testEditBoxSimple() {
    showEditBox({200, 60}, VisibleRect::center());
}

// Stacks ten boxes from the bottom up, each 50 + 5 = 55 above the last. The four font sizes stand
// at y = 100 to 265, the three text colours at 320 to 430 and the three placeholder colours at 485
// to 595. The menu is at 640, so further boxes would run into it.
void EngineGuiTest::testEditBoxStyle() {
    constexpr engine::Size kSize{400, 50};
    constexpr float kGap = 5;
    constexpr engine::Color3 kColors[] = {{255, 0, 0}, {0, 255, 0}, {0, 0, 255}};
    engine::Point position{VisibleRect::center().x, 100};
    // Captures by reference, as each call has to move the shared position on for the next box.
    const auto showNext = [&] {
        EditBox* box = showEditBox(kSize, position);
        position.y += kSize.height + kGap;
        return box;
    };
    for (const int fontSize : {10, 13, 16, 19}) {
        EditBox* box = showNext();
        box->setFont("Arial", static_cast<float>(fontSize));
        box->setText(engine::formatted("FontSize=%d", fontSize));
    }
    for (const engine::Color3& color : kColors) {
        EditBox* box = showNext();
        box->setFontColor(color);
        box->setText(engine::formatted("Color=%2x%2x%2x", color.r, color.g, color.b));
    }
    // These boxes get no text, since a placeholder shows only in an empty box.
    for (const engine::Color3& color : kColors) {
        EditBox* box = showNext();
        box->setPlaceholderColor(color);
        box->setPlaceholder("Please input!!");
    }
}

// The first picture is set without naming a state, the second for the highlighted state alone. A
// press only writes a log line.
void EngineGuiTest::testButtonSimple() {
    const CStyle::ButtonPictures& pictures = CStyle::instance()->button1;
    engine::Button* button = engine::Button::create("Button", "Arial", 20);
    button->setBackground(NineSliceSprite::create(pictures[0]));
    button->setBackground(NineSliceSprite::create(pictures[1]), engine::ControlState::Highlighted);
    button->setPreferredSize({300, 100});
    button->setPosition(VisibleRect::center());
    button->addHandler(
        this, [](auto...) { engine::log("Button is called"); }, engine::ControlEvent::TouchUpInside);
    addChildToDisplay(button);
}

// Returns the box after it has been added, so callers style a box that is already on the display
// layer.
EditBox* EngineGuiTest::showEditBox(const engine::Size& size, const engine::Point& position) {
    EditBox* box = EditBox::create(size, NineSliceSprite::create("game/gui/panelResources/item_bg_0.png"));
    box->setPosition(position);
    addChildToDisplay(box);
    return box;
}
