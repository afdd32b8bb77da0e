#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Log.h"

namespace engine {

/// Collects what all threads log while this object lives. When there are several captures, only the newest
/// one gets the lines.
class LogCapture {
public:
    LogCapture();
    ~LogCapture();
    LogCapture(const LogCapture&) = delete;
    LogCapture& operator=(const LogCapture&) = delete;

    std::vector<std::string> texts() const;      ///< The engine's log, exactly as formatted.
    std::vector<LogLine> lines() const;          ///< The same lines, with their threads.
    std::vector<LogLine> platformLines() const;  ///< Lines of the phone's log, with their tags.
    bool has(const std::string& part) const;     ///< Whether any line of either log contains this.

private:
    static void receive(const LogLine& line);

    std::vector<LogLine> m_lines;
    std::vector<LogLine> m_platformLines;
    LogCapture* m_outer;
};

}  // namespace engine
