#pragma once

#include <atomic>
#include <typeinfo>

namespace engine {

class Object;

/// Tells the Weak pointers of an object whether the object still lives. The object and all its Weak pointers
/// share one anchor; the last of them deletes it.
class WeakAnchor {
public:
    /// The anchor of `object`, made on first use; null for null. The caller becomes a holder and must release
    /// it.
    static WeakAnchor* hold(const Object* object);
    /// The same for an object that implements a listener. A listener that is no Object can't be watched; this
    /// is logged as an error.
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
