#include "game/view/pet/PanelPetWiki.h"

#include "engine/util/NotBuilt.h"

PanelPetWiki* PanelPetWiki::createView() {
    notBuilt("PanelPetWiki::createView");
    return nullptr;
}

void PanelPetWiki::refreshView() {
    notBuilt("PanelPetWiki::refreshView");
}
