#pragma once

#include <Poco/JSON/Array.h>
#include <Poco/JSON/Object.h>
#include <Poco/JSONString.h>

#include <algorithm>
#include <array>
#include <map>
#include <ranges>
#include <string>
#include <type_traits>
#include <utility>
#include <vector>

namespace services {

// Records are written as JSON and read again, field by field. A record has a function `fields(visit)`, which
// calls `visit` with the name of each field and the field itself. A map holds records by their field `id`,
// and stands in the JSON as a list of them.

template <class T>
constexpr bool isList = false;
template <class T>
constexpr bool isList<std::vector<T>> = true;

template <class T>
constexpr bool isArray = false;
template <class T, size_t Size>
constexpr bool isArray<std::array<T, Size>> = true;

template <class T>
constexpr bool isMap = false;
template <class T>
constexpr bool isMap<std::map<int32_t, T>> = true;

template <class T>
concept Record = requires(T& value) {
    value.fields([](const char*, auto&) {});
};

/// Writes the value. Each field of a record begins a new line. `lineBreak` is what stands between two lines:
/// it ends with the blanks by which the value is indented.
template <class T>
void writeJson(T& value, std::ostream& out, const std::string& lineBreak = "\n") {
    const char* comma = "";  // not before the first
    const auto writeList = [&](auto&& list) {
        out << '[';
        for (auto& element : list) {
            out << std::exchange(comma, ", ");
            writeJson(element, out, lineBreak);
        }
        out << ']';
    };
    if constexpr (Record<T>) {
        const std::string indented = lineBreak + "  ";
        out << '{';
        value.fields([&](const char* name, auto& field) {
            out << std::exchange(comma, ",") << indented << '"' << name << "\": ";
            writeJson(field, out, indented);
        });
        out << lineBreak << '}';
    } else if constexpr (isMap<T>) {
        writeList(std::views::values(value));
    } else if constexpr (isList<T> || isArray<T>) {
        writeList(value);
    } else if constexpr (std::is_same_v<T, std::string>) {
        Poco::toJSON(value, out, Poco::JSON_WRAP_STRINGS);
    } else if constexpr (std::is_same_v<T, bool>) {
        out << (value ? "true" : "false");
    } else {
        out << +value;  // a number, also when its type is a character's
    }
}

/// Puts what the JSON says into the value. Fields that it doesn't name stay as they are; so do the last
/// elements of an array that is longer than its list. Throws when something has another type than its field.
template <class T>
void fromJson(const Poco::Dynamic::Var& json, T& value) {
    if constexpr (isList<T>) {
        value.clear();
        for (const Poco::Dynamic::Var& element : *json.extract<Poco::JSON::Array::Ptr>())
            fromJson(element, value.emplace_back());
    } else if constexpr (isMap<T>) {
        value.clear();
        for (const Poco::Dynamic::Var& element : *json.extract<Poco::JSON::Array::Ptr>()) {
            typename T::mapped_type record;
            fromJson(element, record);
            value[record.id] = std::move(record);
        }
    } else if constexpr (isArray<T>) {
        const auto list = json.extract<Poco::JSON::Array::Ptr>();
        for (size_t i = 0; i < std::min(value.size(), list->size()); i++)
            fromJson(list->get(static_cast<unsigned>(i)), value[i]);
    } else if constexpr (Record<T>) {
        const auto object = json.extract<Poco::JSON::Object::Ptr>();
        value.fields([&](const char* name, auto& field) {
            if (object->has(name)) fromJson(object->get(name), field);
        });
    } else {
        value = json.convert<T>();
    }
}

}  // namespace services
