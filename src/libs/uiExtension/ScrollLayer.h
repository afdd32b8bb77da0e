#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class Action;
class Array;
}  // namespace engine
class ScrollLayerDelegate;

/// Pages as large as the window, side by side. A swipe anywhere on the screen turns the page. The layer
/// itself moves, not its pages.
///
///     ScrollLayer* layer = ScrollLayer::create();
///     layer->setTouchEnabled(true);
///     layer->setTouchSwallows(false);
///     layer->addPage(page);
class ScrollLayer : public engine::Layer {
public:
    static ScrollLayer* create();
    /// Makes a layer with touches and page dots. Each page covers the last `widthOffset` points of the page
    /// before it. The layer takes over the caller's reference to the array.
    static ScrollLayer* nodeWithLayers(engine::Array* layers, int widthOffset);
    bool initWithLayers(engine::Array* layers, int widthOffset);

    // The pages, from 0
    void addPage(engine::Layer* page);  ///< At the end.
    void addPage(engine::Layer* page, unsigned index);
    void removePage(engine::Layer* page);
    void removePageWithNumber(unsigned number);
    void updatePages();  ///< Puts them in their places.
    const std::vector<engine::Ref<engine::Layer>>& getPages() const { return m_pages; }
    unsigned getTotalScreens() const { return static_cast<unsigned>(m_pages.size()); }

    // Going to a page. A number without a page changes nothing.
    void moveToPage(unsigned number);
    void selectPage(unsigned number);                              ///< At once, without telling the delegate.
    unsigned getCurrentScreen() const { return m_currentScreen; }  ///< The page that shows or is moving in.
    engine::Point positionForPageWithNumber(unsigned number) const;
    /// The page nearest to where the layer stands now; the argument is spare.
    unsigned pageNumberForPosition(const engine::Point& position) const;

    void setDelegate(ScrollLayerDelegate* delegate);
    ScrollLayerDelegate* getDelegate() const { return m_delegate; }

    // Settings for swipes, in points
    float getMinimumTouchLengthToSlide() const { return m_minimumTouchLengthToSlide; }
    void setMinimumTouchLengthToSlide(float length) { m_minimumTouchLengthToSlide = length; }
    float getMinimumTouchLengthToChangePage() const { return m_minimumTouchLengthToChangePage; }
    void setMinimumTouchLengthToChangePage(float length) { m_minimumTouchLengthToChangePage = length; }
    /// How far a finger that crosses the whole window can pull the first or the last page away. 0 at first.
    float getMarginOffset() const { return m_marginOffset; }
    void setMarginOffset(float offset) { m_marginOffset = offset; }
    float getPagesWidthOffset() const { return m_pagesWidthOffset; }
    void setPagesWidthOffset(float offset) { m_pagesWidthOffset = offset; }

    // A row of dots that tells which page shows, around a point of the parent. Hidden at first.
    bool getShowPagesIndicator() const { return m_showPagesIndicator; }
    void setShowPagesIndicator(bool show) { m_showPagesIndicator = show; }
    const engine::Point& getPagesIndicatorPosition() const { return m_pagesIndicatorPosition; }
    void setPagesIndicatorPosition(const engine::Point& position) { m_pagesIndicatorPosition = position; }

    bool onTouchBegan(engine::Touch* touch) override;
    void onTouchMoved(engine::Touch* touch) override;
    void onTouchEnded(engine::Touch* touch) override;
    void onTouchCancelled(engine::Touch* touch) override;
    void onExit() override;
    void visit() override;

private:
    float pageWidth() const { return contentSize().width - m_pagesWidthOffset; }
    void stopMoving();
    void moveToPageEnded();
    void follow(float way);
    unsigned pageAfterSwipe(float way) const;

    std::vector<engine::Ref<engine::Layer>> m_pages;
    unsigned m_currentScreen = 0;
    engine::Ref<engine::Action> m_move;
    engine::Weak<ScrollLayerDelegate> m_delegate;

    engine::Weak<engine::Touch> m_scrollTouch;
    float m_startSwipe = 0;
    bool m_isSliding = false;

    float m_minimumTouchLengthToSlide = 30;
    float m_minimumTouchLengthToChangePage = 100;
    float m_marginOffset = 0;
    float m_pagesWidthOffset = 0;
    bool m_showPagesIndicator = false;
    engine::Point m_pagesIndicatorPosition;
};
