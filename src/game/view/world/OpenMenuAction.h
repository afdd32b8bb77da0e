#pragma once

#include <functional>
#include <string>

#include "game/data/TAVAction.h"

namespace engine {
class Node;
}

/// Shows on the world scene that a menu has opened. The menu's icon appears with a caption and flies to the
/// menu's button. From then on, the button can be pressed.
class OpenMenuAction : public TAVAction {
public:
    /// `menu` is an OpenMenuID. With `slidesIn` the sliding menu opens first, otherwise it closes.
    OpenMenuAction(int menu, const std::string& caption, bool slidesIn = false);
    void execute() override;

    bool isFirstFloorMenu() const;  ///< True when the button is always visible, outside the sliding menu.

    // The two halves of the animation. The action no longer exists when the second half runs
    static void showOpenMenuAni(engine::Node* parent, const std::string& caption, int menu,
                                const std::function<void()>& finish);
    static void showWorldViewOpenAni();

private:
    int m_menu;
    std::string m_caption;
    bool m_slidesIn;
};
