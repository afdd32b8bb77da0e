#pragma once

#include <cstddef>
#include <vector>

namespace engine {

class Object;

/// References that wait for the end of the frame or scope; Object::autorelease fills it.
///
/// The director drains the main thread's pool at the end of each frame. Code that runs without frames drains
/// it itself. When the program shuts down the pool closes: from then on it gives references back at once, and
/// keeps only new objects, which nobody else holds yet.
class ReleasePool {
public:
    static ReleasePool& ofThisThread();
    static ReleasePool& ofMainThread();

    void add(Object* object);
    /// Releases until nothing is left, also what the releases themselves add.
    void drain();
    /// No frame will follow: drains, and keeps nothing from now on.
    void close();

private:
    friend class AutoreleaseScope;

    void drainDownTo(size_t count);

    std::vector<Object*> m_waiting;
    int m_openScopes = 0;
    bool m_isMain = false;
    bool m_closed = false;
};

/// Everything autoreleased on this thread while the scope is open is released when it ends. A worker opens
/// one around each task.
class AutoreleaseScope {
public:
    AutoreleaseScope();
    ~AutoreleaseScope();
    AutoreleaseScope(const AutoreleaseScope&) = delete;
    AutoreleaseScope& operator=(const AutoreleaseScope&) = delete;

private:
    size_t m_outerCount;
};

}  // namespace engine
