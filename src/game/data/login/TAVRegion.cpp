/*
 * Describes a server region, either built from given values by create() or read from the server's
 * bytes. Both ways leave isEnable and viewOrder as they were, false and 255 in a new region.
 */
#include "game/data/login/TAVRegion.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

engine::Ref<TAVRegion> TAVRegion::create(const std::string& code, const std::string& name,
                                         const std::string& httpURL, const std::string& socketURL,
                                         const std::string& tag, Status status) {
    // The new object goes straight into a Ref, which the caller receives.
    auto region = engine::adopt(new TAVRegion);
    region->code = code;
    region->name = name;
    region->httpURL = httpURL;
    region->socketURL = socketURL;
    region->tag = tag;
    region->status = status;
    return region;
}

std::string TAVRegion::toString() {
    return RecordText()
        .add("code", code)
        .add("name", name)
        .add("httpURL", httpURL)
        .add("socketURL", socketURL)
        .add("tag", tag)
        .add("isEnable", isEnable)
        .add("viewOrder", viewOrder)
        .add("status", status);
}

// The record has no tag, so that member stays unchanged. The status is one byte, and values other
// than Open are kept as they come.
void TAVRegion::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    code = in.readUTF8wL();
    name = in.readUTF8wL();
    httpURL = in.readUTF8wL();
    socketURL = in.readUTF8wL();
    status = static_cast<Status>(in.readByte());
}
