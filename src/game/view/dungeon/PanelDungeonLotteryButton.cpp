/*
 * Draws one reward card, first its back and then, once opened, its face with the item. The setters
 * only store values, and refreshView brings them to the screen. So setItem and setOpened have to
 * come before the refresh that turns the card over.
 */
#include "game/view/dungeon/PanelDungeonLotteryButton.h"

#include "game/data/item/TAVItem.h"
#include "game/data/style/CRes.h"
#include "game/data/tables/CGameData.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/action/TurnActions.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelDungeonLotteryButton> PanelDungeonLotteryButton::s_bindings = {
    member("itemBg", &PanelDungeonLotteryButton::m_itemBg),
    member("itemCount", &PanelDungeonLotteryButton::m_itemCount),
    member("itemIcon", &PanelDungeonLotteryButton::m_itemIcon),
    member("itemName", &PanelDungeonLotteryButton::m_itemName),
    member("normalImage", &PanelDungeonLotteryButton::m_normalImage),
    member("openedLayer", &PanelDungeonLotteryButton::m_openedLayer),
    member("selectedImage", &PanelDungeonLotteryButton::m_selectedImage),
};

void PanelDungeonLotteryButton::setItem(int32_t itemID, int32_t count) {
    m_itemID = itemID;
    m_count = count;
}

void PanelDungeonLotteryButton::refreshView() {
    if (m_isOpened) {
        // Each refresh of an opened card plays the turn again.
        refreshViewOpened(ANIMATE);
    } else {
        refreshViewNotOpened();
    }
}

void PanelDungeonLotteryButton::refreshViewNotOpened() {
    setShown(m_selectedImage, m_isSelected);
    setShown(m_normalImage, !m_isSelected);
}

void PanelDungeonLotteryButton::refreshViewOpened(bool animate) {
    setShown(m_selectedImage, false);
    setShown(m_normalImage, false);
    setShown(m_openedLayer, true);
    setText(m_itemCount, std::to_string(m_count));
    const TAVItem* item = CGameData::instance()->getItem(m_itemID);
    // An unknown item comes back as a record marked as missing. The face is then already visible
    // and stays so, without a turn.
    if (item->isMissing) return;
    setText(m_itemName, item->name);
    setPicture(m_itemIcon, CRes::getBagIconFile(item->bagIcon));
    setPicture(m_itemBg, CRes::getItemFrameFile(item->quality));
    if (animate) turnOver();
}

/// The card turns over. Then its face grows for a moment.
void PanelDungeonLotteryButton::turnOver() {
    using namespace engine;
    constexpr float kQuarterTurn = 90, kTurnTime = 0.2f, kOnEdge = 0.1f;
    if (!m_normalImage || !m_openedLayer) return;
    // The back was hidden above, but the turn starts with it. A marked card uses this unmarked
    // back too.
    m_normalImage->setVisible(true);
    // The back turns from 0 to 90 degrees in 0.2 s, until it stands on edge, and is then hidden.
    m_normalImage->runAction(
        Sequence::create({FlipCard::create(kTurnTime, 0, kQuarterTurn), Hide::create(),
                          Delay::create(kOnEdge), FlipCard::create(kTurnTime, 90, kQuarterTurn)}));
    m_openedLayer->setVisible(false);
    // Runs in step with the back: both reach the edge after 0.2 s, where one hides and the other
    // shows. After a pause of 0.1 s the face turns from 270 to 360 degrees and lies straight.
    // Growing to 1.15 and shrinking back brings the whole to 1 s.
    m_openedLayer->runAction(
        Sequence::create({FlipCard::create(kTurnTime, 180, kQuarterTurn), Show::create(),
                          Delay::create(kOnEdge), FlipCard::create(kTurnTime, 270, kQuarterTurn),
                          ScaleTo::create(0.3f, 1.15f), ScaleTo::create(0.2f, 1)}));
}
