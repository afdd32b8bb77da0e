#pragma once

#include <string>

class MenuPopupView;

/// Told which option of a menu the player chooses. The listener must close the menu.
class MenuPopupListener {
public:
    virtual ~MenuPopupListener() = default;
    virtual void onMenuSelected(MenuPopupView* menu, const std::string& text) = 0;
};
