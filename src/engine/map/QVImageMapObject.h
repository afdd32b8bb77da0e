#pragma once

#include <string>

#include "engine/map/QVGameMapObject.h"
#include "engine/map/QVMapPicture.h"
#include "engine/map/QVMapRenderable.h"
#include "platform/engine/base/Ref.h"

/// A picture that stands on the map. The map also keeps one for each of its pictures, to copy from.
class QVImageMapObject : public QVGameMapObject, public QVMapRenderable {
public:
    QVImageMapObject() : QVGameMapObject(Image) {}
    QVImageMapObject(int imageID, const std::string& fileName, const std::string& comment);

    void copyFrom(const QVImageMapObject& other);
    void setXY(int x, int y);  ///< The top left corner; like the size in resource pixels.
    void setSize(int width, int height);
    void setCode(int8_t code) { m_code = code; }  ///< QVTrans
    void calculateScale();  ///< Gets the picture by its number. It is drawn at the size of this object.
    void setImage(QVMapPicture* picture) { m_picture = picture; }

    int getImageID() const { return m_imageID; }
    const std::string& getImageName() const { return m_imageName; }

    void update() override {}
    void render(float alpha) override;
    engine::Point getReferencePoint() override;  ///< The middle of the lower edge.
    float getWorldX() override { return m_boundingBox.origin.x; }
    float getWorldY() override { return m_boundingBox.origin.y; }

private:
    void setupLogic() override {}

    int m_imageID = 0;
    std::string m_imageName;
    std::string m_comment;  // of the map's author
    engine::Ref<QVMapPicture> m_picture;
};
