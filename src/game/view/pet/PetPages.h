#pragma once

#include <vector>

#include "libs/uiExtension/ScrollLayerDelegate.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/draw/Sprite.h"

/// A base of the views that show pets page by page. A page is made when it comes near, and a row of dots
/// tells which one is in sight.
class PetPages : public ScrollLayerDelegate {
public:
    // A swipe that begins on a pet doesn't open it: each new touch clears this, and turning pages sets it.
    virtual bool getIsScrolling() const { return m_isScrolling; }
    virtual void setIsScrolling(bool isScrolling) { m_isScrolling = isScrolling; }

    void scrollLayerScrolledToPageNumber(ScrollLayer* layer, unsigned page) override;
    void scrollLayerScrollingStarted(ScrollLayer* layer) override;

protected:
    /// So many new pages, on the first one.
    ScrollLayer* initScrollLayer(size_t pages);
    /// A dot for each page around this point, instead of those of the last pages.
    void addReminder(engine::Node* parent, size_t pages, const engine::Point& middle);

private:
    virtual engine::Node* createPage(size_t number) = 0;  ///< From 0.
    void fillPage(const ScrollLayer* layer, size_t number);
    void refreshReminder(size_t page);

    std::vector<engine::Weak<engine::Sprite>> m_dots;
    bool m_isScrolling = false;
};
