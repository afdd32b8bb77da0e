#pragma once

#include <atomic>
#include <chrono>
#include <condition_variable>
#include <cstdint>
#include <deque>
#include <memory>
#include <mutex>
#include <stop_token>
#include <string>
#include <thread>

#include "game/net/TAVConnectorListener.h"
#include "game/net/TAVNetData.h"

/// Carries requests to a server, one after the other in the order of `send`, and brings back the replies. It
/// does so on a thread of its own: any thread may send, and nobody waits.
///
/// A request is tried five times, ten seconds apart. If all attempts fail, the connector stops and tells the
/// listener. After `resume` it tries the request again. If the request was never sent whole, it counts as a
/// new one: a new number is added behind the old one. If it was sent whole, the server may have carried it
/// out already. It is then sent unchanged, with the same number, so that the server only repeats its answer.
class TAVConnector {
public:
    virtual ~TAVConnector();
    TAVConnector(const TAVConnector&) = delete;
    TAVConnector& operator=(const TAVConnector&) = delete;

    /// Null removes it. Returns when no call to the old listener is running any more.
    void setListener(TAVConnectorListener* listener);

    bool send(const std::string& text, bool showLoading);  ///< Always true.
    bool send(const uint8_t* bytes, int length);
    bool isIdle() const;         ///< Nothing waits, and nothing is on its way.
    bool holdsUpPlayer() const;  ///< It has stopped, and the player waits for one of its requests.

    void resume();              ///< After a stop.
    void stopThread();          ///< After the request that is on its way.
    virtual bool disconnect();  ///< Stops, tells the listener and forgets the requests. Always true.
    void clearRequests();       ///< Also the one on its way: the listener won't hear of it.

    // Settings. The keys are the values of `Config` in the subclass.
    void config(int key, int value) { handleConfig(key, std::to_string(value)); }
    void config(int key, const std::string& value) { handleConfig(key, value); }

    /// Milliseconds from one attempt to the next.
    static inline std::atomic<int64_t> RETRY_INTERVAL = 10'000;

    int32_t getNextSN() { return m_nextSN++; }
    virtual std::string info() const;  ///< For developers.

    /// Splits a reply into its number and the bytes behind it. Too few bytes give 0 and null.
    static void parseSnAndData(const uint8_t* bytes, int32_t size, int32_t* sn, const uint8_t** payload,
                               int32_t* payloadLength);

protected:
    TAVConnector() = default;

    void startThread();  ///< Call it last in the constructor of a subclass.
    void endThread();    ///< Call it first in the destructor of a subclass.

    /// One attempt, on the connector's thread. False, or an exception, when it has failed.
    virtual bool handleRequest(TAVNetData* request, TAVNetData* reply) = 0;
    /// Whether `clearRequests` has forgotten the request that is handled right now. On the connector's
    /// thread.
    bool isForgotten() const { return m_exchange.stop_requested(); }
    virtual void interrupt() {}  ///< Lets a running attempt fail at once; from any thread.
    virtual bool handleDisconnect() = 0;
    virtual void handleConfig(int /*key*/, const std::string& /*value*/) {}

private:
    void run(const std::stop_token& stop);
    std::unique_ptr<TAVNetData> nextRequest(const std::stop_token& stop);
    void processQueue(std::unique_ptr<TAVNetData> request);
    bool processRequest(TAVNetData* request, TAVNetData* reply);
    void waitUntil(std::chrono::steady_clock::time_point time);

    /// Tells the listener, if there is one, about the request on its way.
    template <class Call>
    void tell(Call call) {
        const std::lock_guard lock(m_listenerMutex);
        if (m_listener && !isForgotten()) call(*m_listener);
    }

    std::recursive_mutex m_listenerMutex;  // locked during calls to the listener, which may set another one
    TAVConnectorListener* m_listener = nullptr;

    mutable std::mutex m_mutex;  // guards the next five
    std::condition_variable_any m_changed;
    std::deque<std::unique_ptr<TAVNetData>> m_requests;
    bool m_isStopped = false;
    bool m_isBusy = false;
    std::stop_source m_exchange;  // a new one for each request; stopped when the request is forgotten

    std::atomic<int32_t> m_nextSN = 1;
    std::jthread m_thread;
};
