/*
 * Wraps raw bytes in a QVDataBlock, so that subclasses only parse blocks.
 */
#include "game/battle/QVAnim.h"

#include "engine/util/QVDataBlock.h"

void QVAnim::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    fromBytes(in);
}
