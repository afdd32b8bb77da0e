/*
 * Reads an animation's frame list from a data block and hands out its entries by index.
 */
#include "engine/sprite/QVAnimation.h"

#include "engine/util/QVDataBlock.h"
#include "engine/util/QVLogger.h"

void QVAnimation::readFrom(QVDataBlock& in) {
    m_id = in.readByte();
    // A count of zero or less reads nothing, and a block that ends early cuts the list short.
    for (int left = in.readShort(); left > 0 && in.canReadNext(); --left) {
        QVAnimationFrameInfo& frame = m_frames.emplace_back();
        frame.frameIndex = in.readShort();
        frame.duration = in.readByte();
        frame.reserved1 = in.readByte();
        frame.reserved2 = in.readByte();
        m_totalDuration += frame.duration;
    }
}

const QVAnimationFrameInfo* QVAnimation::getFrameInfo(int index) const {
    if (index >= 0 && index < getFrameCount()) return &m_frames[static_cast<size_t>(index)];
    QVLogger::error("[Error]QVAnimation::getFrameInfo: Invalid Index:%i", index);
    return nullptr;
}
