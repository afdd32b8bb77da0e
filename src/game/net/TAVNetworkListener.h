#pragma once

#include <cstdint>

/// Hears what happens to requests, and reads the replies. The network itself only carries bytes and doesn't
/// know what they mean. It calls the listener on any thread.
class TAVNetworkListener {
public:
    enum NetStatus { Sent = 1, Received = 2, Retry = 3, Disconnected = 4, ReceivingAbort = 5, NoAnswer };

    virtual ~TAVNetworkListener() = default;
    /// `showLoading` is false for a request whose answer nobody waits for.
    virtual void requestStatusChanged(NetStatus status, bool showLoading) = 0;
    /// The next request is sent after this has returned. False when the reply holds no control.
    virtual bool replied(const uint8_t* payload, int length) = 0;
};
