#pragma once

#include <cstdint>
#include <string>

#include "platform/engine/base/NodeCall.h"
#include "platform/engine/tree/Layer.h"

/// Somebody speaks, shown by a portrait or as a small figure. A tap goes on with the story.
class PanelMugshotDialog : public engine::Layer {
public:
    enum Side { Left = 0, Right = 1 };

    static PanelMugshotDialog* createView();  ///< Null when its layout is missing.
    void setSprite(const std::string& name, const std::string& message, int32_t spriteIconID);
    void setMugshot(const std::string& name, const std::string& message, int32_t portraitID, Side side);
    void setOnTouchAction(const engine::NodeCall& action);
};
