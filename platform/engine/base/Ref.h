#pragma once

#include <cstddef>
#include <utility>

namespace engine {

/// Keeps an object alive. Every field or container that needs an object for longer than one call holds a Ref.
template <class T>
class Ref {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* object) : m_object(object) {
        if (m_object) m_object->retain();
    }
    Ref(const Ref& other) : Ref(other.m_object) {}
    Ref(Ref&& other) noexcept : m_object(std::exchange(other.m_object, nullptr)) {}
    template <class U>
    Ref(const Ref<U>& other) : Ref(other.get()) {}
    ~Ref() {
        if (m_object) m_object->release();
    }

    /// Takes over the reference that `new` gave, instead of adding one.
    static Ref adopt(T* object) {
        Ref ref;
        ref.m_object = object;
        return ref;
    }

    /// Keeps the new object before it releases the old one, so the new one may be held by the old one alone.
    Ref& operator=(Ref other) noexcept {
        std::swap(m_object, other.m_object);
        return *this;
    }

    T* get() const { return m_object; }
    operator T*() const { return m_object; }
    T* operator->() const { return m_object; }
    T& operator*() const { return *m_object; }

private:
    T* m_object = nullptr;
};

/// `adopt(new Thing)`: the field becomes the only owner.
template <class T>
Ref<T> adopt(T* object) {
    return Ref<T>::adopt(object);
}

}  // namespace engine
