#pragma once

#include <string>

class PanelTitle;

/// Told what the player asks for on the title.
class TAVTitleListener {
public:
    virtual ~TAVTitleListener() = default;
    virtual void onLoginPressed(PanelTitle* title) = 0;  ///< With one of the game's own accounts.
    virtual void onRegionSelected(PanelTitle* title, const std::string& code) = 0;
};
