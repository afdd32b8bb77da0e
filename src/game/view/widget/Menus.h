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

/// Makes menus of plain texts, and scroll views. Buttons::getSenderData tells a handler which text was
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

    /// A column of entries on a coloured ground, with the first entry on top. The caller adds it to a node.
    /// An entry is a text, or "text~key" when the handler needs a key. Only the width of `size` is used: the
    /// menu is as high as its rows.
    static engine::ScrollView* setupMenu(const std::vector<std::string>& entries, engine::Object* target,
                                         const engine::MenuItem::Handler& handler, int rowHeight,
                                         const engine::Size& size, const engine::Point& position,
                                         const engine::Color4& background);

    static engine::ScrollView* createScrollView(const engine::Size& size);  ///< Vertical, and empty.
    static void moveScrollToTop(engine::ScrollView* scrollView);
};
