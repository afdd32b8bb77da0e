/*
 * Holds at most one socket connector and passes calls on to it. Numbers are read in layers:
 * readInt() and readShort() ask readBytesFully(), which waits for data and takes what readBytes()
 * gives until it has enough.
 */
#include "engine/net/QVNetworkManager.h"

#include <chrono>
#include <thread>

#include "engine/util/QVDataBlock.h"

QVNetworkManager* QVNetworkManager::instance() {
    static QVNetworkManager manager;
    return &manager;
}

void QVNetworkManager::makeConnector(const std::string& host, int port) {
    // Destroys the former connector, which closes its connection.
    m_connector = std::make_unique<QVSocketConnector>(host, port);
    // Must be set before the connection opens, because its thread may report a loss from then on.
    m_connector->setLostCallback(m_onLost);
}

bool QVNetworkManager::connect(const std::string& host, int port) {
    makeConnector(host, port);
    return m_connector->connect();
}

bool QVNetworkManager::connectNonBlocking(const std::string& host, int port) {
    makeConnector(host, port);
    return m_connector->connectAsync();
}

void QVNetworkManager::sendData(const unsigned char* bytes, unsigned length) {
    if (m_connector) m_connector->sendWithLen(bytes, length);
}

void QVNetworkManager::sendData(const char* text) {
    if (m_connector) m_connector->send(text);
}

void QVNetworkManager::removeFirstData() {
    if (m_connector) m_connector->removeFirstData();
}

int QVNetworkManager::readBytes(int count, unsigned char* to, int offset) {
    return m_connector ? m_connector->getBytes(count, to, offset) : 0;
}

void QVNetworkManager::waitUntilHasData() const {
    while (m_connector && !m_connector->hasData()) std::this_thread::yield();
}

bool QVNetworkManager::waitUntilHasData(int milliseconds) const {
    using Clock = std::chrono::steady_clock;
    const Clock::time_point end = Clock::now() + std::chrono::milliseconds(milliseconds);
    while (m_connector && !m_connector->hasData()) {
        // Data is looked for before the time, so a wait of 0 still finds what has already arrived.
        if (Clock::now() >= end) return false;
        std::this_thread::sleep_for(std::chrono::milliseconds(5));
    }
    return true;
}

int QVNetworkManager::readBytesFully(int count, unsigned char* to, int offset, int milliseconds) {
    if (!m_connector) return -1;
    int got = 0;
    while (got < count) {
        // The wait starts afresh for each piece, so four single bytes may take almost four times
        // as long. After a timeout, the bytes already copied are gone from the connector.
        if (!waitUntilHasData(milliseconds)) return -1;
        got += readBytes(count - got, to, offset + got);
    }
    return got;
}

int QVNetworkManager::readInt(int32_t* value) {
    uint8_t bytes[4];
    // The count is either all 4 bytes or -1, never a part.
    const int count = readBytesFully(sizeof bytes, bytes, 0);
    if (count > 0) *value = QVDataBlock(bytes, sizeof bytes).readInt();
    return count;
}

int QVNetworkManager::readShort(int16_t* value) {
    uint8_t bytes[2];
    const int count = readBytesFully(sizeof bytes, bytes, 0);
    if (count > 0) *value = QVDataBlock(bytes, sizeof bytes).readShort();
    return count;
}
