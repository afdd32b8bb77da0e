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
    /// The controls of a battle that is stored inside a reply. Only controls that belong to a battle are
    /// read: a reply in there could hold another battle, and so on without end.
    static void decodeBattle(const uint8_t* bytes, int32_t length, ControlList& controls);

    /// Null for too few bytes, or for an unknown id.
    static engine::Ref<TAVControl> createControlWithData(const uint8_t* bytes, int32_t length);
    static engine::Ref<TAVControl> createControl(int16_t id);  ///< An empty control; null for an unknown id.
};
