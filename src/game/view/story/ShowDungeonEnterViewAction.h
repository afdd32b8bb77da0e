#pragma once

#include "game/data/TAVAction.h"

/// Opens the entrance of the dungeons, over the map, on the page of the one that is asked for.
class ShowDungeonEnterViewAction : public TAVAction {
public:
    explicit ShowDungeonEnterViewAction(int32_t dungeonID);
    void execute() override;
};
