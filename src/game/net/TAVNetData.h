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

    /// A request's text gets the server's last time stamp and its number, and is then what is sent.
    void updateData(int32_t sn, int32_t timeStamp);

    /// Of a request: the server may have it, as it has gone out whole before the connector stopped. Of a
    /// reply: its request has gone out whole since then.
    bool sent = false;
    bool showLoading = false;  ///< The player waits for the reply.
    std::string text;          ///< Of a request.

private:
    int32_t m_sn = 0;
    std::vector<uint8_t> m_data;
};
