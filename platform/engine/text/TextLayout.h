#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Color.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Image.h"

struct _cairo;
struct _PangoLayout;
struct _PangoLayoutLine;

namespace engine {

class Label;

/// Breaks the text of a label into lines and draws them, with Pango and Cairo. It uses its label directly, so
/// make it, ask it and drop it within one call.
class TextLayout {
public:
    explicit TextLayout(const Label& label);
    ~TextLayout();
    TextLayout(const TextLayout&) = delete;
    TextLayout& operator=(const TextLayout&) = delete;

    /// In points. The size of the label's box; without a box, the size of the text.
    const Size& size() const { return m_size; }
    Rect cursor() const;  ///< At the end of the text, in the label's own space; it has no width.

    std::string text() const;  ///< The label's text as valid UTF-8.
    /// A place between two characters, counted from the start of the text.
    struct Cut {
        size_t byte;
        float x;
    };
    std::vector<Cut> cuts() const;  ///< All places, the start and the end included.

    struct Picture {
        Ref<Image> image;           ///< Null when there is nothing to see.
        Rect place;                 ///< In the label's own space.
        bool takesAnyColor = true;  ///< The text is white and can be tinted; else it has the label's colour.
    };
    /// The lower left corner of the label must lie on a whole pixel for the lines to be sharp.
    Picture draw(const Point& pixelsPerPoint) const;

private:
    /// Places count from the top of the text, y down.
    struct Line {
        _PangoLayoutLine* glyphs;
        Point start;  // on the baseline
        Rect ink;
    };

    void setLines();  // with letters of m_fontSize
    void keepLastCharactersTogether();
    float top() const;  // the top of the text, counted from the lower edge of the label, y down
    Rect ink() const;
    bool isOutlined() const;
    bool hasOwnColors() const;
    bool takesAnyColor() const;
    void drawPlain(_cairo* cairo, const Color3& color) const;
    void drawOutlined(_cairo* cairo, const Color3& color) const;
    void drawLines(_cairo* cairo, void (*drawLine)(_cairo*, _PangoLayoutLine*)) const;

    const Label& m_label;
    _PangoLayout* m_layout;
    float m_fontSize;
    std::vector<Line> m_lines;  // only the lines that show
    bool m_isWhole = false;     // whether all lines show
    float m_textHeight = 0;
    Size m_size;
};

}  // namespace engine
