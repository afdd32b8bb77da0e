#pragma once

#include <Poco/Mutex.h>

#include <deque>
#include <optional>
#include <type_traits>

/// A first-in, first-out queue between threads. It owns the pointers that it holds.
template <class T>
class QVQueue {
public:
    QVQueue() = default;
    ~QVQueue() { deleteAll(); }
    QVQueue(const QVQueue&) = delete;
    QVQueue& operator=(const QVQueue&) = delete;

    void push(const T& element) {
        const Poco::Mutex::ScopedLock lock(m_mutex);
        m_deque.push_back(element);
    }

    bool isEmpty() const {
        const Poco::Mutex::ScopedLock lock(m_mutex);
        return m_deque.empty();
    }

    size_t size() const {
        const Poco::Mutex::ScopedLock lock(m_mutex);
        return m_deque.size();
    }

    /// The front element stays in the queue until `pop`; nothing when there is none.
    std::optional<T> front() const {
        const Poco::Mutex::ScopedLock lock(m_mutex);
        return m_deque.empty() ? std::nullopt : std::optional<T>(m_deque.front());
    }

    /// Removes the front element without deleting it: the caller has read it before.
    void pop() { take(); }

    /// Reads and removes the front element in one step, so that two threads never get the same one. The
    /// caller then owns it.
    std::optional<T> take() {
        const Poco::Mutex::ScopedLock lock(m_mutex);
        if (m_deque.empty()) return std::nullopt;
        const T element = m_deque.front();
        m_deque.pop_front();
        return element;
    }

    void deleteAll() {
        while (const std::optional<T> element = take()) {
            if constexpr (std::is_pointer_v<T>) delete *element;
        }
    }

private:
    mutable Poco::Mutex m_mutex;
    std::deque<T> m_deque;
};
