#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/team/PanelCellTeamData.h"

/// The teams on the map, one below the other.
class PanelCellTeamTable : public ListLayer<PanelCellTeamData> {};
