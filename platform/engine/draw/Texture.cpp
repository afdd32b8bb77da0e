/*
 * Owns one GL texture of RGBA pixels and remembers the context that made it. Every use goes
 * through `glName`, which gives 0 once the renderer's context number differs. Uploads and deletion
 * are then skipped, and the renderer ignores draws with that name.
 */
#include "platform/engine/draw/Texture.h"

#include <GLES2/gl2.h>

#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Renderer.h"

namespace engine {

Texture* Texture::create(const Image* image) {
    if (!image || image->width() == 0 || image->height() == 0) return nullptr;
    return autoreleased(new Texture(image->width(), image->height(), image->pixels()));
}

Texture* Texture::createEmpty(int width, int height) {
    return autoreleased(new Texture(width, height, nullptr));
}

// Made without a context, the texture has only its size, and its name stays 0 even if a context
// opens later.
Texture::Texture(int width, int height, const uint8_t* pixels)
    : m_width(width), m_height(height), m_glContext(Renderer::instance()->glContext()) {
    if (m_glContext == 0) return;
    glGenTextures(1, &m_glName);
    glBindTexture(GL_TEXTURE_2D, m_glName);
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
    // OpenGL ES 2 requires clamping for textures whose sides aren't powers of two; with repeating
    // they would sample as black.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
}

// A texture from an earlier context must not be deleted by name, since the same number may now
// belong to another texture.
Texture::~Texture() {
    if (glName() == 0) return;
    Renderer::instance()->flush();  // quads that were issued with it must still show
    glDeleteTextures(1, &m_glName);
}

unsigned Texture::glName() const {
    return m_glContext == Renderer::instance()->glContext() ? m_glName : 0;
}

// In a texture 128 pixels wide, a part that starts at 32 and is 64 wide gives 0.25 and 0.5.
Rect Texture::partOf(const Rect& pixels) const {
    const Size all = size();
    return {pixels.minX() / all.width, pixels.minY() / all.height, pixels.size.width / all.width,
            pixels.size.height / all.height};
}

void Texture::replace(int x, int y, const Image& part) {
    if (glName() == 0) return;
    glBindTexture(GL_TEXTURE_2D, m_glName);
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    glTexSubImage2D(GL_TEXTURE_2D, 0, x, y, part.width(), part.height(), GL_RGBA, GL_UNSIGNED_BYTE,
                    part.pixels());
}

void Texture::drawAt(const Point& lowerLeft) {
    const Quad quad = Quad::of({lowerLeft, size()}, {0, 0, 1, 1}, {});
    Renderer::instance()->draw(glName(), {&quad, 1});
}

}  // namespace engine
