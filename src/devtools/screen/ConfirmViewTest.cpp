/*
 * Turns a table of sample questions into menu entries, each opening one confirmation popup. The
 * screen passes itself both as the parent and as the listener, so the buttons report back here and
 * are logged.
 */
#include "devtools/screen/ConfirmViewTest.h"

#include <vector>

#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"

namespace {

struct Question {
    const char* entry;
    int tag;
    const char* text;
    bool hasCloseButton;
    bool hasCancelButton;
    bool isRed;
};

// The rows vary the close button, the cancel button and the red flag. Row 4, for example, has a
// close button, no cancel button and the red flag.
constexpr Question kQuestions[] = {
    {"showNormal", 1, "世界被两股势力分别统治着，两者长久以来并未有太大的冲突，但小摩擦却是不断。 ", true,
     true, false},
    {"showNormalRedOK", 2, "abcd", true, true, true},
    {"showNoCancel", 3, "abcd", true, false, false},
    {"showNoCancelRedOK", 4, "abcd", true, false, true},
    {"showNoCancelNoClose", 5, "abcd", false, false, false},
};

}  // namespace

ConfirmViewTest::ConfirmViewTest() {
    std::vector<SubTest> tests;
    for (const Question& question : kQuestions) {
        // Holding the row by reference is fine after the loop, because kQuestions has static
        // storage.
        tests.push_back({question.entry, [this, &question] {
                             Popups::showConfirm(this, question.tag, question.text, question.hasCloseButton,
                                                 question.hasCancelButton, question.isRed, this);
                         }});
    }
    createTestMenu(tests);
}

void ConfirmViewTest::confrimOkPressed(PanelConfirm* /*dialog*/) {
    engine::log("confrimOkPressed");
}

void ConfirmViewTest::confrimCancelPressed(PanelConfirm* /*dialog*/) {
    engine::log("confrimCancelPressed");
}
