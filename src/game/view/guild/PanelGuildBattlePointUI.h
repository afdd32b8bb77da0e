#pragma once

#include "platform/engine/tree/Layer.h"

class TAVGTerritory;

/// The score of the fight for the territory that the player stands on.
class PanelGuildBattlePointUI : public engine::Layer {
public:
    static PanelGuildBattlePointUI* createView();  ///< Null when it can't be made.
    void refreshView(TAVGTerritory* territory);
};
