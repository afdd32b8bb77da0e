/*
 * Caches loaded objects in two maps: one by name, filled on demand through loadResource, and one
 * by number, filled by callers. Each map entry holds one reference of its own. The sweep of unused
 * objects and the log lines of the final release both read a count of 1 as "only the cache keeps
 * it".
 */
#include "engine/resource/QVObjectManager.h"

#include "engine/util/QVLogger.h"
#include "platform/engine/base/Log.h"

namespace {

template <class Objects>
void releaseUnused(Objects& objects) {
    // With a count of 2, somebody else still holds the object and the entry stays.
    std::erase_if(objects, [](const auto& entry) { return entry.second->referenceCount() == 1; });
}

}  // namespace

engine::Object* QVObjectManager::getObject(const std::string& name) {
    if (const auto found = m_objects.find(name); found != m_objects.end()) return found->second;
    engine::Object* object = loadResource(name);
    if (object) {
        // Only a success is stored, so a name that failed is tried again at the next request.
        m_objects[name] = object;
    } else {
        QVLogger::instance()->log(("QVObjectManager::getObject, failed to load:" + name).c_str());
    }
    return object;
}

void QVObjectManager::removeObjectForKey(const std::string& name) {
    m_objects.erase(name);
}

engine::Object* QVObjectManager::getIntObject(int id) {
    const auto found = m_intObjects.find(id);
    return found == m_intObjects.end() ? nullptr : found->second.get();
}

void QVObjectManager::setIntObject(int id, engine::Object* object) {
    if (getIntObject(id)) {
        QVLogger::instance()->log("QVObjectManager::setIntObject, duplicate key");
    } else {
        insertIntObject(id, object);
    }
}

void QVObjectManager::insertIntObject(int id, engine::Object* object) {
    if (object) m_intObjects.emplace(id, object);
}

void QVObjectManager::releaseUnusedObject() {
    releaseUnused(m_objects);
    releaseUnused(m_intObjects);
}

void QVObjectManager::releaseAllObject() {
    // An object that is still held elsewhere is only logged; the map gives up its reference all
    // the same.
    for (const auto& [name, object] : m_objects) {
        if (object->referenceCount() != 1) {
            engine::log("[MEM]Invalid retain count when releasing:%s, refCount:%i", name.c_str(),
                        object->referenceCount());
        }
    }
    m_objects.clear();
    m_intObjects.clear();
}
