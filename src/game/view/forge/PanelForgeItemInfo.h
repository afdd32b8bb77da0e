#pragma once

#include "game/view/PanelBase.h"

class TAVPlayerItem;

/// An item at the blacksmith's, with what can be done to it.
class PanelForgeItemInfo : public PanelBase {
public:
    static PanelForgeItemInfo* createView();

    void setKind(int kind);  ///< 0 improve, 1 gems, 2 make. Before the first item.
    void refreshViewByPlayerItem(TAVPlayerItem* item);
};
