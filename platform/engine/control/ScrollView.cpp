/*
 * Moves a container behind a window, by finger, by animation or from code. These ways meet in
 * `moveContentTo`, which sets the container's position and lets `reportMove` tell the subclass and
 * the delegate. A touch becomes a drag when it leaves the tap radius or catches moving content. A
 * `DragMotion` then turns the finger's way into the content's way and carries the content on after
 * the finger is lifted. It lives in the schedule `kMotion`, so ending that schedule ends the
 * motion.
 */
#include "platform/engine/control/ScrollView.h"

#include <algorithm>
#include <optional>

#include "platform/engine/action/IntervalAction.h"
#include "platform/engine/draw/Clip.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/Touch.h"

namespace engine {

namespace {

constexpr char kMotion[] = "ScrollView.motion";

}  // namespace

/// Moves the content to its target: fast at first, then slower and slower.
class ScrollView::Animation : public IntervalAction {
public:
    Animation(const Point& from, const Point& to, float seconds) : m_from(from), m_to(to) {
        initWithDuration(seconds);
    }
    Animation* clone() const override { return autoreleased(new Animation(m_from, m_to, duration())); }

    void update(float progress) override {
        auto* view = static_cast<ScrollView*>(target());
        if (progress < 1) {
            // The cube of the time left. Halfway through a scroll from 0 to -100, an eighth of the
            // way is left, so the content is already at -87.5.
            const float wayLeft = (1 - progress) * (1 - progress) * (1 - progress);
            view->moveContentTo(m_to + (m_from - m_to) * wayLeft);
        } else {
            view->m_animation = nullptr;  // the delegate may start the next scroll in the last step
            view->moveContentTo(m_to);
        }
    }

private:
    Point m_from;
    Point m_to;
};

ScrollView* ScrollView::create(const Size& view, Node* container) {
    auto* created = new ScrollView;
    created->initWithView(view, container);
    return autoreleased(created);
}

ScrollView::ScrollView() {
    constexpr Size kFirstSize{200, 200};
    // Nodes in the container need the touch for their own presses; `startDrag` cancels these when
    // the touch turns into a drag.
    setTouchSwallows(false);
    // Names the base class, because this class's own `setContentSize` goes to the container, which
    // doesn't exist yet.
    Node::setContentSize(kFirstSize);
    m_container = adopt(new Layer);
    m_container->setContentSize(kFirstSize);
    m_container->setAnchor({});
    Layer::addChild(m_container, 0, -1);
}

ScrollView::~ScrollView() = default;

bool ScrollView::init() {
    setTouchEnabled(true);
    return Layer::init();
}

bool ScrollView::initWithView(const Size& view, Node* container) {
    setViewSize(view);
    if (container) {
        setContainer(container);
    } else {
        m_container->setContentSize(view);
    }
    // Named in full, so that an override of `init` in a subclass may call `initWithView` without
    // calling itself again.
    return ScrollView::init();
}

// ---- Window and container

void ScrollView::setViewSize(const Size& size) {
    Node::setContentSize(size);
    // Another part of the content shows although the offset is the same, so the subclass is told
    // but not the delegate.
    contentMoved();
}

void ScrollView::setContentSize(const Size& size) {
    m_container->setContentSize(size);
}

void ScrollView::setContainer(Node* container) {
    // The current container is accepted again if it has been taken out of the view in the
    // meantime.
    if (!container || (container == m_container && container->parent() == this)) return;
    const Ref<Node> kept = container;
    Layer::removeChild(m_container, false);
    m_container = kept;
    container->setAnchor({});
    Layer::addChild(container, container->zOrder(), container->tag());
    // The new container keeps its own position, so the offset may have changed.
    reportMove();
}

void ScrollView::addChild(Node* child, int z, int tag) {
    m_container->addChild(child, z, tag);
}

void ScrollView::removeChild(Node* child, bool cleanup) {
    // The container is the view's own child and must be removed from the view; other nodes are
    // looked for inside the container.
    if (child && child->parent() == this) {
        Layer::removeChild(child, cleanup);
    } else {
        m_container->removeChild(child, cleanup);
    }
}

void ScrollView::removeAllChildren(bool cleanup) {
    m_container->removeAllChildren(cleanup);
}

// ---- The offset

Point ScrollView::minOffset() const {
    const Size view = viewSize(), content = contentSize();
    return {view.width - content.width * m_container->scaleX(),
            view.height - content.height * m_container->scaleY()};
}

void ScrollView::setContentOffset(const Point& offset) {
    stopScrolling();
    moveContentTo(offset);
}

void ScrollView::scrollTo(const Point& offset, float seconds) {
    // Also ends the motion after a drag, which would otherwise move the content against the
    // animation.
    stopScrolling();
    if (seconds > 0 && offset != contentOffset()) {
        m_animation = adopt(new Animation(contentOffset(), offset, seconds));
        runAction(m_animation);
    } else {
        moveContentTo(offset);
    }
}

void ScrollView::stopScrolling() {
    stopAnimation();
    unschedule(kMotion);
}

void ScrollView::stopAnimation() {
    stopAction(m_animation);
    m_animation = nullptr;
}

bool ScrollView::isScrolling() const {
    return m_animation && m_animation->target();  // without one it was stopped with the view's other actions
}

void ScrollView::moveContentTo(const Point& offset) {
    m_container->setPosition(offset);
    reportMove();
}

void ScrollView::reportMove() {
    if (contentOffset() == m_reportedOffset) return;
    // Stored before the calls: a delegate that sets the offset gets here again, and the comparison
    // must then be with the newest value.
    m_reportedOffset = contentOffset();
    contentMoved();
    if (m_delegate) m_delegate->scrollViewDidScroll(this);
}

// ---- Under the finger

bool ScrollView::onTouchBegan(Touch* touch) {
    if (m_touch || !isWithinReach(touch->location())) return false;
    const std::shared_ptr<DragMotion> motion = m_motion.lock();
    // Must be read before the lines below stop the movement it asks about.
    const bool isCaught = isScrolling() || (motion && motion->isFast());
    if (motion) motion->hold();
    stopAnimation();
    m_touch = touch;
    // A touch that stops moving content is a drag at once, so it presses nothing inside the view.
    if (isCaught) startDrag();
    return true;
}

void ScrollView::onTouchMoved(Touch* touch) {
    if (touch != m_touch) return;
    if (m_dragging) {
        // Location minus delta is where the finger was before this move, so `follow` gets only the
        // newest piece of the way, while `start` below gets the whole way so far.
        dragBy(dragMotion()->follow(fingersWay(touch->location() - touch->delta(), touch)));
    } else if (hasLeftTapRadius(touch)) {
        startDrag();
        dragBy(dragMotion()->start(fingersWay(touch->startLocation(), touch)));
    }
}

void ScrollView::onTouchEnded(Touch* touch) {
    if (touch == m_touch) forgetTouch();
}

void ScrollView::onTouchCancelled(Touch* touch) {
    if (touch != m_touch) return;
    forgetTouch();
    // A lifted finger leaves this schedule running, so the content moves on; after a cancelled
    // touch it stays where it is.
    unschedule(kMotion);
}

void ScrollView::onExit() {
    forgetTouch();
    Layer::onExit();
}

void ScrollView::forgetTouch() {
    m_touch = nullptr;
    m_dragging = false;
    // Needed after a mere tap too: `onTouchBegan` may have held a motion that was still bringing
    // the content back.
    if (const std::shared_ptr<DragMotion> motion = m_motion.lock()) motion->letGo();
}

bool ScrollView::hasLeftTapRadius(const Touch* touch) const {
    return fingersWay(touch->startLocation(), touch).length() > DragMotion::kTapRadius;
}

/// In points of this view, which may be scaled. 0 along an axis on which it doesn't scroll.
Point ScrollView::fingersWay(const Point& from, const Touch* touch) const {
    // In a view scaled by 2, a way of 30 on the screen counts as 15. A sideways move in a vertical
    // view counts as 0 and starts no drag.
    const Point way = toNodeSpace(touch->location()) - toNodeSpace(from);
    return {scrolls(ScrollDirection::Horizontal) ? way.x : 0, scrolls(ScrollDirection::Vertical) ? way.y : 0};
}

void ScrollView::startDrag() {
    m_dragging = true;
    // Creates the motion even if the finger never moves, so that content caught beyond an end
    // still returns after the finger is lifted.
    dragMotion();
    Dispatcher::instance()->cancelPressesWithin(this);
}

void ScrollView::dragBy(const Point& way) {
    // Code may have called `scrollTo` during the drag; the finger takes over again.
    stopAnimation();
    const Point from = contentOffset();
    Point to = from + way;
    if (!m_bounces) {
        const auto [low, high] = ends();
        // The limits include the present place, so content already beyond an end doesn't jump.
        // With the end at 0 and the content at 20, a way of 10 leaves it at 20, and a way of -5
        // brings it to 15.
        to.x = std::clamp(to.x, std::min(low.x, from.x), std::max(high.x, from.x));
        to.y = std::clamp(to.y, std::min(low.y, from.y), std::max(high.y, from.y));
    }
    moveContentTo(to);
}

// ---- After it

std::shared_ptr<DragMotion> ScrollView::dragMotion() {
    std::shared_ptr<DragMotion> motion = m_motion.lock();
    if (!motion) {
        motion = std::make_shared<DragMotion>();
        m_motion = motion;
        // The captured pointer is the only lasting owner. Once the schedule is gone, `lock` finds
        // nothing, and the next drag begins with a new motion.
        schedule(kMotion, 0, [this, motion](float seconds) { moveOn(*motion, seconds); });
    }
    return motion;
}

void ScrollView::moveOn(DragMotion& motion, float seconds) {
    const Point offset = motion.step(contentOffset(), seconds, ends(), m_bounces);
    // The schedule owns `motion`, so it must not be used after this line. The last place has
    // already been taken from it.
    if (motion.isOver()) unschedule(kMotion);
    moveContentTo(offset);
}

DragMotion::Ends ScrollView::ends() const {
    const Point offset = contentOffset(), least = minOffset();
    // An axis that doesn't scroll has both ends at the present place, so the content stays put
    // there.
    DragMotion::Ends ends{offset, offset};
    if (scrolls(ScrollDirection::Horizontal)) {
        ends.low.x = std::min(least.x, 0.f);
        ends.high.x = 0;
    }
    if (scrolls(ScrollDirection::Vertical)) {
        // In a window 200 high, content 500 high gets the ends -300 and 0. Content 120 high gets
        // 80 for both, which holds it at the top, or 0 for both if it rests at the bottom.
        ends.low.y = m_restsAtBottom ? std::min(least.y, 0.f) : least.y;
        ends.high.y = std::max(ends.low.y, 0.f);
    }
    return ends;
}

// ---- Drawing

void ScrollView::visit() {
    if (!isVisible()) return;
    reportMove();  // an action or other code may have moved the container
    std::optional<Clip> clip;
    // The renderer doesn't have this view's transform yet, so it is multiplied in here. The clip
    // lasts until the children are drawn.
    if (m_clips) clip.emplace(Rect({}, viewSize()), Renderer::instance()->modelView() * toParent());
    Layer::visit();
}

bool ScrollView::cutsOff(const Point& worldPoint) const {
    // A view that doesn't clip shows its content beyond the window too, so it cuts off no point.
    return m_clips && !Rect({}, viewSize()).contains(toNodeSpace(worldPoint));
}

}  // namespace engine
