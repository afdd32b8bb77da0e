#pragma once

#include <string>
#include <vector>

#include "platform/engine/text/Label.h"

/// What a player reads in a view: its visible texts, in the order in which they are drawn.
inline std::vector<std::string> shownTexts(const engine::Node* view) {
    std::vector<std::string> texts;
    for (const engine::Node* child : view->children()) {
        if (!child->isVisible()) continue;
        const auto* label = dynamic_cast<const engine::Label*>(child);
        if (label && !label->getString().empty()) texts.push_back(label->getString());
        for (const std::string& text : shownTexts(child)) texts.push_back(text);
    }
    return texts;
}
