#pragma once

#include "game/view/guild/PanelCellGuildBattleData.h"
#include "game/view/list/ListLayer.h"

/// Territories, one below the other.
class PanelCellGuildBattleTable : public ListLayer<PanelCellGuildBattleData> {};
