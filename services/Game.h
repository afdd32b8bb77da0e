#pragma once

#include <Poco/Net/StreamSocket.h>

#include <atomic>
#include <functional>
#include <mutex>
#include <stop_token>
#include <string>

#include "services/Sender.h"

namespace services {

class Request;
struct World;

/// The game's server. Clients ask over HTTP at first, and through a socket from the login to the game on.
/// Each request gets one reply. Nothing else is ever sent: a client reads only after it has asked.
///
/// A client that gets no answer asks again, with the same number. It gets the first answer once more, and
/// nothing is done twice. A request with a lower number than the last one is refused: it has been on its way
/// for so long that its client doesn't wait for it any more.
class Game {
public:
    Game(World& world, Sender& sender) : m_world(world), m_sender(sender) {}

    /// Returns the reply: the number of the request, and the controls. There are none when the request makes
    /// no sense. `connection` is the number of a socket's connection, and 0 for HTTP.
    std::string answer(const std::string& request, int connection = 0);

    void serve(Poco::Net::StreamSocket& socket);  ///< Until the client hangs up.

    /// Changes the world between two requests.
    void change(const std::function<void(World&)>& change);

    /// Saves the players again and again, until somebody requests the end. Requests save only what can't
    /// wait.
    void keepSaving(const std::stop_token& end);

private:
    /// Holds up players who ask too often. Others are answered meanwhile.
    void waitForTurn(const Request& request);
    void checkPassword(Request& request);  ///< Of a login. The world isn't locked while that takes its time.
    std::string answerOnce(const Request& request);
    void serve(Poco::Net::StreamSocket& socket, int connection);
    void noticeEnd(int connection);

    std::atomic<int> m_lastConnection = 0;
    std::mutex m_mutex;  // for the world
    World& m_world;
    Sender& m_sender;
};

}  // namespace services
