#pragma once

#include "game/data/TAVAction.h"

/// Opens the entrance of the dungeons, over the map.
class ShowDungeonEnterViewAction : public TAVAction {
public:
    explicit ShowDungeonEnterViewAction(int32_t dungeonID);
    void execute() override;
};
