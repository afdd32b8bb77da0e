/*
 * Plays one animation of a QVSpriteData and draws its current frame piece by piece. Choosing an
 * animation sets the frame and the Playing state; after that, draw moves the clock through
 * updateByDirector, update and nextFrame, and then hands the fragments to QVBatchRenderer. The
 * animation and frame pointers lead into m_data, so a change of data has to go through
 * findAllInNewData. Data must be set first: without it the calls that choose an animation do
 * nothing.
 */
#include "engine/sprite/QVSprite.h"

#include <algorithm>

#include "engine/graphics/QVBatchRenderer.h"
#include "engine/resource/QVResourceManager.h"
#include "engine/sprite/QVSpriteData.h"
#include "engine/sprite/QVSpriteDataManager.h"
#include "engine/util/QVLogger.h"
#include "platform/engine/tree/Director.h"

namespace {

// A frame of 3 ticks lasts 0.1 s by the file. One update at speed 1 takes 1/30 * 0.4 = 0.0133 s
// off, so the frame stays for 7 or 8 updates.
constexpr float kPace = 0.4f;  // times the speed in the files

// Shared by all sprites. While it is null, the speed is 1.
int (*speedSource)() = nullptr;

}  // namespace

QVSprite* QVSprite::create() {
    return engine::autoreleased(new QVSprite);
}

QVSprite::QVSprite() = default;
QVSprite::~QVSprite() = default;

void QVSprite::setSpeedSource(int (*speed)()) {
    speedSource = speed;
}

// ---- What it shows

bool QVSprite::initWithFile(const std::string& path, bool clone) {
    return initWithSpriteData(QVResourceManager::instance()->getSpriteDataManager()->getSpriteData(path),
                              clone);
}

bool QVSprite::initWithSpriteData(QVSpriteData* data, bool clone) {
    if (!data) return false;
    m_data = clone ? data->clone() : engine::Ref<QVSpriteData>(data);
    m_ownsData = clone;
    findAllInNewData();
    return true;
}

void QVSprite::findAllInNewData() {
    m_currentFrame = nullptr;
    // The old pointer may lead into data that is gone, so it is only tested, not followed. The id
    // finds the same animation in the new data, where its index may differ, and playing goes on at
    // the same frame if there is one.
    if (m_currentAnimation) m_currentAnimation = m_data->getAnimationByID(m_currentAnimationID);
    if (m_currentAnimation && m_currentAnimation->getFrameCount() > 0) {
        if (m_frameIndex >= m_currentAnimation->getFrameCount()) m_frameIndex = 0;
        const QVAnimationFrameInfo* info = m_currentAnimation->getFrameInfo(m_frameIndex);
        if (info) m_currentFrame = m_data->getFrame(info->frameIndex);
    }
    m_iconFrame = getIconFrame();
    m_isBoundingBoxDirty = true;
}

// ---- The animation

void QVSprite::setCurrentAnimationIndex(int index, int frameIndex) {
    if (!m_data) return;
    // The limit belongs to one animation, so callers set it after choosing.
    m_loopLimit = 0;
    m_currentAnimationIndex = index;
    m_currentAnimation = m_data->getAnimationByIndex(index);
    if (!m_currentAnimation) return;
    m_currentAnimationID = m_currentAnimation->getID();
    setCurrentFrameIndex(frameIndex);
    m_state = State::Playing;
}

void QVSprite::setCurrentAnimationID(int id) {
    setCurrentAnimationID(id, 0, true);
}

void QVSprite::setCurrentAnimationID(int id, int frameIndex, bool force) {
    // Without force the same id changes nothing, even when the animation has already finished.
    if (!m_data || (id == m_currentAnimationID && !force)) return;
    m_loopLimit = 0;
    m_currentAnimationID = id;
    m_currentAnimation = m_data->getAnimationByID(id);
    setCurrentFrameIndex(frameIndex);
    m_state = State::Playing;
}

void QVSprite::setPreviousAnimation() {
    if (!m_data) return;
    const bool isFirst = m_currentAnimationIndex <= 0;
    // With 5 animations, index 0 leads to 5 - 1 = 4 and index 3 to 2.
    setCurrentAnimationIndex((isFirst ? m_data->getAnimationCount() : m_currentAnimationIndex) - 1);
}

void QVSprite::setNextAnimation() {
    if (!m_data) return;
    const bool isLast = m_currentAnimationIndex + 1 >= m_data->getAnimationCount();
    setCurrentAnimationIndex(isLast ? 0 : m_currentAnimationIndex + 1);
}

// ---- Playing it

bool QVSprite::hasEnded() const {
    // The state alone isn't enough: choosing an unknown id also sets Playing, but leaves no
    // animation and no frame.
    return m_state != State::Playing || !m_currentAnimation || !m_currentFrame;
}

/// Advances by the ticks of this frame, but never skips a check frame: other code may wait for it.
void QVSprite::updateByDirector() {
    for (int ticks = engine::Director::instance()->ticks(); ticks > 0; --ticks) {
        const QVFrame* before = m_currentFrame;
        update();
        // The remaining ticks are dropped, so the check frame is there for this draw. Only a
        // change of frame counts, or a figure already on a check frame would advance just one tick
        // per draw.
        if (m_currentFrame != before && isCheckFrame()) return;
    }
}

void QVSprite::update() {
    update(SPRITE_TIME_PER_FRAME);
}

void QVSprite::update(float seconds) {
    if (m_state != State::Playing || !m_currentFrame) return;
    const int speed = speedSource ? speedSource() : 1;
    m_remainingTime -= seconds * kPace * static_cast<float>(speed);
    if (m_remainingTime <= 0) nextFrame();
}

void QVSprite::nextFrame() {
    if (!m_currentAnimation) return;
    const int count = getFrameCount();
    if (m_frameIndex < 0 || m_frameIndex >= count) {
        QVLogger::error("[Error]QVSprite::nextFrame, Invaid Index, frameIndex:%i, frameCount:%i",
                        m_frameIndex, count);
    }
    ++m_frameIndex;
    if (m_frameIndex >= count) {
        // Loops are counted only under a limit. With a limit of 2, the first pass makes 1 and
        // starts over, and the second makes 2 and finishes.
        if (m_loopLimit > 0 && ++m_loopsDone >= m_loopLimit) return finish();
        m_frameIndex = 0;
    }
    updateFrameInfo();
}

void QVSprite::finish() {
    m_loopsDone = 0;
    // m_currentFrame isn't touched, so a Finished sprite goes on drawing its last frame. The loop
    // count is back at 0 by now: ask hasEnded, not getLoopsDone, whether it is over.
    m_frameIndex = m_isHiddenWhenFinished ? 0 : getFrameCount() - 1;
    m_state = m_isHiddenWhenFinished ? State::Stopped : State::Finished;
}

// ---- The frame

void QVSprite::setCurrentFrameIndex(int index) {
    if (!m_currentAnimation) {
        m_currentFrame = nullptr;
        return;
    }
    if (index > getFrameCount()) return;
    m_frameIndex = index;
    // Otherwise the new frame would inherit time left over from the old one.
    m_remainingTime = 0;
    updateFrameInfo();
}

void QVSprite::updateFrameInfo() {
    if (!m_currentAnimation) return;
    const QVAnimationFrameInfo* info = m_currentAnimation->getFrameInfo(m_frameIndex);
    m_currentFrame = info ? m_data->getFrame(info->frameIndex) : nullptr;
    // When the last frame took too long, this one is shorter by that time.
    m_remainingTime = info ? std::max(info->duration * SPRITE_TIME_PER_FRAME + m_remainingTime, 0.f) : 0;
}

bool QVSprite::isEndFrameInCurrentAnimation() const {
    // Also true without an animation, as the count is then 0.
    return m_frameIndex < 0 || m_frameIndex >= getFrameCount() - 1;
}

bool QVSprite::isCheckFrame() const {
    return m_currentFrame && m_currentFrame->isCheckFrame();
}

int QVSprite::getFrameCount() const {
    return m_currentAnimation ? m_currentAnimation->getFrameCount() : 0;
}

const QVFrame* QVSprite::getFrameFromSpriteFramePart(int index) const {
    return m_data ? m_data->getFrame(index) : nullptr;
}

// ---- How it looks, and where it is

void QVSprite::setIconType(IconType type) {
    m_iconType = type;
    m_iconFrame = getIconFrame();
}

const QVFrame* QVSprite::getIconFrame() const {
    if (m_iconType == IconType::None) return nullptr;
    // This counts in the frame list of the data, not in an animation.
    return getFrameFromSpriteFramePart(m_iconType == IconType::SecondFrame ? 1 : 0);
}

void QVSprite::setPosition(const engine::Point& position) {
    engine::Node::setPosition(position);
    m_isBoundingBoxDirty = true;
}

const engine::Rect& QVSprite::getBoundingBox() {
    const QVFrame* frame = m_iconFrame ? m_iconFrame : m_currentFrame;
    // Without a frame the old box is returned and stays marked, so it is measured once there is a
    // frame.
    if (m_isBoundingBoxDirty && frame) {
        const engine::Size& size = frame->getBounds().size;
        // The position is the middle of the lower edge: a size of 40 by 60 at (100, 200) gives a
        // box from (80, 140).
        m_boundingBox = {{x() - size.width / 2, y() - size.height}, size};
        m_isBoundingBoxDirty = false;
    }
    return m_boundingBox;
}

float QVSprite::getSpriteMaxWidth() const {
    return m_data ? m_data->getMaxWidth() : 0;
}

float QVSprite::getSpriteMaxHeight() const {
    return m_data ? m_data->getMaxHeight() : 0;
}

// ---- Drawing

void QVSprite::draw() {
    // An icon comes before the state check and leaves the animation's clock alone.
    if (m_iconFrame) return drawFrame(m_iconFrame, m_isMirroredX, 0, 0);
    if (m_state == State::Stopped || !isVisible() || !m_data) return;
    if (!m_currentAnimation) {
        m_state = State::Stopped;
        return;
    }
    // When this ends the last loop of a sprite that hides, its last frame is still drawn this
    // once; the next draw returns early.
    updateByDirector();
    drawFrame(m_currentFrame, m_isMirroredX, 0, 0);
}

// The frame must belong to this sprite's data, because the file slots of its fragments are looked
// up there.
void QVSprite::drawFrame(const QVFrame* frame, bool mirrored, float dx, float dy) {
    if (!frame) return;
    drawFragments(*frame, mirrored, dx, dy);
    QVBatchRenderer::instance()->drawQuads();
}

void QVSprite::drawFrameImmediate(const QVFrame* frame, bool mirrored, float dx, float dy) {
    if (!frame) return;
    drawFragments(*frame, mirrored, dx, dy);
    QVBatchRenderer::instance()->drawQuadsImmediate();
}

void QVSprite::drawFragments(const QVFrame& frame, bool mirrored, float dx, float dy) {
    if (m_drawSpace == QVSpace::World) {
        // Only in the world is the sprite's own position added here.
        dx += x();
        dy += y();
    }
    for (const QVFrameFragment& placed : frame.getFragments()) drawFragment(placed, mirrored, dx, dy);
    // Each fragment sets the blending of its file, so the default is put back for whatever is
    // drawn next.
    const engine::BlendFunc usual;
    QVBatchRenderer::instance()->setBlendFunc(usual.source, usual.destination);
}

void QVSprite::drawFragment(const QVFrameFragment& placed, bool mirrored, float dx, float dy) {
    QVFragmentFile* file = m_data->getFragmentFile(placed.fileSlot);
    const QVFragment* picture = file ? file->getFragment(placed.fragmentId) : nullptr;
    // Asked for only once the picture is known, so a missing fragment doesn't decode an image. It
    // must also come before getTextureX and getTextureY, which are valid only after it.
    engine::Texture* texture = picture ? file->getTexture() : nullptr;
    if (!texture) return;

    // Two mirrorings cancel out. A mirrored piece at x 10 in a mirrored figure moves to -10 but is
    // drawn unmirrored. The piece's own flag turns it on the spot, without moving it.
    const bool isPictureMirrored = placed.isMirrored != mirrored;
    const float x = mirrored ? -placed.x : placed.x;
    // Here the piece's own flip does move it: y -30 with a negative scaleY becomes 30, and
    // mirroring the figure as well brings it back to -30.
    const float y = (placed.scaleY < 0) != m_isMirroredY ? -placed.y : placed.y;
    const float scaleX = isPictureMirrored ? -placed.scaleX : placed.scaleX;
    const float scaleY = m_isMirroredY ? -placed.scaleY : placed.scaleY;
    // A mirrored picture turns the other way.
    const float rotation = isPictureMirrored != m_isMirroredY ? -placed.rotation : placed.rotation;

    QVBatchRenderer* renderer = QVBatchRenderer::instance();
    renderer->setBlendFunc(file->getSrcBlend(), file->getDestBlend());
    // The fragment counts from its image's corner, so an image at 513 on the sheet and a fragment
    // at 40 give 553.
    renderer->renderImage(texture, x + dx, y + dy, scaleX, scaleY, rotation, file->getTextureX() + picture->x,
                          file->getTextureY() + picture->y, picture->width, picture->height, placed.alpha,
                          m_drawSpace);
}
