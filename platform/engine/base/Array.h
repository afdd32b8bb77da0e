#pragma once

#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

namespace engine {

/// A list that is itself an object, and keeps its elements. Where no caller needs an object, use a vector of
/// Ref.
class Array : public Object {
public:
    void add(Object* object) { m_objects.emplace_back(object); }
    int count() const { return static_cast<int>(m_objects.size()); }

    std::vector<Ref<Object>>::const_iterator begin() const { return m_objects.begin(); }
    std::vector<Ref<Object>>::const_iterator end() const { return m_objects.end(); }

private:
    std::vector<Ref<Object>> m_objects;
};

}  // namespace engine
