#pragma once

#include <cstdint>
#include <vector>

#include "engine/graphics/QVQuad.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Quad.h"
#include "platform/engine/draw/Texture.h"

/// Draws pictures of sprites and maps, and gathers those that share a texture and a blending into one
/// command.
///
/// A batch is drawn when the texture or the blending changes, when it is full, and by `drawQuads`. It is
/// drawn with the matrix of that moment, so a node calls `drawQuads` at the end of its `draw`.
class QVBatchRenderer {
public:
    static QVBatchRenderer* instance();

    void setImage(engine::Texture* texture);  ///< Null: nothing is drawn until there is a texture again.
    void setBlendFunc(unsigned source, unsigned destination);
    void setNormalBlend();  ///< By the picture's alpha; the default.
    void insertQuad(const engine::Quad& quad);

    // A picture, or a part of it in pixels from its top left corner, centred on its position; the rotation in
    // radians, alpha from 0 to 1.
    void renderImage(engine::Texture* texture, float x, float y, float scaleX, float scaleY, float rotation,
                     float alpha, QVSpace space);
    void renderImage(engine::Texture* texture, float x, float y, float scaleX, float scaleY, float rotation,
                     float alpha, const engine::Color3& color, QVSpace space);
    void renderImage(engine::Texture* texture, float x, float y, float scaleX, float scaleY, float rotation,
                     int clipX, int clipY, int clipWidth, int clipHeight, float alpha, QVSpace space);
    void renderImage(engine::Texture* texture, float x, float y, float scaleX, float scaleY, float rotation,
                     int clipX, int clipY, int clipWidth, int clipHeight, float alpha,
                     const engine::Color3& color, QVSpace space);

    // A picture of the map, with its top left corner at its position, flipped and turned by a code.
    void renderTransformImage(engine::Texture* texture, float x, float y, float scaleX, float scaleY,
                              int8_t code, float alpha);
    void renderTransformImage(engine::Texture* texture, float x, float y, float scaleX, float scaleY,
                              int8_t code, const engine::Color4& color);
    void renderTransformImage(engine::Texture* texture, float x, float y, float scaleX, float scaleY,
                              int8_t code, int clipX, int clipY, int clipWidth, int clipHeight, float alpha);

    void drawQuads();           ///< As one command of the renderer.
    void drawQuadsImmediate();  ///< Without waiting for the end of the frame.

    void resizeCapacity(int quads);  ///< 50 at first.
    int getCapacity() const { return m_capacity; }
    void drawQuadBounds(int quads);  ///< Outlines the first waiting quads, for developers.

private:
    QVBatchRenderer() = default;

    std::vector<engine::Quad> m_quads;  // still to draw
    int m_capacity = 50;
    engine::Ref<engine::Texture> m_texture;
    engine::BlendFunc m_blend;
};
