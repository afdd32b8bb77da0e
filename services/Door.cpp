/*
 * Lets processes meet at a local socket whose name comes from the path of the world. Door::make
 * binds it or finds it taken; after open, each guest sends one word, gets an answer marked as
 * success or failure, and then just stays connected. The connection itself shows that he is there:
 * the count of guests, guarded by the mutex, falls when it ends, and closeBehindTheLast waits for
 * zero.
 */
#include "services/Door.h"

#include <Poco/Net/NetException.h>
#include <sys/un.h>

#include <optional>
#include <stdexcept>

#include "services/Log.h"

using Poco::Net::SocketAddress;
using Poco::Net::StreamSocket;
namespace fs = std::filesystem;

namespace services {

namespace {

constexpr char kAnswer = '+';
constexpr char kReason = '-';

/// A local name that isn't a file, as it begins with a zero byte. It has a hash of the path, which may be too
/// long for a name.
SocketAddress doorOf(const fs::path& world) {
    // Host and guest must get the same number, so different spellings are made equal first:
    // "a/../w" and "w" give one path.
    const size_t number = std::hash<std::string>()(fs::absolute(world).lexically_normal());
    sockaddr_un address{};
    address.sun_family = AF_UNIX;
    ("tav-services-" + std::to_string(number)).copy(address.sun_path + 1, sizeof address.sun_path - 1);
    // The full size is passed: in such a name the zero bytes at the end count too, so both sides
    // must use the same length.
    return {reinterpret_cast<sockaddr*>(&address), sizeof address};
}

// Texts go over the socket with a zero byte behind them.

void say(StreamSocket& socket, const std::string& text) {
    // MSG_NOSIGNAL turns a write to a closed socket into an error; otherwise SIGPIPE could end the
    // process.
    socket.sendBytes(text.c_str(), static_cast<int>(text.size() + 1), MSG_NOSIGNAL);
}

std::optional<std::string> hear(StreamSocket& socket) {  // nothing when the other side hangs up
    std::string text;
    for (char letter = 0; socket.receiveBytes(&letter, 1) == 1; text += letter)
        if (letter == '\0') return text;
    return {};
}

std::string replyTo(const std::string& word, const Door::Answer& answer) {
    try {
        return kAnswer + answer(word);
    } catch (const std::exception& error) {
        return kReason + std::string(error.what());
    }
}

}  // namespace

std::unique_ptr<Door> Door::make(const fs::path& world) {
    try {
        return std::unique_ptr<Door>(new Door(doorOf(world)));
    } catch (const Poco::Net::NetException& error) {
        if (error.code() != EADDRINUSE) throw;
        return nullptr;
    }
}

void Door::open(const Answer& answer) {
    m_listener.start([this, answer](StreamSocket& socket) { serve(socket, answer); });
}

void Door::serve(StreamSocket& socket, const Answer& answer) {
    const std::optional<std::string> word = hear(socket);
    // A guest who comes after the closing gets no answer, so his enter returns null.
    if (!word || !letIn()) return;
    try {
        say(socket, replyTo(*word, answer));
        waitForHangUp(socket);
    } catch (const Poco::Exception&) {
        // The guest has left in a hurry.
    }
    letOut();
}

bool Door::letIn() {
    const std::lock_guard lock(m_mutex);
    if (m_isClosed) return false;
    m_guests++;
    return true;
}

void Door::letOut() {
    const std::lock_guard lock(m_mutex);
    m_guests--;
    m_hasLeft.notify_all();
}

void Door::closeBehindTheLast() {
    std::unique_lock lock(m_mutex);
    if (m_guests > 0) log("others still play: the servers go on until they have ended, too");
    // The lock is held again when the wait ends, so nobody can be let in between the count of zero
    // and the closing.
    m_hasLeft.wait(lock, [this] { return m_guests == 0; });
    m_isClosed = true;
}

std::unique_ptr<Guest> Guest::enter(const fs::path& world, const std::string& word) {
    std::optional<std::string> answer;
    StreamSocket socket;
    try {
        socket.connect(doorOf(world));
        say(socket, word);
        answer = hear(socket);
    } catch (const Poco::Exception&) {
        return nullptr;
    }
    if (!answer) return nullptr;
    if (answer->front() == kReason) throw std::runtime_error(answer->substr(1));
    // The socket stays open inside the guest: the host counts him until it is closed.
    return std::unique_ptr<Guest>(new Guest(socket, answer->substr(1)));
}

}  // namespace services
