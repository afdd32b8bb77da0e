#pragma once

#include <map>
#include <string>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

/// Decoded resources that many views share, by name or by number. It holds one reference to each; those that
/// nobody else holds go with `releaseUnusedObject`.
class QVObjectManager {
public:
    QVObjectManager() = default;
    virtual ~QVObjectManager() { releaseAllObject(); }
    QVObjectManager(const QVObjectManager&) = delete;
    QVObjectManager& operator=(const QVObjectManager&) = delete;

    /// Loads what isn't there yet, null when that fails. Who causes the loading gets the reference that `new`
    /// gave, besides the manager's own, and releases it: `getObjectCount` has grown then.
    engine::Object* getObject(const std::string& name);
    void removeObjectForKey(const std::string& name);

    virtual engine::Object* getIntObject(int id);
    void setIntObject(int id, engine::Object* object);  ///< Logs when the id is taken, and keeps the old one.
    void insertIntObject(int id, engine::Object* object);  ///< The same without a word.

    virtual void releaseUnusedObject();
    void releaseAllObject();  ///< Names those that others still hold in the log.
    int getObjectCount() const { return static_cast<int>(m_objects.size()); }
    int getIntObjectCount() const { return static_cast<int>(m_intObjects.size()); }

protected:
    /// A new object with the reference that `new` gave, or null.
    virtual engine::Object* loadResource(const std::string& name) = 0;

private:
    std::map<std::string, engine::Ref<engine::Object>> m_objects;
    std::map<int, engine::Ref<engine::Object>> m_intObjects;
};
