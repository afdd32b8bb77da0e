#pragma once

#include <string>

namespace engine {

/// Whatever shows a text that can be changed: labels, and nodes that stand in for one as a button's title.
class TextHolder {
public:
    virtual ~TextHolder() = default;
    virtual void setString(const std::string& text) = 0;
    /// Null changes nothing.
    void setString(const char* text) {
        if (text) setString(std::string(text));
    }
    virtual std::string getString() const = 0;
};

}  // namespace engine
