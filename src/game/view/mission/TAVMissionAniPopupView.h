#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/popup/TAVBasePopupView.h"

class PanelCellMissionAniListTable;
class PlayedOnce;

/// The pages of the story that the player has seen. He can watch them again. While a page plays, the popup
/// can't be closed, and no other page starts.
class TAVMissionAniPopupView : public TAVBasePopupView, public QVCellDataGroupListener {
public:
    static TAVMissionAniPopupView* create();
    TAVMissionAniPopupView();

    void updatePlayerList(const std::vector<int>& animationIDs);

    void onClose() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    engine::Ref<PanelCellMissionAniListTable> m_list;
    engine::Weak<PlayedOnce> m_page;
};
