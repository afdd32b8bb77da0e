#pragma once

#include <string>

#include "platform/engine/phone/JavaRef.h"

namespace engine {

/// A static method of a Java class, for the thread that found it with `Jni::find`.
struct StaticMethod {
    std::string name;
    JavaRef owner;
    jmethodID id = nullptr;

    explicit operator bool() const { return id != nullptr; }
};

}  // namespace engine
