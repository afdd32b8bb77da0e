#pragma once

#include <string>
#include <vector>

#include "game/view/widget/TAVAlign.h"
#include "platform/engine/base/Color.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/control/MenuItem.h"

namespace engine {
class Menu;
class ScrollView;
}  // namespace engine

/// Makes menus of plain texts, and what scrolls. Buttons::getSenderData tells a handler which text was
/// pressed.
class Menus {
public:
    /// One text above the other.
    static void addLabelTTFMenuItem(engine::Menu* menu, const std::vector<std::string>& texts,
                                    engine::Object* target, const engine::MenuItem::Handler& handler,
                                    TAVAlign alignment);
    static void addLabelTTFMenuItem(engine::Menu* menu, const std::vector<std::string>& texts,
                                    const std::string& fontName, float fontSize, engine::Object* target,
                                    const engine::MenuItem::Handler& handler, TAVAlign alignment);

    /// A column on a coloured ground, the first entry on top, to be added by the caller. An entry is its
    /// text, or "text~key" with the key for the handler. Of `size` only the width counts: the menu is as high
    /// as its rows.
    static engine::ScrollView* setupMenu(const std::vector<std::string>& entries, engine::Object* target,
                                         const engine::MenuItem::Handler& handler, int rowHeight,
                                         const engine::Size& size, const engine::Point& position,
                                         const engine::Color4& background);

    static engine::ScrollView* createScrollView(const engine::Size& size);  ///< Vertical, and empty.
    static void moveScrollToTop(engine::ScrollView* scrollView);
};
