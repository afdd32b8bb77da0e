#pragma once

#include <cstdint>

/// Hears how requests fare, and reads the replies: the network carries bytes, and knows nothing of what they
/// say. It is called on any thread.
class TAVNetworkListener {
public:
    enum NetStatus { Sent = 1, Received = 2, Retry = 3, Disconnected = 4, ReceivingAbort = 5, NoAnswer };

    virtual ~TAVNetworkListener() = default;
    /// Nobody needs to wait for what doesn't show that it loads.
    virtual void requestFares(NetStatus status, bool showLoading) = 0;
    /// The next request waits until it has returned. False when the reply has nothing to say.
    virtual bool replied(const uint8_t* payload, int length) = 0;
};
