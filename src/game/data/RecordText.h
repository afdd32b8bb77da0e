#pragma once

#include <string>
#include <type_traits>

template <class T>
concept NumberOrEnum = std::is_arithmetic_v<T> || std::is_enum_v<T>;

/// A record's fields as one line for the log, " m_id=7 m_name=Rose":
/// `return RecordText().add("m_id", m_id).add("m_name", m_name);`
///
/// The constructor can take a text that comes first: `RecordText("Bag " + TAVResponse::toString())`.
class RecordText {
public:
    explicit RecordText(const std::string& start = {}) : m_text(start) {}

    RecordText& add(const char* field, const std::string& value) {
        m_text.append(" ").append(field).append("=").append(value);
        return *this;
    }
    template <NumberOrEnum Number>
    RecordText& add(const char* field, Number value) {
        return add(field, std::to_string(static_cast<long long>(value)));
    }
    /// One field for each record of a list.
    template <class Records>
    RecordText& addEach(const char* field, const Records& records) {
        for (const auto& record : records) add(field, record->toString());
        return *this;
    }
    operator std::string() const { return m_text; }

private:
    std::string m_text;
};
