/*
 * Lists the potions of the player's bag and sends a request for the one that is tapped. The
 * constructor fills the list, which doesn't depend on the pet, but a tap does nothing until setPet
 * has been called.
 */
#include "game/view/pet/PetUseItemPopupView.h"

#include "game/data/item/TAVItem.h"
#include "game/net/requests/BagRequests.h"
#include "game/view/list/PanelCellItem.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"

PetUseItemPopupView* PetUseItemPopupView::create() {
    return engine::createWithInit<PetUseItemPopupView>();
}

PetUseItemPopupView::PetUseItemPopupView() : TAVBasePopupView(PopupType::Middle, HAS_TAB) {
    setTitle("使用经验药");
    initContent();
}

void PetUseItemPopupView::initContent() {
    m_table = addListTo<PanelCellPlayerItemTable>(getContentLayer(), this);
    // The rows are chosen only here. refreshUseItemList draws the same rows again and doesn't ask
    // getPotions for a new list.
    m_table->updatePlayerItemList(getPotions());
}

/// A potion that is used up keeps its row. Otherwise the next row would move up, and a quick second tap would
/// use a more expensive potion.
void PetUseItemPopupView::refreshUseItemList() {
    m_table->reloadData();
}

std::vector<TAVPlayerItem*> PetUseItemPopupView::getPotions() {
    const CPlayer* player = CWorld::instance()->getMyPlayer();
    std::vector<TAVPlayerItem*> items = player ? player->getBagItemList() : std::vector<TAVPlayerItem*>();
    // This removes pointers from a local list. The bag itself keeps its items.
    std::erase_if(items,
                  [](const TAVPlayerItem* item) { return item->getItem()->type != TAVItem::PetPotion; });
    return items;
}

void PetUseItemPopupView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* row = dynamic_cast<PanelCellPlayerItemData*>(data);
    // takePress comes first, so it is called even for a tap that has no pet or no potion row.
    if (!m_guard.takePress() || !m_pet || !row) return;
    const TAVPlayerItem* item = row->getPlayerItem();
    // The slot goes along with the item's id, so the request names one particular stack in the
    // bag.
    BagRequests::sendUsePetItem(m_pet->m_id, item->itemID, item->slotPos);
}

void PetUseItemPopupView::onClose() {
    if (listener) {
        listener->closeWindowPressed();
    } else {
        TAVBasePopupView::onClose();
    }
}
