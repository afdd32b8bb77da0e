/*
 * Answers requests on the shared world, one at a time. The loop of a socket reads a length and a
 * text, passes the text to answer, and sends the result with its own length. Before the real work,
 * answer holds up hasty players and checks passwords, both without keeping the world locked;
 * answerOnce then runs the request or repeats the last reply. The mutex keeps connections, change,
 * keepSaving and noticeEnd from touching the world at the same time.
 */
#include "services/Game.h"

#include <sys/socket.h>

#include <algorithm>
#include <condition_variable>

#include "services/Log.h"
#include "services/requests/Requests.h"

using Poco::Net::StreamSocket;

namespace services {

namespace {

constexpr uint32_t kLongestRequest = 64 * 1024;

/// False when the client has hung up.
bool receive(StreamSocket& socket, void* bytes, size_t size) {
    // MSG_WAITALL blocks until all bytes have come, so a smaller count means that the connection
    // has ended.
    return size == 0 ||
           socket.receiveBytes(bytes, static_cast<int>(size), MSG_WAITALL) == static_cast<int>(size);
}

std::string withLength(const std::string& reply) {
    ByteWriter out;
    out.integer(static_cast<int32_t>(reply.size()));
    out.raw(reply);
    return out.bytes();
}

}  // namespace

std::string Game::answer(const std::string& text, int connection) {
    int32_t number = 0;
    try {
        Request request(text);
        number = request.number;
        waitForTurn(request);
        checkPassword(request);
        const std::lock_guard lock(m_mutex);
        // Set under the same lock as the work, since all connections share this field.
        m_world.connection = connection;
        return answerOnce(request);
    } catch (const std::exception& error) {
        // Without the text: it may hold a password.
        log("request %d can't be answered: %s", number, error.what());
        return Reply().bytes(number);
    }
}

void Game::waitForTurn(const Request& request) {
    // Taken before the lock, so that time spent waiting for the mutex counts towards the pause.
    const Pace::Time now = std::chrono::steady_clock::now();
    std::unique_lock lock(m_mutex);
    Session* session = m_world.session(request);
    if (!session) return;
    const Pace::Time turn = session->pace.nextTurn(now);
    // Sleeping with the lock would hold up all other players too. The session may vanish from here
    // on, so only the copied turn is used.
    lock.unlock();
    if (turn > now) m_sender.wait(std::chrono::ceil<std::chrono::milliseconds>(turn - now));
}

void Game::checkPassword(Request& request) {
    const std::optional<Credentials> typed = credentialsOf(request);
    if (!typed) return;
    std::unique_lock lock(m_mutex);
    // A copy, as the lock is given up before the slow check.
    const std::string known = m_world.accounts.passwordOf(typed->name);
    lock.unlock();
    request.passwordCheck.emplace(typed->password, known);
}

std::string Game::answerOnce(const Request& request) {
    const bool isHttp = m_world.connection == 0;  // its requests have numbers of their own
    Session* session = isHttp ? nullptr : m_world.session(request);
    if (session) {
        if (request.number < session->lastNumber) throw Malformed("a later one has been answered before");
        if (!session->isOver) welcomeBack(*m_world.accounts.player(request.player), m_world);
        if (request.number == session->lastNumber) return session->lastReply;
        // The number is noted before the work: if that throws halfway, a repeated request gets the
        // empty reply in place of a second run.
        session->lastNumber = request.number;
        session->lastReply = Reply().bytes(request.number);  // this stays if it fails
    }

    Reply reply;
    services::answer(request, m_world, reply);
    const std::string bytes = reply.bytes(request.number);
    // The request may have ended its own session; then the old pointer must not be used.
    const bool goesOn = session && m_world.session(request);
    if (goesOn) session->lastReply = bytes;
    constexpr int32_t kHeartbeat = 13;  // counts when somebody hears of something: World::tell
    if (request.type != kHeartbeat) m_world.accounts.noteChange();
    m_world.accounts.saveDeals();
    return bytes;
}

void Game::serve(StreamSocket& socket) {
    // The first connection gets 1, as 0 stands for HTTP.
    const int connection = ++m_lastConnection;
    try {
        serve(socket, connection);
    } catch (const Poco::Exception&) {
        // The client is gone.
    }
    // Reached after a broken connection too, so its players are missed either way.
    noticeEnd(connection);
}

void Game::serve(StreamSocket& socket, int connection) {
    uint8_t size[4];
    while (receive(socket, size, sizeof size)) {
        // The highest byte comes first: 0, 0, 1, 44 is 256 + 44 = 300.
        const uint32_t length = uint32_t{size[0]} << 24 | size[1] << 16 | size[2] << 8 | size[3];
        // Checked before the buffer is made, as four bytes can claim a length of up to 4 GB.
        if (length > kLongestRequest) {
            log("a request of %u bytes is none", length);
            m_sender.send(socket, "", withLength(Reply().bytes(0)));
            return;
        }
        std::string request(length, '\0');
        if (!receive(socket, request.data(), length)) return;
        if (!m_sender.send(socket, request, withLength(answer(request, connection)))) return;
    }
}

void Game::change(const std::function<void(World&)>& change) {
    const std::lock_guard lock(m_mutex);
    change(m_world);
    m_world.accounts.noteChange();
    m_world.accounts.saveDeals();
}

void Game::keepSaving(const std::stop_token& end) {
    using std::chrono::steady_clock;
    constexpr steady_clock::duration kShortestPause = std::chrono::seconds(1);
    constexpr steady_clock::duration kLongestPause = std::chrono::seconds(10);
    constexpr int kPausePerWriting = 20;
    std::condition_variable_any alarm;  // only the end sets it off
    steady_clock::duration pause = kShortestPause;
    std::unique_lock lock(m_mutex);
    // The mutex is free during the wait. The result is false after a full pause, which leads to
    // the next saving, and true once the end is requested.
    while (!alarm.wait_for(lock, end, pause, [&] { return end.stop_requested(); })) {
        const auto begin = steady_clock::now();
        m_world.accounts.saveRest(lock);
        // Writing that takes 100 ms is followed by a pause of 2 s; below 50 ms it is 1 s, above
        // 500 ms it is 10 s.
        pause = std::clamp(kPausePerWriting * (steady_clock::now() - begin), kShortestPause, kLongestPause);
    }
}

void Game::noticeEnd(int connection) {
    const std::lock_guard lock(m_mutex);
    for (const World::Present& gone : m_world.connectedThrough(connection)) {
        missPlayer(gone, m_world);
        m_world.accounts.noteChange();  // what his heartbeats have brought
    }
    m_world.accounts.saveDeals();
}

}  // namespace services
