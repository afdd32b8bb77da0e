#pragma once

#include <string>

#include "game/view/popup/TAVBasePopupView.h"

class PanelToChangePlayer;
class TAVToChangePlayerListener;

/// Shows the character that played last. After two seconds the game starts with it, unless the player presses
/// the button to change it.
class TAVToChangePlayerPopupView : public TAVBasePopupView {
public:
    TAVToChangePlayerPopupView();

    void setLoginInfo(const std::string& region, const std::string& player);
    void setListener(TAVToChangePlayerListener* listener);

private:
    engine::Weak<PanelToChangePlayer> m_panel;
};
