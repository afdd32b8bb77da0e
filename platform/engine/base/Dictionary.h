#pragma once

#include <map>
#include <string>
#include <variant>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

namespace engine {

/// Objects by text or number, kept while they are in it. Walk over it with a range-for: `key` and `object`.
class Dictionary : public Object {
public:
    using Key = std::variant<int, std::string>;
    using Entries = std::map<Key, Ref<Object>>;

    static Dictionary* create();

    void set(const Key& key, Object* object);  ///< Replaces what was there; null removes it.
    void remove(const Key& key);
    void clear();

    Object* get(const Key& key) const;         ///< Null when absent.
    const char* textAt(const Key& key) const;  ///< The characters of a Text; null when absent or no Text.
    int count() const { return static_cast<int>(m_entries.size()); }

    Entries::const_iterator begin() const { return m_entries.begin(); }
    Entries::const_iterator end() const { return m_entries.end(); }

private:
    Entries m_entries;
};

}  // namespace engine
