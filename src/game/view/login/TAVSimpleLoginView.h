#pragma once

#include <string>

#include "game/view/popup/TAVBasePopupView.h"

namespace engine {
class EditBox;
}

/// Asks for the name and the password of one of the game's own accounts, and logs in with them.
class TAVSimpleLoginView : public TAVBasePopupView {
public:
    TAVSimpleLoginView();

    void setName(const std::string& text);
    void setPassword(const std::string& text);

    void onEnter() override;

private:
    engine::EditBox* addBox(const std::string& placeholder, float y);
    void onLoginPressed();

    engine::Weak<engine::EditBox> m_name;
    engine::Weak<engine::EditBox> m_password;
};
