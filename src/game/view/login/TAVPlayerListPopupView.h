#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/popup/TAVBasePopupView.h"

class PanelCellPlayerListTable;
class TAVPlayer;

/// Lets the player choose one of the account's characters. It stays open until the game begins.
class TAVPlayerListPopupView : public TAVBasePopupView, public QVCellDataGroupListener {
public:
    static TAVPlayerListPopupView* create();
    TAVPlayerListPopupView();

    void updatePlayerList(const std::vector<engine::Ref<TAVPlayer>>& players);

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    engine::Ref<PanelCellPlayerListTable> m_list;
};
