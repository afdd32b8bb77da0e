#pragma once

#include <vector>

#include "libs/uiExtension/ScrollLayerDelegate.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/draw/Sprite.h"

/// A base of the views that show pets page by page. A page is created when the player comes to it or to the
/// page beside it. A row of dots shows the number of the current page.
class PetPages : public ScrollLayerDelegate {
public:
    // True after a swipe, so that a swipe that begins on a pet doesn't open the pet. Each new touch sets it
    // to false.
    virtual bool getIsScrolling() const { return m_isScrolling; }
    virtual void setIsScrolling(bool isScrolling) { m_isScrolling = isScrolling; }

    void scrollLayerScrolledToPageNumber(ScrollLayer* layer, unsigned page) override;
    void scrollLayerScrollingStarted(ScrollLayer* layer) override;

protected:
    /// Creates this number of pages, and shows the first one.
    ScrollLayer* initScrollLayer(size_t pages);
    /// Shows one dot for each page, with `middle` as the centre of the row. Removes the old dots.
    void addReminder(engine::Node* parent, size_t pages, const engine::Point& middle);

private:
    virtual engine::Node* createPage(size_t number) = 0;  ///< From 0.
    void fillPage(const ScrollLayer* layer, size_t number);
    void refreshReminder(size_t page);

    std::vector<engine::Weak<engine::Sprite>> m_dots;
    bool m_isScrolling = false;
};
