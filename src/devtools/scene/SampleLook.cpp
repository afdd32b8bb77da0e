/*
 * Fills the slots of a look from a table of numbers, some with a random offset.
 */
#include "devtools/scene/SampleLook.h"

#include <cstdlib>
#include <iterator>

QVIcon SampleLook::create() {
    constexpr int32_t kPieces[] = {0, 15003, 0,     35001,  0, 55001, 65001, 70001,
                                   0, 0,     95001, 200002, 0, 0,     1};  // by slot
    constexpr int kFirstOfMany = 5, kLastOfMany = 10, kNumbers = 10;
    QVIcon look;
    for (int slot = 1; slot < static_cast<int>(std::size(kPieces)); slot++) {
        // Slot 5 holds 55001 and becomes 55001 to 55010. Slots 8 and 9 hold 0 and stay 0.
        const bool isOneOfMany = slot >= kFirstOfMany && slot <= kLastOfMany && kPieces[slot] != 0;
        look.set(slot, kPieces[slot] + (isOneOfMany ? static_cast<int32_t>(lrand48() % kNumbers) : 0));
    }
    return look;
}
