/*
 * Computes the corners, texture coordinates and colours of quads, and the matrices that scale,
 * mirror and turn them. Map positions first go through `QVCamera`, which turns y over, so corners
 * have y growing upwards; the zoom is multiplied in after that. `setupQuadTransform` runs a
 * centred rectangle through a matrix, while `updateQuadByTransform` keeps the rectangle upright
 * and only chooses which corner of the picture goes where. `kCorners` and `kTurns` describe the
 * same eight codes in these two forms and have to agree.
 */
#include "engine/graphics/QVQuad.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <utility>

#include "engine/graphics/QVCamera.h"

using engine::Point;
using engine::Quad;
using engine::Transform;
using engine::Vertex;

namespace {

template <class Function>
void forEachVertex(Quad& quad, Function function) {
    function(quad.topLeft);
    function(quad.bottomLeft);
    function(quad.topRight);
    function(quad.bottomRight);
}

// Cuts off the fraction: 0.5 gives 127 and 1 gives 255. Alpha must not be above 1, since the byte
// would wrap around: 2 would give 254.
uint8_t alphaByte(float alpha) {
    return static_cast<uint8_t>(static_cast<unsigned>(alpha * 255));
}

/// Corners of the rectangle that a picture fills.
enum Corner { LeftTop, RightTop, LeftBottom, RightBottom };

/// For each code: the corner of the rectangle on which each corner of the picture lies.
struct Corners {
    Corner topLeft;
    Corner topRight;
    Corner bottomLeft;
    Corner bottomRight;
};
// The code is the index, so the rows keep the order of `QVTrans`. For kTransRot90, the picture's
// top left lies on the right top corner and its top right on the right bottom one, a quarter turn
// clockwise.
constexpr Corners kCorners[] = {
    {LeftTop, RightTop, LeftBottom, RightBottom},  // kTransNone
    {LeftBottom, RightBottom, LeftTop, RightTop},  // kTransMirrorRot180
    {RightTop, LeftTop, RightBottom, LeftBottom},  // kTransMirror
    {RightBottom, LeftBottom, RightTop, LeftTop},  // kTransRot180
    {RightBottom, RightTop, LeftBottom, LeftTop},  // kTransMirrorRot270
    {RightTop, RightBottom, LeftTop, LeftBottom},  // kTransRot90
    {LeftBottom, LeftTop, RightBottom, RightTop},  // kTransRot270
    {LeftTop, LeftBottom, RightTop, RightBottom},  // kTransMirrorRot90
};
constexpr int kCodes = std::size(kCorners);

/// What the codes mean: mirrored left to right, then turned clockwise on the screen.
struct Turn {
    int degrees;
    bool mirrored;
};
// Also indexed by code. Code 4 mirrors the picture's top left to the right top, and 90 degrees
// take it on to the right bottom, which is what its row in `kCorners` says.
constexpr Turn kTurns[kCodes] = {{0, false}, {180, true}, {0, true},    {180, false},
                                 {90, true}, {90, false}, {270, false}, {270, true}};

bool isCode(int8_t code) {
    return code >= 0 && code < kCodes;
}

// The scale applies along the picture's own axes, before the rotation. The translation stays as it
// was.
void setScaleAndRotation(Transform& transform, float scaleX, float scaleY, float cosine, float sine) {
    transform.a = cosine * scaleX;
    transform.b = sine * scaleX;
    transform.c = -sine * scaleY;
    transform.d = cosine * scaleY;
}

void place(Vertex& vertex, const Point& point) {
    vertex.x = point.x;
    vertex.y = point.y;
    vertex.z = 0;
}

}  // namespace

namespace QVQuad {

void setQuadColor(Quad& quad, const engine::Color4& color) {
    forEachVertex(quad, [&](Vertex& vertex) { vertex.color = color; });
}

void setQuadColorByAlpha(Quad& quad, const engine::Color3& color, float alpha) {
    setQuadColor(quad, engine::Color4(color, alphaByte(alpha)));
}

void setQuadColorByAlpha(Quad& quad, float alpha) {
    setQuadColorByAlpha(quad, {}, alpha);
}

void setQuadTexCoord(Quad& quad, float left, float right, float top, float bottom) {
    quad.topLeft.u = quad.bottomLeft.u = left;
    quad.topRight.u = quad.bottomRight.u = right;
    quad.topLeft.v = quad.topRight.v = top;
    quad.bottomLeft.v = quad.bottomRight.v = bottom;
}

void setQuadDefaultTexCoord(Quad& quad) {
    setQuadTexCoord(quad, 0, 1, 0, 1);
}

void setTexcoordByClip(Quad& quad, int x, int y, int width, int height, float textureWidth,
                       float textureHeight) {
    // The sizes are floats, so the division keeps its fraction: x 64 and width 32 in a texture 256
    // wide give u from 0.25 to 0.375. Neither size may be zero.
    setQuadTexCoord(quad, x / textureWidth, (x + width) / textureWidth, y / textureHeight,
                    (y + height) / textureHeight);
}

void flipQuadTexCoordU(Quad& quad) {
    std::swap(quad.topLeft.u, quad.topRight.u);
    std::swap(quad.bottomLeft.u, quad.bottomRight.u);
}

void flipQuadTexCoordV(Quad& quad) {
    std::swap(quad.topLeft.v, quad.bottomLeft.v);
    std::swap(quad.topRight.v, quad.bottomRight.v);
}

float round(float value) {
    // Halves go up, for negative values too: 0.125 gives 0.13 and -0.125 gives -0.12.
    return std::floor(value * 100 + 0.5f) / 100;
}

void roundQuad(Quad& quad) {
    forEachVertex(quad, [](Vertex& vertex) { place(vertex, {round(vertex.x), round(vertex.y)}); });
}

void offsetQuad(Quad& quad, float dx, float dy) {
    forEachVertex(quad, [&](Vertex& vertex) {
        vertex.x += dx;
        vertex.y += dy;
    });
}

// The result is rounded before the zoom, which callers multiply in themselves; at zoom 2,
// positions therefore fall on steps of 0.02.
void offsetPositionByCamera(float& x, float& y) {
    QVCamera::instance()->worldToScreen(x, y);
    x = round(x);
    y = round(y);
}

void transformPoint(const Transform& transform, const Point& point, Point& out) {
    out = transform.apply(point);
}

void updateTransformByScaleAndRotation(Transform& transform, float scaleX, float scaleY, float angle) {
    const float cosine = angle == 0 ? 1 : static_cast<float>(std::cos(double{angle}));
    const float sine = angle == 0 ? 0 : static_cast<float>(std::sin(double{angle}));
    setScaleAndRotation(transform, scaleX, scaleY, cosine, sine);
}

void upadateQuadByTransform(const Transform& transform, Quad& quad, float left, float top, float right,
                            float bottom) {
    place(quad.topLeft, transform.apply({left, top}));
    place(quad.bottomLeft, transform.apply({left, bottom}));
    place(quad.bottomRight, transform.apply({right, bottom}));
    place(quad.topRight, transform.apply({right, top}));
}

void setupQuadTransform(const Transform& transform, Quad& quad, float x, float y, float width, float height,
                        QVSpace space) {
    const float zoom = QVCamera::instance()->getZoom();
    const float halfWidth = width / 2 * zoom;
    const float halfHeight = height / 2 * zoom;
    // The top is the positive half, as y grows upwards here. The rectangle lies around the origin,
    // so the matrix scales and turns it about its centre; the position is added afterwards and
    // isn't turned with it.
    upadateQuadByTransform(transform, quad, -halfWidth, halfHeight, halfWidth, -halfHeight);

    if (space == QVSpace::World) {
        offsetPositionByCamera(x, y);
    } else {
        y = -y;
    }
    offsetQuad(quad, x * zoom, y * zoom);
}

void updateQuadByTransform(Quad& quad, float x, float y, float width, float height, float scaleX,
                           float scaleY, int8_t code) {
    // The code is the index into `kCorners` below, so it has to be checked first.
    if (!isCode(code)) return;
    offsetPositionByCamera(x, y);
    const float zoom = QVCamera::instance()->getZoom();
    const float left = x * zoom;
    const float right = (x + width * scaleX) * zoom;
    const float top = y * zoom;
    // The bottom lies at a smaller y than the top. Width and height belong to the filled
    // rectangle, not to the picture: after a quarter turn, the picture's height runs along
    // `width`.
    const float bottom = (y - height * scaleY) * zoom;

    // In the order of `Corner`, whose values serve as indexes here.
    const Point places[] = {{left, top}, {right, top}, {left, bottom}, {right, bottom}};
    const Corners& corners = kCorners[code];
    place(quad.topLeft, places[corners.topLeft]);
    place(quad.topRight, places[corners.topRight]);
    place(quad.bottomLeft, places[corners.bottomLeft]);
    place(quad.bottomRight, places[corners.bottomRight]);
}

const TransformData* getCacheTransformData(int8_t code) {
    // Built on the first call and kept until the program ends, so callers may hold on to the
    // pointers.
    static const auto kData = [] {
        constexpr double kRadians = 0.017453292;  // of a degree
        std::array<TransformData, kCodes> data;
        std::ranges::transform(kTurns, data.begin(), [](const Turn& turn) {
            // Negative, because a positive angle turns counterclockwise where y grows upwards: 90
            // degrees clockwise give a cosine of about 0 and a sine of -1.
            const double angle = turn.degrees * -kRadians;
            return TransformData{static_cast<float>(std::cos(angle)), static_cast<float>(std::sin(angle)),
                                 turn.mirrored, false};
        });
        return data;
    }();
    return isCode(code) ? &kData[static_cast<size_t>(code)] : nullptr;
}

void updateTransformMatrix(Transform& transform, float scaleX, float scaleY, int8_t code) {
    const TransformData* data = getCacheTransformData(code);
    if (!data) return;
    // Negating the scale mirrors before the rotation, the order that the codes are defined by.
    if (data->mirrorX) scaleX = -scaleX;
    if (data->mirrorY) scaleY = -scaleY;
    setScaleAndRotation(transform, scaleX, scaleY, data->cosine, data->sine);
}

}  // namespace QVQuad
