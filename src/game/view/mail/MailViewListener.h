#pragma once

class TAVPlayerRelation;

/// Told to whom the player wants to write.
class MailViewListener {
public:
    virtual ~MailViewListener() = default;
    virtual void refreshReceiver(TAVPlayerRelation* receiver) = 0;
};
