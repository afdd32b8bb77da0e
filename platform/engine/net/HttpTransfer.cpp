#include "platform/engine/net/HttpTransfer.h"

#include <curl/curl.h>

#include <chrono>
#include <memory>

namespace engine {

namespace {

using std::chrono::seconds;
using std::chrono::steady_clock;

constexpr long kMostRedirects = 10;
constexpr int kPollMilliseconds = 1000;

static_assert(HttpTransfer::Whole == int{CURLE_OK} &&
              HttpTransfer::ErrorPage == int{CURLE_HTTP_RETURNED_ERROR} &&
              HttpTransfer::NotTaken == int{CURLE_WRITE_ERROR} &&
              HttpTransfer::TimedOut == int{CURLE_OPERATION_TIMEDOUT} &&
              HttpTransfer::Stopped == int{CURLE_ABORTED_BY_CALLBACK});

/// Sets libcurl up before there is a second thread, and closes it at the end of the program.
const struct Curl {
    Curl() { curl_global_init(CURL_GLOBAL_DEFAULT); }
    ~Curl() { curl_global_cleanup(); }
} g_curl;

void setCommonRules(CURL* handle) {
    curl_easy_setopt(handle, CURLOPT_PROTOCOLS_STR, "http,https");  // no redirect leads to local files
    curl_easy_setopt(handle, CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(handle, CURLOPT_MAXREDIRS, kMostRedirects);
    curl_easy_setopt(handle, CURLOPT_SSL_VERIFYPEER, 1L);
    curl_easy_setopt(handle, CURLOPT_SSL_VERIFYHOST, 2L);            // the name has to fit
    curl_easy_setopt(handle, CURLOPT_SUPPRESS_CONNECT_HEADERS, 1L);  // a proxy's own "200" is no answer
    curl_easy_setopt(handle, CURLOPT_NOSIGNAL, 1L);                  // there are other threads
    curl_easy_setopt(handle, CURLOPT_QUICK_EXIT, 1L);                // `stop` doesn't wait for a name server
}

}  // namespace

/// What arrives during one `get`.
struct HttpTransfer::Answer {
    const Taker& taker;
    steady_clock::time_point lastNews = steady_clock::now();

    // For libcurl, which hands the answer back
    static int onConnected(void* answer, char*, char*, int, int) {
        static_cast<Answer*>(answer)->lastNews = steady_clock::now();
        return CURL_PREREQFUNC_OK;
    }
    static size_t onHead(char* bytes, size_t size, size_t count, void* answer) {
        auto* self = static_cast<Answer*>(answer);
        self->lastNews = steady_clock::now();
        const bool goesOn = !self->taker.head || self->taker.head({bytes, size * count});
        return goesOn ? size * count : 0;
    }
    static size_t onBody(char* bytes, size_t size, size_t count, void* answer) {
        auto* self = static_cast<Answer*>(answer);
        self->lastNews = steady_clock::now();
        const bool goesOn = !self->taker.body || self->taker.body(bytes, size * count);
        return goesOn ? size * count : 0;
    }
};

HttpTransfer::HttpTransfer() : m_transfers(curl_multi_init()) {}

HttpTransfer::~HttpTransfer() {
    curl_multi_cleanup(m_transfers);
}

int HttpTransfer::get(const std::string& url, const std::vector<std::string>& headers, const Taker& taker,
                      const Patience& patience) {
    m_status = 0;
    if (m_isStopped) return Stopped;
    const std::unique_ptr<CURL, void (*)(CURL*)> handle(curl_easy_init(), curl_easy_cleanup);
    curl_slist* lines = nullptr;
    for (const std::string& header : headers) lines = curl_slist_append(lines, header.c_str());
    const std::unique_ptr<curl_slist, void (*)(curl_slist*)> lineOwner(lines, curl_slist_free_all);
    Answer answer{taker};

    setCommonRules(handle.get());
    curl_easy_setopt(handle.get(), CURLOPT_URL, url.c_str());
    curl_easy_setopt(handle.get(), CURLOPT_HTTPHEADER, lines);
    curl_easy_setopt(handle.get(), CURLOPT_CONNECTTIMEOUT, static_cast<long>(patience.connecting));
    curl_easy_setopt(handle.get(), CURLOPT_TIMEOUT, static_cast<long>(patience.whole));
    curl_easy_setopt(handle.get(), CURLOPT_PREREQFUNCTION, Answer::onConnected);
    curl_easy_setopt(handle.get(), CURLOPT_PREREQDATA, &answer);
    curl_easy_setopt(handle.get(), CURLOPT_HEADERFUNCTION, Answer::onHead);
    curl_easy_setopt(handle.get(), CURLOPT_HEADERDATA, &answer);
    curl_easy_setopt(handle.get(), CURLOPT_WRITEFUNCTION, Answer::onBody);
    curl_easy_setopt(handle.get(), CURLOPT_WRITEDATA, &answer);

    const int result = perform(handle.get(), answer, patience);
    long status = 0;
    if (result == Whole) curl_easy_getinfo(handle.get(), CURLINFO_RESPONSE_CODE, &status);
    m_status = static_cast<int>(status);
    return result;
}

int HttpTransfer::perform(void* handle, const Answer& answer, const Patience& patience) {
    const auto isSilent = [&] {
        return patience.silence > 0 && steady_clock::now() - answer.lastNews > seconds(patience.silence);
    };
    int result = Stopped;
    int running = 1;
    curl_multi_add_handle(m_transfers, handle);
    while (curl_multi_perform(m_transfers, &running) == CURLM_OK && running && !m_isStopped) {
        if (answer.taker.progress) answer.taker.progress();
        if (isSilent()) {
            result = TimedOut;
            break;
        }
        curl_multi_poll(m_transfers, nullptr, 0, kPollMilliseconds, nullptr);
    }
    int left = 0;
    if (const CURLMsg* end = curl_multi_info_read(m_transfers, &left)) result = end->data.result;
    curl_multi_remove_handle(m_transfers, handle);
    return result;
}

void HttpTransfer::stop() {
    m_isStopped = true;
    curl_multi_wakeup(m_transfers);
}

const char* HttpTransfer::textOf(int result) {
    return curl_easy_strerror(static_cast<CURLcode>(result));
}

}  // namespace engine
