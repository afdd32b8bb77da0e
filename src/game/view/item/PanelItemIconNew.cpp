/*
 * Shows an item as an icon that can be tapped and revealed in steps as a reward. setIconView
 * remembers the item's id and leaves the drawing to the inherited showItem; a tap later uses that
 * id to open a card in the running scene. For a reveal, addBright comes first and showName then
 * replaces the glow with the name and a sparkle.
 */
#include "game/view/item/PanelItemIconNew.h"

#include "engine/sprite/QVSprite.h"
#include "game/view/item/PanelItemSuspension.h"
#include "game/view/scene/SceneLayer.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

namespace {
// The middle of the icon: half of its 64 points each way.
constexpr engine::Point kCentre{32, 32};
}

const LayoutBindings<PanelItemIconNew> PanelItemIconNew::s_bindings = {
    member("itemBG", &PanelItemIconNew::m_itemBG),
    member("itemIcon", &PanelItemIconNew::m_itemIcon),
    member("itemCount", &PanelItemIconNew::m_itemCount),
    member("lblItemName", &PanelItemIconNew::m_itemName),
    handler("onItemPressed", &PanelItemIconNew::onItemPressed),
};

void PanelItemIconNew::setIconView(int itemId, int count, bool showCount) {
    m_itemId = itemId;
    showItem(itemId, count, showCount);
}

void PanelItemIconNew::addBright() {
    constexpr int kBehindTheIcon = -1;
    m_glow = engine::Sprite::create("game/gui/panelResources/icon/pray_bright.png");
    if (!m_glow) return;
    m_glow->setPosition(kCentre);
    addChild(m_glow, kBehindTheIcon);
}

void PanelItemIconNew::showName() {
    constexpr int kAboveTheIcon = 1;
    setShown(m_itemName, true);
    setShown(m_glow, false);

    QVSprite* sparkle = QVSprite::create();
    // The name is already visible here, so a missing animation costs only the sparkle.
    if (!sparkle->initWithFile("ani/sp_95.ani")) return;
    sparkle->setCurrentAnimationIndex(0);
    sparkle->setLoopLimit(1);
    sparkle->setPosition(kCentre);
    addChild(sparkle, kAboveTheIcon);
}

// The name starts hidden; setIconName may fill it before showName reveals it.
void PanelItemIconNew::onLoadCompleted() {
    setShown(m_itemName, false);
}

void PanelItemIconNew::onItemPressed() {
    engine::Scene* scene = engine::Director::instance()->runningScene();
    PanelItemSuspension* tip = PanelItemSuspension::createView();
    if (!scene || !tip) return;
    scene->addChild(tip, SceneLayer::Foreground);
    tip->setItem(m_itemId);
}
