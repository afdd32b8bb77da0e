#pragma once

#include <cstddef>
#include <vector>

namespace engine {

class Object;

/// Holds references until the end of the frame or scope, then releases them. Object::autorelease adds them.
///
/// The director drains the main thread's pool at the end of each frame. Code that runs without frames drains
/// it itself. When the program shuts down, the pool closes. From then on it releases at once, except for new
/// objects: nobody else holds them yet, so the pool keeps them.
class ReleasePool {
public:
    static ReleasePool& ofThisThread();
    static ReleasePool& ofMainThread();

    void add(Object* object);
    /// Releases everything, including references that are added meanwhile.
    void drain();
    /// Drains the pool and closes it, when no frame will follow.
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
