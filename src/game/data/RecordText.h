#pragma once

#include <string>
#include <type_traits>

/// A record's fields as one line for the log, " m_id=7 m_name=Rose":
/// `return RecordText().add("m_id", m_id).add("m_name", m_name);`
class RecordText {
public:
    RecordText& add(const char* field, const std::string& value) {
        m_text.append(" ").append(field).append("=").append(value);
        return *this;
    }
    template <class Number>
    requires std::is_arithmetic_v<Number> || std::is_enum_v<Number> RecordText& add(const char* field,
                                                                                    Number value) {
        return add(field, std::to_string(static_cast<long long>(value)));
    }
    operator std::string() const { return m_text; }

private:
    std::string m_text;
};
