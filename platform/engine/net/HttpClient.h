#pragma once

#include <condition_variable>
#include <deque>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>

#include "platform/engine/base/Ref.h"

namespace engine {

class HttpRequest;
class HttpResponse;
class HttpTransfer;

/// Sends HTTP requests one after the other from a thread of its own and brings the answers to the main
/// thread. Redirects are followed. A server has 10 seconds to accept the connection and 60 for everything.
class HttpClient {
public:
    static HttpClient* instance();

    /// From any thread; returns at once and keeps the request until it is answered. Any number may wait.
    void send(HttpRequest* request);

    void deliver();  ///< Calls the handlers of finished requests: once a frame, by the director.
    /// Cancels the request that runs and drops those that wait. Their handlers aren't called. `send` works
    /// again afterwards.
    void stop();

private:
    HttpClient() = default;
    void start();
    void close();  ///< Stops for good, when the program ends.

    // On the worker.
    void run();
    Ref<HttpRequest> nextRequest();  ///< Null when it is time to stop.
    void transfer(HttpResponse* response);

    std::unique_ptr<HttpTransfer> m_transfer;  // the worker's
    std::thread m_worker;
    std::mutex m_mutex;  // guards the rest
    std::condition_variable m_wakeUp;
    std::deque<Ref<HttpRequest>> m_waiting;
    std::vector<Ref<HttpResponse>> m_answers;
    bool m_isStopping = false;
    bool m_isClosed = false;
};

}  // namespace engine
