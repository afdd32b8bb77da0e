/*
 * Offers five fixed kinds of items and opens the sell list for the touched one. The rows come from
 * itemTypes(), and cellSelected uses the category of the row to collect the items from the
 * player's bag.
 */
#include "game/view/trade/ItemTypeView.h"

#include "game/data/item/TAVBag.h"
#include "game/view/trade/PanelCellItemType.h"
#include "game/view/trade/TAVSellItemListPopupView.h"
#include "game/world/CWorld.h"
#include "platform/engine/tree/Scene.h"

namespace {

// The list is built at the first call and then kept, so the returned reference stays valid. The
// number in each row is the category that cellSelected passes to the bag.
const std::vector<TAVCellItemType>& itemTypes() {
    static const std::vector<TAVCellItemType> types = {
        {"全部", "game/gui/panelResources/filter/icon_house.png", 0},
        {"材料", "game/gui/panelResources/filter/icon_consume.png", 1},
        {"宝石", "game/gui/panelResources/filter/icon_eq15.png", 2},
        {"宝箱", "game/gui/panelResources/filter/icon_eq_all.png", 3},
        {"其他", "game/gui/panelResources/filter/icon_eq14.png", 4},
    };
    return types;
}

}  // namespace

ItemTypeView* ItemTypeView::create() {
    return engine::createWithInit<ItemTypeView>();
}

ItemTypeView::ItemTypeView() : TAVBasePopupView(PopupType::Middle) {
    setTitle("物品种类");
    addListTo<PanelCellItemTypeTable>(getContentLayer(), this)->updateCellItemList(itemTypes());
}

void ItemTypeView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* row = dynamic_cast<PanelCellItemTypeData*>(data);
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    // Without a bag no list opens, and this popup stays.
    if (!row || !bag) return;
    TAVBag::ItemList items;
    bag->getItemListNoBindInBag(row->getItemType().category, items);
    TAVSellItemListPopupView* popup = TAVSellItemListPopupView::create();
    if (engine::Scene* stage = scene()) stage->addChild(popup);
    popup->refreshTableView(items);
    // Removal comes last, because scene() above needs this popup to be still in the tree.
    removeFromParent();
}
