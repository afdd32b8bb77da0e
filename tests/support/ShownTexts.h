#pragma once

#include <string>
#include <vector>

#include "platform/engine/text/Label.h"
#include "tests/support/Shown.h"

/// What a player reads in a view: its visible texts, in the order in which they are drawn.
inline std::vector<std::string> shownTexts(const engine::Node* view) {
    std::vector<std::string> texts;
    for (const engine::Label* label : shown<engine::Label>(view))
        if (!label->getString().empty()) texts.push_back(label->getString());
    return texts;
}
