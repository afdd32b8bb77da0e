/*
 * Shows three tabs whose pages appear in a separate layer below them.
 */
#include "devtools/widget/TabTest.h"

#include "devtools/widget/RandomColors.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/tree/ColorLayer.h"

namespace {

engine::Node* createPage(const std::string& picture) {
    engine::ColorLayer* page = RandomColors::createLayer();
    // If the picture can't be loaded, the page is still returned, as a plain coloured layer.
    if (engine::Sprite* sprite = engine::Sprite::create(picture)) {
        sprite->setPosition(60, 60);
        page->addChild(sprite);
    }
    return page;
}

}  // namespace

TabTest::TabTest() {
    TAVTabViewContainer* tabs = TAVTabViewContainer::create();
    tabs->setPosition(100, 300);
    engine::Layer* belowTheTabs = engine::Layer::create();
    // As wide as the tabs. Its y of 50 and height of 250 add up to 300, the y of the tabs, so the
    // two meet without a gap.
    belowTheTabs->setContentSize({tabs->contentSize().width, 250});
    belowTheTabs->setPosition(100, 50);
    addChild(belowTheTabs);
    // The container is told where pages go before it gets the first one.
    tabs->setContentLayer(belowTheTabs);
    tabs->addTabPage("Tab1", createPage("test/gui/skill_123.png"));
    tabs->addTabPage("Tab2", createPage("test/gui/skill_124.png"));
    tabs->addTabPage("Tab3", createPage("test/gui/skill_202.png"));
    addChild(tabs);
}
