#pragma once

#include <condition_variable>
#include <filesystem>
#include <functional>
#include <memory>
#include <mutex>
#include <string>

#include "services/Listener.h"

namespace services {

/// Lets several clients of the same packed world share one set of game servers. The process that runs the
/// servers listens at a local socket, the door. A client that starts later connects to it, in place of
/// starting servers of its own, and stays connected until it ends. The socket goes with its process, even in
/// a crash.
class Door {
public:
    static std::unique_ptr<Door> make(const std::filesystem::path& world);  ///< Null when there is one.

    /// Gets the word that a guest has sent, and returns the answer. When it throws, `Guest::enter` throws the
    /// same reason. Guests who come before `open` wait.
    using Answer = std::function<std::string(const std::string& word)>;
    void open(const Answer& answer);

    void closeBehindTheLast();  ///< Waits until all guests have left.

private:
    explicit Door(const Poco::Net::SocketAddress& address) : m_listener(address) {}
    void serve(Poco::Net::StreamSocket& socket, const Answer& answer);
    bool letIn();
    void letOut();

    std::mutex m_mutex;  // guards the next two
    bool m_isClosed = false;
    int m_guests = 0;
    std::condition_variable m_hasLeft;
    Listener m_listener;
};

/// A client that uses the servers of another process. They go on as long as this object lives.
class Guest {
public:
    /// Null when there is no door, or it is closing. Throws the reason when the servers refuse to answer.
    static std::unique_ptr<Guest> enter(const std::filesystem::path& world, const std::string& word);

    const std::string& answer() const { return m_answer; }

private:
    Guest(const Poco::Net::StreamSocket& socket, std::string answer)
        : m_socket(socket), m_answer(std::move(answer)) {}

    const Poco::Net::StreamSocket m_socket;
    const std::string m_answer;
};

}  // namespace services
