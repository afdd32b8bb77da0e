#pragma once

class PageScrollView;

class PageScrollViewDelegate {
public:
    virtual ~PageScrollViewDelegate() = default;
    virtual void scrollViewChangePage(PageScrollView* view, int oldPage, int newPage) = 0;
    virtual void scrollViewClickPage(PageScrollView* view,
                                     int page) = 0;           ///< A finger has touched the screen anywhere.
    virtual void scrollViewScroll(PageScrollView* view) = 0;  ///< A finger moves on it.
};
