#pragma once

#include <string>

#include "platform/engine/base/NodeCall.h"
#include "platform/engine/tree/Layer.h"

/// Something is told on a dark screen. A tap goes on with the story.
class PanelBlackDialog : public engine::Layer {
public:
    static PanelBlackDialog* createView();  ///< Null when its layout is missing.
    void setMessage(const std::string& text);
    void setOnTouchAction(const engine::NodeCall& action);
};
