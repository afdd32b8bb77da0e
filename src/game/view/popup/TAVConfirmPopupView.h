#pragma once

#include <string>

/// Asks the player a question.
class TAVConfirmPopupView {
public:
    void setOkText(const std::string& text);
    void setCancelText(const std::string& text);
};
