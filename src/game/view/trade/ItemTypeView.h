#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/popup/TAVBasePopupView.h"

/// Lets the player choose which kind of items he wants to sell. The next popup lists his items of this kind.
class ItemTypeView : public TAVBasePopupView, public QVCellDataGroupListener {
public:
    static ItemTypeView* create();
    ItemTypeView();

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;
};
