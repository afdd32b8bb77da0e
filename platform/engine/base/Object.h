#pragma once

#include <atomic>

namespace engine {

class WeakAnchor;

/// Everything that is shared and counted: nodes, actions, textures, records.
///
/// An object is born with a count of 1, which belongs to whoever called `new`. Counting is safe on every
/// thread and during static destruction. Code keeps objects with Ref and watches them with Weak; calling
/// `retain` and `release` by hand is for the engine itself.
class Object {
public:
    Object();
    Object(const Object& other);  ///< A copy is an object of its own: count 1, nobody watches it.
    Object& operator=(const Object&) { return *this; }
    virtual ~Object();

    virtual bool isEqual(const Object* other) const;
    /// Called once a frame for a node that has scheduled it. Some owners call it for their objects
    /// themselves.
    virtual void update(float seconds);

    void retain();
    void release();  ///< The last release deletes the object.
    /// Gives the caller's reference to the pool of this thread, which drops it at the end of the frame or
    /// before the next scene enters (main thread), or at the end of the enclosing AutoreleaseScope (workers).
    void autorelease();
    /// The object lives at least until the end of the frame. For objects whose functions may be running right
    /// now.
    void keepThisFrame();
    int referenceCount() const { return m_references.load(std::memory_order_relaxed); }

    /// How many objects exist in the process. Tests use it to find objects that were never released.
    static int liveObjects();

private:
    friend class WeakAnchor;

    std::atomic<int> m_references{1};
    std::atomic<WeakAnchor*> m_anchor{nullptr};
};

/// Gives a new object to the release pool and returns it, as every `create` does.
template <class T>
T* autoreleased(T* object) {
    if (object) object->autorelease();
    return object;
}

/// The usual `create`: new, `init(arguments...)`, autorelease; null when `init` fails.
template <class T, class... Arguments>
T* createWithInit(Arguments&&... arguments) {
    T* object = new T;
    if (object->init(static_cast<Arguments&&>(arguments)...)) return autoreleased(object);
    object->release();
    return nullptr;
}

}  // namespace engine
