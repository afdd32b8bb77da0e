/*
 * Scrolls a layer page by page. Buttons and code reach showPage through setCurPage or
 * scrollToPage; a finger moves the content freely until onTouchEnded, where adjustScrollView picks
 * the nearest fitting page and takes the same path. showPage is the one place that changes
 * m_curPage and reports the change. Pages count from 0, and their offsets are negative sideways
 * but positive in a vertical view.
 */
#include "libs/uiExtension/PageScrollView.h"

#include <algorithm>
#include <cmath>

#include "libs/uiExtension/PageScrollViewDelegate.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/input/Touch.h"

using engine::log;
using engine::Point;
using engine::ScrollDirection;
using engine::Size;

namespace {

constexpr float kSecondsPerPage = 0.4f;

}  // namespace

PageScrollView* PageScrollView::create() {
    return engine::createWithInit<PageScrollView>();
}

PageScrollView::PageScrollView() {
    setTouchSwallows(true);
}

// A page is as large as the view along the scrolling direction, so a vertical view needs its
// direction set before this call.
void PageScrollView::setContainer(engine::Layer* layer, int pages) {
    const Size view = viewSize();
    setContainer(layer, pages, static_cast<int>(isVertical() ? view.height : view.width));
}

void PageScrollView::setContainer(engine::Layer* layer, int pages, int pageSize) {
    // Any direction other than vertical becomes horizontal, since pages follow one axis.
    if (!isVertical()) setDirection(ScrollDirection::Horizontal);
    const Size view = viewSize();
    const Size content = isVertical() ? Size{view.width, 2 * view.height} : Size{2 * view.width, view.height};
    setContentSize(content);
    layer->setContentSize(content);
    m_maxPage = pages;
    m_pageSize = pageSize;
    // In points per second: a view 400 wide has a content of 800 and a speed of 1600, so a drag of
    // 120 takes 0.075 seconds to settle.
    m_snapSpeed = 2 * (isVertical() ? content.height : content.width);
    setContainer(layer);
}

void PageScrollView::setMaxPage(int pages) {
    if (pages > 0) m_maxPage = pages;
}

void PageScrollView::setDelegate(PageScrollViewDelegate* delegate) {
    m_delegate = delegate;
}

// ---- To a page

void PageScrollView::setCurPage(int page) {
    showPage(page, 0);
}

// A request during a running scroll is dropped, not queued. Otherwise it takes the duration that
// was last handed to the overload with seconds.
void PageScrollView::scrollToPage(int page) {
    if (isScrolling()) {
        log("111111 nPage = %d", page);
        return;
    }
    showPage(page, m_scrollDuration);
}

void PageScrollView::scrollToNextPage() {
    if (m_curPage < m_maxPage - 1) scrollToPage(m_curPage + 1, kSecondsPerPage);
}

void PageScrollView::scrollToPrePage() {
    if (m_curPage > 0) scrollToPage(m_curPage - 1, kSecondsPerPage);
}

void PageScrollView::scrollToPage(int page, float seconds) {
    m_scrollDuration = seconds;
    scrollToPage(page);
}

void PageScrollView::showPage(int page, float seconds) {
    // The inner max keeps the upper bound at 0 when there are no pages, as std::clamp needs bounds
    // in order.
    page = std::clamp(page, 0, std::max(m_maxPage - 1, 0));
    const Point offset = contentOffset();
    const auto way = static_cast<float>(page * m_pageSize);
    scrollTo(isVertical() ? Point{offset.x, way} : Point{-way, offset.y}, seconds);
    // The delegate hears of the change when the scroll starts, not when it ends, and while
    // m_curPage still holds the old page.
    if (page != m_curPage && m_delegate) m_delegate->scrollViewChangePage(this, m_curPage, page);
    m_curPage = page;
}

// ---- Under the finger

bool PageScrollView::onTouchBegan(engine::Touch* touch) {
    const bool hasVisibleParents = !parent() || parent()->isVisibleInTree();
    log("touch began");
    log("PageScrollView::onTouchBegan isVisible = %d, hasVisibleParents = %d, m_isScrolling = %d",
        isVisible(), hasVisibleParents, isScrolling());
    // A new touch is refused while a page is still moving, so the snap can't be interrupted
    // halfway.
    if (!isVisible() || !hasVisibleParents || isScrolling()) return false;
    m_touchStart = touch->location();
    if (m_delegate) m_delegate->scrollViewClickPage(this, m_curPage);
    return ScrollView::onTouchBegan(touch);
}

void PageScrollView::onTouchMoved(engine::Touch* touch) {
    ScrollView::onTouchMoved(touch);
    if (m_delegate) m_delegate->scrollViewScroll(this);
}

void PageScrollView::onTouchEnded(engine::Touch* touch) {
    log("scroll end");
    ScrollView::onTouchEnded(touch);
    m_touchEnd = touch->location();
    // It must also come before adjustScrollView, because scrollToPage ignores requests while a
    // scroll is running.
    stopScrolling();  // the page decides where the content goes, not the finger's speed
    // A tap leaves the content where it is, so there is nothing to snap.
    if (m_touchEnd != m_touchStart) adjustScrollView();
}

void PageScrollView::onTouchCancelled(engine::Touch* touch) {
    log("touch cancelle");
    ScrollView::onTouchCancelled(touch);
}

void PageScrollView::adjustScrollView() {
    // Both snaps divide by these values, which are usable only after setContainer; until then the
    // current page is simply shown again.
    if (m_pageSize <= 0 || m_snapSpeed <= 0) return setCurPage(m_curPage);
    isVertical() ? snapUpOrDown() : snapSideways();
}

/// A quarter of a page is enough to turn it.
void PageScrollView::snapSideways() {
    const auto size = static_cast<float>(m_pageSize);
    const float gone = -contentOffset().x;
    const int page = static_cast<int>(gone / size);
    // Content that rests exactly on a page needs no snap.
    if (std::abs(gone) == static_cast<float>(page) * size) return;
    const float way = m_touchEnd.x - m_touchStart.x;
    // `page` is the left one of the two visible pages, so the test works for both ways. With pages
    // of 400, starting on page 2: 120 to the left gives page 2 and -120 < -100, so page 3; 60 to
    // the right gives page 1 and 60 < 100, so back to 2; 120 to the right fails the test and stays
    // at 1.
    const bool turnsOn = way < std::copysign(size / 4, way);
    scrollToPage(gone < 0 ? 0 : page + turnsOn, std::abs(way) / m_snapSpeed);
}

/// Half a page is needed.
void PageScrollView::snapUpOrDown() {
    const float gone = contentOffset().y;
    const int page = static_cast<int>(gone) / m_pageSize;
    const float beyond = std::abs(gone - static_cast<float>(page * m_pageSize));
    // Measured from the page start above, not from where the finger began. With pages of 400, an
    // offset of 650 is 250 beyond page 1 and goes to page 2; 560 is 160 beyond and returns to page
    // 1.
    const bool turnsOn = beyond > static_cast<float>(m_pageSize / 2);
    // Content pulled before the first page returns to page 0; past the last page, showPage limits
    // the number.
    scrollToPage(gone < 0 ? 0 : page + turnsOn, beyond / m_snapSpeed);
}
