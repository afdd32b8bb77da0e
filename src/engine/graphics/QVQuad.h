#pragma once

#include <cstdint>

#include "platform/engine/base/Color.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/draw/Quad.h"

/// What a picture's position refers to.
enum class QVSpace {
    Node,   ///< In the node that draws, with y growing downwards.
    World,  ///< On the map: it goes through the camera.
};

/// How tiles and pictures of a map are turned. Some are first mirrored left to right.
enum QVTrans : int8_t {
    kTransNone = 0,
    kTransMirrorRot180 = 1,
    kTransMirror = 2,
    kTransRot180 = 3,
    kTransMirrorRot270 = 4,
    kTransRot90 = 5,
    kTransRot270 = 6,
    kTransMirrorRot90 = 7,
};

/// Fills the four corners of a quad: places, colours and the part of the texture that shows.
namespace QVQuad {

void setQuadColor(engine::Quad& quad, const engine::Color4& color);
/// Alpha from 0 to 1; white without a colour.
void setQuadColorByAlpha(engine::Quad& quad, const engine::Color3& color, float alpha);
void setQuadColorByAlpha(engine::Quad& quad, float alpha);

void setQuadTexCoord(engine::Quad& quad, float left, float right, float top, float bottom);
void setQuadDefaultTexCoord(engine::Quad& quad);  ///< The whole texture.
/// Takes pixels, counted from the top left of a texture of this size.
void setTexcoordByClip(engine::Quad& quad, int x, int y, int width, int height, float textureWidth,
                       float textureHeight);
void flipQuadTexCoordU(engine::Quad& quad);
void flipQuadTexCoordV(engine::Quad& quad);

float round(float value);  ///< To two decimals.
void roundQuad(engine::Quad& quad);
void offsetQuad(engine::Quad& quad, float dx, float dy);
void offsetPositionByCamera(float& x, float& y);

void transformPoint(const engine::Transform& transform, const engine::Point& point, engine::Point& out);
/// Sets everything but the translation. The angle is in radians.
void updateTransformByScaleAndRotation(engine::Transform& transform, float scaleX, float scaleY, float angle);
void upadateQuadByTransform(const engine::Transform& transform, engine::Quad& quad, float left, float top,
                            float right, float bottom);

/// A picture that is centred on its position, scaled and turned.
void setupQuadTransform(const engine::Transform& transform, engine::Quad& quad, float x, float y, float width,
                        float height, QVSpace space);
/// A picture of the map, with its top left corner at its position. An unknown code doesn't change the
/// corners.
void updateQuadByTransform(engine::Quad& quad, float x, float y, float width, float height, float scaleX,
                           float scaleY, int8_t code);

/// One of the eight codes of QVTrans as numbers: a picture is first mirrored, then turned by the angle.
struct TransformData {
    float cosine;
    float sine;
    bool mirrorX;
    bool mirrorY;
};
const TransformData* getCacheTransformData(int8_t code);  ///< Null for an unknown code.
/// Makes the matrix for one of these codes, with a scale.
void updateTransformMatrix(engine::Transform& transform, float scaleX, float scaleY, int8_t code);

}  // namespace QVQuad
