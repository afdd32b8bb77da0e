#pragma once

#include <cstdint>
#include <string>
#include <vector>

/// One request on its way to the server, or one reply on its way back.
class TAVNetData {
public:
    TAVNetData() = default;
    TAVNetData(int32_t sn, const uint8_t* bytes, int32_t length) { setData(sn, bytes, length); }
    explicit TAVNetData(const std::string& text, bool showLoading) : showLoading(showLoading), text(text) {}

    void setData(int32_t sn, const uint8_t* bytes, int32_t length);
    const uint8_t* getData(int* length) const;  ///< Null when it is empty.
    int32_t getSN() const { return m_sn; }

    /// Adds the server's last time stamp and the request's number to `text`. The data to send is this text.
    void updateData(int32_t sn, int32_t timeStamp);

    /// In a request: it was sent whole before the connector stopped, so the server may have it. In a reply:
    /// one of the latest attempts has sent its request whole.
    bool sent = false;
    bool showLoading = false;  ///< The player waits for the reply.
    std::string text;          ///< Only in a request.

private:
    int32_t m_sn = 0;
    std::vector<uint8_t> m_data;
};
