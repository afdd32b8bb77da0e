/*
 * Shows a text as one quad with a picture that is made only when `draw` needs it. Setters that can
 * change the size call `layOut` at once, so the content size is right before any drawing; the
 * others just mark the picture stale. `draw` then has TextLayout make a new picture if necessary
 * and keeps it as a texture for later frames.
 */
#include "platform/engine/text/Label.h"

#include <cmath>

#include "platform/engine/draw/Renderer.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/text/TextLayout.h"
#include "platform/engine/tree/Window.h"

namespace engine {

namespace {

/// Text is only sharp when its pixels lie exactly on the pixels of the frame.
Matrix onWholePixels(Matrix matrix) {
    // A turned or scaled text can't be brought onto the pixels by moving it, so it stays where it
    // is.
    if (matrix.a != 1 || matrix.b != 0 || matrix.c != 0 || matrix.d != 1) return matrix;
    const Window* window = Window::instance();
    // Rounded in frame pixels, not points: with two pixels to a point, 10.3 becomes 20.6, then 21,
    // and returns as 10.5.
    const Point pixel = window->designToFrame({matrix.tx, matrix.ty});
    const Point corner = window->frameToDesign({std::round(pixel.x), std::round(pixel.y)});
    matrix.tx = corner.x;
    matrix.ty = corner.y;
    return matrix;
}

}  // namespace

Label* Label::create(const std::string& text, const std::string& font, float size) {
    return create(text, font, size, {});
}

Label* Label::create(const std::string& text, const std::string& font, float size, const Size& box,
                     HAlign horizontal, VAlign vertical) {
    Label* label = createWithInit<Label>();
    label->m_text = text;
    label->m_font = font;
    label->m_fontSize = size;
    label->m_box = box;
    label->m_horizontal = horizontal;
    label->m_vertical = vertical;
    // The fields are set directly above, so the text is laid out once and not for each value.
    label->layOut();
    return label;
}

Label::Label() : m_font(kGameFont) {
    setAnchor({0.5f, 0.5f});
}

Label::~Label() = default;

void Label::setString(const std::string& text) {
    // Setting the same text every frame costs no new layout or picture.
    if (text == m_text) return;
    m_text = text;
    layOut();
}

void Label::setFontName(const std::string& font) {
    m_font = font;
    layOut();
}

void Label::setFontSize(float size) {
    m_fontSize = size;
    layOut();
}

void Label::setBox(float width, float height) {
    if (m_box == Size(width, height)) return;
    m_box = {width, height};
    layOut();
}

void Label::setTyped(bool typed) {
    m_typed = typed;
    layOut();
}

void Label::setShrinks(bool shrinks) {
    m_shrinks = shrinks;
    layOut();
}

void Label::setAlign(HAlign horizontal, VAlign vertical) {
    m_horizontal = horizontal;
    m_vertical = vertical;
    m_stale = true;
}

void Label::setOutline(const Color3& color, float width) {
    m_outlineColor = color;
    m_outlineWidth = width;
    m_stale = true;
}

void Label::layOut() {
    // TextLayout reads this label, so the fields must be set before.
    setContentSize(TextLayout(*this).size());
    m_stale = true;
}

Rect Label::cursor() const {
    return TextLayout(*this).cursor();
}

void Label::draw() {
    const Window* window = Window::instance();
    if (!window->hasGl()) return;
    const Point pixelsPerPoint = window->pixelsPerPoint();
    if (isPictureStale(pixelsPerPoint)) rasterise(pixelsPerPoint);
    if (!m_texture) return;

    // A picture with its own colours gets the default colour here, as `color()` is already in it.
    // Opacity is applied to both kinds, so fading needs no new picture.
    const Color4 tint(m_takesAnyColor ? color() : Color3(), opacity());
    const Quad quad = Quad::of(m_place, {0, 0, 1, 1}, tint);
    Renderer* renderer = Renderer::instance();
    renderer->draw(m_texture->glName(), {&quad, 1}, {}, onWholePixels(renderer->modelView()));
}

bool Label::isPictureStale(const Point& pixelsPerPoint) const {
    // The colour matters only if it was drawn into the picture; otherwise the tint follows it. A
    // new window scale needs new pixels in any case.
    return m_stale || m_pixelsPerPoint != pixelsPerPoint || (!m_takesAnyColor && m_bakedColor != color());
}

void Label::rasterise(const Point& pixelsPerPoint) {
    const TextLayout::Picture picture = TextLayout(*this).draw(pixelsPerPoint);
    m_texture = Texture::create(picture.image);
    m_place = picture.place;
    m_takesAnyColor = picture.takesAnyColor;
    m_bakedColor = color();
    m_pixelsPerPoint = pixelsPerPoint;
    // Cleared even if no texture came out, so such a label isn't rasterised again each frame.
    m_stale = false;
}

}  // namespace engine
