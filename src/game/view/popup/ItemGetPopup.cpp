/*
 * Shows a gain in one of two views that share the content layer. `m_normalView` is a plain node
 * that `addNormalView` empties and refills with the text and an OK button; the list overload of
 * `updateViewWithData` builds on it and adds icons to the same node. The overload with four
 * numbers passes them to `m_itemAndExperience`, which stays hidden until then. The label is made
 * from `m_info` at the moment of the call, so a text that is set later does not appear until the
 * view is filled again.
 */
#include "game/view/popup/ItemGetPopup.h"

#include <algorithm>

#include "game/data/item/TAVItem.h"
#include "game/data/style/CStyle.h"
#include "game/data/tables/CGameData.h"
#include "game/view/item/PanelItemIconNew.h"
#include "game/view/popup/PanelItemGetPop.h"
#include "game/view/popup/Popups.h"
#include "game/view/scene/SceneLayer.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

ItemGetPopup* ItemGetPopup::createView() {
    return engine::createWithInit<ItemGetPopup>();
}

ItemGetPopup::ItemGetPopup()
    : TAVBasePopupView(PopupType::Small),
      m_itemAndExperience(PanelItemGetPop::createView()),
      m_normalView(engine::Node::create()) {
    setTitle("获得物品");
    // The view is null when it could not be created. The popup then still works for texts and
    // lists.
    if (m_itemAndExperience) {
        m_itemAndExperience->setVisible(false);
        getContentLayer()->addChild(m_itemAndExperience);
    }
    getContentLayer()->addChild(m_normalView);
    Popups::springOpen(getFrame(), Popups::kWithDim);
}

void ItemGetPopup::showOverScene() {
    engine::Scene* scene = engine::Director::instance()->runningScene();
    if (scene) scene->addChild(this, SceneLayer::Foreground);
}

void ItemGetPopup::addNormalView() {
    constexpr engine::Size kOfItsPicture{};
    const engine::Size area = getContentLayer()->contentSize();
    // Lets the method be called repeatedly without stacking labels, buttons and icons on top of
    // each other.
    m_normalView->removeAllChildren();
    addText(m_info, TAVTextSize::Large, area, {area.width / 2, area.height / 2 + 30});

    engine::Button* ok = Buttons::createButton("确定", TAVTextSize::Large, kOfItsPicture, this,
                                               [this](auto...) { onClose(); });
    ok->setTitleFont("Helvetica");
    ok->setTitleFontSize(22);
    Texts::setButtonLabelStroke(ok, {255, 244, 214}, CStyle::INK, 1.5f);
    ok->setZoomOnTouch(false);
    ok->setPosition(area.width / 2, 40);
    m_normalView->addChild(ok);
}

void ItemGetPopup::updateViewWithData(const std::vector<std::vector<int>>& items) {
    // Up to five items are in one row. When there are more, the first five are in the lower row.
    constexpr int kRow = 5;
    constexpr float kApart = 64, kOnlyRowY = 110, kLowerRowY = 70, kUpperRowY = 140;

    // Must run before the icons are added, because it removes all children of `m_normalView`.
    addNormalView();
    const int count = static_cast<int>(items.size());
    const float middle = getContentLayer()->contentSize().width / 2;
    for (int i = 0; i < count; ++i) {
        const bool isInFirstRow = i < kRow;
        const int column = isInFirstRow ? i : i - kRow;
        // With 7 items, indexes 0 to 4 fill the first row with 5 columns, and indexes 5 and 6
        // become columns 0 and 1 of a row of 2.
        const int columns = isInFirstRow ? std::min(count, kRow) : count - kRow;
        // The offset from the middle, which centres each row by itself: 5 columns give -128, -64,
        // 0, 64 and 128, and 2 columns give -32 and 32.
        const float x = kApart * (static_cast<float>(column) - static_cast<float>(columns - 1) / 2);
        const float y = count <= kRow ? kOnlyRowY : isInFirstRow ? kLowerRowY : kUpperRowY;
        if (count <= kRow) engine::log("idx %d x = %f", i, x);
        addItem(items[i], {middle + x, y});
    }
    // A single item also gets its name, 20 below its icon. The check for an empty entry protects
    // the access to the id.
    if (count == 1 && !items.front().empty()) {
        const TAVItem* item = CGameData::instance()->getItem(items.front().front());
        addText(item->name, TAVTextSize::Normal, {150, 32}, {middle, 90});
    }
}

void ItemGetPopup::updateViewWithData(int itemId, int count, int experience, int money) {
    if (m_itemAndExperience) m_itemAndExperience->show(itemId, count, experience, money);
}

void ItemGetPopup::addText(const std::string& text, TAVTextSize textSize, const engine::Size& box,
                           const engine::Point& place) {
    engine::Label* label = Texts::createLabelTTF(text, textSize, box);
    label->setColor({0, 0, 0});
    label->setPosition(place);
    m_normalView->addChild(label);
}

void ItemGetPopup::addItem(const std::vector<int>& itemAndCount, const engine::Point& place) {
    constexpr bool kShowCount = true;
    PanelItemIconNew* icon = PanelItemIconNew::createView();
    // An entry without both id and count is skipped. Its place in the row stays empty, since the
    // positions are computed from the indexes.
    if (!icon || itemAndCount.size() < 2) return;
    icon->setIconView(itemAndCount[0], itemAndCount[1], kShowCount);
    icon->setPosition(place - engine::Point{icon->contentSize().width / 2, 0});
    m_normalView->addChild(icon);
}
