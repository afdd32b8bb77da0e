/*
 * Lets a texture serve as a drawing surface, through a frame buffer that writes into it. `begin`
 * and `end` switch the renderer to this surface and back, and m_isOpen makes a second `begin` or a
 * stray `end` do nothing. Colours are stored multiplied by alpha, so `draw` multiplies its tint as
 * well, and `readImage` divides the alpha out again.
 */
#include "platform/engine/draw/RenderTarget.h"

#include <GLES2/gl2.h>

#include <algorithm>

#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/Texture.h"

namespace engine {

namespace {

// After blending, the colours of a target are multiplied by their alpha. Drawing and reading a target must
// take this into account.

constexpr BlendFunc kBlendMultiplied{GL_ONE, GL_ONE_MINUS_SRC_ALPHA};

// The source factor is GL_ONE, so blending won't apply the opacity to the colours; they must carry
// it already. With alpha 128, a component of 200 becomes 200 * 128 / 255 = 100.
Color4 multiplied(const Color3& color, uint8_t alpha) {
    const auto part = [alpha](uint8_t component) { return static_cast<uint8_t>(component * alpha / 255); };
    return {part(color.r), part(color.g), part(color.b), alpha};
}

// Undoes the multiplication, rounding to nearest: with alpha 128, 100 becomes (25500 + 64) / 128 =
// 199. The limit of 255 catches components larger than their alpha, and alpha 0 has no colour to
// recover.
void divideByAlpha(uint8_t* pixel) {
    const int alpha = pixel[3];
    if (alpha == 0) return;
    for (int i = 0; i < 3; ++i) {
        pixel[i] = static_cast<uint8_t>(std::min((pixel[i] * 255 + alpha / 2) / alpha, 255));
    }
}

}  // namespace

RenderTarget* RenderTarget::create(int width, int height) {
    if (width <= 0 || height <= 0) return nullptr;
    auto* target = createWithInit<RenderTarget>();
    target->m_texture = adopt(new Texture(width, height, nullptr));
    target->setContentSize(target->m_texture->size());
    target->createFrameBuffer();
    return target;
}

RenderTarget::RenderTarget() {
    setAnchor({0.5f, 0.5f});
}

// An open picture is ended first, so that its pending quads are flushed before the frame buffer
// goes. A texture name of 0 means that the context is gone, and the frame buffer with it.
RenderTarget::~RenderTarget() {
    if (m_isOpen) end();
    if (m_texture && m_texture->glName() != 0) glDeleteFramebuffers(1, &m_frameBuffer);
}

void RenderTarget::createFrameBuffer() {
    if (m_texture->glName() != 0) {
        glGenFramebuffers(1, &m_frameBuffer);
        glBindFramebuffer(GL_FRAMEBUFFER, m_frameBuffer);
        glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, m_texture->glName(), 0);
    }
    begin(0, 0, 0, 0);  // fresh GL memory holds anything
    end();
}

void RenderTarget::begin(float r, float g, float b, float a) {
    if (!m_texture || m_isOpen) return;
    const auto cut = [](float component) { return std::clamp(component, 0.f, 1.f); };
    const float alpha = cut(a);
    m_isOpen = true;
    // The clear colour is multiplied too: (1, 0, 0, 0.5) is stored as (0.5, 0, 0, 0.5).
    Renderer::instance()->beginPicture(m_frameBuffer, m_texture->pixelWidth(), m_texture->pixelHeight(),
                                       {cut(r) * alpha, cut(g) * alpha, cut(b) * alpha, alpha});
}

void RenderTarget::end() {
    if (!m_isOpen) return;
    m_isOpen = false;
    Renderer::instance()->endPicture();
}

Image* RenderTarget::readImage() {
    if (!m_texture) return nullptr;
    const int width = m_texture->pixelWidth(), height = m_texture->pixelHeight();
    auto* image = autoreleased(new Image(width, height));
    if (m_texture->glName() == 0) return image;
    uint8_t* const pixels = image->pixels();
    Renderer::instance()->readPixels(m_frameBuffer, 0, 0, width, height, pixels);
    for (int i = 0; i < width * height; ++i) divideByAlpha(pixels + 4 * i);
    return image;
}

void RenderTarget::draw() {
    if (!m_texture) return;
    // The negative height makes v run from 1 at the quad's top edge to 0 at its bottom edge.
    constexpr float kTop = 1, kDown = -1;  // the texture's bottom row comes first
    const Quad quad = Quad::of({{}, m_texture->size()}, {0, kTop, 1, kDown}, multiplied(color(), opacity()));
    Renderer::instance()->draw(m_texture->glName(), {&quad, 1}, kBlendMultiplied);
}

}  // namespace engine
