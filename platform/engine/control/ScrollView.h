#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

namespace engine {

class ScrollView;

enum class ScrollDirection { None, Horizontal, Vertical, Both };

class ScrollDelegate {
public:
    virtual ~ScrollDelegate() = default;
    /// On every real change of the offset, however caused, and on no other occasion.
    virtual void scrollViewDidScroll(ScrollView* /*view*/) {}
    virtual void scrollViewDidZoom(ScrollView* /*view*/) {}
};

/// A window on a container that a finger moves. `addChild` puts nodes into the container, which itself is the
/// view's only child.
///
/// Content size is the container's; touches, clipping and `boundingBox` go by the window. Touches are
/// listened for from `init` on, so a subclass can put a listener of its own before the view's by registering
/// it in its constructor.
class ScrollView : public Layer {
public:
    static ScrollView* create(const Size& view, Node* container = nullptr);
    ScrollView();
    bool init() override;  ///< A window of 200 x 200 on an empty layer.
    bool initWithView(const Size& view, Node* container);

    void setViewSize(const Size& size);
    Size viewSize() const;
    void setContentSize(const Size& size) override;
    Size contentSize() const override;
    /// Any node; it keeps its size and gets the anchor (0, 0). The old one leaves and may come back.
    void setContainer(Node* container);
    Node* container() const { return m_container; }
    using Layer::addChild;
    void addChild(Node* child, int z, int tag) override;

    void setDirection(ScrollDirection direction) { m_direction = direction; }
    ScrollDirection direction() const { return m_direction; }
    void setBounces(bool bounces) { m_bounces = bounces; }
    void setClips(bool clips) { m_clips = clips; }
    void setRestsAtBottom(bool bottom);  ///< Where content shorter than the window lies; at the top at first.

    // The offset is the container's position. Code may set any; fingers are led back between minimum and
    // maximum.
    void setContentOffset(const Point& offset);
    void scrollTo(const Point& offset, float seconds);
    void stopScrolling();
    bool isScrolling() const;  ///< An animated scroll runs.
    Point contentOffset() const;
    Point minOffset() const;
    Point maxOffset() const;

    void setDelegate(ScrollDelegate* delegate) { m_delegate = delegate; }  ///< Not kept.

    bool onTouchBegan(Touch* touch, Event* event) override;
    void onTouchMoved(Touch* touch, Event* event) override;
    void onTouchEnded(Touch* touch, Event* event) override;
    void onTouchCancelled(Touch* touch, Event* event) override;
    void visit() override;
    bool cutsOff(const Point& worldPoint) const override;

private:
    Ref<Node> m_container;
    ScrollDelegate* m_delegate = nullptr;
    ScrollDirection m_direction = ScrollDirection::Both;
    bool m_bounces = true;
    bool m_clips = true;
};

}  // namespace engine
