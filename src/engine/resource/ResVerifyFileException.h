#pragma once

#include <string>
#include <utility>

/// An installed file isn't the one that the patch expects. The player needs the full package.
class ResVerifyFileException {
public:
    ResVerifyFileException(int code, std::string message) : m_code(code), m_message(std::move(message)) {}

    int getCode() const { return m_code; }
    const std::string& getMessage() const { return m_message; }  ///< For the player.

private:
    int m_code;
    std::string m_message;
};
