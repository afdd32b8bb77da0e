#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

/// A region of servers, as the list at the title offers it.
class TAVRegion : public TAVIData, public engine::Object {
public:
    /// Only the server knows the other values. The first open region is the default.
    enum Status : int32_t { Open = 0 };

    /// May be called on a worker thread, because the region isn't put into the main thread's pool.
    static engine::Ref<TAVRegion> create(const std::string& code, const std::string& name,
                                         const std::string& httpURL, const std::string& socketURL,
                                         const std::string& tag, Status status);

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    std::string code;
    std::string name;
    std::string httpURL;
    std::string socketURL;
    std::string tag;
    bool isEnable = false;
    uint8_t viewOrder = 255;
    Status status = Open;
};
