/*
 * Lists the pages of the story and plays the touched one over the scene. m_page, a weak pointer to
 * the running animation, serves as a lock: while it is set, touches on rows and attempts to close
 * have no effect.
 */
#include "game/view/mission/TAVMissionAniPopupView.h"

#include "game/view/mission/PanelMissionAniList.h"
#include "game/view/widget/PlayedOnce.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Scene.h"

TAVMissionAniPopupView* TAVMissionAniPopupView::create() {
    return engine::createWithInit<TAVMissionAniPopupView>();
}

TAVMissionAniPopupView::TAVMissionAniPopupView() : TAVBasePopupView(PopupType::Middle) {
    setTitle("动画回放");
    m_list = addListTo<PanelCellMissionAniListTable>(getContentLayer(), this);
}

void TAVMissionAniPopupView::updatePlayerList(const std::vector<int>& animationIDs) {
    m_list->updateCellMissionAniList(animationIDs);
}

void TAVMissionAniPopupView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    constexpr engine::Point kMiddleOfTheScreen{240, 400};
    const auto* row = dynamic_cast<PanelMissionAniListData*>(data);
    if (!row || m_page) return;
    // Id 214 plays "ani/sp_214.ani". The animation hangs on the scene, not on this popup.
    m_page =
        PlayedOnce::play(engine::formatted("ani/sp_%d.ani", row->getAniID()), scene(), kMiddleOfTheScreen);
}

void TAVMissionAniPopupView::onClose() {
    if (!m_page) TAVBasePopupView::onClose();
}
