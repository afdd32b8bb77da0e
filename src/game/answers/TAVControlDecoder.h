#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVControl;

/// Turns the bytes of a reply into controls, on any thread.
class TAVControlDecoder {
public:
    using ControlList = std::vector<engine::Ref<TAVControl>>;

    /// All controls of a reply, in their order. Unknown ones are left out; a broken one ends the list.
    static void decode(const uint8_t* bytes, int32_t length, ControlList& controls);
    /// The same for a battle that lies stored within a reply: all else is unknown there, replies above all,
    /// which could hold battles again.
    static void decodeBattle(const uint8_t* bytes, int32_t length, ControlList& controls);

    static engine::Ref<TAVControl> createControlWithData(const uint8_t* bytes, int32_t length);  ///< Or null.
    static engine::Ref<TAVControl> createControl(int16_t id);  ///< An empty one; null for an unknown id.
};
