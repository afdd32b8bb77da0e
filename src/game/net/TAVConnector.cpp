/*
 * A thread of its own takes requests from the queue one by one and gives each to the subclass's
 * handleRequest, up to five times. A reply goes to the listener; a request that failed returns to
 * the front of the queue, and the connector stops until resume. m_mutex guards the queue and its
 * flags, m_listenerMutex the listener, and the listener is called without m_mutex held, so it may
 * send from within a call. Stopping m_exchange marks the current request as forgotten, which ends
 * its pause and silences its news.
 */
#include "game/net/TAVConnector.h"

#include <algorithm>

#include "engine/util/QVDataBlock.h"
#include "game/data/player/OwnCharacter.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

constexpr int kAttempts = 5;

}  // namespace

TAVConnector::~TAVConnector() {
    endThread();  // does nothing if the subclass has called it already
}

void TAVConnector::startThread() {
    // The thread calls handleRequest, which only the subclass implements, so it must not start
    // before the subclass is built.
    m_thread = std::jthread([this](const std::stop_token& stop) { run(stop); });
}

void TAVConnector::endThread() {
    if (!m_thread.joinable()) return;
    // The stop request comes first, so that the thread takes no further request. clearRequests
    // then breaks off the current one, which join would otherwise have to wait for.
    m_thread.request_stop();
    clearRequests();
    m_thread.join();
}

void TAVConnector::setListener(TAVConnectorListener* listener) {
    const std::lock_guard lock(m_listenerMutex);
    m_listener = listener;
}

bool TAVConnector::send(const std::string& text, bool showLoading) {
    {
        const std::lock_guard lock(m_mutex);
        m_requests.push_back(std::make_unique<TAVNetData>(text, showLoading));
    }
    m_changed.notify_all();
    return true;
}

bool TAVConnector::send(const uint8_t* bytes, int length) {
    return send(std::string(bytes, bytes + length), true);
}

bool TAVConnector::isIdle() const {
    const std::lock_guard lock(m_mutex);
    // A request on its way has already left the queue, so an empty queue alone does not mean idle.
    return m_requests.empty() && !m_isBusy;
}

bool TAVConnector::holdsUpPlayer() const {
    const std::lock_guard lock(m_mutex);
    return m_isStopped && std::ranges::any_of(m_requests, &TAVNetData::showLoading);
}

void TAVConnector::resume() {
    log("TAVConnector: resume");
    {
        const std::lock_guard lock(m_mutex);
        m_isStopped = false;
    }
    m_changed.notify_all();
}

void TAVConnector::stopThread() {
    const std::lock_guard lock(m_mutex);
    m_isStopped = true;
}

bool TAVConnector::disconnect() {
    handleDisconnect();
    stopThread();
    {
        // The listener is called directly here, because tell keeps silent once the current request
        // is forgotten.
        const std::lock_guard lock(m_listenerMutex);
        if (m_listener) m_listener->onDisconnect(this);
    }
    clearRequests();
    return true;
}

void TAVConnector::clearRequests() {
    {
        const std::lock_guard lock(m_mutex);
        m_requests.clear();
        m_exchange.request_stop();
    }
    // The mark is set before the interruption, so the attempt that fails from it finds isForgotten
    // true and is not repeated.
    interrupt();
    const std::lock_guard lock(m_listenerMutex);  // waits for a running call to the listener
}

std::string TAVConnector::info() const {
    const std::lock_guard lock(m_mutex);
    return engine::formatted("isRunning=%d queueSize=%zu ", !m_isStopped, m_requests.size());
}

void TAVConnector::parseSnAndData(const uint8_t* bytes, int32_t size, int32_t* sn, const uint8_t** payload,
                                  int32_t* payloadLength) {
    constexpr int32_t kNumber = 4;
    // At least one byte must follow the number: 10 bytes give a number and 6 bytes of payload,
    // while 4 bytes give 0 and null.
    const bool hasPayload = bytes && size > kNumber;
    *sn = hasPayload ? QVDataBlock(bytes, kNumber).readInt() : 0;
    *payload = hasPayload ? bytes + kNumber : nullptr;
    *payloadLength = hasPayload ? size - kNumber : 0;
}

// On the connector's thread

void TAVConnector::run(const std::stop_token& stop) {
    while (std::unique_ptr<TAVNetData> request = nextRequest(stop)) processQueue(std::move(request));
}

std::unique_ptr<TAVNetData> TAVConnector::nextRequest(const std::stop_token& stop) {
    std::unique_lock lock(m_mutex);
    // Busy ends only here, after the listener has dealt with the reply, so isIdle stays false
    // during onData.
    m_isBusy = false;
    m_changed.wait(lock, stop, [this] { return !m_isStopped && !m_requests.empty(); });
    // The wait can also end through a stop while requests are queued; they are not taken any more.
    if (stop.stop_requested()) return nullptr;
    std::unique_ptr<TAVNetData> request = std::move(m_requests.front());
    m_requests.pop_front();
    m_isBusy = true;
    // A stop can't be undone, so each request needs a fresh source.
    m_exchange = std::stop_source();
    return request;
}

void TAVConnector::processQueue(std::unique_ptr<TAVNetData> request) {
    if (!request->sent) request->updateData(getNextSN(), OwnCharacter::lastTimeStamp());
    TAVNetData reply;
    reply.showLoading = request->showLoading;
    if (processRequest(request.get(), &reply)) {
        // The reply lives only until this function returns, so the listener must copy what it
        // wants to keep.
        tell([&](TAVConnectorListener& listener) { listener.onData(this, &reply); });
        return;
    }
    {
        const std::lock_guard lock(m_mutex);
        // clearRequests empties the queue and sets the mark under the same mutex. Checking here,
        // with it locked, keeps a forgotten request from slipping back into the cleared queue.
        if (isForgotten()) return;
        m_isStopped = true;
        if (reply.sent) request->sent = true;
        m_requests.push_front(std::move(request));
    }
    tell([this](TAVConnectorListener& listener) { listener.onDisconnect(this); });
}

bool TAVConnector::processRequest(TAVNetData* request, TAVNetData* reply) {
    for (int attempt = 1; attempt <= kAttempts; ++attempt) {
        // The interval counts from the start of an attempt: with 10 seconds, one that fails after
        // 3 is followed by a pause of 7.
        const auto next = std::chrono::steady_clock::now() + std::chrono::milliseconds(RETRY_INTERVAL);
        try {
            if (handleRequest(request, reply)) return true;
        } catch (const std::exception& error) {
            log("processRequest: err=%s", error.what());
        }
        if (isForgotten()) return false;
        log("==============Reconnect i=%d sn=%d", attempt, request->getSN());
        tell([&](TAVConnectorListener& listener) { listener.onRetry(this, attempt); });
        // The pause follows the fifth attempt too, so at 10 seconds each, giving up takes at least
        // 50.
        waitUntil(next);
    }
    return false;
}

void TAVConnector::waitUntil(std::chrono::steady_clock::time_point time) {
    std::unique_lock lock(m_mutex);
    // A new request also notifies m_changed, but the false predicate keeps that from cutting the
    // pause short.
    m_changed.wait_until(lock, m_exchange.get_token(), time, [] { return false; });
}
