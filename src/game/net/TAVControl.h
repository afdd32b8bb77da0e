#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

class QVDataBlock;

/// Something that the server tells the client: a push, or with TAVResponse the answer to a request.
///
/// A worker thread makes it and reads its fields, and changes nothing else. `execute` runs later on the main
/// thread: only there does it change the world and the views. Its records are released together with it, so a
/// class that keeps one of them needs a Ref of its own.
///
/// No view waits for an answer. `execute` looks for the open views that have to change, as in
/// `openViews<TAVPetView>()`. It finds none when the player has closed them in the meantime.
class TAVControl : public engine::Object, public TAVIData {
public:
    TAVControl() = default;
    explicit TAVControl(int16_t type) : type(type) {}

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    /// Reads the fields from the bytes. They begin with the type, by which TAVControlDecoder has chosen the
    /// class.
    virtual void parseDataBlock(QVDataBlock* in) = 0;
    virtual void execute() = 0;

    int16_t type = 0;
};
