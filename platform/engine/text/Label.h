#pragma once

#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/text/TextHolder.h"
#include "platform/engine/tree/Node.h"

namespace engine {

class Texture;

/// The font of the game's texts, and of the engine's own.
constexpr const char* kGameFont = "WenQuanYi Micro Hei Mono";
constexpr float kUsualOutline = 1.5f;  ///< The width of the line round most texts that have one.

enum class HAlign { Left, Centre, Right };
enum class VAlign { Top, Centre, Bottom };

/// A text, centred on its position. Its size is right as soon as text, font or box is set; it is drawn into a
/// picture only when it first shows.
class Label : public Node, public TextHolder {
public:
    /// `font` is a family ("WenQuanYi Micro Hei Mono") or a font file; `size` the em height in points.
    /// Unknown names and missing glyphs fall back to one Chinese face.
    static Label* create(const std::string& text, const std::string& font, float size);
    static Label* create(const std::string& text, const std::string& font, float size, const Size& box,
                         HAlign horizontal = HAlign::Centre, VAlign vertical = VAlign::Top);
    Label();  ///< In the game's font.
    ~Label() override;

    using TextHolder::setString;
    void setString(const std::string& text) override;
    std::string getString() const override { return m_text; }

    void setFontName(const std::string& font);
    const std::string& fontName() const { return m_font; }
    void setFontSize(float size);
    float fontSize() const { return m_fontSize; }

    /// Lines wrap at the width, between any two Chinese characters. Lines beyond the height are left out,
    /// except for the first one. With width 0 the text doesn't wrap, and with height 0 all lines show. When
    /// the last character would stand alone on a line, the one before it moves there, too, if its line
    /// has three or more.
    void setBox(float width, float height);
    const Size& box() const { return m_box; }
    /// For texts that are being typed: a new character doesn't move the one before it to another line, so the
    /// last character may stand alone.
    void setTyped(bool typed);
    bool isTyped() const { return m_typed; }
    /// For texts of unknown length: in a box with a height, the letters get smaller until all lines fit, but
    /// never too small to read.
    void setShrinks(bool shrinks);
    bool shrinks() const { return m_shrinks; }
    void setAlign(HAlign horizontal, VAlign vertical);
    HAlign horizontalAlign() const { return m_horizontal; }
    VAlign verticalAlign() const { return m_vertical; }

    /// A line round the letters. The text keeps its colour and its size. Width 0 removes the line.
    void setOutline(const Color3& color, float width);
    const Color3& outlineColor() const { return m_outlineColor; }
    float outlineWidth() const { return m_outlineWidth; }

    /// Where the next character would be typed, in the label's own space; it has no width.
    Rect cursor() const;

    void draw() override;

private:
    friend class TextPieces;

    void layOut();
    void rasterise(const Point& pixelsPerPoint);
    bool isPictureStale(const Point& pixelsPerPoint) const;

    std::string m_text;
    std::string m_font;
    float m_fontSize = 12;
    Size m_box;
    bool m_typed = false;
    bool m_shrinks = false;
    HAlign m_horizontal = HAlign::Centre;
    VAlign m_vertical = VAlign::Top;
    Color3 m_outlineColor;
    float m_outlineWidth = 0;

    // The picture, and what it was made for.
    Ref<Texture> m_texture;
    Rect m_place;
    Point m_pixelsPerPoint;
    Color3 m_bakedColor;
    bool m_takesAnyColor = true;
    bool m_stale = true;
};

}  // namespace engine
