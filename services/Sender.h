#pragma once

#include <Poco/Event.h>
#include <Poco/Net/StreamSocket.h>

#include <list>
#include <mutex>
#include <string>

#include "services/Trouble.h"

namespace services {

/// Sends the replies of all servers, and makes the trouble that tests have ordered.
class Sender {
public:
    /// Befalls the replies to the next `times` requests that have these words in them.
    void order(const Trouble& trouble, const std::string& words, int times);
    void cancelOrders();

    /// False when the connection is to end now.
    bool send(Poco::Net::StreamSocket& socket, const std::string& request, const std::string& reply);

    /// For who has to wait for his reply.
    void wait(std::chrono::milliseconds time) { m_end.tryWait(time.count()); }
    void stop() { m_end.set(); }  ///< Nobody waits for a slow reply any longer.

private:
    struct Order {
        Trouble trouble;
        std::string words;
        int times;
    };

    Trouble troubleFor(const std::string& request);

    std::mutex m_mutex;
    std::list<Order> m_orders;
    Poco::Event m_end{Poco::Event::EVENT_MANUALRESET};
};

}  // namespace services
