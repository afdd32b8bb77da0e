#pragma once

#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

namespace engine {

/// A list that is an object itself and keeps what it holds. Where no caller asks for an object, use a vector
/// of Ref.
class Array : public Object {
public:
    static Array* create();

    void add(Object* object);  ///< Null is ignored, here and in `insert`.
    void addAll(const Array* other);
    void insert(Object* object, int index);
    void remove(Object* object);  ///< The first one that is this very object.
    void clear();

    bool contains(const Object* object) const { return indexOf(object) >= 0; }
    int indexOf(const Object* object) const;  ///< -1 when absent.
    int count() const { return static_cast<int>(m_objects.size()); }
    Object* at(int index) const;  ///< Null outside the list.

    std::vector<Ref<Object>>::const_iterator begin() const { return m_objects.begin(); }
    std::vector<Ref<Object>>::const_iterator end() const { return m_objects.end(); }

private:
    std::vector<Ref<Object>> m_objects;
};

}  // namespace engine
