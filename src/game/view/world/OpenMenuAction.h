#pragma once

#include <functional>
#include <string>

#include "game/data/TAVAction.h"

namespace engine {
class Node;
}

/// Shows on the world scene that a menu has opened: its icon pops up with a caption and flies to its button,
/// which can be pressed from then on.
class OpenMenuAction : public TAVAction {
public:
    /// An OpenMenuID. With `slidesIn` the sliding menu opens first, otherwise it closes.
    OpenMenuAction(int menu, const std::string& caption, bool slidesIn = false);
    void execute() override;

    bool isFirstFloorMenu() const;  ///< Its button always shows, and isn't in the sliding menu.

    // The two halves. The second one comes when the action is long gone
    static void showOpenMenuAni(engine::Node* parent, const std::string& caption, int menu,
                                const std::function<void()>& finish);
    static void showWorldViewOpenAni();

private:
    int m_menu;
    std::string m_caption;
    bool m_slidesIn;
};
