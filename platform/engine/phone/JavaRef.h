#pragma once

#include <jni.h>

#include <utility>

namespace engine {

/// Holds a Java object for the thread that got it, and releases it at the end of its scope. Java itself would
/// only release the object when the thread returns to Java, and the main thread never does.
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

    /// For the result of a native method: Java releases the object from now on.
    jobject giveAway() { return std::exchange(m_object, nullptr); }

private:
    jobject m_object = nullptr;
};

}  // namespace engine
