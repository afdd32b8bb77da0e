#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "platform/engine/base/Color.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/NodeList.h"

namespace engine {

class Action;
class InputListener;
class Scene;

/// A place in the tree of things on the screen. It draws nothing itself.
///
/// A node is complete after its constructor: children, tag, listeners and schedules may be set before `init`,
/// or without it, and `init` doesn't remove them. A tree that never comes on stage is plain data.
class Node : public Object {
public:
    static Node* create();
    Node();
    ~Node() override;
    virtual bool init();

    // The tree. A parent keeps its children. Without `z` or `tag`, the child keeps its own.
    void addChild(Node* child);
    void addChild(Node* child, int z);
    /// The other two call this one. When this node is on stage, the child's `onEnter` has run on return.
    virtual void addChild(Node* child, int z, int tag);
    /// Without cleanup the subtree keeps its actions and schedules; they stand still until it returns to the
    /// stage. The parent's reference goes at the end of the frame, so a view may remove itself in one of its
    /// own functions.
    void removeFromParent(bool cleanup = true);
    virtual void removeChild(Node* child, bool cleanup = true);
    void removeChildByTag(int tag, bool cleanup = true);
    virtual void removeAllChildren(bool cleanup = true);

    /// In drawing order: by z, then in the order of adding.
    NodeList children() const { return NodeList(m_children); }
    Node* childByTag(int tag) const;  ///< The first direct child with this tag, or null.
    Node* parent() const { return m_parent; }
    /// The game scene at the root, also while a transition shows it; null off stage.
    Scene* scene() const;
    bool isOnStage() const { return m_stage != Stage::Off; }
    bool isVisibleInTree() const;  ///< This node and everything above it are visible.

    // Place and shape, in the parent's points.
    virtual void setPosition(const Point& position);
    /// Calls the function above, as `setX`, `setY` and all actions do.
    virtual void setPosition(float x, float y);
    const Point& position() const { return m_position; }
    void setX(float x) { setPosition({x, m_position.y}); }
    void setY(float y) { setPosition({m_position.x, y}); }
    float x() const { return m_position.x; }
    float y() const { return m_position.y; }

    virtual void setContentSize(const Size& size);
    virtual Size contentSize() const { return m_contentSize; }

    /// The point of the node that stands at its position, turns and scales: (0, 0) is its lower left corner.
    void setAnchor(const Point& anchor);
    const Point& anchor() const { return m_anchor; }
    /// An ignored anchor still is the centre of scaling and turning, but the lower left corner stands at the
    /// position.
    void setAnchorIgnored(bool ignored);

    void setScale(float scale) { setScale(scale, scale); }
    void setScale(float x, float y);  ///< Negative mirrors, 0 is allowed.
    void setScaleX(float x) { setScale(x, m_scaleY); }
    void setScaleY(float y) { setScale(m_scaleX, y); }
    float scale() const { return m_scaleX; }
    float scaleX() const { return m_scaleX; }
    float scaleY() const { return m_scaleY; }
    void setRotation(float degrees);  ///< Positive is clockwise.
    float rotation() const { return m_rotation; }

    /// The rectangle around the node in its parent, with scale and rotation. For a scroll view, around its
    /// window.
    Rect boundingBox() const;
    const Transform& toParent() const;
    Transform toWorld() const;
    Point toNodeSpace(const Point& worldPoint) const;
    Point toWorldSpace(const Point& nodePoint) const;
    /// True when a touch at this place can't reach the children: a scroll view that clips says so outside its
    /// window.
    virtual bool cutsOff(const Point& /*worldPoint*/) const { return false; }
    /// Whether a finger at this place can reach the node. The node must be on stage, visible, not at scale 0
    /// and not cut off, and the place must lie inside it. Buttons and lists take only such touches.
    bool isWithinReach(const Point& worldPoint) const;

    // Look. Opacity and colour are not passed on to children.
    void setZOrder(int z);  ///< At any time. Children below 0 are drawn before their parent.
    int zOrder() const { return m_z; }
    void setVisible(bool visible) { m_visible = visible; }
    bool isVisible() const { return m_visible; }
    virtual void setOpacity(uint8_t opacity) { m_opacity = opacity; }
    uint8_t opacity() const { return m_opacity; }
    virtual void setColor(const Color3& color) { m_color = color; }
    const Color3& color() const { return m_color; }

    // Data that callers attach.
    virtual void setTag(int tag) { m_tag = tag; }
    int tag() const { return m_tag; }
    void setName(const std::string& name) { m_name = name; }
    const std::string& name() const { return m_name; }
    void setUserObject(Object* object) { m_userObject = object; }  ///< Kept; null clears.
    Object* userObject() const { return m_userObject; }

    // To override. Overrides of `onEnter` and `onExit` call the base class, which calls the same function of
    // the children. Each runs exactly once per stay on stage. During `onExit` the parents and the node's
    // fields are still there.
    virtual void onEnter();
    virtual void onExit();
    virtual void draw() {}  ///< In this node's own space, once a frame while visible on stage.
    /// Draws the subtree: first the children below z 0, then the node, then the other children. An override
    /// can call the base class and then draw above the children, in the parent's space. Code may call this
    /// for a node outside the tree.
    virtual void visit();
    void updateTransform();  ///< Called before drawing, when place or shape has changed.

    // Schedules run only on stage. A scheduled function may unschedule itself.
    void scheduleUpdate();  ///< `update(seconds)` once a frame, never twice.
    void unscheduleUpdate();
    /// First called after one interval (seconds; 0 = each frame). A long frame makes one call per interval
    /// passed. A name that already runs is not started again.
    void schedule(const std::string& name, float interval, std::function<void(float seconds)> function);
    void unschedule(const std::string& name);
    void unscheduleAll();

    // Actions run on stage, also while hidden, side by side in the order started.
    Action* runAction(Action* action);  ///< Returns it.
    void stopAction(Action* action);
    void stopAllActions();
    int runningActions() const;

private:
    friend class Director;
    friend class Dispatcher;
    friend class ScrollView;
    friend class Transition;

    enum class Stage : uint8_t { Off, Entering, On, Leaving };

    void enterStage();
    void leaveStage();
    void stopForGood();  ///< Actions and schedules of the whole subtree.
    NodeList::Nodes& changeableChildren();
    void insertSorted(Ref<Node> child);
    void detach(Node* child, bool cleanup);

    Node* m_parent = nullptr;  // the parent keeps this node, and sets this to null before it goes
    std::shared_ptr<NodeList::Nodes> m_children;
    std::vector<Ref<InputListener>> m_listeners;  // in the order of registration; the dispatcher fills it

    Point m_position;
    Size m_contentSize;
    Point m_anchor;
    float m_scaleX = 1;
    float m_scaleY = 1;
    float m_rotation = 0;
    Transform m_toParent;
    int m_z = 0;
    int m_tag = -1;

    Color3 m_color;
    uint8_t m_opacity = 255;
    bool m_visible = true;
    bool m_anchorIgnored = false;
    Stage m_stage = Stage::Off;
    bool m_transformDirty = true;
    bool m_usesScheduler = false;  // false: the scheduler has never had anything of this node
    bool m_usesActions = false;

    Ref<Object> m_userObject;
    std::string m_name;
};

}  // namespace engine
