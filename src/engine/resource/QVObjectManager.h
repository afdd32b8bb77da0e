#pragma once

#include <map>
#include <string>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

/// Keeps decoded resources that many views share, by name or by number. `releaseUnusedObject` drops those
/// that nobody else keeps.
class QVObjectManager {
public:
    QVObjectManager() = default;
    virtual ~QVObjectManager() { releaseAllObject(); }
    QVObjectManager(const QVObjectManager&) = delete;
    QVObjectManager& operator=(const QVObjectManager&) = delete;

    /// Loads the object when it isn't there yet; null when that fails. A caller whose call has loaded the
    /// object also owns the reference that `new` gave, and must release it. Such a call has raised
    /// `getObjectCount`.
    engine::Object* getObject(const std::string& name);
    void removeObjectForKey(const std::string& name);

    virtual engine::Object* getIntObject(int id);
    void setIntObject(int id, engine::Object* object);  ///< Logs when the id is taken, and keeps the old one.
    void insertIntObject(int id, engine::Object* object);  ///< The same without the log line.

    virtual void releaseUnusedObject();
    void releaseAllObject();  ///< Logs the objects that others still keep.
    int getObjectCount() const { return static_cast<int>(m_objects.size()); }
    int getIntObjectCount() const { return static_cast<int>(m_intObjects.size()); }

protected:
    /// A new object with the reference that `new` gave, or null.
    virtual engine::Object* loadResource(const std::string& name) = 0;

private:
    std::map<std::string, engine::Ref<engine::Object>> m_objects;
    std::map<int, engine::Ref<engine::Object>> m_intObjects;
};
