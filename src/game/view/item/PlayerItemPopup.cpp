/*
 * Shows a list of items in a popup and passes the chosen one to a listener. The constructor builds
 * the table, open fills it and adds the popup to the running scene, and the table reports a tapped
 * row to cellSelected, which closes the popup.
 */
#include "game/view/item/PlayerItemPopup.h"

#include "game/view/list/PanelCellItem.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

void PlayerItemPopup::open(const std::string& title, const std::vector<TAVPlayerItem*>& items,
                           PlayerItemClickListener* listener) {
    engine::Scene* scene = engine::Director::instance()->runningScene();
    // Without a running scene nothing opens, and the listener is never called.
    if (!scene) return;
    PlayerItemPopup* popup = create();
    popup->setTitle(title);
    popup->setPlayerItemList(items);
    popup->setListener(listener);
    scene->addChild(popup);
}

PlayerItemPopup* PlayerItemPopup::create() {
    return engine::createWithInit<PlayerItemPopup>();
}

PlayerItemPopup::PlayerItemPopup() : TAVBasePopupView(PopupType::Middle) {
    const engine::Rect area{0, 20, 390, 370};
    m_table = addListTo<PanelCellPlayerItemTable>(*getContentLayer(), area, this);
}

void PlayerItemPopup::setPlayerItemList(const std::vector<TAVPlayerItem*>& items) {
    if (m_table) m_table->updatePlayerItemList(items);
}

void PlayerItemPopup::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const engine::Ref<PlayerItemPopup> alive = this;  // the listener may also close the popup
    const auto* row = dynamic_cast<PanelCellPlayerItemData*>(data);
    if (row && m_listener) m_listener->onPlayerItemClick(row->getPlayerItem());
    // Closes the popup even if the listener is gone or the row holds no player item.
    removeFromParent();
}
