#pragma once

#include <condition_variable>
#include <filesystem>
#include <functional>
#include <memory>
#include <mutex>
#include <string>

#include "services/Listener.h"

namespace services {

/// A local socket server, at which the clients of a packed world find its game servers. Those of the first
/// client open it; whoever comes later goes in, in place of starting servers of its own, and stays until it
/// ends. Nothing is left of the door when its process ends, whatever ends it.
class Door {
public:
    static std::unique_ptr<Door> make(const std::filesystem::path& world);  ///< Null when others have one.

    /// Everybody who comes says a word and gets an answer. What this throws, they read as the reason for
    /// none. They are patient until it opens.
    using Answer = std::function<std::string(const std::string& word)>;
    void open(const Answer& answer);

    void closeBehindTheLast();  ///< Waits until nobody is left.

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

/// Somebody who has gone through the door of others, for as long as this lives.
class Guest {
public:
    /// Null when there is no door, or it closes just now. Throws the reason when there is no answer.
    static std::unique_ptr<Guest> enter(const std::filesystem::path& world, const std::string& word);

    const std::string& answer() const { return m_answer; }

private:
    Guest(const Poco::Net::StreamSocket& socket, std::string answer)
        : m_socket(socket), m_answer(std::move(answer)) {}

    const Poco::Net::StreamSocket m_socket;
    const std::string m_answer;
};

}  // namespace services
