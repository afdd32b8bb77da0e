/*
 * Turns the player's formulas into two lists of products, equipment and everything else, and shows
 * the list of the open tab. The products are made up for display with a count of 1 and do not come
 * from the bag. The base class asks for a list through refreshListByItem whenever a tab has to be
 * filled.
 */
#include "game/view/forge/ForgeMakeView.h"

#include <algorithm>

#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemFormula.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/tutorial/TutorialData.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/widget/Buttons.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"

ForgeMakeView::ForgeMakeView() {
    m_kind = PanelForgeItemInfo::Make;
    // The first tab shows its list without building it, so both lists must be there before the
    // layout has loaded.
    initItemList();
}

void ForgeMakeView::onLoadCompleted() {
    ForgePage::onLoadCompleted();
    Buttons::setControlButtonTitle(m_tab1, "宝石");
    Buttons::setControlButtonTitle(m_tab2, "装备");
}

void ForgeMakeView::initItemList() {
    m_equipment.clear();
    m_others.clear();
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // Before this tutorial step is done, the formulas keep their order. Afterwards each one goes
    // to the front, so the IDs 3, 5, 9 are listed as 9, 5, 3.
    const bool newestFirst = TutorialMgr::instance()->isTutorialDone(TutorialData::MakeItem2);
    for (const int32_t id : player->m_formulaList) {
        const engine::Ref<TAVItemFormula> formula = TAVGameDB::instance()->getItemFormula(id);
        const TAVItem* product = formula ? CGameData::instance()->getItem(formula->itemId) : nullptr;
        if (!product || product->isMissing) continue;
        if (product->enableEquip() && isFilterEquip(*product)) continue;
        const auto item = engine::adopt(new TAVPlayerItem(product, 1));
        // The info panel finds the materials and the price by this ID, as the product alone
        // doesn't tell which formula makes it.
        item->formulaID = id;
        Products& list = product->enableEquip() ? m_equipment : m_others;
        list.insert(newestFirst ? list.begin() : list.end(), item);
    }
}

bool ForgeMakeView::isFilterEquip(const TAVItem& product) {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    // Without a bag there is nothing to compare with, and no equipment is left out.
    return bag && bag->wearsAsGoodAs(product);
}

void ForgeMakeView::refreshListByItem(bool equipmentTab) {
    // Equipment is filtered by what the player wears, which can change while the page is open.
    if (equipmentTab) initItemList();
    Products products = equipmentTab ? m_equipment : m_others;
    // Sorts a copy, so the members keep the order of the formulas. The sort is stable, so products
    // that compare as equal stay in that order too.
    std::ranges::stable_sort(products, TAVPlayerItem::sortPlayerItemByItemReqLevelHighToLow);
    showItems(products, true);
}
