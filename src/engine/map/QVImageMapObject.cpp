#include "engine/map/QVImageMapObject.h"

#include "engine/graphics/QVBatchRenderer.h"
#include "engine/map/QVMapImageCache.h"
#include "engine/util/QVConfigManager.h"
#include "platform/engine/base/Log.h"

namespace {

int toWorld(int resourcePixels) {
    return static_cast<int>(static_cast<float>(resourcePixels) *
                            QVConfigManager::instance()->getInverseContentScale());
}

}  // namespace

QVImageMapObject::QVImageMapObject(int imageID, const std::string& fileName, const std::string& comment)
    : QVGameMapObject(Image), m_imageID(imageID), m_imageName(fileName), m_comment(comment) {}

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
    engine::Texture* texture = QVMapImageCache::instance()->getImage(m_imageID);
    if (!texture) {
        engine::log("[Error]QVImageMapObject::calculateScale, Image not found, ImageID:%i", m_imageID);
        return;
    }
    m_scaleX = m_boundingBox.size.width / texture->size().width;
    m_scaleY = m_boundingBox.size.height / texture->size().height;
    setImage(texture);
}

void QVImageMapObject::render(float alpha) {
    QVBatchRenderer* renderer = QVBatchRenderer::instance();
    renderer->setNormalBlend();
    if (!m_texture) return;
    renderer->renderTransformImage(m_texture, m_boundingBox.origin.x, m_boundingBox.origin.y, m_scaleX,
                                   m_scaleY, m_code, alpha);
}

engine::Point QVImageMapObject::getReferencePoint() {
    return {static_cast<float>(m_x + m_width / 2), static_cast<float>(m_y + m_height)};
}
