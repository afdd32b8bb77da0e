/*
 * Gathers log lines for the newest living capture. The constructor puts its object on top and
 * remembers the one below, and the destructor gives the place back, so captures must end in the
 * reverse order of their creation. `receive` is the sink for all of them and finds its target
 * through `g_newest`.
 */
#include "platform/engine/testing/LogCapture.h"

#include <algorithm>
#include <mutex>

namespace engine {

namespace {

LogCapture* g_newest = nullptr;

/// Guards `g_newest` and the lines of every capture. Never destroyed: static destructors log too.
std::mutex& captureMutex() {
    static std::mutex& mutex = *new std::mutex;
    return mutex;
}

}  // namespace

LogCapture::LogCapture() {
    const std::lock_guard lock(captureMutex());
    m_outer = g_newest;
    g_newest = this;
    setLogSink(&LogCapture::receive);
}

LogCapture::~LogCapture() {
    const std::lock_guard lock(captureMutex());
    g_newest = m_outer;
    // An inner capture leaves the sink in place, because the outer one still needs it.
    if (!g_newest) setLogSink(nullptr);
}

void LogCapture::receive(const LogLine& line) {
    const std::lock_guard lock(captureMutex());
    if (!g_newest) return;
    (line.tag.empty() ? g_newest->m_lines : g_newest->m_platformLines).push_back(line);
}

std::vector<std::string> LogCapture::texts() const {
    const std::lock_guard lock(captureMutex());
    std::vector<std::string> texts;
    for (const LogLine& line : m_lines) texts.push_back(line.text);
    return texts;
}

std::vector<LogLine> LogCapture::lines() const {
    const std::lock_guard lock(captureMutex());
    // The copy is complete before the lock is released, so other threads may go on logging while
    // the caller reads it.
    return m_lines;
}

std::vector<LogLine> LogCapture::platformLines() const {
    const std::lock_guard lock(captureMutex());
    return m_platformLines;
}

bool LogCapture::has(const std::string& part) const {
    const std::lock_guard lock(captureMutex());
    const auto contains = [&part](const LogLine& line) { return line.text.find(part) != std::string::npos; };
    return std::any_of(m_lines.begin(), m_lines.end(), contains) ||
           std::any_of(m_platformLines.begin(), m_platformLines.end(), contains);
}

}  // namespace engine
