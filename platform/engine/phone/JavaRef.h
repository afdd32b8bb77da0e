#pragma once

#include <jni.h>

#include <utility>

namespace engine {

/// A Java object in the hands of the thread that got it, given back when this goes out of scope: the main
/// thread never returns to Java, which would otherwise do that.
class JavaRef {
public:
    JavaRef() = default;
    explicit JavaRef(jobject local) : m_object(local) {}
    JavaRef(JavaRef&& other) noexcept : m_object(other.giveAway()) {}
    JavaRef& operator=(JavaRef&& other) noexcept {
        std::swap(m_object, other.m_object);
        return *this;
    }
    ~JavaRef();

    explicit operator bool() const { return m_object != nullptr; }
    operator jobject() const { return m_object; }
    operator jstring() const { return static_cast<jstring>(m_object); }
    operator jobjectArray() const { return static_cast<jobjectArray>(m_object); }
    operator jclass() const { return static_cast<jclass>(m_object); }

    /// The result of a native method: from now on it is Java's.
    jobject giveAway() { return std::exchange(m_object, nullptr); }

private:
    jobject m_object = nullptr;
};

}  // namespace engine
