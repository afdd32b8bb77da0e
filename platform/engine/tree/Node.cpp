/*
 * Keeps the tree, takes nodes on and off the stage, works out their transforms and draws them.
 * Children are sorted by z in a shared list. Whoever walks over it holds that list, and a change
 * during the walk goes to a copy, so handlers may add and remove nodes at any moment. Setters of
 * place and shape only mark the transform as dirty; it is computed when next asked for. Schedules
 * and actions are handed to the scheduler and the action runner, and two flags remember whether a
 * node has ever used them.
 */
#include "platform/engine/tree/Node.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "platform/engine/action/Action.h"
#include "platform/engine/action/ActionRunner.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/InputListener.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "platform/engine/tree/Scheduler.h"

namespace engine {

namespace {

bool isDrawnBefore(const Ref<Node>& a, const Ref<Node>& b) {
    return a->zOrder() < b->zOrder();
}

}  // namespace

Node* Node::create() {
    return createWithInit<Node>();
}

Node::Node() = default;

Node::~Node() {
    if (m_usesScheduler) unscheduleAll();
    if (m_usesActions) stopAllActions();
    // A child can outlive this node when somebody else holds it, and must not point to a parent
    // that is gone.
    for (Node* child : children()) child->m_parent = nullptr;
}

bool Node::init() {
    return true;
}

// ---- The tree

void Node::addChild(Node* child) {
    if (child) {
        addChild(child, child->m_z, child->m_tag);
    } else {
        log("[Error]Node::addChild, no child");
    }
}

void Node::addChild(Node* child, int z) {
    if (child) {
        addChild(child, z, child->m_tag);
    } else {
        log("[Error]Node::addChild, no child, z:%i", z);
    }
}

void Node::addChild(Node* child, int z, int tag) {
    // A node that is its own parent would make every walk up the tree endless.
    if (!child || child == this) {
        log("[Error]Node::addChild, no child, z:%i, tag:%i", z, tag);
        return;
    }
    // Holds the child while it changes parents.
    const Ref<Node> kept = child;
    if (child->m_parent) {
        log("[WARNING]Node::addChild, the child still had a parent, tag:%i", tag);
        // No cleanup: actions and schedules move along to the new parent.
        child->removeFromParent(false);
    }
    child->m_z = z;
    child->setTag(tag);
    child->m_parent = this;
    insertSorted(kept);
    // While this node is still entering, the child has to wait: the base `onEnter` walks over the
    // children afterwards and enters it there.
    if (m_stage == Stage::On) child->enterStage();
}

void Node::removeFromParent(bool cleanup) {
    if (m_parent) m_parent->removeChild(this, cleanup);
}

void Node::removeChild(Node* child, bool cleanup) {
    if (child && child->m_parent == this) detach(child, cleanup);
}

void Node::removeChildByTag(int tag, bool cleanup) {
    removeChild(childByTag(tag), cleanup);
}

void Node::removeAllChildren(bool cleanup) {
    for (Node* child : children()) removeChild(child, cleanup);
}

void Node::detach(Node* child, bool cleanup) {
    // Comes first, while the parent is still set, because `onExit` may use it.
    child->leaveStage();
    if (child->m_parent != this) return;  // its `onExit` has already taken it away
    if (cleanup) child->stopForGood();
    child->m_parent = nullptr;
    // Fetched only now, since `onExit` may have changed the list and a reference taken earlier
    // could be out of date.
    NodeList::Nodes& nodes = changeableChildren();
    const auto found = std::find(nodes.begin(), nodes.end(), child);
    // Has to come before the erase, which may drop the last reference to a child that is still
    // running one of its own functions.
    child->keepThisFrame();
    nodes.erase(found);
}

Node* Node::childByTag(int tag) const {
    for (Node* child : children()) {
        if (child->m_tag == tag) return child;
    }
    return nullptr;
}

Scene* Node::scene() const {
    const Node* root = this;
    while (root->m_parent) root = root->m_parent;
    if (!root->isOnStage()) return nullptr;
    // Null also when the root is on stage but is no scene.
    return dynamic_cast<Scene*>(const_cast<Node*>(root));
}

bool Node::isVisibleInTree() const {
    const Node* node = this;
    while (node && node->m_visible) node = node->m_parent;
    // The walk gets past the root, to null, only if no node on the way is hidden.
    return !node;
}

// Every change of the child list goes through here. The copy leaves walkers with the list they
// began with. Don't keep the returned reference across calls that can change the children, as the
// next change may make another copy.
NodeList::Nodes& Node::changeableChildren() {
    if (!m_children) {
        m_children = std::make_shared<NodeList::Nodes>();
    } else if (m_children.use_count() > 1) {  // somebody is walking over them
        m_children = std::make_shared<NodeList::Nodes>(*m_children);
    }
    return *m_children;
}

void Node::insertSorted(Ref<Node> child) {
    NodeList::Nodes& nodes = changeableChildren();
    // Goes behind the children with the same z: a new 0 among 0, 0, 5 becomes the third.
    nodes.insert(std::upper_bound(nodes.begin(), nodes.end(), child, isDrawnBefore), child);
}

void Node::setZOrder(int z) {
    if (z == m_z) return;
    m_z = z;
    if (!m_parent) return;
    // The list may hold the only reference, and the erase would then destroy this node.
    const Ref<Node> kept = this;
    NodeList::Nodes& siblings = m_parent->changeableChildren();
    siblings.erase(std::find(siblings.begin(), siblings.end(), this));
    m_parent->insertSorted(kept);
}

// ---- On and off the stage

void Node::enterStage() {
    if (m_stage != Stage::Off) return;
    m_stage = Stage::Entering;
    // `onEnter` may remove this node from its parent, and the stage is still read after it.
    const Ref<Node> kept = this;
    onEnter();
    // Only from Entering: a node that was removed during `onEnter` is Off by now and must stay so.
    if (m_stage == Stage::Entering) m_stage = Stage::On;  // an override that leaves out the base
}

void Node::leaveStage() {
    // Entering counts, too: a node removed by its own `onEnter` still gets its `onExit`.
    if (m_stage != Stage::On && m_stage != Stage::Entering) return;
    // Set before `onExit`, so that a node which removes itself there doesn't get a second
    // `onExit`.
    m_stage = Stage::Leaving;
    const Ref<Node> kept = this;
    onExit();
    m_stage = Stage::Off;
    if (!m_listeners.empty()) Dispatcher::instance()->nodeLeftStage(this);
}

void Node::onEnter() {
    if (m_stage != Stage::Entering) return;  // removed again by its own override, before this call
    m_stage = Stage::On;
    for (Node* child : children()) {
        // An earlier child's `onEnter` may have removed this child or taken the whole node off the
        // stage, while the walk goes on over the old list.
        if (child->m_parent == this && m_stage == Stage::On) child->enterStage();
    }
}

void Node::onExit() {
    for (Node* child : children()) {
        if (child->m_parent == this) child->leaveStage();
    }
}

void Node::stopForGood() {
    if (m_usesScheduler) unscheduleAll();
    if (m_usesActions) stopAllActions();
    for (Node* child : children()) child->stopForGood();
}

// ---- Place and shape

void Node::setPosition(const Point& position) {
    m_position = position;
    m_transformDirty = true;
}

void Node::setPosition(float x, float y) {
    setPosition(Point{x, y});
}

void Node::setContentSize(const Size& size) {
    m_contentSize = size;
    m_transformDirty = true;
}

void Node::setAnchor(const Point& anchor) {
    m_anchor = anchor;
    m_transformDirty = true;
}

void Node::setAnchorIgnored(bool ignored) {
    m_anchorIgnored = ignored;
    m_transformDirty = true;
}

void Node::setScale(float x, float y) {
    m_scaleX = x;
    m_scaleY = y;
    m_transformDirty = true;
}

void Node::setRotation(float degrees) {
    m_rotation = degrees;
    m_transformDirty = true;
}

void Node::updateTransform() {
    const Point pivot{m_anchor.x * m_contentSize.width, m_anchor.y * m_contentSize.height};
    // With an ignored anchor the pivot is moved instead of the corner: size 100 by 40, anchor
    // (0.5, 0.5) and position (10, 10) put the pivot at (60, 30).
    const Point place = m_anchorIgnored ? m_position + pivot : m_position;
    float sine = 0, cosine = 1;
    if (m_rotation != 0) {
        // Negative because positive degrees turn clockwise, while sine and cosine count the other
        // way with y pointing up.
        const float radians = -m_rotation * std::numbers::pi_v<float> / 180;
        sine = std::sin(radians);
        cosine = std::cos(radians);
    }
    Transform& t = m_toParent;
    t = {cosine * m_scaleX, sine * m_scaleX, -sine * m_scaleY, cosine * m_scaleY, 0, 0};
    // The transform has no shift yet, so this is where scale and rotation alone take the pivot.
    // The shift then brings it to its place: at scale 2, a pivot of (50, 20) lands on (100, 40),
    // and for place (60, 30) the shift is (-40, -10).
    const Point turned = t.apply(pivot);
    t.tx = place.x - turned.x;
    t.ty = place.y - turned.y;
    m_transformDirty = false;
}

const Transform& Node::toParent() const {
    if (m_transformDirty) const_cast<Node*>(this)->updateTransform();
    return m_toParent;
}

Transform Node::toWorld() const {
    Transform world = toParent();
    // The parent stands on the left, so a point goes through the node's own transform first and
    // the root's last.
    for (const Node* node = m_parent; node; node = node->m_parent) world = node->toParent() * world;
    return world;
}

Rect Node::boundingBox() const {
    return toParent().apply(Rect({}, m_contentSize));
}

Point Node::toNodeSpace(const Point& worldPoint) const {
    return toWorld().inverted().apply(worldPoint);
}

Point Node::toWorldSpace(const Point& nodePoint) const {
    return toWorld().apply(nodePoint);
}

bool Node::isWithinReach(const Point& worldPoint) const {
    const Transform world = toWorld();
    // The last check must come before `inverted` below: at scale 0 there is no way back from the
    // world to the node.
    if (!isOnStage() || !isVisibleInTree() || !world.isInvertible()) return false;
    if (!Rect({}, m_contentSize).contains(world.inverted().apply(worldPoint))) return false;
    // Begins at the parent, since `cutsOff` of a node concerns its children and not the node
    // itself.
    for (const Node* node = m_parent; node; node = node->m_parent) {
        if (node->cutsOff(worldPoint)) return false;
    }
    return true;
}

// ---- Drawing

void Node::visit() {
    if (!m_visible) return;
    Renderer* renderer = Renderer::instance();
    renderer->pushTransform(toParent());
    // Holds the list, and with it the children, even if drawing changes the tree.
    const NodeList nodes = children();
    const Ref<Node>* child = nodes.begin();
    const auto visitChild = [this](Node* node) {
        // Skips a child that was taken away earlier in this walk.
        if (node->m_parent == this) node->visit();
    };
    // Both loops share one iterator, which works because the list is sorted: with z -1, 0 and 3,
    // this loop draws the first child and the later one goes on at 0.
    for (; child != nodes.end() && (*child)->m_z < 0; ++child) visitChild(*child);
    draw();
    for (; child != nodes.end(); ++child) visitChild(*child);
    renderer->popTransform();
}

// ---- Schedules and actions

void Node::scheduleUpdate() {
    // Stays set for good, so that the destructor and `stopForGood` know there may be something to
    // remove.
    m_usesScheduler = true;
    Scheduler::instance().scheduleUpdate(this);
}

void Node::unscheduleUpdate() {
    Scheduler::instance().unscheduleUpdate(this);
}

void Node::schedule(const std::string& name, float interval, std::function<void(float)> function) {
    m_usesScheduler = true;
    Scheduler::instance().schedule(this, name, interval, std::move(function));
}

void Node::unschedule(const std::string& name) {
    Scheduler::instance().unschedule(this, name);
}

void Node::unscheduleAll() {
    Scheduler::instance().unscheduleAll(this);
}

Action* Node::runAction(Action* action) {
    if (!action) return nullptr;
    m_usesActions = true;
    ActionRunner::instance().run(this, action);
    return action;
}

void Node::stopAction(Action* action) {
    if (action) ActionRunner::instance().stop(this, action);
}

void Node::stopAllActions() {
    ActionRunner::instance().stopAll(this);
}

int Node::runningActions() const {
    return m_usesActions ? ActionRunner::instance().count(this) : 0;
}

}  // namespace engine
