#pragma once

#include <string>

#include "game/view/popup/TAVBasePopupView.h"

class PanelToChangePlayer;
class TAVToChangePlayerListener;

/// Names the character that played last. It plays again in two seconds, unless the player objects.
class TAVToChangePlayerPopupView : public TAVBasePopupView {
public:
    TAVToChangePlayerPopupView();

    void setLoginInfo(const std::string& region, const std::string& player);
    void setListener(TAVToChangePlayerListener* listener);

private:
    engine::Weak<PanelToChangePlayer> m_panel;
};
