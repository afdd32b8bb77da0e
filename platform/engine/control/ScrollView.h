#pragma once

#include <memory>

#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/control/DragMotion.h"
#include "platform/engine/tree/Layer.h"

namespace engine {

class ScrollView;

enum class ScrollDirection { None, Horizontal, Vertical, Both };

class ScrollDelegate {
public:
    virtual ~ScrollDelegate() = default;
    /// Called whenever the offset has really changed, whatever the cause.
    virtual void scrollViewDidScroll(ScrollView* /*view*/) {}
};

/// A window that shows a part of its container. A finger moves the container. `addChild` adds nodes to the
/// container, which itself is the view's only child.
///
/// `contentSize` is the size of the container. Touches, clipping and `boundingBox` use the size of the
/// window. `init` registers the view's touch listener. A subclass that registers its own listener in its
/// constructor is asked before the view.
class ScrollView : public Layer {
public:
    static ScrollView* create(const Size& view, Node* container = nullptr);
    ScrollView();  ///< A window of 200 x 200 on an empty layer of that size.
    ~ScrollView() override;
    bool init() override;
    bool initWithView(const Size& view, Node* container);  ///< Null: an empty layer of this size.

    void setViewSize(const Size& size);
    Size viewSize() const { return Node::contentSize(); }
    void setContentSize(const Size& size) override;
    Size contentSize() const override { return m_container->contentSize(); }
    /// The container may be any node. It keeps its size and place and gets the anchor (0, 0). The old
    /// container is removed without cleanup, and may be set again later. Null changes nothing.
    void setContainer(Node* container);
    Node* container() const { return m_container; }

    // These work on the container's children.
    using Layer::addChild;
    void addChild(Node* child, int z, int tag) override;
    void removeChild(Node* child, bool cleanup = true) override;
    void removeAllChildren(bool cleanup = true) override;

    void setDirection(ScrollDirection direction) { m_direction = direction; }  ///< Both at first.
    ScrollDirection direction() const { return m_direction; }
    /// Whether a finger can pull the content beyond its ends. The content then returns by itself. On at
    /// first.
    void setBounces(bool bounces) { m_bounces = bounces; }
    void setClips(bool clips) { m_clips = clips; }  ///< On at first.
    /// Content that is less high than the window comes to rest at the top of the window after a drag. With
    /// true, at the bottom.
    void setRestsAtBottom(bool bottom) { m_restsAtBottom = bottom; }

    // The offset is the container's position. Code may set any offset; after a drag the content returns to
    // one between minimum and maximum. Setting an offset ends every movement that was going on.
    void setContentOffset(const Point& offset);
    void scrollTo(const Point& offset, float seconds);
    void stopScrolling();
    bool isScrolling() const;  ///< Only during `scrollTo`, not after a drag.
    Point contentOffset() const { return m_container->position(); }
    Point minOffset() const;  ///< Shows the right end and the top of the content.
    Point maxOffset() const { return {}; }

    void setDelegate(ScrollDelegate* delegate) { m_delegate = delegate; }  ///< Not kept.

    // After a drag, a schedule of this view moves the content on. An override of `onTouchEnded` that calls
    // `unscheduleAll` leaves the content where the finger left it.
    bool onTouchBegan(Touch* touch) override;
    void onTouchMoved(Touch* touch) override;
    void onTouchEnded(Touch* touch) override;
    void onTouchCancelled(Touch* touch) override;
    void onExit() override;
    void visit() override;
    bool cutsOff(const Point& worldPoint) const override;

protected:
    bool isDragging() const { return m_dragging; }
    bool hasLeftTapRadius(const Touch* touch) const;
    /// Called when another part of the content shows, before the delegate is called.
    virtual void contentMoved() {}

private:
    class Animation;

    bool scrolls(ScrollDirection axis) const {
        return m_direction == axis || m_direction == ScrollDirection::Both;
    }
    Point fingersWay(const Point& from, const Touch* touch) const;

    void startDrag();
    void dragBy(const Point& way);
    void forgetTouch();
    std::shared_ptr<DragMotion> dragMotion();
    void moveOn(DragMotion& motion, float seconds);
    DragMotion::Ends ends() const;

    void stopAnimation();
    void moveContentTo(const Point& offset);
    void reportMove();

    Ref<Node> m_container;
    Point m_reportedOffset;
    Weak<ScrollDelegate> m_delegate;
    ScrollDirection m_direction = ScrollDirection::Both;
    bool m_bounces = true;
    bool m_clips = true;
    bool m_restsAtBottom = false;

    Weak<Touch> m_touch;
    bool m_dragging = false;
    /// The schedule keeps it, so it goes when the schedule ends.
    std::weak_ptr<DragMotion> m_motion;
    Ref<Animation> m_animation;
};

}  // namespace engine
