#pragma once

#include <string>
#include <vector>

#include "game/view/popup/MenuPopupListener.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Weak.h"

namespace engine {
class Node;
}

/// Puts menus on a stage, and logs what is chosen there.
class TouchPriorityTestMenuListener : public engine::Object, public MenuPopupListener {
public:
    enum class Repeat { Never, WithEachChoice };  ///< Whether a choice adds one more menu above the last.

    TouchPriorityTestMenuListener(engine::Node* stage, Repeat repeat) : m_stage(stage), m_repeat(repeat) {}

    void addMenu();  ///< Each menu is a little further up and to the right.
    void addTwoColumnMenu();

    void onMenuSelected(MenuPopupView* menu, const std::string& text) override;

private:
    MenuPopupView* addMenu(const std::vector<std::string>& options, int columns);

    const engine::Weak<engine::Node> m_stage;
    const Repeat m_repeat;
    float m_offset = -30;
};
