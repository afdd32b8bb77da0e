#pragma once

#include <string>

/// Keeps a secret in a file that others may read: only this installation, which has the key, can open it.
class SealedText {
public:
    /// A word of ASCII letters, digits and ":". "" when there is nothing to seal or no key can be made.
    static std::string seal(const std::string& secret);
    /// "" when it was sealed elsewhere or has been changed. What isn't sealed at all is returned as it is:
    /// that is how older versions kept their secrets.
    static std::string open(const std::string& text);
};
