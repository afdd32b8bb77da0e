/*
 * Runs a request as an HTTP transfer and splits the body into a leading int and the data of the
 * reply. The address and the running transfer are guarded by one lock, which is not held during
 * the download, so `interrupt` can get in.
 */
#include "game/net/TAVHttpConnector.h"

#include "engine/net/QVHttp.h"
#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"

TAVHttpConnector::TAVHttpConnector() {
    startThread();
}

TAVHttpConnector::~TAVHttpConnector() {
    endThread();
}

bool TAVHttpConnector::handleRequest(TAVNetData* request, TAVNetData* reply) {
    QVHttp http;
    std::string url;
    {
        const std::lock_guard lock(m_settings);
        m_transfer = &http;
        url = m_serverURL;
    }
    engine::log("Loading url=%s", url.c_str());  // the request itself holds the account's data
    if (!isForgotten()) http.downloadToBuffer(url + "?" + request->text);
    {
        // Withdraws the pointer before `http` goes out of scope, so `interrupt` cannot reach a
        // transfer that no longer exists.
        const std::lock_guard lock(m_settings);
        m_transfer = nullptr;
    }
    constexpr int32_t kNumber = 4;
    const std::vector<uint8_t>& body = http.getBuffer();
    const auto size = static_cast<int32_t>(body.size());
    if (size < kNumber) {
        engine::log("TAVHttpConnector: invalid response");
    } else {
        // A body of 10 bytes gives the int from its first 4 and leaves 6 as data.
        reply->setData(QVDataBlock(body.data(), kNumber).readInt(), body.data() + kNumber, size - kNumber);
    }
    return true;
}

void TAVHttpConnector::interrupt() {
    const std::lock_guard lock(m_settings);
    if (m_transfer) m_transfer->abort();
}

void TAVHttpConnector::handleConfig(int key, const std::string& value) {
    const std::lock_guard lock(m_settings);
    if (key == URL) m_serverURL = value;
}

std::string TAVHttpConnector::info() const {
    const std::lock_guard lock(m_settings);
    return "TAVHttpConnector: " + TAVConnector::info() + "\nserverURL: " + m_serverURL + "\n";
}
