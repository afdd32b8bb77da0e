#pragma once

#include "game/net/TAVControl.h"

/// The answer to a request.
class TAVResponse : public TAVControl {
public:
    TAVResponse() = default;
    TAVResponse(int16_t type, int16_t rc, const std::string& rcText)
        : TAVControl(type), rc(rc), rcText(rcText) {}

    std::string toString() override;

    /// Reads the type, the result and its text. A subclass calls this first, then reads its own fields.
    void parseDataBlock(QVDataBlock* in) override;
    /// With `forceText` it reads the text after a success, too. Without it, only a refusal has a text.
    virtual void parseDataBlock(QVDataBlock* in, bool forceText);

    bool hasFailed() const { return rc < 0; }
    bool toastFailure() const;  ///< If the server has refused, shows the player why. Returns `hasFailed()`.

    int16_t rc = 0;      ///< Below 0: refused.
    std::string rcText;  ///< For the player.
};
