/*
 * Makes the anchor that an object shares with its Weak pointers, and marks it dead when the object
 * goes. The object's own hold is the count that a new anchor starts with.
 */
#include "platform/engine/base/WeakAnchor.h"

#include "platform/engine/base/Log.h"
#include "platform/engine/base/Object.h"

namespace engine {

WeakAnchor* WeakAnchor::hold(const Object* constObject) {
    Object* object = const_cast<Object*>(constObject);
    if (!object) return nullptr;
    WeakAnchor* anchor = object->m_anchor.load(std::memory_order_acquire);
    if (!anchor) {
        auto* fresh = new WeakAnchor;
        // When this fails, it writes the winner's pointer into `anchor`, so both threads go on
        // with the same one.
        if (object->m_anchor.compare_exchange_strong(anchor, fresh, std::memory_order_acq_rel)) {
            anchor = fresh;
        } else {
            fresh->release();  // another thread was first
        }
    }
    anchor->retain();
    return anchor;
}

WeakAnchor* WeakAnchor::holdListener(const Object* object, const std::type_info& listener) {
    if (!object) assertLog("Weak: %s is no Object, so it will hear nothing", listener.name());
    return hold(object);
}

void WeakAnchor::objectGone() {
    m_alive.store(false, std::memory_order_release);
    // Comes after the flag, since it may delete the anchor.
    release();
}

}  // namespace engine
