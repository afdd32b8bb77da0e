/*
 * Shows pets in a popup and passes the tapped one to a listener. initContent fills the list before
 * it adds the popup to the parent, and the list reports taps back through cellSelected.
 */
#include "game/view/pet/PetMenuView.h"

#include "game/view/pet/PanelPetMenuList.h"
#include "game/view/popup/Popups.h"

PetMenuView* PetMenuView::create() {
    return engine::createWithInit<PetMenuView>();
}

PetMenuView::PetMenuView() : TAVBasePopupView(PopupType::Middle) {
    setTitle("选择宠物");
}

void PetMenuView::initContent(const std::vector<engine::Ref<TAVPet>>& pets, engine::Node* parent) {
    addListTo<PanelPetMenuListTable>(getContentLayer(), this)->setupDataGroup(pets);
    Popups::addChildWithActionBackground(parent, this, Popups::kWithDim);
}

void PetMenuView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* row = dynamic_cast<PanelPetMenuListData*>(data);
    // Without a listener a tap does nothing, and the menu stays open.
    if (!row || !m_listener) return;
    const engine::Ref<PetMenuView> alive = this;  // the listener may close it too
    m_listener->onPetSelected(this, row->getPet());
    removeFromParent();
}
