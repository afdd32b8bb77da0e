/*
 * Decodes one frame from a data block: lists of fragments, collision rectangles and directed
 * positions, one after the other. Each read moves the block on, so the order of the reads is the
 * file format and can't be changed here alone.
 */
#include "engine/sprite/QVFrame.h"

#include <algorithm>
#include <cmath>

#include "engine/util/QVConfigManager.h"
#include "engine/util/QVDataBlock.h"
#include "engine/util/QVLogger.h"

namespace {

constexpr float COEFFICIENT_TEN = 0.1f;  // positions are stored in tenths of a pixel, scales in hundredths
constexpr float kDegreesOfAByte = 360.f / 256;
constexpr float kRadians = 0.017453292f;

QVFrameFragment readFragment(QVDataBlock& in) {
    const float scale = QVConfigManager::instance()->getInverseContentScale();
    QVFrameFragment fragment;
    fragment.fragmentId = in.readByte();
    fragment.fileSlot = in.readByte();
    // A stored 125 is 12.5 pixels, times the inverse content scale.
    fragment.x = in.readShort() * COEFFICIENT_TEN * scale;
    fragment.y = in.readShort() * COEFFICIENT_TEN * scale;
    fragment.alpha = in.readByte() / 255.f;
    const float scaleX = in.readShort() * COEFFICIENT_TEN * COEFFICIENT_TEN;
    // The sign of the horizontal scale becomes a flag: a stored -150 gives isMirrored and a scaleX
    // of 1.5. scaleY keeps its sign.
    fragment.isMirrored = scaleX < 0;
    fragment.scaleX = std::abs(scaleX) * scale;
    fragment.scaleY = in.readShort() * COEFFICIENT_TEN * COEFFICIENT_TEN * scale;
    // A full turn has 256 steps, so 64 is 90 degrees and gives about -1.57 radians.
    fragment.rotation = -(in.readByte() * kDegreesOfAByte * kRadians);
    return fragment;
}

QVCollisionRect readCollisionRect(QVDataBlock& in) {
    QVCollisionRect rect;
    // Unlike a fragment's position, this is taken as stored, without tenths or content scale.
    rect.x = in.readShort();
    rect.y = in.readShort();
    rect.width = in.readShort();
    rect.height = in.readShort();
    rect.tag = in.readByte();
    return rect;
}

QVDirectedPosition readDirectedPosition(QVDataBlock& in) {
    QVDirectedPosition position;
    position.direction = in.readByte();
    position.x = in.readShort();
    position.y = in.readShort();
    position.reserved1 = in.readShort();
    position.reserved2 = in.readShort();
    return position;
}

/// Their number is a signed byte: a value above 127 is negative and means none.
template <class Item>
std::vector<Item> readList(QVDataBlock& in, Item (*readItem)(QVDataBlock&)) {
    std::vector<Item> items;
    // The count comes from the file, so the loop also stops when the block has nothing left.
    for (int left = in.readSignedByte(); left > 0 && in.canReadNext(); --left) {
        items.push_back(readItem(in));
    }
    return items;
}

}  // namespace

void QVFrame::readFrom(QVDataBlock& in) {
    // Each list is replaced, not extended. The bounds aren't in the block: they come through
    // setBounds.
    m_fragments = readList(in, readFragment);
    m_collisionRects = readList(in, readCollisionRect);
    m_directedPositions = readList(in, readDirectedPosition);
}

const QVFrameFragment* QVFrame::getFragment(int index) const {
    if (index >= 0 && index < getFragmentCount()) return &m_fragments[static_cast<size_t>(index)];
    QVLogger::error("[Error]QVFrame::getFragment: Invalid Index:%i", index);
    return nullptr;
}

const QVDirectedPosition* QVFrame::getDirectedPosition(int direction) const {
    const auto found = std::ranges::find(m_directedPositions, direction, &QVDirectedPosition::direction);
    return found == m_directedPositions.end() ? nullptr : &*found;
}
