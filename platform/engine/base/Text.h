#pragma once

#include <string>

#include "platform/engine/base/Object.h"

namespace engine {

/// A text as an object, for places that hold objects: dictionaries, the user object of a button.
class Text : public Object {
public:
    explicit Text(std::string text = {}) : m_text(std::move(text)) {}
    static Text* create(const char* characters);
    static Text* create(const char* bytes, size_t length);
    [[gnu::format(printf, 1, 2)]] static Text* createWithFormat(const char* format, ...);

    const char* chars() const { return m_text.c_str(); }
    const std::string& string() const { return m_text; }
    bool isEqual(const Object* other) const override;  ///< The same characters.

    int toInt() const;  ///< This and the next two: 0 when the text doesn't start with a number.
    float toFloat() const;
    double toDouble() const;
    bool toBool() const;  ///< False for "", "0" and "false".

private:
    std::string m_text;
};

}  // namespace engine
