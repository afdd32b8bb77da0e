#pragma once

#include "game/TAVAction.h"

/// Opens the entrance of the dungeons, over the map.
class ShowDungeonEnterViewAction : public TAVAction {
public:
    ShowDungeonEnterViewAction();
    void execute() override;
};
