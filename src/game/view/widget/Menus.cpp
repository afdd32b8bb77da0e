#include "game/view/widget/Menus.h"

#include <cmath>

#include "engine/util/QVStringUtil.h"
#include "game/data/style/CStyle.h"
#include "game/view/widget/Placement.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/control/Menu.h"
#include "platform/engine/control/MenuItemLabel.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::MenuItem;
using engine::MenuItemLabel;
using engine::Point;
using engine::ScrollView;
using engine::Size;

namespace {

constexpr float kFontSize = 20;

MenuItem* createItem(const std::string& text, const std::string& key, const std::string& fontName,
                     float fontSize, engine::Object* target, const MenuItem::Handler& handler) {
    MenuItem* item = MenuItemLabel::create(engine::Label::create(text, fontName, fontSize), target, handler);
    item->setUserObject(engine::Text::create(key.c_str()));
    return item;
}

}  // namespace

void Menus::addLabelTTFMenuItem(engine::Menu* menu, const std::vector<std::string>& texts,
                                engine::Object* target, const MenuItem::Handler& handler,
                                TAVAlign alignment) {
    addLabelTTFMenuItem(menu, texts, CStyle::instance()->fontName, kFontSize, target, handler, alignment);
}

void Menus::addLabelTTFMenuItem(engine::Menu* menu, const std::vector<std::string>& texts,
                                const std::string& fontName, float fontSize, engine::Object* target,
                                const MenuItem::Handler& handler, TAVAlign alignment) {
    constexpr float kRowHeight = 50;
    if (!menu) return;
    Point position{-10, 10};
    for (const std::string& text : texts) {
        engine::log("Adding Test [%s]", text.c_str());
        MenuItem* item = createItem(text, text, fontName, fontSize, target, handler);
        item->setPosition(position);
        Placement::setNodeAnchor(item, alignment);
        menu->addChild(item);
        position.y += kRowHeight;
    }
}

ScrollView* Menus::setupMenu(const std::vector<std::string>& entries, engine::Object* target,
                             const MenuItem::Handler& handler, int rowHeight, const Size& size,
                             const Point& position, const engine::Color4& background) {
    const int width = static_cast<int>(size.width);
    const int height = static_cast<int>(entries.size()) * rowHeight;
    const Size whole{size.width, static_cast<float>(height)};

    engine::Menu* menu = engine::Menu::create();
    menu->setContentSize(whole);
    menu->setAnchor({0, 0});
    menu->setPosition(0, 0);
    int top = height;
    for (const std::string& entry : entries) {
        const std::vector<std::string> parts = QVStringUtil::splitString(entry, '~');
        const std::string title = parts.empty() ? "" : parts[0];
        const std::string key = parts.size() > 1 ? parts[1] : title;
        MenuItem* item = createItem(title, key, CStyle::instance()->fontName, kFontSize, target, handler);
        top -= rowHeight;
        item->setPosition(static_cast<float>(width / 2), static_cast<float>(top + rowHeight / 2));
        menu->addChild(item);
    }

    auto* ground = engine::ColorLayer::create(background, whole.width, whole.height);
    ground->addChild(menu);
    ScrollView* scrollView = createScrollView(whole);
    scrollView->setPosition(position);
    scrollView->addChild(ground);
    return scrollView;
}

ScrollView* Menus::createScrollView(const Size& size) {
    ScrollView* scrollView = ScrollView::create(size);
    scrollView->setDirection(engine::ScrollDirection::Vertical);
    return scrollView;
}

void Menus::moveScrollToTop(ScrollView* scrollView) {
    if (!scrollView) return;
    const float top = scrollView->viewSize().height - scrollView->contentSize().height;
    scrollView->setContentOffset({0, std::trunc(top)});
}
