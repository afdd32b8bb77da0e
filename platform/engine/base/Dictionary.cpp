/*
 * Maps keys to counted objects in an ordered map, where the number 1 and the text "1" are
 * different keys.
 */
#include "platform/engine/base/Dictionary.h"

#include "platform/engine/base/Text.h"

namespace engine {

Dictionary* Dictionary::create() {
    return autoreleased(new Dictionary);
}

void Dictionary::set(const Key& key, Object* object) {
    if (object) {
        m_entries[key] = object;
    } else {
        m_entries.extract(key);  // the object is only released when the map has changed completely
    }
}

Object* Dictionary::get(const Key& key) const {
    const auto found = m_entries.find(key);
    return found == m_entries.end() ? nullptr : found->second.get();
}

const char* Dictionary::textAt(const Key& key) const {
    // A cast of null gives null, so an absent key needs no check of its own.
    const auto* text = dynamic_cast<const Text*>(get(key));
    return text ? text->chars() : nullptr;
}

}  // namespace engine
