/*
 * Shows the search and selling windows of the trade house, together with two lists filled with
 * samples. The types come from a small table in this code, and the items from the shared
 * SampleItems.
 */
#include "devtools/screen/ItemSearchTest.h"

#include <utility>
#include <vector>

#include "devtools/screen/SampleItems.h"
#include "game/view/trade/ItemTypeView.h"
#include "game/view/trade/PanelCellItemType.h"
#include "game/view/trade/PanelCellSmallItem.h"
#include "game/view/trade/TAVItemSearchPopupView.h"
#include "game/view/trade/TAVSellItemListPopupView.h"
#include "game/view/trade/TAVSellItemPopupView.h"

namespace {

void showItemTypes(PanelCellItemTypeTable* table) {
    // Holds a label and the bare name of an icon. The loop adds the folder and the extension, so
    // icon_eq3 becomes game/gui/panelResources/item_frame/icon_eq3.png. The first and the last
    // type share an icon.
    constexpr std::pair<const char*, const char*> kTypes[] = {
        {"全部", "icon_eq_all"}, {"防具", "icon_eq3"},    {"武器", "icon_eq4"},
        {"宝石", "icon_eq13"},   {"道具", "icon_eq_all"},
    };
    std::vector<TAVCellItemType> types;
    for (const auto& [name, icon] : kTypes)
        types.push_back({name, engine::formatted("game/gui/panelResources/item_frame/%s.png", icon)});
    table->updateCellItemList(types);
}

void showItems(PanelCellSmallItemTable* table) {
    table->updateCellItemList(SampleItems::oneOfEach());
}

}  // namespace

ItemSearchTest::ItemSearchTest() {
    // Both lists use the same area, so a change here moves and resizes the two together.
    const engine::Rect area{0, 100, 390, 350};
    createTestMenu({
        opens<TAVItemSearchPopupView>("ItemSearchView"),
        opens<TAVSellItemPopupView>("SellItemPopupView"),
        opensList<PanelCellItemTypeTable>("CellItemTypeView", showItemTypes, area),
        opens<ItemTypeView>("ItemTypeTableView"),
        opens<TAVSellItemListPopupView>("SellItemBaseView"),
        opensList<PanelCellSmallItemTable>("CellItemView", showItems, area),
    });
}
