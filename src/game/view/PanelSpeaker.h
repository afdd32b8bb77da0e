#pragma once

#include "platform/engine/tree/Layer.h"

/// The banner near the top of every scene, in which the texts of the world horn scroll.
class PanelSpeaker : public engine::Layer {
public:
    static PanelSpeaker* createView();
    void play();  ///< Starts with the oldest text that waits, unless one is running.
};
