#include "platform/engine/base/Object.h"

#include "platform/engine/base/ReleasePool.h"
#include "platform/engine/base/WeakAnchor.h"

namespace engine {

namespace {
std::atomic<int> g_liveObjects{0};
}

Object::Object() {
    g_liveObjects.fetch_add(1, std::memory_order_relaxed);
}

Object::Object(const Object&) : Object() {}

Object::~Object() {
    if (WeakAnchor* anchor = m_anchor.load(std::memory_order_acquire)) anchor->objectGone();
    g_liveObjects.fetch_sub(1, std::memory_order_relaxed);
}

bool Object::isEqual(const Object* other) const {
    return this == other;
}

void Object::update(float) {}

void Object::retain() {
    m_references.fetch_add(1, std::memory_order_relaxed);
}

void Object::release() {
    if (m_references.fetch_sub(1, std::memory_order_acq_rel) != 1) return;
    // Watchers must not reach the object while its destructors run.
    if (WeakAnchor* anchor = m_anchor.exchange(nullptr, std::memory_order_acq_rel)) anchor->objectGone();
    // A destructor may call code that keeps the object for a moment: that must not delete it again.
    m_references.store(1, std::memory_order_relaxed);
    delete this;
}

void Object::autorelease() {
    ReleasePool::ofThisThread().add(this);
}

void Object::keepThisFrame() {
    retain();
    autorelease();
}

int Object::liveObjects() {
    return g_liveObjects.load(std::memory_order_relaxed);
}

}  // namespace engine
