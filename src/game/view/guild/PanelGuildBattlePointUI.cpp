#include "game/view/guild/PanelGuildBattlePointUI.h"

#include "engine/util/NotBuilt.h"

PanelGuildBattlePointUI* PanelGuildBattlePointUI::createView() {
    notBuilt("PanelGuildBattlePointUI::createView");
    return nullptr;
}

void PanelGuildBattlePointUI::refreshView(TAVGTerritory* /*territory*/) {
    notBuilt("PanelGuildBattlePointUI::refreshView");
}
