#pragma once

#include "platform/engine/control/MenuItemLabel.h"

namespace engine {

/// A menu item with a text in the default font size.
class MenuItemText : public MenuItemLabel {
public:
    static void setDefaultFontSize(float size);  ///< For items made from now on; 32 at first.

    static MenuItemText* create(const std::string& text, Object* target, Handler handler);

private:
    using MenuItemLabel::MenuItemLabel;
};

}  // namespace engine
