#pragma once

#include <string>
#include <vector>

#include "platform/engine/control/EditBox.h"
#include "platform/engine/text/Label.h"
#include "tests/support/Shown.h"

/// What a player reads in a view: its visible texts, in the order in which they are drawn.
inline std::vector<std::string> shownTexts(const engine::Node* view) {
    std::vector<std::string> texts;
    for (const engine::Node* node : shown<engine::Node>(view)) {
        std::string text;
        if (const auto* label = dynamic_cast<const engine::Label*>(node)) text = label->getString();
        if (const auto* box = dynamic_cast<const engine::EditBox*>(node)) text = box->shownText();
        if (!text.empty()) texts.push_back(text);
    }
    return texts;
}
