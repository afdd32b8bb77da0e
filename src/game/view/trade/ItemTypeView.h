#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/popup/TAVBasePopupView.h"

/// Which kind of things the player wants to sell. What there is of it opens in the next popup.
class ItemTypeView : public TAVBasePopupView, public QVCellDataGroupListener {
public:
    static ItemTypeView* create();
    ItemTypeView();

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;
};
