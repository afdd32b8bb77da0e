/*
 * Fills the list of pet places and swaps it with the page of a chosen pet. A tap goes from
 * `cellSelected` to `setSelectIndex`, which hides the list's children and adds a tagged layer with
 * the page. `closePageAround` climbs from a view to that tag, shows the children again and removes
 * the layer. `m_selectedPetID` and `m_skillPage` remember what is open, so that it can be
 * refreshed later.
 */
#include "game/view/pet/PanelPetList.h"

#include <algorithm>

#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/pet/PanelCellPetSlot.h"
#include "game/view/pet/PanelNewPetSkill.h"
#include "game/view/widget/Touches.h"
#include "game/world/CWorld.h"
#include "game/world/WorldMenuTipsMgr.h"

using engine::Node;

namespace {

// Both opening and closing find the page by this tag, so no other child of the list, and no node
// inside the page, may use it.
constexpr int kPageTag = 1001;

/// Holds the page of a pet. Touches on it don't reach the list below.
class PageLayer : public engine::Layer {
public:
    PageLayer() {
        setContentSize({460, 660});
        setTag(kPageTag);
        setTouchEnabled(true);
    }
    bool onTouchBegan(engine::Touch* touch) override { return Touches::isTouchInside(touch, this); }
};

void showChildren(Node* node, bool isShown) {
    for (Node* child : node->children()) child->setVisible(isShown);
}

}  // namespace

const LayoutBindings<PanelPetList> PanelPetList::s_bindings = {
    member("petSlotCountLabel", &PanelPetList::m_slotCount),
    member("tableLayer", &PanelPetList::m_tableLayer),
    member("btnBuyList", &PanelPetList::m_buyButton),
    handler("onBuyPetListPressed", &PanelPetList::onPetListPressed),
};

void PanelPetList::refreshPetListView() {
    WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::PetSkill);
    std::vector<engine::Ref<TAVPet>> rows;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (player) player->getPetList(rows);
    // Without a player the list has no rows and the label shows 0 of 0.
    const int slots = player ? player->getMaxPetCount() : 0;
    setText(m_slotCount, engine::formatted("当前宠物栏:%zu/%d", rows.size(), slots));

    // A number above the maximum is wrong, and would fill the memory
    const int shownSlots = std::clamp(slots, 0, TAVGameCfg::MAX_PET_SLOT_COUNT);
    // Null rows stand for empty places: 3 pets in 8 places give 5 null rows, if the maximum allows
    // 8. The larger number counts, so 6 pets in 5 places still keep their 6 rows.
    rows.resize(std::max(rows.size(), static_cast<size_t>(shownSlots)));
    if (m_table) m_table->updateCellPetSlotList(rows);
}

void PanelPetList::refreshPetSkillInfo() {
    TAVPet* pet = CWorld::instance()->getMyPet(m_selectedPetID);
    // The id can belong to a pet that is gone, and the page may be closed. In both cases there is
    // nothing to update.
    if (!pet || !m_skillPage) return;
    m_skillPage->setPet(pet);
    m_skillPage->refreshPetSkillDetailView();
}

void PanelPetList::refreshEvolutionPetSkillInfo(int32_t petID) {
    m_selectedPetID = petID;
    refreshPetSkillInfo();
}

void PanelPetList::setSelectIndex(int index) {
    const PanelCellPetSlotData* row = m_table ? m_table->getDataByIndex(index) : nullptr;
    // An empty place has a row but no pet, so a tap on it does nothing.
    if (!row || !row->getpet()) return;
    m_skillPage = PanelNewPetSkill::createView();
    // Checked before anything is hidden, so the list stays visible if the page can't be created.
    if (!m_skillPage) return;

    m_selectedPetID = row->getpet()->m_id;
    // Must come before `addChild`: the new layer becomes a child of this list too, and would be
    // hidden with the rest.
    showChildren(this, false);
    // Takes away an earlier page, so that the tag stays unique among the children.
    removeChildByTag(kPageTag);
    auto* layer = engine::autoreleased(new PageLayer);
    m_skillPage->setPet(row->getpet());
    layer->addChild(m_skillPage);
    addChild(layer);
}

void PanelPetList::closePageAround(const Node* view) {
    Node* page = view->parent();
    while (page && page->tag() != kPageTag) page = page->parent();
    if (!page || !page->parent()) return;
    // Done while the page is still attached, because its parent is needed to reach the list. After
    // the removal the page may no longer exist.
    showChildren(page->parent(), true);
    page->removeFromParent();
}

void PanelPetList::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    engine::log("%d", group->getSelectedIndex());
    setSelectIndex(group->getSelectedIndex());
}

void PanelPetList::onLoadCompleted() {
    m_table = addListTo<PanelCellPetSlotTable>(m_tableLayer, this);
}
