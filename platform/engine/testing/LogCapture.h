#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Log.h"

namespace engine {

/// Collects what every thread logs for as long as it lives. Of several captures the newest one gets the
/// lines.
class LogCapture {
public:
    LogCapture();
    ~LogCapture();
    LogCapture(const LogCapture&) = delete;
    LogCapture& operator=(const LogCapture&) = delete;

    std::vector<std::string> texts() const;      ///< The engine's log, exactly as formatted.
    std::vector<LogLine> lines() const;          ///< The same with its thread.
    std::vector<LogLine> platformLines() const;  ///< What went to the phone's log, with its tag.
    bool has(const std::string& part) const;     ///< Whether any line of either log contains this.

private:
    static void receive(const LogLine& line);

    std::vector<LogLine> m_lines;
    std::vector<LogLine> m_platformLines;
    LogCapture* m_outer;
};

}  // namespace engine
