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
    /// On every real change of the offset, however caused, and on no other occasion.
    virtual void scrollViewDidScroll(ScrollView* /*view*/) {}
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
    ScrollView();  ///< A window of 200 x 200 on an empty layer of that size.
    ~ScrollView() override;
    bool init() override;
    bool initWithView(const Size& view, Node* container);  ///< Without a container, an empty layer as large.

    void setViewSize(const Size& size);
    Size viewSize() const { return Node::contentSize(); }
    void setContentSize(const Size& size) override;
    Size contentSize() const override { return m_container->contentSize(); }
    /// Any node; it keeps its size and place and gets the anchor (0, 0). The old one leaves without cleanup
    /// and may come back. Null changes nothing.
    void setContainer(Node* container);
    Node* container() const { return m_container; }

    // The container's children.
    using Layer::addChild;
    void addChild(Node* child, int z, int tag) override;
    void removeChild(Node* child, bool cleanup = true) override;
    void removeAllChildren(bool cleanup = true) override;

    void setDirection(ScrollDirection direction) { m_direction = direction; }  ///< Both at first.
    ScrollDirection direction() const { return m_direction; }
    /// Whether a finger can pull the content beyond its ends, from where it comes back. On at first.
    void setBounces(bool bounces) { m_bounces = bounces; }
    void setClips(bool clips) { m_clips = clips; }  ///< On at first.
    /// Where content lower than the window comes to rest after a drag; at the top at first.
    void setRestsAtBottom(bool bottom) { m_restsAtBottom = bottom; }

    // The offset is the container's position. Code may set any; fingers are led back between minimum and
    // maximum. Whatever moved the content before is over.
    void setContentOffset(const Point& offset);
    void scrollTo(const Point& offset, float seconds);
    void stopScrolling();
    bool isScrolling() const;  ///< A `scrollTo` runs; not while the content runs on after a drag.
    Point contentOffset() const { return m_container->position(); }
    Point minOffset() const;  ///< Shows the end of the content's width and its top.
    Point maxOffset() const { return {}; }

    void setDelegate(ScrollDelegate* delegate) { m_delegate = delegate; }  ///< Not kept.

    // After a drag the content runs on and comes back by a schedule of this view: `unscheduleAll` in an
    // override of `onTouchEnded` leaves it where the finger did.
    bool onTouchBegan(Touch* touch, Event* event) override;
    void onTouchMoved(Touch* touch, Event* event) override;
    void onTouchEnded(Touch* touch, Event* event) override;
    void onTouchCancelled(Touch* touch, Event* event) override;
    void onExit() override;
    void visit() override;
    bool cutsOff(const Point& worldPoint) const override;

protected:
    bool isDragging() const { return m_dragging; }
    bool hasLeftTapRadius(const Touch* touch) const;
    /// Another part of the content shows. Runs before the delegate hears of it.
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
    /// The schedule holds it: however that ends, this is gone too.
    std::weak_ptr<DragMotion> m_motion;
    Ref<Animation> m_animation;
};

}  // namespace engine
