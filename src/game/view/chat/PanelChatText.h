#pragma once

#include "platform/engine/tree/Layer.h"

/// The latest lines of the chat, over the map and over fights.
class PanelChatText : public engine::Layer {
public:
    static PanelChatText* createView();  ///< Null when its layout is missing.
    void refershChatTextView();
};
