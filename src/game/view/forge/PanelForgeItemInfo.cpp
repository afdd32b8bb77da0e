/*
 * Shows the selected item of a blacksmith's page, with its head, two texts in a scroll view and a
 * bar of buttons. The page's kind decides what the texts say, which of them is stressed and which
 * bar is used. refreshViewByPlayerItem drives it all: it stores the item first, because the steps
 * after it read m_item, and stops early when there is nothing to describe. The bars are made when
 * they are first needed and are refreshed after that.
 */
#include "game/view/forge/PanelForgeItemInfo.h"

#include <algorithm>

#include "game/data/item/ItemInfoText.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemFormula.h"
#include "game/data/style/CStyle.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/view/forge/PanelForgeGemActionBar.h"
#include "game/view/forge/PanelForgeImproveActionBar.h"
#include "game/view/forge/PanelForgeMakeActionBar.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelForgeItemInfo> PanelForgeItemInfo::s_bindings = {
    member("itemName", &PanelForgeItemInfo::m_itemName),
    member("itemType", &PanelForgeItemInfo::m_itemType),
    member("itemReq", &PanelForgeItemInfo::m_itemReq),
    member("itemBind", &PanelForgeItemInfo::m_itemBind),
    member("itemBg", &PanelForgeItemInfo::m_itemBg),
    member("itemIcon", &PanelForgeItemInfo::m_itemIcon),
    member("intensifyAttr", &PanelForgeItemInfo::m_intensifyAttr),
    member("attrInfo", &PanelForgeItemInfo::m_attrInfo),
    member("attrInfo2", &PanelForgeItemInfo::m_attrInfo2),
    member("scrollView", &PanelForgeItemInfo::m_scrollView),
    member("darkWood", &PanelForgeItemInfo::m_darkWood),
    member("makePrice", &PanelForgeItemInfo::m_makePrice),
    member("sellMoney3", &PanelForgeItemInfo::m_sellMoney3),
    member("equipinfoLayer", &PanelForgeItemInfo::m_equipinfoLayer),
    member("actionLayer", &PanelForgeItemInfo::m_actionLayer),
    member("noItemNode", &PanelForgeItemInfo::m_noItemNode),
};

void PanelForgeItemInfo::refreshViewByPlayerItem(TAVPlayerItem* item) {
    m_item = item;
    const TAVItem* row = item ? item->getItem() : nullptr;
    // There are three cases. Null shows the "no item" node, a known item shows its details and
    // buttons, and an item whose table row is missing shows neither.
    const bool isKnown = row && !row->isMissing;
    setShown(m_noItemNode, !item);
    for (engine::Node* part : {m_equipinfoLayer.get(), m_actionLayer.get()}) setShown(part, isKnown);
    if (!isKnown) return;
    showHead(row, !row->isBindable());
    refreshItemDesc(row);
    refreshActionBar();
}

void PanelForgeItemInfo::refreshItemDesc(const TAVItem* row) {
    constexpr engine::Color3 kGrey{78, 78, 80}, kYellow{246, 255, 127};
    const bool improves = m_kind == Improve;
    // A negative level is shown as 0.
    setText(m_intensifyAttr, engine::formatted("强化LV:%d/%d", std::max<int>(0, m_item->improveLevel),
                                               row->getMaxImprovedLV()));
    setText(m_attrInfo,
            improves ? ItemInfoText::getPowerTextWithNextLevel(m_item) : ItemInfoText::getPowerText(m_item));
    // Hidden before the text is built, because textOfMaterials shows the price again when it finds
    // a formula. The other way round, the price would never be seen.
    setShown(m_makePrice, false);
    setText(m_attrInfo2, m_kind == Make ? textOfMaterials() : ItemInfoText::getAllGemsText(m_item));

    // The values that this page changes are yellow. The longer text also has dark wood behind it, and the
    // short one an outline.
    constexpr float kOutlineWidth = 1.5f;
    Texts::setLabelTTFStroke(m_intensifyAttr, improves ? kYellow : kGrey, CStyle::INK,
                             improves ? kOutlineWidth : 0);
    if (m_attrInfo) m_attrInfo->setColor(improves ? kYellow : kGrey);
    if (m_attrInfo2) m_attrInfo2->setColor(improves ? kGrey : kYellow);
    layOutTexts();
}

std::string PanelForgeItemInfo::textOfMaterials() {
    std::string text = "锻造材料：";
    const engine::Ref<TAVItemFormula> formula = TAVGameDB::instance()->getItemFormula(m_item->formulaID);
    // Without a formula just the heading is returned, and the price stays hidden.
    if (!formula) return text;
    for (const auto& [id, count] : formula->getMaterials()) {
        // An ID of 0 or less is an unused place in the formula. A material named A with a count of
        // 3 adds "A x 3 " to the text.
        const TAVItem* material = id > 0 ? CGameData::instance()->getItem(id) : nullptr;
        if (material && !material->isMissing) text += material->name + " x " + std::to_string(count) + " ";
    }
    setText(m_sellMoney3, std::to_string(formula->reqMoney3));
    setShown(m_makePrice, true);
    return text;
}

/// Puts the texts one below the other, with the dark wood behind the yellow one.
void PanelForgeItemInfo::layOutTexts() {
    if (!m_scrollView || !m_attrInfo || !m_attrInfo2) return;
    constexpr engine::Point kMargin{6, 3};
    const engine::Label* stressed = m_kind == Improve ? m_attrInfo : m_attrInfo2;
    // An empty text takes no room at all, not even its margins, so the other text moves up to the
    // edge.
    const auto room = [](const engine::Label* text) {
        return text->getString().empty() ? 0 : text->contentSize().height + 2 * kMargin.y;
    };
    const engine::Size window = m_scrollView->viewSize();
    // The content is at least as high as the window, so that short texts begin at the top. Texts
    // of 100 and 40 need 106 and 46, together 152: a window of 200 keeps the height at 200, while
    // one of 120 makes it 152.
    const float height = std::max(window.height, room(m_attrInfo) + room(m_attrInfo2));
    float top = height;
    for (engine::Label* text : {m_attrInfo.get(), m_attrInfo2.get()}) {
        // Positions count down from the top. In a height of 200, a first text of 100 is placed at
        // 197, then top drops by 106 to 94 and the second text is placed at 91.
        text->setPosition(kMargin.x, top - kMargin.y);
        if (text == stressed && m_darkWood) {
            m_darkWood->setPosition(0, top);
            m_darkWood->setContentSize({window.width, room(text)});
        }
        top -= room(text);
    }
    m_scrollView->setContentSize({window.width, height});
    // The limit is read after the new content size is set, so that it fits the new height.
    m_scrollView->setContentOffset(m_scrollView->minOffset());
}

// ---- The buttons for the item

void PanelForgeItemInfo::refreshActionBar() {
    constexpr engine::Point kPlace{4, 0}, kPlaceOfMaking{10, 0};
    // Nothing here hides the bar of another kind, which is why the kind has to be settled before
    // the first item is shown.
    switch (m_kind) {
        case Improve:
            return showBar(m_improveBar, kPlace, m_item.get());
        case Gems:
            return showBar(m_gemBar, kPlace, m_item.get());
        case Make: {
            const engine::Ref<TAVItemFormula> formula =
                TAVGameDB::instance()->getItemFormula(m_item->formulaID);
            // The bar may still be there from an earlier product, so it is hidden when this one
            // has no formula.
            setShown(m_makeBar, formula);
            if (formula) showBar(m_makeBar, kPlaceOfMaking, formula.get());
            return;
        }
        default:
            return;
    }
}

// Makes the bar on the first call, and later just gives it new data. The action layer holds the
// bar as its child, while the member is a weak reference. If the layout can't be loaded, the
// member stays null and the next call tries again.
template <class Bar>
void PanelForgeItemInfo::showBar(engine::Weak<Bar>& bar, const engine::Point& place, auto* data) {
    if (!bar && m_actionLayer) {
        bar = Bar::createView();
        if (!bar) return;
        bar->setPosition(place);
        m_actionLayer->addChild(bar);
    }
    if (bar) bar->refreshByData(data);
}
