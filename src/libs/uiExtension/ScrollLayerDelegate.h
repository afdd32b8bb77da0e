#pragma once

class ScrollLayer;

class ScrollLayerDelegate {
public:
    virtual ~ScrollLayerDelegate() = default;
    virtual void scrollLayerScrollingStarted(ScrollLayer* /*layer*/) {}
    /// The layer has arrived at this page. Also called when it only returned to the same page after a touch.
    virtual void scrollLayerScrolledToPageNumber(ScrollLayer* /*layer*/, unsigned /*page*/) {}
};
