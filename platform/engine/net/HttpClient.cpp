#include "platform/engine/net/HttpClient.h"

#include <cstdlib>
#include <utility>

#include "platform/engine/base/Log.h"
#include "platform/engine/net/HttpRequest.h"
#include "platform/engine/net/HttpResponse.h"
#include "platform/engine/net/HttpTransfer.h"

namespace engine {

HttpClient* HttpClient::instance() {
    static HttpClient* client = new HttpClient;  // never destroyed: static destructors may still send
    return client;
}

void HttpClient::start() {
    if (m_worker.joinable()) return;
    if (!m_transfer) std::atexit([] { instance()->close(); });
    m_transfer = std::make_unique<HttpTransfer>();  // the old one can't be used after a stop
    m_worker = std::thread([this] { run(); });
}

// ---- For the callers

void HttpClient::send(HttpRequest* request) {
    if (!request) return;
    const std::lock_guard lock(m_mutex);
    if (m_isStopping || m_isClosed) return;
    m_waiting.push_back(request);
    start();
    m_wakeUp.notify_one();
}

void HttpClient::deliver() {
    std::vector<Ref<HttpResponse>> answers;
    {
        const std::lock_guard lock(m_mutex);
        answers.swap(m_answers);
    }
    for (const Ref<HttpResponse>& answer : answers) {
        HttpRequest* request = answer->request();
        const Ref<Object> target = std::exchange(request->m_target, nullptr);
        if (request->m_handler) request->m_handler(this, answer);
    }
}

void HttpClient::stop() {
    std::thread worker;
    {
        const std::lock_guard lock(m_mutex);
        m_isStopping = true;
        worker.swap(m_worker);
    }
    m_wakeUp.notify_one();
    if (worker.joinable()) {
        m_transfer->stop();
        worker.join();
    }

    // Released after the lock: objects that are deleted with them may call `send`.
    std::deque<Ref<HttpRequest>> waiting;
    std::vector<Ref<HttpResponse>> answers;
    const std::lock_guard lock(m_mutex);
    waiting.swap(m_waiting);
    answers.swap(m_answers);
    m_isStopping = false;
}

void HttpClient::close() {
    {
        const std::lock_guard lock(m_mutex);
        m_isClosed = true;
    }
    stop();
}

// ---- On the worker

void HttpClient::run() {
    while (Ref<HttpRequest> request = nextRequest()) {
        // Moved, never copied: the last reference must be released on the main thread.
        Ref<HttpResponse> response = adopt(new HttpResponse(std::move(request)));
        transfer(response);
        const std::lock_guard lock(m_mutex);
        m_answers.push_back(std::move(response));
    }
}

Ref<HttpRequest> HttpClient::nextRequest() {
    std::unique_lock lock(m_mutex);
    m_wakeUp.wait(lock, [this] { return m_isStopping || !m_waiting.empty(); });
    if (m_isStopping) return nullptr;
    Ref<HttpRequest> request = std::move(m_waiting.front());
    m_waiting.pop_front();
    return request;
}

void HttpClient::transfer(HttpResponse* response) {
    std::vector<uint8_t>& body = response->m_body;
    const auto keep = [&body](const char* bytes, size_t length) {
        body.insert(body.end(), bytes, bytes + length);
        return true;
    };
    const HttpRequest* request = response->request();
    const int result = m_transfer->get(request->url(), request->headers(), {.body = keep}, {.whole = 60});
    response->m_status = m_transfer->status();
    if (result == HttpTransfer::Whole) return;
    log("[WARNING]HttpClient::send, no answer: %s", HttpTransfer::textOf(result));
    body.clear();
}

}  // namespace engine
