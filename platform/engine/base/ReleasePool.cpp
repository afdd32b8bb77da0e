/*
 * Puts releases off: each thread has a list of waiting objects, and draining it releases one
 * reference for each entry. An AutoreleaseScope remembers the length of its thread's list when it
 * opens and drains back to that length, so an inner scope leaves the entries of the outer one
 * alone.
 */
#include "platform/engine/base/ReleasePool.h"

#include <cstdlib>

#include "platform/engine/base/Log.h"
#include "platform/engine/base/MainThread.h"
#include "platform/engine/base/Object.h"

namespace engine {

ReleasePool& ReleasePool::ofMainThread() {
    // Never destroyed: static destructors still release objects.
    static ReleasePool& pool = *[] {
        auto* main = new ReleasePool;
        main->m_isMain = true;
        std::atexit([] { ofMainThread().close(); });
        return main;
    }();
    return pool;
}

ReleasePool& ReleasePool::ofThisThread() {
    if (isMainThread()) return ofMainThread();
    thread_local ReleasePool pool;
    return pool;
}

void ReleasePool::add(Object* object) {
    if (m_closed && object->referenceCount() > 1) {
        object->release();
        return;
    }
    if (!m_isMain && m_openScopes == 0) {
        log("[Error]Object::autorelease on a worker thread without an AutoreleaseScope, the object is kept");
        return;
    }
    m_waiting.push_back(object);
}

void ReleasePool::drain() {
    drainDownTo(0);
}

void ReleasePool::close() {
    drain();
    m_closed = true;
}

void ReleasePool::drainDownTo(size_t count) {
    while (m_waiting.size() > count) {
        // The batch is copied and the list cut first, because a destructor may autorelease more
        // objects into it. The loop then takes those too. With 5 waiting and a count of 2, the
        // last 3 go.
        std::vector<Object*> batch(m_waiting.begin() + static_cast<std::ptrdiff_t>(count), m_waiting.end());
        m_waiting.resize(count);
        for (Object* object : batch) object->release();
    }
}

AutoreleaseScope::AutoreleaseScope() {
    ReleasePool& pool = ReleasePool::ofThisThread();
    m_outerCount = pool.m_waiting.size();
    ++pool.m_openScopes;
}

AutoreleaseScope::~AutoreleaseScope() {
    ReleasePool& pool = ReleasePool::ofThisThread();
    // Drains while the scope still counts as open. Otherwise an object that a destructor
    // autoreleases here on a worker could find no open scope, and would be kept.
    pool.drainDownTo(m_outerCount);
    --pool.m_openScopes;
}

}  // namespace engine
