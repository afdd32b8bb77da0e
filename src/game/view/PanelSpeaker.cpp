#include "game/view/PanelSpeaker.h"

#include "engine/util/NotBuilt.h"

PanelSpeaker* PanelSpeaker::createView() {
    notBuilt("PanelSpeaker::createView");
    return nullptr;
}

void PanelSpeaker::play() {
    notBuilt("PanelSpeaker::play");
}
