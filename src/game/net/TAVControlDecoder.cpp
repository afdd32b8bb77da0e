/*
 * Splits a message from the server into frames and turns the ones it recognises into controls. The
 * message opens with a short, the number of frames; a frame is an int size followed by that many
 * bytes. The id at the start of a frame picks a creator from the table, and the new control then
 * parses the frame itself.
 */
#include "game/net/TAVControlDecoder.h"

#include <map>

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVStringUtil.h"
#include "game/net/response/TAVResponseCreatePlayer.h"
#include "game/net/response/TAVResponseDeletePlayer.h"
#include "game/net/response/TAVResponseGetRegionInfo.h"
#include "game/net/response/TAVResponseLoginGame.h"
#include "game/net/response/TAVResponseLogout.h"
#include "game/net/response/TAVResponseRegionLogin.h"
#include "game/net/response/TAVResponseSync.h"
#include "platform/engine/base/Log.h"

using engine::Ref;

namespace {

template <class Control>
Ref<TAVControl> make() {
    return engine::adopt(new Control);
}

/// The class of each control, by the id that its bytes begin with.
const std::map<int16_t, Ref<TAVControl> (*)()> kControls = {
    {1, make<TAVResponseGetRegionInfo>}, {2, make<TAVResponseRegionLogin>},
    {3, make<TAVResponseCreatePlayer>},  {4, make<TAVResponseLoginGame>},
    {5, make<TAVResponseLogout>},        {6, make<TAVResponseDeletePlayer>},
    {17, make<TAVResponseSync>},
};

constexpr int16_t kSync = 17;  // comes every second
constexpr int32_t kShortest = 3;

}  // namespace

void TAVControlDecoder::decode(const uint8_t* bytes, int32_t length, ControlList& controls) {
    controls.clear();
    QVDataBlock in(bytes, static_cast<uint32_t>(length));
    for (int left = in.readShort(); left > 0 && in.canReadNext(); --left) {
        const int32_t size = in.readInt();
        // Without a usable size the next frame cannot be found, so decoding stops; the controls
        // made before it stay in the list.
        if (size < 0 || size > in.available()) {
            engine::log("TAVControlDecoder::decode, %d bytes are claimed, %d are left", size, in.available());
            return;
        }
        const uint8_t* control = in.cursor();
        if (Ref<TAVControl> known = createControlWithData(control, size)) {
            controls.push_back(std::move(known));
        } else {
            engine::log("unknown control: data=%s", QVStringUtil::byteToHex(control, size).c_str());
        }
        // Moves on by the claimed size, however much the control has read, so an unknown frame
        // does not upset those after it.
        in.shiftData(size);
    }
}

Ref<TAVControl> TAVControlDecoder::createControlWithData(const uint8_t* bytes, int32_t length) {
    if (!bytes || length < kShortest) return nullptr;
    // Big-endian: the bytes 0x00 0x11 give 17, a TAVResponseSync. The id is only peeked at, so
    // parseDataBlock still finds it.
    const auto id = static_cast<int16_t>(bytes[0] << 8 | bytes[1]);
    Ref<TAVControl> control = createControl(id);
    if (control) control->fromBytes(bytes, static_cast<uint32_t>(length));
    return control;
}

Ref<TAVControl> TAVControlDecoder::createControl(int16_t id) {
    if (id != kSync) engine::log("ctype = %d", id);
    const auto found = kControls.find(id);
    return found == kControls.end() ? nullptr : found->second();
}
