#include "game/view/chat/PanelChatText.h"

#include "engine/util/NotBuilt.h"

PanelChatText* PanelChatText::createView() {
    notBuilt("PanelChatText::createView");
    return nullptr;
}

void PanelChatText::refershChatTextView() {
    notBuilt("PanelChatText::refershChatTextView");
}
