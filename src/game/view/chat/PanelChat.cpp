#include "game/view/chat/PanelChat.h"

#include "engine/util/NotBuilt.h"

PanelChat* PanelChat::createView() {
    notBuilt("PanelChat::createView");
    return nullptr;
}

void PanelChat::doEnterAction() {
    notBuilt("PanelChat::doEnterAction");
}

void PanelChat::doExitAction() {
    notBuilt("PanelChat::doExitAction");
}
