/*
 * Takes the text of a request apart into numbers and fields. The envelope is read from the back
 * first, because the message may hold text that looks like a key, and then the message is split at
 * its colons. Fields are only checked and converted when somebody asks for them, and whatever
 * doesn't fit throws Malformed.
 */
#include "services/Request.h"

#include <Poco/TextIterator.h>
#include <Poco/UTF8Encoding.h>

namespace services {

namespace {

/// Cuts `text` at the last place where `key` stands, and returns what was behind it.
std::string_view cutLast(std::string_view& text, std::string_view key) {
    const size_t at = text.rfind(key);
    if (at == std::string_view::npos) throw Malformed("no " + std::string(key));
    const std::string_view value = text.substr(at + key.size());
    text = text.substr(0, at);
    return value;
}

bool isNumber(std::string_view text) {
    // A loose check, which lets a minus stand anywhere. It only tells whether a tail looks like a
    // number.
    return !text.empty() && text.find_first_not_of("-0123456789") == std::string_view::npos;
}

/// When the connection was lost before a request had gone out, the client adds a new time and number behind
/// the old ones. A request that did go out comes again with the same words.
void cutOlderNumbers(std::string_view& text) {
    // The newest pair is gone already. From "&d=7:hi&t=5&sn=1" one round leaves "&d=7:hi", and the
    // next one finds no number and returns.
    while (true) {
        const size_t number = text.rfind("&sn=");
        if (number == std::string_view::npos || !isNumber(text.substr(number + 4))) return;
        const size_t time = text.rfind("&t=", number);
        if (time == std::string_view::npos || !isNumber(text.substr(time + 3, number - time - 3))) return;
        text = text.substr(0, time);
    }
}

int digitValue(char digit) {
    if (digit >= '0' && digit <= '9') return digit - '0';
    if (digit >= 'A' && digit <= 'F') return digit - 'A' + 10;
    if (digit >= 'a' && digit <= 'f') return digit - 'a' + 10;
    throw Malformed("hexadecimal digits are expected");
}

std::string checkedText(std::string text) {
    const Poco::UTF8Encoding utf8;
    // The iterator gives a negative number for bytes that aren't UTF-8. The one made from the text
    // alone marks its end.
    for (Poco::TextIterator letter(text, utf8); letter != Poco::TextIterator(text); ++letter)
        if (*letter < 0) throw Malformed("a text isn't UTF-8");
    return text;
}

}  // namespace

Request::Request(std::string_view text) {
    readEnvelope(text);
    // The fields are views into m_message, so it must be filled before and stay unchanged after; a
    // copy of the request would point into the old one. "12:ab:" gives "12", "ab" and an empty
    // field.
    std::string_view rest = m_message;
    for (size_t end = 0; (end = rest.find(':')) != std::string_view::npos; rest = rest.substr(end + 1))
        m_fields.push_back(rest.substr(0, end));
    m_fields.push_back(rest);
    type = integer<int32_t>(0);
}

void Request::readEnvelope(std::string_view text) {
    number = parse<int32_t>(cutLast(text, "&sn="));
    cutLast(text, "&t=");
    cutOlderNumbers(text);

    const size_t message = text.find("&d=");  // what players type may hold another one
    const size_t sessionAt = text.find("&s=");
    // Without "&s=" its position is npos, which is beyond any message, so the second test refuses
    // it. If both are missing they are equal, and the third test is needed.
    if (!text.starts_with("p=") || sessionAt > message || message == std::string_view::npos)
        throw Malformed("it has no sender or no message");
    player = parse<int32_t>(text.substr(2, sessionAt - 2));
    session = parse<int32_t>(text.substr(sessionAt + 3, message - sessionAt - 3));
    m_message = text.substr(message + 3);
}

std::string Request::text(size_t field) const {
    return checkedText(std::string(at(field)));
}

std::string Request::hexText(size_t field) const {
    return checkedText(hexBytes(field));
}

std::string Request::hexBytes(size_t field) const {
    const std::string_view digits = at(field);
    if (digits.size() % 2 != 0) throw Malformed("hexadecimal digits come in pairs");
    std::string bytes;
    // Two digits make a byte: "4a" is 4 * 16 + 10 = 74.
    for (size_t i = 0; i < digits.size(); i += 2)
        bytes += static_cast<char>(digitValue(digits[i]) * 16 + digitValue(digits[i + 1]));
    return bytes;
}

std::string_view Request::at(size_t field) const {
    if (field >= m_fields.size()) throw Malformed("it has too few fields");
    return m_fields[field];
}

}  // namespace services
