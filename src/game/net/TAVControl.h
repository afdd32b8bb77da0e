#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

class QVDataBlock;

/// Something that the server tells the client: a push, or with TAVResponse the answer to a request.
///
/// A worker thread makes and reads it, touching nothing but its own fields; `execute` runs later on the main
/// thread, and there alone it changes the world and the views. What it holds goes with it: whoever keeps a
/// record of it has a Ref of its own.
///
/// No view waits for an answer: `execute` looks for the views that it is about, `openViews<TAVPetView>()`,
/// and finds none when the player has gone elsewhere meanwhile.
class TAVControl : public engine::Object, public TAVIData {
public:
    TAVControl() = default;
    explicit TAVControl(int16_t type) : type(type) {}

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    /// Begins with the type, which TAVControlDecoder has looked at already.
    virtual void parseDataBlock(QVDataBlock* in) = 0;
    virtual void execute() = 0;

    int16_t type = 0;
};
