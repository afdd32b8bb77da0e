/*
 * Builds the bar's search box and buttons, and hands each press to the one QVTestManager, which
 * finds the level and replaces the scene. The bar itself remembers nothing about the place in the
 * tree, so the same bar can go from scene to scene. The static createTestMenu() functions make the
 * lists of entries, which are layers apart from the bar.
 */
#include "devtools/navigator/QVTestLayer.h"

#include "devtools/navigator/QVTestManager.h"
#include "devtools/navigator/QVTestMenuLayer.h"
#include "game/data/style/CStyle.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/control/Menu.h"
#include "platform/engine/control/MenuItemImage.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/tree/Director.h"

using engine::adopt;
using engine::Ref;

QVTestLayer::QVTestLayer() {
    constexpr const char* kArrow = "test/icon_arrow4.png";
    constexpr const char* kGlass = "test/icon_around1.png";
    constexpr float kBoxHeight = 30;
    const engine::Size screen = engine::Director::instance()->windowSize();

    m_searchBox = engine::EditBox::create({screen.width / 2, kBoxHeight},
                                          engine::NineSliceSprite::create("test/buttonBackground.png"));
    m_searchBox->setFontColor(CStyle::INK);
    m_searchBox->setPosition(screen.width / 2, screen.height - kBoxHeight / 2);
    m_searchButton =
        engine::MenuItemImage::create(kGlass, kGlass, this, [this](engine::Object*) { onSearchPressed(); });
    engine::MenuItem* back =
        engine::MenuItemImage::create(kArrow, kArrow, this, [this](engine::Object*) { onBackPressed(); });

    engine::Menu* menu = engine::Menu::create();
    // The corner comes from the arrow's picture, so the search button is placed in here, too.
    // Without the arrow neither button is added.
    if (back) {
        // The pictures have half their size, and touch the corners.
        const engine::Size picture = back->contentSize();
        // Counted from the middle of the screen. At half scale a picture reaches a quarter of its
        // full size from its own middle: on a screen of 480 x 800, a picture of 64 x 64 gets 240 -
        // 16 = 224 and 400 - 16 = 384.
        const engine::Point corner{screen.width / 2 - picture.width / 4,
                                   screen.height / 2 - picture.height / 4};
        back->setRotation(180);
        back->setScale(0.5F);
        back->setPosition(-corner.x, corner.y);
        menu->addChild(back);
        if (m_searchButton) {
            m_searchButton->setScale(0.5F);
            m_searchButton->setPosition(corner);
            menu->addChild(m_searchButton);
        }
    }
    engine::Layer* content = engine::Layer::create();
    content->setTouchEnabled(true);
    content->addChild(m_searchBox);
    content->addChild(menu);
    addChild(content);
}

QVTestLayer::~QVTestLayer() = default;

Ref<QVTestMenuLayer> QVTestLayer::createTestMenu() {
    QVTestManager* manager = QVTestManager::instance();
    // The menu shows the root's level, so the head has to be the root and a search must be
    // forgotten. Otherwise back() would start from the place where the user was before.
    manager->resetHeadNode();
    return createTestMenu(manager->getRootNode());
}

Ref<QVTestMenuLayer> QVTestLayer::createTestMenu(engine::Node* node) {
    return adopt(new QVTestMenuLayer(node));
}

Ref<QVTestMenuLayer> QVTestLayer::createTestMenu(const std::vector<engine::Node*>& nodes) {
    return adopt(new QVTestMenuLayer(nodes));
}

void QVTestLayer::setSearchVisible(bool isVisible) {
    m_searchBox->setVisible(isVisible);
    if (m_searchButton) m_searchButton->setVisible(isVisible);
}

void QVTestLayer::onBackPressed() {
    QVTestManager::instance()->back();
}

void QVTestLayer::onSearchPressed() {
    QVTestManager::instance()->search(m_searchBox->text());
}
