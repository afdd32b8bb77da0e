#pragma once

#include <Poco/Net/StreamSocket.h>

#include <atomic>
#include <functional>
#include <mutex>
#include <string>

#include "services/Sender.h"

namespace services {

class Request;
struct World;

/// Answers the requests of the game: before the login they come over HTTP, then over a socket. There is one
/// reply to each, at once. Nothing is sent without a request, as the client wouldn't read it.
class Game {
public:
    Game(World& world, Sender& sender) : m_world(world), m_sender(sender) {}

    /// The whole reply: the number of the request, and the controls. Without any, when the request makes no
    /// sense.
    /// Players in the game ask through a connection; HTTP has none.
    std::string answer(const std::string& request, int connection = 0);

    void serve(Poco::Net::StreamSocket& socket);  ///< Until the client hangs up.

    /// Changes the world between two requests, and keeps what has become of it.
    void change(const std::function<void(World&)>& change);

private:
    void checkPassword(Request& request);  ///< Of a login. The world isn't locked while that takes its time.
    std::string answerOnce(const Request& request, const std::string& text);
    void serve(Poco::Net::StreamSocket& socket, int connection);
    void noticeEnd(int connection);

    std::atomic<int> m_lastConnection = 0;
    std::mutex m_mutex;  // for the world
    World& m_world;
    Sender& m_sender;
};

}  // namespace services
