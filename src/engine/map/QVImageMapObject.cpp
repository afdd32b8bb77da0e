/*
 * Draws a picture of the map, stretched to the rectangle of its own object. Place and size come in
 * resource pixels; the setters turn them into world pixels and keep them twice, as whole numbers
 * and in the bounding box that drawing uses. The picture is looked up in QVMapImageCache by its
 * number and may be absent, and then nothing is drawn.
 */
#include "engine/map/QVImageMapObject.h"

#include "engine/graphics/QVBatchRenderer.h"
#include "engine/map/QVMapImageCache.h"
#include "engine/util/QVConfigManager.h"
#include "platform/engine/base/Log.h"

namespace {

// The cast drops the fraction: at an inverse scale of 0.5, 25 resource pixels become 12.
int toWorld(int resourcePixels) {
    return static_cast<int>(static_cast<float>(resourcePixels) *
                            QVConfigManager::instance()->getInverseContentScale());
}

}  // namespace

QVImageMapObject::QVImageMapObject(int imageID, const std::string& fileName, const std::string& comment)
    : QVGameMapObject(Image), m_imageID(imageID), m_imageName(fileName), m_comment(comment) {}

// The picture is not copied, so a fresh copy draws nothing until `calculateScale` or `setImage`
// gives it one.
void QVImageMapObject::copyFrom(const QVImageMapObject& other) {
    QVGameMapObject::copyFrom(other);
    m_imageID = other.m_imageID;
    m_imageName = other.m_imageName;
    m_comment = other.m_comment;
    m_boundingBox = other.m_boundingBox;
}

void QVImageMapObject::setXY(int x, int y) {
    m_x = toWorld(x);
    m_y = toWorld(y);
    m_boundingBox.origin = {static_cast<float>(m_x), static_cast<float>(m_y)};
}

void QVImageMapObject::setSize(int width, int height) {
    m_width = toWorld(width);
    m_height = toWorld(height);
    m_boundingBox.size = {static_cast<float>(m_width), static_cast<float>(m_height)};
}

void QVImageMapObject::calculateScale() {
    setImage(QVMapImageCache::instance()->getImage(m_imageID));
    if (!m_picture)
        engine::log("[Error]QVImageMapObject::calculateScale, Image not found, ImageID:%i", m_imageID);
}

void QVImageMapObject::render(float alpha) {
    QVBatchRenderer* renderer = QVBatchRenderer::instance();
    renderer->setNormalBlend();
    if (!m_picture) return;
    const PictureSheets::Place& place = m_picture->getPlace();
    if (!place.texture()) return;
    // `getPlace` sets these sizes when it decodes, so they are read after it. A picture 32 wide in
    // a box 64 wide is drawn at scale 2.
    const int width = m_picture->getWidth(), height = m_picture->getHeight();
    renderer->renderTransformImage(place.texture(), m_boundingBox.minX(), m_boundingBox.minY(),
                                   m_boundingBox.size.width / static_cast<float>(width),
                                   m_boundingBox.size.height / static_cast<float>(height), m_code, place.x,
                                   place.y, width, height, alpha);
}

engine::Point QVImageMapObject::getReferencePoint() {
    return {static_cast<float>(m_x + m_width / 2), static_cast<float>(m_y + m_height)};
}
