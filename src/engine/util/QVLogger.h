#pragma once

#include <string>
#include <vector>

/// Keeps the lines that the developer console shows, until it clears them. On the main thread.
class QVLogger {
public:
    static QVLogger* instance();

    void log(const char* text) { m_lines.emplace_back(text); }
    /// Also writes to the system's log.
    [[gnu::format(printf, 1, 2)]] static void error(const char* format, ...);
    void clear() { m_lines.clear(); }
    const std::vector<std::string>& getStringList() const { return m_lines; }

private:
    std::vector<std::string> m_lines;
};
