#pragma once

#include <cstdlib>
#include <ctime>
#include <optional>
#include <string>

/// Lets the next day begin in the middle of a test, with a time zone that is a day ahead. The real time zone
/// comes back when this object ends.
class LocalDays {
public:
    LocalDays() {
        if (const char* zone = std::getenv("TZ")) m_before = zone;
        change("DAY0");
    }
    ~LocalDays() { change(m_before ? m_before->c_str() : nullptr); }
    LocalDays(const LocalDays&) = delete;
    LocalDays& operator=(const LocalDays&) = delete;

    static void passMidnight() { change("DAY-24"); }

private:
    static void change(const char* zone) {
        if (zone)
            setenv("TZ", zone, 1);
        else
            unsetenv("TZ");
        tzset();
    }

    std::optional<std::string> m_before;
};
