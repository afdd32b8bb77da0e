/*
 * Turns a block of bytes into fragment slots, frames and animations, in that order, and then
 * measures the frames. A frame holds no pictures: it names a slot and a fragment, and the slot
 * names a file by number, so a new number in a slot changes the picture in the frames that use it.
 * Files are fetched when they are first asked for, which the measuring already does for the slots
 * in use. Lookups with a bad index answer null or -1.
 */
#include "engine/sprite/QVSpriteData.h"

#include <algorithm>
#include <cmath>

#include "engine/resource/QVFileUtil.h"
#include "engine/resource/QVResourceManager.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/sprite/QVFragmentFileManager.h"
#include "engine/util/QVDataBlock.h"
#include "engine/util/QVLogger.h"
#include "engine/util/QVStringUtil.h"
#include "platform/engine/base/Log.h"

using engine::Rect;

namespace {

constexpr int kNpcIcons = 20000;

// The result points into the vector, so it holds only until the vector grows or is cleared.
template <class Item>
const Item* itemAt(const std::vector<Item>& items, int index) {
    const bool isInside = index >= 0 && index < static_cast<int>(items.size());
    return isInside ? &items[static_cast<size_t>(index)] : nullptr;
}

Rect around(const Rect& a, const Rect& b) {
    const float left = std::min(a.minX(), b.minX()), top = std::min(a.minY(), b.minY());
    return {left, top, std::max(a.maxX(), b.maxX()) - left, std::max(a.maxY(), b.maxY()) - top};
}

/// Where a placed picture lies, turned and scaled.
Rect boundsOf(const QVFrameFragment& placed, const QVFragment& picture) {
    // Absolute values give the upright box around a turned picture: 40 by 20 at a quarter turn has
    // cosine 0 and sine 1, so it becomes 20 wide and 40 high. The scales lose their sign as well,
    // or a mirrored picture would get a negative size. The position is the centre of the picture,
    // hence the halves below.
    const float cosine = std::abs(std::cos(placed.rotation)), sine = std::abs(std::sin(placed.rotation));
    const float width = (picture.width * cosine + picture.height * sine) * std::abs(placed.scaleX);
    const float height = (picture.width * sine + picture.height * cosine) * std::abs(placed.scaleY);
    return {placed.x - width / 2, placed.y - height / 2, width, height};
}

}  // namespace

// Number 12 gives "fra/12.fra".
std::string QVSpriteData::getFragmentFullPathByID(int number) {
    return engine::formatted("%s%i%s", FRAGMENT_FILE_PATH, number, FRAGMENT_FILE_SUFFIX);
}

int QVSpriteData::getFragmentFileIDByPath(const std::string& path) {
    return QVStringUtil::intValue(QVFileUtil::getFileNameFromPathWithoutExtension(path.c_str()).c_str());
}

// ---- Reading

bool QVSpriteData::initWithFile(const std::string& path) {
    // Kept because getIcon takes its number from the file's name.
    m_path = path;
    const auto in = QVResourceReader::instance()->readBlock(path);
    return in && initWithBytes(*in);
}

bool QVSpriteData::initWithBytes(QVDataBlock& in) {
    // The parts follow each other without markers, so skipping this read would start each of them
    // one byte early.
    in.readByte();  // nobody uses it
    readFragmentPart(in);
    readFramePart(in);
    readAnimationPart(in);
    // Comes last because it needs both the frames and the slots that they refer to.
    calculateBoundingBox();
    return true;
}

void QVSpriteData::readFragmentPart(QVDataBlock& in) {
    const int count = in.readByte();
    // The list gets its full size first, since each entry brings its own slot number and may come
    // in any order.
    m_fragmentFiles.resize(static_cast<size_t>(count));
    for (int left = count; left > 0 && in.canReadNext(); --left) {
        const int slot = in.readByte();
        // Read before the slot is checked, so that a bad slot doesn't leave the cursor in the
        // middle of an entry.
        const std::string name = in.readString();
        if (slot < count) {
            setFragmentFile(slot, getFragmentFileIDByPath(name + FRAGMENT_FILE_SUFFIX));
        } else {
            QVLogger::instance()->log("readFragmentPart: index out of bound");
        }
    }
}

void QVSpriteData::readFramePart(QVDataBlock& in) {
    m_frames.clear();
    // The count is signed, so a negative one gives no frames. When the data ends early, the list
    // stays shorter than the count instead of being filled up with empty frames.
    for (int left = in.readShort(); left > 0 && in.canReadNext(); --left)
        m_frames.emplace_back().readFrom(in);
}

void QVSpriteData::readAnimationPart(QVDataBlock& in) {
    m_animations.clear();
    for (int left = in.readShort(); left > 0 && in.canReadNext(); --left) {
        m_animations.emplace_back().readFrom(in);
    }
}

// Width and height are compared separately, so the two maxima can come from different frames.
// setFragmentFile doesn't lead back here: a clone with replaced files keeps the sizes measured at
// loading.
void QVSpriteData::calculateBoundingBox() {
    m_maxSize = {};
    for (QVFrame& frame : m_frames) {
        frame.setBounds(boundsOf(frame));
        m_maxSize.width = std::max(m_maxSize.width, frame.getBounds().size.width);
        m_maxSize.height = std::max(m_maxSize.height, frame.getBounds().size.height);
    }
}

Rect QVSpriteData::boundsOf(const QVFrame& frame) {
    Rect bounds;  // the foot of the figure is always inside
    // A single picture from x = 10 to x = 30 gives bounds from 0 to 30, because the starting
    // rectangle counts too.
    for (const QVFrameFragment& placed : frame.getFragments()) {
        const QVFragment* picture = getFragment(placed.fileSlot, placed.fragmentId);
        // The leading :: is needed, as the member of the same name hides the free function. A
        // fragment without a picture adds nothing.
        if (picture) bounds = around(bounds, ::boundsOf(placed, *picture));
    }
    return bounds;
}

// The copy has its own list of slots but refers to the same fragment files that are already
// loaded. setFragmentFile on the copy therefore leaves the original as it was.
engine::Ref<QVSpriteData> QVSpriteData::clone() const {
    return engine::adopt(new QVSpriteData(*this));
}

void QVSpriteData::clean() {
    // Also gives up the references to the fragment files that the slots held.
    m_fragmentFiles.clear();
    m_frames.clear();
    m_animations.clear();
}

// ---- Fragment files

int QVSpriteData::getFragmentID(int slot) const {
    const FragmentFileSlot* found = itemAt(m_fragmentFiles, slot);
    return found ? found->number : -1;
}

int QVSpriteData::getFragmentIndexByFragmentFileID(int number) const {
    const auto found = std::ranges::find(m_fragmentFiles, number, &FragmentFileSlot::number);
    return found == m_fragmentFiles.end() ? -1 : static_cast<int>(found - m_fragmentFiles.begin());
}

void QVSpriteData::setFragmentFile(int slot, int number) {
    if (itemAt(m_fragmentFiles, slot)) {
        // The old file must go together with the old number; otherwise getFragmentFile would go on
        // returning it and never ask for the new one.
        m_fragmentFiles[static_cast<size_t>(slot)] = {number, nullptr};
    } else {
        QVLogger::error("[Error]QVSpriteData::setFragmentFile, Invalid Index:%i", slot);
    }
}

QVFragmentFile* QVSpriteData::getFragmentFile(int slot) {
    const int number = getFragmentID(slot);
    // getFragmentID answers -1 for a slot outside the list, so this test also guards the direct
    // access below.
    if (number < 0 || number == DEFAULT_EMPTY_FR_ID) return nullptr;
    engine::Ref<QVFragmentFile>& file = m_fragmentFiles[static_cast<size_t>(slot)].file;
    // A null answer isn't remembered, so the next call asks the manager again. The slot owns the
    // file, and the caller gets a plain pointer that it must not rely on after the slot has
    // changed.
    if (!file) file = QVResourceManager::instance()->getFragmentFileManager()->getFragmentFile(number);
    return file;
}

// Not const, because the first request for a slot may load its file.
const QVFragment* QVSpriteData::getFragment(int slot, int fragmentId) {
    const QVFragmentFile* file = getFragmentFile(slot);
    return file ? file->getFragment(fragmentId) : nullptr;
}

// ---- Frames and animations

const QVFrame* QVSpriteData::getFrame(int index) const {
    return itemAt(m_frames, index);
}

const QVAnimation* QVSpriteData::getAnimationByIndex(int index) const {
    return itemAt(m_animations, index);
}

const QVAnimation* QVSpriteData::getAnimationByID(int id) const {
    const auto found = std::ranges::find(m_animations, id, &QVAnimation::getID);
    return found == m_animations.end() ? nullptr : &*found;
}

// "ani/npc_12.ani" splits into "npc" and "12" and gives 20012, while "item_12" gives 12. A name
// without an underscore has no second part and gives -1.
int QVSpriteData::getIcon() const {
    const std::vector<std::string> parts =
        QVStringUtil::splitString(QVFileUtil::getFileNameFromPathWithoutExtension(m_path.c_str()), '_');
    if (parts.size() < 2 || parts[0] == "man" || parts[0] == "woman") return -1;
    const int number = QVStringUtil::intValue(parts[1].c_str());
    return parts[0] == "npc" || parts[0] == "mon" ? number + kNpcIcons : number;
}
