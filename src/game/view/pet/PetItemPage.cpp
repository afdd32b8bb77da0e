/*
 * Shows up to nine items for a pet and sends a request to use the selected one. Derived pages
 * supply the item ids and show the pet's values. The id and the bag slot of the selection belong
 * together: selectItem sets both, resetView looks up the slot again after the bag has changed, and
 * useItem sends them with the pet's id.
 */
#include "game/view/pet/PetItemPage.h"

#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/net/requests/BagRequests.h"
#include "game/view/item/ItemIcon.h"
#include "game/view/pet/PanelNewPetSlot.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

void PetItemPage::onLoadCompleted() {
    if (m_petLayer) {
        m_petSlot = PanelNewPetSlot::createView();
        m_petLayer->addChild(m_petSlot);
        if (m_petSlot) {
            m_petSlot->setSlotDate(nullptr);
            m_petSlot->disableBackground();
        }
    }
    resetView();
}

void PetItemPage::setPet(TAVPet* pet) {
    if (!pet) return;
    m_pet = pet;
    if (m_petSlot) m_petSlot->setSlotDate(pet);
    resetView();
    // Comes after resetView, because selectItem can only mark icons that already exist. Each new
    // pet starts with the item of the first place.
    selectItem(getItemID(0));
}

void PetItemPage::resetView() {
    if (TAVBag* bag = CWorld::instance()->getMyPlayerBag()) log("bag=%s", bag->toString().c_str());
    for (size_t i = 0; i < m_positions.size(); ++i) showItem(i);
    reSetItemPos();
    if (m_pet) showPetInfo();
}

/// Creates the icon in the middle of its place. Null when the page doesn't have this place.
ItemIcon* PetItemPage::iconAt(size_t position) {
    engine::Layer* place = m_positions[position];
    // An icon that exists is used again, so repeated resets don't pile up icons in one place.
    if (!place || m_icons[position]) return m_icons[position];
    ItemIcon* icon = ItemIcon::createView();
    // Half of the spare width goes to the left: a place 100 wide and an icon 80 wide give 10.
    if (icon) icon->setX((place->contentSize().width - icon->contentSize().width) / 2);
    place->addChild(icon);
    m_icons[position] = icon;
    return icon;
}

void PetItemPage::showItem(size_t position) {
    ItemIcon* icon = iconAt(position);
    if (!icon) return;
    const int32_t itemID = getItemID(position);
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    const int count = bag ? bag->getItemCountFromBag(itemID) : 0;
    icon->setIconView(itemID, count, count > 0);
    icon->setIconGray(count == 0);
    // A place without an item gets null, and onItemIconPressed ignores a press that brings no
    // item.
    icon->userObject = itemID > 0 ? CGameData::instance()->getItem(itemID) : nullptr;
    icon->listener = this;
}

/// The next item will be taken from the last stack in the bag.
void PetItemPage::reSetItemPos() {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    const int16_t slot = bag ? bag->getLastSlotPosByItemID(m_selectedID) : int16_t{-1};
    // When the bag no longer has the item, the old slot stays. That does no harm to a later press,
    // since useItem counts the items before it sends anything.
    if (slot >= 0) m_selectedSlot = slot;
    log("itemPos=%d", m_selectedSlot);
}

void PetItemPage::selectItem(int32_t itemID) {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    m_selectedID = itemID;
    // Unlike reSetItemPos, this overwrites the slot even when there is no bag, so no slot of the
    // item selected before is left over.
    m_selectedSlot = bag ? bag->getSlotPosByItemID(itemID) : int16_t{-1};
    for (size_t i = 0; i < m_icons.size(); ++i)
        if (m_icons[i]) m_icons[i]->setSelectVisible(getItemID(i) == itemID);
}

bool PetItemPage::hasPet() const {
    if (!m_pet) Toasts::showToastText("请先选择要激发的宠物！");
    return m_pet;
}

void PetItemPage::onItemIconPressed(engine::Node* /*icon*/, engine::Object* item) {
    const auto* row = dynamic_cast<TAVItem*>(item);
    // The item is checked before the pet, so a press on an empty place doesn't bring up the toast
    // about a missing pet.
    if (row && hasPet()) selectItem(row->itemID);
}

void PetItemPage::useItem(const std::string& noneLeft) {
    // The guard is asked first, so a press that it refuses shows no toast either.
    if (!m_guard.takePress() || !hasPet()) return;
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    // Counted anew at each press, because the bag may have changed since the icons were drawn.
    const int count = bag ? bag->getItemCountFromBag(m_selectedID) : 0;
    log("m_curItemCount=%d", count);
    if (count <= 0) return Toasts::showToastText(noneLeft);
    BagRequests::sendUsePetItem(m_pet->m_id, m_selectedID, m_selectedSlot);
}
