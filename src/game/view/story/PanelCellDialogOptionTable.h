#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/story/PanelCellDialogOptionData.h"

/// The answers that an NPC waits for.
class PanelCellDialogOptionTable : public ListLayer<PanelCellDialogOptionData> {
public:
    void updateMenuList(const TAVChoiceMenuParam& options);
};
