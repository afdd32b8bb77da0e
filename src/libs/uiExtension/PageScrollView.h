#pragma once

#include "platform/engine/base/Weak.h"
#include "platform/engine/control/ScrollView.h"

class PageScrollViewDelegate;

/// A scroll view that comes to rest on whole pages. They lie in one layer, side by side, or one below the
/// other when the view scrolls vertically.
///
///     PageScrollView* view = PageScrollView::create();
///     view->setViewSize({480, 300});
///     view->setContainer(layerOfFivePages, 5);
class PageScrollView : public engine::ScrollView {
public:
    static PageScrollView* create();
    PageScrollView();

    /// Choose size and direction of the view first; without a direction it is horizontal. A page is as large
    /// as the view, or `pageSize` points.
    void setContainer(engine::Layer* layer, int pages);
    void setContainer(engine::Layer* layer, int pages, int pageSize);
    using ScrollView::setContainer;

    void setMaxPage(int pages);  ///< The number of pages; ignores 0 and less.
    int getMaxPage() const { return m_maxPage; }
    int getCurPage() const { return m_curPage; }  ///< From 0.

    // A number beyond the last page means the last page. While the view moves to a page, it ignores fingers
    // and further scrolls.
    void setCurPage(int page);    ///< At once.
    void scrollToPage(int page);  ///< Takes as long as the last turn; the first takes no time.
    void scrollToNextPage();
    void scrollToPrePage();

    void setDelegate(PageScrollViewDelegate* delegate);

    bool onTouchBegan(engine::Touch* touch) override;
    void onTouchMoved(engine::Touch* touch) override;
    void onTouchEnded(engine::Touch* touch) override;
    void onTouchCancelled(engine::Touch* touch) override;

private:
    bool isVertical() const { return direction() == engine::ScrollDirection::Vertical; }
    void scrollToPage(int page, float seconds);
    void showPage(int page, float seconds);
    void adjustScrollView();
    void snapSideways();
    void snapUpOrDown();

    int m_maxPage = 0;
    int m_curPage = 0;
    int m_pageSize = 0;     // points from one page to the next
    float m_snapSpeed = 0;  // points a second
    float m_scrollDuration = 0;
    engine::Point m_touchStart;
    engine::Point m_touchEnd;
    engine::Weak<PageScrollViewDelegate> m_delegate;
};
