/*
 * Keeps counted references in a vector, in order and with duplicates. Releasing an element may run
 * a destructor that comes back to this list, so removal first brings the vector into a valid state
 * and lets go afterwards.
 */
#include "platform/engine/base/Array.h"

#include <algorithm>

namespace engine {

Array* Array::create() {
    return autoreleased(new Array);
}

void Array::add(Object* object) {
    insert(object, count());
}

void Array::addAll(const Array* other) {
    if (!other) return;
    const std::vector<Ref<Object>> added = other->m_objects;  // `other` may be this list
    m_objects.insert(m_objects.end(), added.begin(), added.end());
}

void Array::insert(Object* object, int index) {
    if (!object) return;
    // An index out of range goes to the nearer end: with 3 elements, 9 becomes 3 and -1 becomes 0.
    m_objects.insert(m_objects.begin() + std::clamp(index, 0, count()), object);
}

// Only the first occurrence goes; a duplicate further on stays.
void Array::remove(Object* object) {
    const int index = indexOf(object);
    if (index < 0) return;
    const Ref<Object> removed = m_objects[static_cast<size_t>(index)];  // goes when the list is whole again
    m_objects.erase(m_objects.begin() + index);
}

void Array::clear() {
    std::vector<Ref<Object>> removed;
    removed.swap(m_objects);
}

int Array::indexOf(const Object* object) const {
    const auto found = std::find(m_objects.begin(), m_objects.end(), object);
    return found == m_objects.end() ? -1 : static_cast<int>(found - m_objects.begin());
}

Object* Array::at(int index) const {
    return index >= 0 && index < count() ? m_objects[static_cast<size_t>(index)].get() : nullptr;
}

}  // namespace engine
