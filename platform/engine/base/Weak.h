#pragma once

#include <cstddef>
#include <type_traits>
#include <typeinfo>
#include <utility>

#include "platform/engine/base/WeakAnchor.h"

namespace engine {

/// Watches an object without keeping it: turns null when the object goes, before its destructor starts. For
/// listeners, owners, and nodes that a view wants to find again. `T` may be an interface: then the object
/// that implements it is watched.
///
/// Only for the main thread, and for objects that the main thread releases. A worker that needs an object
/// keeps a Ref.
template <class T>
class Weak {
public:
    Weak() = default;
    Weak(std::nullptr_t) {}
    Weak(T* object) : m_object(object), m_anchor(hold(object)) {}
    Weak(const Weak& other) : m_object(other.m_object), m_anchor(other.m_anchor) {
        if (m_anchor) m_anchor->retain();
    }
    Weak(Weak&& other) noexcept
        : m_object(std::exchange(other.m_object, nullptr)),
          m_anchor(std::exchange(other.m_anchor, nullptr)) {}
    ~Weak() {
        if (m_anchor) m_anchor->release();
    }
    Weak& operator=(Weak other) noexcept {
        std::swap(m_object, other.m_object);
        std::swap(m_anchor, other.m_anchor);
        return *this;
    }

    T* get() const { return m_anchor && m_anchor->isObjectAlive() ? m_object : nullptr; }
    operator T*() const { return get(); }
    T* operator->() const { return get(); }

private:
    static WeakAnchor* hold(T* watched) {
        if constexpr (std::is_convertible_v<T*, const Object*>) {
            return WeakAnchor::hold(watched);
        } else {
            return watched ? WeakAnchor::holdListener(dynamic_cast<const Object*>(watched), typeid(*watched))
                           : nullptr;
        }
    }

    T* m_object = nullptr;
    WeakAnchor* m_anchor = nullptr;
};

}  // namespace engine
