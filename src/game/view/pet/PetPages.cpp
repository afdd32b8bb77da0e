/*
 * Builds the pages of a scroll layer only when they are needed. The layer starts with empty pages,
 * and its callbacks make fillPage ask the derived class for the current page and its neighbours.
 * The same callbacks move the lit dot and record that a swipe has begun. initScrollLayer calls
 * createPage(0) before it returns, so the derived class must have its data ready by then.
 */
#include "game/view/pet/PetPages.h"

#include "libs/uiExtension/ScrollLayer.h"
#include "platform/engine/base/Log.h"

namespace {

constexpr const char* kOff = "game/gui/panelResources/icon/misc_off.png";
constexpr const char* kOn = "game/gui/panelResources/icon/misc_on.png";

}  // namespace

ScrollLayer* PetPages::initScrollLayer(size_t pages) {
    ScrollLayer* layer = ScrollLayer::create();
    layer->setTouchEnabled(true);
    layer->setTouchSwallows(false);
    for (size_t i = 0; i < pages; i++) layer->addPage(engine::Layer::create());
    layer->setDelegate(this);
    fillPage(layer, 0);
    return layer;
}

void PetPages::fillPage(const ScrollLayer* layer, size_t number) {
    // Callers can pass a number past the end, such as page + 1 on the last page.
    if (number >= layer->getPages().size()) return;
    engine::Layer* page = layer->getPages()[number];
    // A page with content isn't built again. After a null from createPage the page stays empty,
    // and the next call tries once more.
    if (!page->children().isEmpty()) return;
    if (engine::Node* content = createPage(number)) page->addChild(content);
}

void PetPages::scrollLayerScrolledToPageNumber(ScrollLayer* layer, unsigned page) {
    engine::log("totalPage=%zu,curr=%d", m_dots.size(), page + 1);
    refreshReminder(page);
    fillPage(layer, page);
    fillPage(layer, page + 1);
    if (page > 0) fillPage(layer, page - 1);
}

/// A quick player swipes again before the last page has arrived.
void PetPages::scrollLayerScrollingStarted(ScrollLayer* layer) {
    m_isScrolling = true;
    fillPage(layer, layer->getCurrentScreen() + 1);
}

// ---- The dots

void PetPages::addReminder(engine::Node* parent, size_t pages, const engine::Point& middle) {
    constexpr float kGap = 40;
    for (engine::Sprite* dot : m_dots)
        if (dot) dot->removeFromParent();
    m_dots.clear();
    // Three dots around x = 100 start at 100 - 40 * 2 / 2 = 60, and stand at 60, 100 and 140.
    const float start = middle.x - kGap * (static_cast<float>(pages) - 1) / 2;
    for (size_t i = 0; i < pages; i++) {
        engine::Sprite* dot = engine::Sprite::create(kOff);
        if (!dot) return;
        dot->setPosition(start + kGap * static_cast<float>(i), middle.y);
        engine::log("x=%f", dot->x());
        parent->addChild(dot);
        m_dots.push_back(dot);
    }
}

void PetPages::refreshReminder(size_t page) {
    for (size_t i = 0; i < m_dots.size(); i++)
        if (m_dots[i]) m_dots[i]->setPicture(i == page ? kOn : kOff);
}
