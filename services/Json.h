#pragma once

#include <Poco/JSON/Array.h>
#include <Poco/JSON/Object.h>

#include <algorithm>
#include <array>
#include <vector>

namespace services {

// Records go into JSON and come back field by field. A record has a function `fields(visit)` that passes each
// of its fields to `visit` with its name. What a stored record lacks stays as it is in a new one, and so does
// the end of an array.

template <class T>
constexpr bool isList = false;
template <class T>
constexpr bool isList<std::vector<T>> = true;

template <class T>
constexpr bool isArray = false;
template <class T, size_t Size>
constexpr bool isArray<std::array<T, Size>> = true;

template <class T>
concept Record = requires(T& value) {
    value.fields([](const char*, auto&) {});
};

template <class T>
Poco::Dynamic::Var toJson(T& value) {
    if constexpr (isList<T> || isArray<T>) {
        Poco::JSON::Array list;
        for (auto& element : value) list.add(toJson(element));
        return list;
    } else if constexpr (Record<T>) {
        Poco::JSON::Object object(Poco::JSON_PRESERVE_KEY_ORDER);
        value.fields([&](const char* name, auto& field) { object.set(name, toJson(field)); });
        return object;
    } else {
        return value;
    }
}

/// Throws when a value has another type than its field.
template <class T>
void fromJson(const Poco::Dynamic::Var& json, T& value) {
    if constexpr (isList<T>) {
        value.clear();
        for (const Poco::Dynamic::Var& element : *json.extract<Poco::JSON::Array::Ptr>())
            fromJson(element, value.emplace_back());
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
