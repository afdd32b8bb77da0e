/*
 * Turns each picture into one quad and collects the quads until something they share has to
 * change. The render methods lead to three that set the texture, work out corners, texture
 * coordinates and colours, and insert the quad. Texture, blending and waiting quads belong to the
 * single instance, so a caller finds the blending that the one before it left. Quads reach the
 * renderer only through drawQuads.
 */
#include "engine/graphics/QVBatchRenderer.h"

#include <algorithm>

#include "platform/engine/draw/Draw.h"
#include "platform/engine/draw/Renderer.h"

using engine::Color3;
using engine::Color4;
using engine::Quad;
using engine::Texture;

QVBatchRenderer* QVBatchRenderer::instance() {
    static auto* renderer = new QVBatchRenderer;  // never destroyed: its texture would outlive the GL context
    return renderer;
}

void QVBatchRenderer::setImage(Texture* texture) {
    // Staying with the same texture draws nothing, which is what lets pictures from one sheet
    // gather in a batch.
    if (m_texture == texture) return;
    // Comes before the assignment, since the waiting quads were made for the old texture.
    drawQuads();
    m_texture = texture;
}

void QVBatchRenderer::setBlendFunc(unsigned source, unsigned destination) {
    const engine::BlendFunc blend{source, destination};
    if (blend == m_blend) return;
    // The waiting quads still need the old blending, so they go out before it changes.
    drawQuads();
    m_blend = blend;
}

void QVBatchRenderer::setNormalBlend() {
    // A BlendFunc made without arguments holds the normal blending; m_blend begins with the same.
    const engine::BlendFunc normal;
    setBlendFunc(normal.source, normal.destination);
}

// A full batch goes out before the new quad is added, so this quad waits for a later draw. With a
// texture set and a capacity of 50, the 51st quad sends off the 50 before it.
void QVBatchRenderer::insertQuad(const Quad& quad) {
    if (std::ssize(m_quads) >= m_capacity) drawQuads();
    m_quads.push_back(quad);
}

void QVBatchRenderer::renderImage(Texture* texture, float x, float y, float scaleX, float scaleY,
                                  float rotation, float alpha, QVSpace space) {
    renderImage(texture, x, y, scaleX, scaleY, rotation, alpha, Color3(), space);
}

void QVBatchRenderer::renderImage(Texture* texture, float x, float y, float scaleX, float scaleY,
                                  float rotation, float alpha, const Color3& color, QVSpace space) {
    // A missing texture counts as 0 by 0 instead of ending the call here, so that setImage still
    // hears of it and draws what was waiting.
    const int width = texture ? texture->pixelWidth() : 0;
    const int height = texture ? texture->pixelHeight() : 0;
    renderImage(texture, x, y, scaleX, scaleY, rotation, 0, 0, width, height, alpha, color, space);
}

void QVBatchRenderer::renderImage(Texture* texture, float x, float y, float scaleX, float scaleY,
                                  float rotation, int clipX, int clipY, int clipWidth, int clipHeight,
                                  float alpha, QVSpace space) {
    renderImage(texture, x, y, scaleX, scaleY, rotation, clipX, clipY, clipWidth, clipHeight, alpha, Color3(),
                space);
}

void QVBatchRenderer::renderImage(Texture* texture, float x, float y, float scaleX, float scaleY,
                                  float rotation, int clipX, int clipY, int clipWidth, int clipHeight,
                                  float alpha, const Color3& color, QVSpace space) {
    // Comes before the check for null, so that the quads of the previous texture are drawn even
    // when there is nothing new to add.
    setImage(texture);
    if (!texture) return;
    engine::Transform transform;
    QVQuad::updateTransformByScaleAndRotation(transform, scaleX, scaleY, rotation);
    Quad quad;
    // Needs the transform from the call above. The size of the clip is also the size of the
    // picture before scaling.
    QVQuad::setupQuadTransform(transform, quad, x, y, static_cast<float>(clipWidth),
                               static_cast<float>(clipHeight), space);
    // The size of the texture goes along because GL counts texture coordinates as fractions: pixel
    // 32 of a texture 128 wide lies at 0.25.
    QVQuad::setTexcoordByClip(quad, clipX, clipY, clipWidth, clipHeight, texture->size().width,
                              texture->size().height);
    QVQuad::setQuadColorByAlpha(quad, color, alpha);
    insertQuad(quad);
}

void QVBatchRenderer::renderTransformImage(Texture* texture, float x, float y, float scaleX, float scaleY,
                                           int8_t code, float alpha) {
    const int width = texture ? texture->pixelWidth() : 0;
    const int height = texture ? texture->pixelHeight() : 0;
    renderTransformImage(texture, x, y, scaleX, scaleY, code, 0, 0, width, height, alpha);
}

// Draws the whole picture, so the default texture coordinates will do. The alpha comes with the
// colour.
void QVBatchRenderer::renderTransformImage(Texture* texture, float x, float y, float scaleX, float scaleY,
                                           int8_t code, const Color4& color) {
    setImage(texture);
    if (!texture) return;
    Quad quad;
    QVQuad::updateQuadByTransform(quad, x, y, texture->size().width, texture->size().height, scaleX, scaleY,
                                  code);
    QVQuad::setQuadDefaultTexCoord(quad);
    QVQuad::setQuadColor(quad, color);
    insertQuad(quad);
}

void QVBatchRenderer::renderTransformImage(Texture* texture, float x, float y, float scaleX, float scaleY,
                                           int8_t code, int clipX, int clipY, int clipWidth, int clipHeight,
                                           float alpha) {
    setImage(texture);
    if (!texture) return;
    Quad quad;
    // Position, scale and code go into the corners in one step, so there is no separate transform
    // as in renderImage.
    QVQuad::updateQuadByTransform(quad, x, y, static_cast<float>(clipWidth), static_cast<float>(clipHeight),
                                  scaleX, scaleY, code);
    QVQuad::setTexcoordByClip(quad, clipX, clipY, clipWidth, clipHeight, texture->size().width,
                              texture->size().height);
    QVQuad::setQuadColorByAlpha(quad, alpha);
    insertQuad(quad);
}

void QVBatchRenderer::drawQuads() {
    // Returns before the clear: quads inserted without a texture stay in the list.
    if (!m_texture) return;
    engine::Renderer::instance()->draw(m_texture->glName(), m_quads, m_blend);
    // Clearing keeps the vector's memory, so the next batch can fill it without allocating again.
    m_quads.clear();
}

// drawQuads alone only hands over a command. The flush then makes the renderer carry out what it
// has gathered, including commands issued earlier by others.
void QVBatchRenderer::drawQuadsImmediate() {
    drawQuads();
    engine::Renderer::instance()->flush();
}

// Draws first, so that the waiting quads can't outnumber a smaller capacity. A number below 1
// becomes 1, and each quad then goes out when the next one arrives.
void QVBatchRenderer::resizeCapacity(int quads) {
    drawQuads();
    m_capacity = std::max(quads, 1);
}

// Useful only before drawQuads, which empties the list. A number above that of the waiting quads
// outlines them all; 0 or less outlines none.
void QVBatchRenderer::drawQuadBounds(int quads) {
    for (const Quad& quad : m_quads) {
        // Compares before it counts down: with 2, the checks see 2, 1 and 0, so two quads are
        // outlined.
        if (quads-- <= 0) return;
        // Listed in order around the quad, so that lines between neighbours follow its edges and
        // none cuts across.
        const engine::Point corners[] = {{quad.topLeft.x, quad.topLeft.y},
                                         {quad.topRight.x, quad.topRight.y},
                                         {quad.bottomRight.x, quad.bottomRight.y},
                                         {quad.bottomLeft.x, quad.bottomLeft.y}};
        // The modulo closes the outline: for i = 3, (3 + 1) % 4 = 0 leads back to the top left
        // corner.
        for (int i = 0; i < 4; ++i) engine::Draw::line(corners[i], corners[(i + 1) % 4]);
    }
}
