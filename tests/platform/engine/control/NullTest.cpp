/*
 * Passes a null C string to the text setters of four widgets and checks that they keep the text
 * they had.
 */
#include "platform/engine/control/Button.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/control/MenuItemText.h"
#include "platform/engine/text/Label.h"
#include "tests/platform/engine/tree/StageTest.h"

using namespace engine;

namespace {

class NullTest : public StageTest {};

}  // namespace

/// As tables answer it for a name that they don't know.
TEST_F(NullTest, TextChangesNothing) {
    // A typed pointer picks the overload that a C string from a table would; a bare nullptr has a
    // type of its own and might pick another.
    const char* const unknown = nullptr;

    Label* label = Label::create("text", "Arial", 20);
    label->setString(unknown);
    EXPECT_EQ(label->getString(), "text");

    Button* button = Button::create("text", "Arial", 20);
    button->setTitle(unknown);
    EXPECT_EQ(button->title(), "text");

    MenuItemText* item = MenuItemText::create("text", nullptr, nullptr);
    item->setString(unknown);
    EXPECT_EQ(item->getString(), "text");

    EditBox* box = EditBox::create({100, 30}, nullptr);
    box->setText("text");
    // The text comes from setText() first, so there is something to lose.
    box->setText(unknown);
    EXPECT_EQ(box->text(), "text");
}
