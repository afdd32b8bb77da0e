/*
 * Sends a reply and the file behind it, and on order does so badly: late, cut short, with other
 * bytes or with silence afterwards. Orders wait in a list under m_mutex, and a request uses up at
 * most one of them, the first whose words it contains. Without a matching order a default Trouble
 * applies.
 */
#include "services/Sender.h"

#include <sys/socket.h>

#include <algorithm>
#include <stdexcept>
#include <string_view>

#include "services/Listener.h"

using Poco::Net::StreamSocket;

namespace services {

namespace {

void sendAll(StreamSocket& socket, std::string_view bytes) {
    while (!bytes.empty()) {
        // One call may take only a part of the bytes, hence the loop. MSG_NOSIGNAL keeps a closed
        // connection from ending the process with SIGPIPE.
        const int sent = socket.sendBytes(bytes.data(), static_cast<int>(bytes.size()), MSG_NOSIGNAL);
        bytes.remove_prefix(static_cast<size_t>(sent));
    }
}

void sendBeginning(StreamSocket& socket, FilePart& file, size_t size) {
    char piece[64 * 1024];
    while (size > 0) {
        const size_t next = std::min(size, sizeof piece);
        if (!file.stream.read(piece, static_cast<std::streamsize>(next)))
            throw std::runtime_error("a file can't be read to its end");
        sendAll(socket, {piece, next});
        size -= next;
    }
}

}  // namespace

void Sender::order(const Trouble& trouble, const std::string& words, int times) {
    const std::lock_guard lock(m_mutex);
    m_orders.push_back({trouble, words, times});
}

void Sender::cancelOrders() {
    const std::lock_guard lock(m_mutex);
    m_orders.clear();
}

bool Sender::send(StreamSocket& socket, const std::string& request, const std::string& reply, FilePart file) {
    const Trouble trouble = troubleFor(request);
    // Waits on an event instead of sleeping, so that m_end can cut the delay short.
    if (trouble.delay.count() > 0) m_end.tryWait(trouble.delay.count());
    const std::string_view bytes = trouble.bytes ? *trouble.bytes : reply;
    sendAll(socket, bytes.substr(0, trouble.arriving));
    // `arriving` counts reply and file together. With a reply of 100 bytes, 150 lets 50 bytes of
    // the file through, and 60 cuts the reply itself. Replaced bytes are never followed by the
    // file.
    const bool reachesFile = !trouble.bytes && trouble.arriving > reply.size();
    if (reachesFile) sendBeginning(socket, file, std::min(file.size, trouble.arriving - reply.size()));
    if (trouble.then == Trouble::Then::Silence) waitForHangUp(socket);
    return trouble.then == Trouble::Then::GoOn;
}

Trouble Sender::troubleFor(const std::string& request) {
    const std::lock_guard lock(m_mutex);
    const auto order = std::ranges::find_if(
        m_orders, [&](const Order& order) { return request.find(order.words) != std::string::npos; });
    if (order == m_orders.end()) return {};
    // A copy, as the next line may erase the order.
    const Trouble trouble = order->trouble;
    if (--order->times == 0) m_orders.erase(order);
    return trouble;
}

}  // namespace services
