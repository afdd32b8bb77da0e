#pragma once

#include <Poco/Event.h>
#include <Poco/Net/StreamSocket.h>

#include <fstream>
#include <list>
#include <mutex>
#include <string>

#include "services/Trouble.h"

namespace services {

/// A part of a file, which is sent behind a reply. It is read piece by piece while it is sent: a large file
/// mustn't lie in memory because its client is slow.
struct FilePart {
    std::ifstream stream = {};  ///< Its next byte is the first one of the part.
    size_t size = 0;
};

/// Sends the replies of all servers. A test can order trouble: then some replies come late, damaged, in part
/// or not at all.
class Sender {
public:
    /// The next `times` requests that contain these words get their replies with this trouble.
    void order(const Trouble& trouble, const std::string& words, int times);
    void cancelOrders();

    /// Sends the reply, and the file's part behind it. Returns false when the caller has to hang up, as a
    /// test has ordered.
    bool send(Poco::Net::StreamSocket& socket, const std::string& request, const std::string& reply,
              FilePart file = {});

    /// Waits before a reply. `stop` ends that, too.
    void wait(std::chrono::milliseconds time) { m_end.tryWait(time.count()); }
    void stop() { m_end.set(); }  ///< Ends all delays, for good.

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
