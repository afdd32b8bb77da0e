#pragma once

#include <string>

class PanelConfirmListener;
class TAVConfirmPopupView;

/// What views are made of, and what shows over any scene.
class TAVViewHelper {
public:
    static void showToastText(const char* text);  ///< For a moment, in the upper half. "" shows nothing.

    /// Asks a question over the running scene; the listener hears the answer and knows the question by its
    /// tag.
    static TAVConfirmPopupView* showConfirm(int tag, const std::string& text, bool hasCloseButton,
                                            bool twoButtons, bool red, PanelConfirmListener* listener);
};
