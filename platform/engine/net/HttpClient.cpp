#include "platform/engine/net/HttpClient.h"

#include <curl/curl.h>

#include <cstdlib>
#include <memory>
#include <utility>

#include "platform/engine/base/Log.h"
#include "platform/engine/net/HttpRequest.h"
#include "platform/engine/net/HttpResponse.h"

namespace engine {

namespace {

constexpr long kConnectSeconds = 10;
constexpr long kWholeSeconds = 60;
constexpr long kMostRedirects = 10;
constexpr int kPollMilliseconds = 1000;

/// Sets libcurl up for the whole program, before there is a second thread, and ends it after everybody who
/// uses it.
const struct Curl {
    Curl() { curl_global_init(CURL_GLOBAL_DEFAULT); }
    ~Curl() { curl_global_cleanup(); }
} g_curl;

size_t appendBody(const char* bytes, size_t size, size_t count, void* body) {
    auto* to = static_cast<std::vector<uint8_t>*>(body);
    to->insert(to->end(), bytes, bytes + size * count);
    return size * count;
}

}  // namespace

HttpClient* HttpClient::instance() {
    static HttpClient* client = new HttpClient;  // never destroyed: static destructors may still send
    return client;
}

void HttpClient::start() {
    if (!m_transfers) {
        std::atexit([] { instance()->close(); });
        m_transfers = curl_multi_init();
    }
    if (!m_worker.joinable()) m_worker = std::thread([this] { run(); });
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
        curl_multi_wakeup(m_transfers);
        worker.join();
    }

    // Dropped after the lock: whoever goes with them may send again.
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
        // Handed on whole, never copied: its last reference must go on the main thread.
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
    const HttpRequest* request = response->request();
    const std::unique_ptr<CURL, void (*)(CURL*)> handle(curl_easy_init(), curl_easy_cleanup);
    curl_slist* headers = nullptr;
    for (const std::string& header : request->headers()) headers = curl_slist_append(headers, header.c_str());
    const std::unique_ptr<curl_slist, void (*)(curl_slist*)> headerOwner(headers, curl_slist_free_all);

    curl_easy_setopt(handle.get(), CURLOPT_URL, request->url().c_str());
    curl_easy_setopt(handle.get(), CURLOPT_HTTPHEADER, headers);
    curl_easy_setopt(handle.get(), CURLOPT_PROTOCOLS_STR, "http,https");  // no redirect leads to local files
    curl_easy_setopt(handle.get(), CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(handle.get(), CURLOPT_MAXREDIRS, kMostRedirects);
    curl_easy_setopt(handle.get(), CURLOPT_CONNECTTIMEOUT, kConnectSeconds);
    curl_easy_setopt(handle.get(), CURLOPT_TIMEOUT, kWholeSeconds);
    curl_easy_setopt(handle.get(), CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(handle.get(), CURLOPT_QUICK_EXIT, 1L);  // `stop` doesn't wait for a name server
    curl_easy_setopt(handle.get(), CURLOPT_WRITEFUNCTION, appendBody);
    curl_easy_setopt(handle.get(), CURLOPT_WRITEDATA, &response->m_body);

    const char* problem = perform(handle.get());
    if (problem) {
        log("[WARNING]HttpClient::send, no answer: %s", problem);
        response->m_body.clear();
        return;
    }
    long status = 0;
    curl_easy_getinfo(handle.get(), CURLINFO_RESPONSE_CODE, &status);
    response->m_status = static_cast<int>(status);
}

const char* HttpClient::perform(void* handle) {
    curl_multi_add_handle(m_transfers, handle);
    int running = 1;
    while (curl_multi_perform(m_transfers, &running) == CURLM_OK && running && !isStopping()) {
        curl_multi_poll(m_transfers, nullptr, 0, kPollMilliseconds, nullptr);
    }
    int left = 0;
    const CURLMsg* end = curl_multi_info_read(m_transfers, &left);
    const char* problem = "broken off";
    if (end) problem = end->data.result == CURLE_OK ? nullptr : curl_easy_strerror(end->data.result);
    curl_multi_remove_handle(m_transfers, handle);
    return problem;
}

bool HttpClient::isStopping() {
    const std::lock_guard lock(m_mutex);
    return m_isStopping;
}

}  // namespace engine
