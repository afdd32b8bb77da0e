#pragma once

class ScrollLayer;

class ScrollLayerDelegate {
public:
    virtual ~ScrollLayerDelegate() = default;
    virtual void scrollLayerScrollingStarted(ScrollLayer* /*layer*/) {}
    /// It has arrived there, also when it only came back after a touch.
    virtual void scrollLayerScrolledToPageNumber(ScrollLayer* /*layer*/, unsigned /*page*/) {}
};
