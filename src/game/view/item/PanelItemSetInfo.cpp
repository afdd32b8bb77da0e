/*
 * Describes a worn or owned piece of equipment by its own powers, its gems and its set. Each
 * refresh first hides the lines about the set, then fills those that the item needs, and at last
 * fits the view's height to the text. The player's bag decides which lines are yellow: set members
 * that are worn, and bonuses for which enough members are worn.
 */
#include "game/view/item/PanelItemSetInfo.h"

#include <algorithm>

#include "game/data/item/ItemInfoText.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemSet.h"
#include "game/data/item/TAVPower.h"
#include "game/data/style/CStyle.h"
#include "game/data/tables/CGameData.h"
#include "game/world/CWorld.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelItemSetInfo> PanelItemSetInfo::s_bindings = {
    member("attrInfo", &PanelItemSetInfo::m_attrInfo),
    member("itemSetLabel", &PanelItemSetInfo::m_membersCaption),
    member("attriLabel", &PanelItemSetInfo::m_bonusesCaption),
    members("itemSet%d", 1, &PanelItemSetInfo::m_members),
    members("improve%d", 1, &PanelItemSetInfo::m_bonuses),
};

namespace {

// Yellow with an outline marks what holds, gray without one what doesn't. The width is set in both
// cases, because a label is used again for other items and would keep its old outline.
void showLine(engine::Label* line, const std::string& text, bool holds) {
    if (!line) return;
    constexpr float kOutline = 1.5f, kNone = 0;
    const engine::Color4& color = holds ? CStyle::YELLOW : CStyle::GRAY;
    line->setVisible(true);
    line->setString(text);
    line->setColor({color.r, color.g, color.b});
    line->setOutline(CStyle::INK, holds ? kOutline : kNone);
}

}  // namespace

void PanelItemSetInfo::refreshItemSetInfoView(const TAVPlayerItem* item) {
    // A set may fill fewer lines than the one shown before, so all are hidden first and showLine
    // reveals those in use.
    for (engine::Label* line : m_members) setShown(line, false);
    for (engine::Label* line : m_bonuses) setShown(line, false);
    if (!item) return;

    setText(m_attrInfo, ItemInfoText::getPowerText(item) + ItemInfoText::getAllGemsText(item));

    const int setID = item->getItem()->itemSet;
    setShown(m_membersCaption, setID != 0);
    setShown(m_bonusesCaption, setID != 0);
    if (setID != 0) {
        refreshMembers(setID);
        refreshBonuses(setID);
    }
    // Must follow the setText above, since the height is measured from the new text.
    fitHeight(setID != 0);
}

void PanelItemSetInfo::refreshMembers(int setID) {
    TableRows<TAVItem> members;
    CGameData::instance()->getItemListByItemSet(members, setID);
    // Members beyond the 8 labels are left out, and labels beyond the members stay hidden.
    for (size_t i = 0; i < std::min(members.size(), m_members.size()); ++i)
        showLine(m_members[i], members[i]->name, isEquiped(members[i]));
}

void PanelItemSetInfo::refreshBonuses(int setID) {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    if (!bag) return;
    TableRows<TAVItemSet> bonuses;
    CGameData::instance()->getItemSetListByItemSet(bonuses, setID);
    // Sorted before the lines are filled, because only the first 3 bonuses get a label.
    std::ranges::stable_sort(bonuses, TAVItemSet::sortItemSetByCount);
    // With 3 members worn, a bonus for 2 is yellow and one for 4 is gray.
    const int worn = bag->getItemSetCount(setID);
    for (size_t i = 0; i < std::min(bonuses.size(), m_bonuses.size()); ++i) {
        const TAVItemSet& bonus = *bonuses[i];
        const std::string what = TAVPower::getPowerInfoNoImproveText(bonus.power);
        showLine(m_bonuses[i],
                 "(" + std::to_string(bonus.count) + ")" + engine::withNumbers(what, {bonus.powerValue}),
                 worn >= bonus.count);
    }
}

/// The layout has the lines about the set at the bottom. The other text goes above them.
void PanelItemSetInfo::fitHeight(bool hasSet) {
    // A text 100 high gives a view of 206 + 100 + 4 = 310 with a set, or 108 without. The text is
    // placed at 306 or 104, so the margin at the top stays the same.
    constexpr float kSetHeight = 206, kMargin = 4;
    if (!m_attrInfo) return;
    const float height = (hasSet ? kSetHeight : kMargin) + m_attrInfo->contentSize().height + kMargin;
    setContentSize({contentSize().width, height});
    m_attrInfo->setPosition(m_attrInfo->position().x, height - kMargin);
}

bool PanelItemSetInfo::isEquiped(const TAVItem* member) {
    const TAVBag* bag = CWorld::instance()->getMyPlayerBag();
    if (!bag || !member) return false;
    const TAVBag::ItemList worn = bag->getEquipPlayerItemList();
    // Compares the kind of item, not the single piece: any worn item with the same id counts.
    return std::ranges::any_of(worn, [&](const auto& item) { return item->itemID == member->itemID; });
}
