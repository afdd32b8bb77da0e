/*
 * Lists the player's relations with customer service as the last row, and reports the touched row
 * to the listener. The popup then removes itself, so one opening gives at most one choice.
 */
#include "game/view/mail/TAVSelectReceiverPopupView.h"

#include "game/view/social/PanelCellRelationView.h"
#include "game/world/social/RelationMgr.h"

namespace {

// Builds a new record at each call, since customer service is no entry of RelationMgr.
engine::Ref<TAVPlayerRelation> customerService() {
    const auto service = engine::adopt(new TAVPlayerRelation);
    service->m_name = "客服";
    service->m_playerId = 12;
    service->m_sex = 1;
    return service;
}

}  // namespace

TAVSelectReceiverPopupView* TAVSelectReceiverPopupView::create() {
    return engine::createWithInit<TAVSelectReceiverPopupView>();
}

TAVSelectReceiverPopupView::TAVSelectReceiverPopupView() : TAVBasePopupView(PopupType::Middle) {
    setTitle("选择好友");
    // A copy, so that the extra row doesn't get into the list of RelationMgr.
    std::vector<engine::Ref<TAVPlayerRelation>> receivers = RelationMgr::instance()->getRelationList();
    receivers.push_back(customerService());
    addListTo<PanelCellRelationTable>(getContentLayer(), this)
        ->showRecords(receivers, NullRecord::EndsTheList);
}

void TAVSelectReceiverPopupView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* row = dynamic_cast<PanelCellRelationData*>(data);
    if (!row || !row->getRelation()) return;
    // Before the removal, while the row and its relation are still in use.
    if (m_listener) m_listener->refreshReceiver(row->getRelation());
    removeFromParent();
}
