#pragma once

#include <string>

namespace engine {

/// Shows a text that can be changed: a label, or another node that serves as a button's title.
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
