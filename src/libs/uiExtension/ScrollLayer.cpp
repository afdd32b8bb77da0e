/*
 * Keeps a row of pages and brings one of them into view, by call or by swipe. A touch is noted
 * when it begins, becomes a slide once it has gone far enough, drags the layer through follow(),
 * and on release is turned into a page number that moveToPage() glides to. m_currentScreen takes
 * the new number before the glide starts, so the dots and the next swipe count from the page that
 * is moving in. m_move holds the running glide; stopMoving() ends it before a slide, a new glide
 * or a jump sets the position.
 */
#include "libs/uiExtension/ScrollLayer.h"

#include <algorithm>
#include <cmath>

#include "libs/uiExtension/ScrollLayerDelegate.h"
#include "platform/engine/action/Call.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/base/Array.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Draw.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/tree/Director.h"

using engine::Layer;
using engine::Point;
using engine::Ref;

ScrollLayer* ScrollLayer::create() {
    return engine::createWithInit<ScrollLayer>();
}

ScrollLayer* ScrollLayer::nodeWithLayers(engine::Array* layers, int widthOffset) {
    ScrollLayer* layer = engine::autoreleased(new ScrollLayer);
    return layer->initWithLayers(layers, widthOffset) ? layer : nullptr;
}

bool ScrollLayer::initWithLayers(engine::Array* layers, int widthOffset) {
    // Adopted before init() can fail, so the caller's reference is given up on each way out.
    const Ref<engine::Array> given = engine::adopt(layers);
    if (!init()) return false;
    if (!given || given->count() == 0) {
        engine::assertLog("src/libs/uiExtension: ScrollLayer::initWithLayers: there are no layers");
    } else {
        for (engine::Object* object : *given) {
            // Objects that are not layers are skipped, so there may be fewer pages than array
            // entries.
            if (auto* page = dynamic_cast<Layer*>(object)) m_pages.push_back(page);
        }
    }
    setTouchEnabled(true);
    // Must come before updatePages(), which spaces the pages by pageWidth(): a layer 480 wide with
    // an offset of 40 puts them at 0, 440 and 880.
    m_pagesWidthOffset = static_cast<float>(widthOffset);
    // A margin as wide as the window makes the factor in follow() 1, so the outer pages go along
    // with the finger in full.
    m_marginOffset = engine::Director::instance()->windowSize().width;
    m_showPagesIndicator = true;
    m_pagesIndicatorPosition = {contentSize().width / 2, std::ceil(contentSize().height / 8)};
    updatePages();
    return true;
}

// ---- The pages

void ScrollLayer::addPage(Layer* page) {
    addPage(page, getTotalScreens());
}

void ScrollLayer::addPage(Layer* page, unsigned index) {
    if (!page) return;
    // An index past the end appends. m_currentScreen keeps its number, not its page, so a page
    // inserted at or before it changes which page has that number.
    m_pages.insert(m_pages.begin() + std::min(index, getTotalScreens()), page);
    updatePages();
    moveToPage(m_currentScreen);
}

void ScrollLayer::removePage(Layer* page) {
    // Holds the page while the vector and then the parent let go of it; removeChild() still needs
    // it after the erase.
    const Ref<Layer> kept = page;
    if (std::erase(m_pages, page) == 0) return;
    removeChild(page);
    updatePages();
    // With no pages left, getTotalScreens() - 1 would wrap around to a huge unsigned number.
    // Otherwise the number is drawn back into range: current page 2 of three becomes 1 when one
    // goes.
    if (m_pages.empty()) {
        m_currentScreen = 0;
    } else {
        moveToPage(std::min(m_currentScreen, getTotalScreens() - 1));
    }
}

void ScrollLayer::removePageWithNumber(unsigned number) {
    if (number < getTotalScreens()) removePage(m_pages[number]);
}

void ScrollLayer::updatePages() {
    for (unsigned i = 0; i < getTotalScreens(); ++i) {
        Layer* page = m_pages[i];
        page->setAnchor({});
        page->setContentSize(engine::Director::instance()->windowSize());
        // The opposite of where the layer stands for this page, so the two cancel out: at a width
        // of 480 page 2 lies at 960 and the layer moves to -960.
        page->setPosition(-positionForPageWithNumber(i));
        if (!page->parent()) addChild(page);
    }
}

// ---- To a page

void ScrollLayer::moveToPage(unsigned number) {
    constexpr float kSeconds = 0.3f;
    if (number >= getTotalScreens()) {
        engine::log("ScrollLayer::moveToPage: %d - wrong page number, out of bounds.", number);
        return;
    }
    stopMoving();
    m_currentScreen = number;
    // The call is part of the sequence, so a glide that is stopped early doesn't report its page.
    m_move = engine::Sequence::create({engine::MoveTo::create(kSeconds, positionForPageWithNumber(number)),
                                       engine::Call::create(nullptr, [this] { moveToPageEnded(); })});
    runAction(m_move);
}

void ScrollLayer::moveToPageEnded() {
    // Cleared before the delegate hears of it: if the delegate starts another move from there,
    // clearing afterwards would lose hold of that one.
    m_move = nullptr;
    if (m_delegate) m_delegate->scrollLayerScrolledToPageNumber(this, m_currentScreen);
}

void ScrollLayer::selectPage(unsigned number) {
    if (number >= getTotalScreens()) {
        engine::log("ScrollLayer::selectPage: %d - wrong page number, out of bounds.", number);
        return;
    }
    stopMoving();
    m_currentScreen = number;
    setPosition(positionForPageWithNumber(number));
}

void ScrollLayer::stopMoving() {
    stopAction(m_move);
    m_move = nullptr;
}

Point ScrollLayer::positionForPageWithNumber(unsigned number) const {
    return {-static_cast<float>(number) * pageWidth(), 0};
}

unsigned ScrollLayer::pageNumberForPosition(const Point& /*position*/) const {
    if (m_pages.empty() || pageWidth() <= 0) return 0;
    // Rounds to the nearest page, and a tie to the lower one: at a width of 480, x = -700 gives
    // ceil(0.96) = 1, and x = -720 gives ceil(1.0) = 1. The clamp comes before the cast because a
    // negative float has no valid unsigned value.
    const float nearest = std::ceil(-x() / pageWidth() - 0.5f);
    return static_cast<unsigned>(std::clamp(nearest, 0.f, static_cast<float>(getTotalScreens() - 1)));
}

void ScrollLayer::setDelegate(ScrollLayerDelegate* delegate) {
    m_delegate = delegate;
}

// ---- Under the finger

bool ScrollLayer::onTouchBegan(engine::Touch* touch) {
    // One finger at a time: others are refused until the first has ended or been cancelled.
    if (m_scrollTouch) return false;
    m_scrollTouch = touch;
    m_startSwipe = touch->location().x;
    m_isSliding = false;
    return true;
}

void ScrollLayer::onTouchMoved(engine::Touch* touch) {
    if (touch != m_scrollTouch) return;
    const float x = touch->location().x;
    if (!m_isSliding && std::abs(x - m_startSwipe) >= m_minimumTouchLengthToSlide) {
        m_isSliding = true;
        // Measured afresh from here, so the layer doesn't jump by the distance that started the
        // slide. A page turn needs its own length on top of that.
        m_startSwipe = x;
        stopMoving();
        engine::Dispatcher::instance()->cancelPressesWithin(this);
        if (m_delegate) m_delegate->scrollLayerScrollingStarted(this);
    }
    if (m_isSliding) follow(x - m_startSwipe);
}

void ScrollLayer::follow(float way) {
    const float x = positionForPageWithNumber(m_currentScreen).x + way;
    const unsigned page = pageNumberForPosition(position());
    const float pageX = positionForPageWithNumber(page).x;
    const float beyond = x - pageX;
    const bool leavesTheRow = (page == 0 && beyond > 0) || (page + 1 >= getTotalScreens() && beyond < 0);
    // Past either end the pull is scaled: with a margin of 120 and a window of 480, a finger 200
    // points beyond moves the page by 50. A margin of 0 holds it still.
    const float pulled = beyond * m_marginOffset / engine::Director::instance()->windowSize().width;
    setPosition(leavesTheRow ? pageX + pulled : x, 0);
}

void ScrollLayer::onTouchEnded(engine::Touch* touch) {
    if (touch != m_scrollTouch) return;
    m_scrollTouch = nullptr;
    if (!m_pages.empty()) moveToPage(pageAfterSwipe(touch->location().x - m_startSwipe));
}

/// The page that is nearest after the swipe. When that is still the current page, a long swipe turns to the
/// one beside it.
unsigned ScrollLayer::pageAfterSwipe(float way) const {
    if (std::abs(way) < m_minimumTouchLengthToChangePage) return m_currentScreen;
    const unsigned nearest = pageNumberForPosition(position());
    // At a width of 480 on page 1, a way of -300 leaves the layer at -780, nearest to page 2. A
    // way of -120 leaves it at -600, still nearest to page 1, so the direction decides and page 2
    // follows.
    if (nearest != m_currentScreen) return nearest;
    if (way < 0) return std::min(nearest + 1, getTotalScreens() - 1);
    return nearest > 0 ? nearest - 1 : 0;
}

void ScrollLayer::onTouchCancelled(engine::Touch* touch) {
    if (touch != m_scrollTouch) return;
    m_scrollTouch = nullptr;
    if (!m_pages.empty()) selectPage(m_currentScreen);
}

void ScrollLayer::onExit() {
    Layer::onExit();
    // The layer can leave while a finger is down; a touch kept here would make onTouchBegan()
    // refuse the next one.
    m_scrollTouch = nullptr;
}

// ---- The dots

void ScrollLayer::visit() {
    Layer::visit();
    if (!m_showPagesIndicator || !isVisible()) return;
    constexpr float kApart = 16, kDot = 7;
    const engine::Color4 kOther{255, 255, 255, 100}, kCurrent{255, 255, 255, 255};
    // Centres the row on the position: three dots around x = 240 start at 240 - 16 * 2 / 2 = 224
    // and go on to 240 and 256.
    const float first = m_pagesIndicatorPosition.x - kApart * (static_cast<float>(m_pages.size()) - 1) / 2;
    engine::Draw::setPointSize(kDot);
    for (unsigned i = 0; i < getTotalScreens(); ++i) {
        engine::Draw::setColor(i == m_currentScreen ? kCurrent : kOther);
        engine::Draw::point({first + kApart * static_cast<float>(i), m_pagesIndicatorPosition.y});
    }
}
