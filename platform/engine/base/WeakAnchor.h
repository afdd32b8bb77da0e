#pragma once

#include <atomic>
#include <typeinfo>

namespace engine {

class Object;

/// What a watched object and its Weak pointers share. It outlives the object for as long as anyone watches.
class WeakAnchor {
public:
    /// The anchor of `object`, made on first use, with one more holder; null for null.
    static WeakAnchor* hold(const Object* object);
    /// The same for the object behind a listener. One that is no object can't be watched, which is logged.
    static WeakAnchor* holdListener(const Object* object, const std::type_info& listener);

    void retain() { m_holders.fetch_add(1, std::memory_order_relaxed); }
    void release() {
        if (m_holders.fetch_sub(1, std::memory_order_acq_rel) == 1) delete this;
    }

    bool isObjectAlive() const { return m_alive.load(std::memory_order_acquire); }
    void objectGone();

private:
    std::atomic<int> m_holders{1};  // the object itself
    std::atomic<bool> m_alive{true};
};

}  // namespace engine
