#pragma once

#include <map>
#include <string>
#include <variant>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

namespace engine {

/// Finds objects by a text or a number, and keeps them.
class Dictionary : public Object {
public:
    using Key = std::variant<int, std::string>;

    static Dictionary* create();

    void set(const Key& key, Object* object);  ///< Replaces what was there; null removes it.
    Object* get(const Key& key) const;         ///< Null when absent.
    const char* textAt(const Key& key) const;  ///< The characters of a Text; null when absent or no Text.

private:
    std::map<Key, Ref<Object>> m_entries;
};

}  // namespace engine
