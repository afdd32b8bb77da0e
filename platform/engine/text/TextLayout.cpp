#include "platform/engine/text/TextLayout.h"

#include <fontconfig/fontconfig.h>
#include <pango/pangocairo.h>
#include <pango/pangofc-font.h>
#include <pango/pangofc-fontmap.h>

#include <algorithm>
#include <cmath>
#include <cstring>
#include <memory>
#include <string>
#include <unordered_map>

#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/text/Label.h"

namespace engine {

namespace {

/// This font has every character that the game writes. It replaces fonts that the machine doesn't have.
constexpr const char* kFallbackFamily = "WenQuanYi Micro Hei";

/// Keeps sizes that come from broken data within what Pango can count.
constexpr float kLargestFont = 1000;

constexpr Color3 kBlack{0, 0, 0};
constexpr Color3 kWhite{255, 255, 255};

/// Smaller letters can't be read on a phone.
constexpr float kSmallestFont = 12;

/// Larger pictures don't fit every GPU; longer texts are drawn coarser.
constexpr float kLargestPicture = 4096;

float toPoints(int pangoUnits) {
    return static_cast<float>(pangoUnits) / PANGO_SCALE;
}

int toPango(float points) {
    return static_cast<int>(std::lround(points * PANGO_SCALE));
}

Rect toPoints(const PangoRectangle& rect) {
    return {toPoints(rect.x), toPoints(rect.y), toPoints(rect.width), toPoints(rect.height)};
}

// ---- Fonts

/// All labels share one context, because it caches fonts and glyphs.
PangoContext* sharedContext() {
    static PangoContext* const context = [] {
        PangoContext* created = pango_font_map_create_context(pango_cairo_font_map_new());
        // Which of several glyphs a character gets must not depend on the machine's language.
        pango_context_set_language(created, pango_language_from_string("zh-cn"));
        // Sizes are the same on every screen: nothing is rounded to pixels before it is drawn.
        pango_context_set_round_glyph_positions(created, false);
        cairo_font_options_t* options = cairo_font_options_create();
        cairo_font_options_set_antialias(options, CAIRO_ANTIALIAS_GRAY);
        cairo_font_options_set_hint_metrics(options, CAIRO_HINT_METRICS_OFF);
        cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_SLIGHT);
        pango_cairo_context_set_font_options(created, options);
        cairo_font_options_destroy(options);
        return created;
    }();
    return context;
}

bool isFontFile(const std::string& font) {
    return font.ends_with(".ttf") || font.ends_with(".ttc") || font.ends_with(".otf");
}

/// Adds the fonts of a file and returns the family of the first one; empty when the file isn't a font.
std::string addFontFile(const std::string& path) {
    const auto* file = reinterpret_cast<const FcChar8*>(path.c_str());
    int faces = 0;
    const std::unique_ptr<FcPattern, void (*)(FcPattern*)> face(FcFreeTypeQuery(file, 0, nullptr, &faces),
                                                                FcPatternDestroy);
    FcChar8* family = nullptr;
    if (!face || FcPatternGetString(face.get(), FC_FAMILY, 0, &family) != FcResultMatch) return {};
    FcConfigAppFontAddFile(nullptr, file);
    pango_fc_font_map_config_changed(PANGO_FC_FONT_MAP(pango_context_get_font_map(sharedContext())));
    return reinterpret_cast<const char*>(family);
}

/// The families to try, in this order. For a font file the file's name is tried first: when the file is
/// missing, the machine may have the same font.
std::string familiesOf(const std::string& font) {
    if (!isFontFile(font)) return font + "," + kFallbackFamily;
    const size_t nameStart = font.rfind('/') + 1;
    const std::string name = font.substr(nameStart, font.rfind('.') - nameStart);
    return name + "," + addFontFile(Files::fullPath(font)) + "," + kFallbackFamily;
}

const PangoFontDescription* fontDescription(const std::string& font, float size) {
    static auto& known = *new std::unordered_map<std::string, PangoFontDescription*>;
    PangoFontDescription*& description = known[font];
    if (!description) {
        description = pango_font_description_new();
        pango_font_description_set_family(description, familiesOf(font).c_str());
    }
    pango_font_description_set_absolute_size(description,
                                             size > 0 ? toPango(std::min(size, kLargestFont)) : 0);
    return description;
}

void setText(PangoLayout* layout, const std::string& text) {
    const auto length = static_cast<int>(text.size());
    if (g_utf8_validate(text.data(), length, nullptr)) {
        pango_layout_set_text(layout, text.data(), length);
    } else {
        char* mended = g_utf8_make_valid(text.data(), length);
        pango_layout_set_text(layout, mended, -1);
        g_free(mended);
    }
}

/// The positions of a line's letters and digits, in bytes of the text.
std::vector<int> lettersOf(const PangoLayoutLine& line, const char* text) {
    std::vector<int> letters;
    const char* end = text + line.start_index + line.length;
    for (const char* at = text + line.start_index; at < end; at = g_utf8_next_char(at))
        if (g_unichar_isalnum(g_utf8_get_char(at))) letters.push_back(static_cast<int>(at - text));
    return letters;
}

PangoAlignment toPango(HAlign align) {
    switch (align) {
        case HAlign::Left:
            return PANGO_ALIGN_LEFT;
        case HAlign::Centre:
            return PANGO_ALIGN_CENTER;
        case HAlign::Right:
            return PANGO_ALIGN_RIGHT;
    }
    return PANGO_ALIGN_LEFT;
}

// ---- Pixels

void setSource(cairo_t* cairo, const Color3& color) {
    cairo_set_source_rgb(cairo, color.r / 255., color.g / 255., color.b / 255.);
}

void strokeLine(cairo_t* cairo, PangoLayoutLine* line) {
    pango_cairo_layout_line_path(cairo, line);
    cairo_stroke(cairo);
}

void fillLine(cairo_t* cairo, PangoLayoutLine* line) {
    pango_cairo_layout_line_path(cairo, line);
    cairo_fill(cairo);
}

/// Cairo multiplies colours by their alpha; this undoes it. Clear pixels get the colour of the edge beside
/// them, because the GPU mixes neighbouring pixels when it scales.
Color4 straightColor(uint32_t pixel, const Color3& edge) {
    const uint32_t alpha = pixel >> 24;
    if (alpha == 0) return Color4(edge, 0);
    const auto component = [=](int shift) {
        const uint32_t multiplied = pixel >> shift & 255;
        return static_cast<uint8_t>(multiplied == alpha ? 255 : (multiplied * 255 + alpha / 2) / alpha);
    };
    return {component(16), component(8), component(0), static_cast<uint8_t>(alpha)};
}

Ref<Image> toImage(cairo_surface_t* surface, const Color3& edge) {
    cairo_surface_flush(surface);
    const int width = cairo_image_surface_get_width(surface);
    const int height = cairo_image_surface_get_height(surface);
    const unsigned char* row = cairo_image_surface_get_data(surface);
    if (!row) return nullptr;
    const Ref<Image> image = adopt(new Image(width, height));
    uint8_t* to = image->pixels();
    for (int y = 0; y < height; ++y, row += cairo_image_surface_get_stride(surface)) {
        const auto* from = reinterpret_cast<const uint32_t*>(row);
        for (int x = 0; x < width; ++x, to += sizeof(Color4)) {
            const Color4 color = straightColor(from[x], edge);
            std::memcpy(to, &color, sizeof(Color4));
        }
    }
    return image;
}

}  // namespace

// ---- Lines

TextLayout::TextLayout(const Label& label)
    : m_label(label), m_layout(pango_layout_new(sharedContext())), m_fontSize(label.fontSize()) {
    const Size& box = label.box();
    pango_layout_set_alignment(m_layout, toPango(label.horizontalAlign()));
    if (box.width > 0) {
        pango_layout_set_width(m_layout, toPango(box.width));
        pango_layout_set_wrap(m_layout, PANGO_WRAP_WORD_CHAR);
    }
    setText(m_layout, label.getString());
    setLines();
    while (label.shrinks() && !m_isWhole && m_fontSize > kSmallestFont) {
        m_fontSize = std::max(m_fontSize - 1, kSmallestFont);
        setLines();
    }

    PangoRectangle logical;
    pango_layout_get_extents(m_layout, nullptr, &logical);
    m_size.width = box.width > 0 ? box.width : toPoints(logical.width);
    m_size.height = box.height > 0 ? box.height : m_textHeight;
}

TextLayout::~TextLayout() {
    g_object_unref(m_layout);
}

void TextLayout::setLines() {
    pango_layout_set_font_description(m_layout, fontDescription(m_label.fontName(), m_fontSize));
    if (m_label.box().width > 0 && !m_label.isTyped()) keepLastCharactersTogether();
    const float boxHeight = m_label.box().height;
    m_lines.clear();
    m_isWhole = true;
    PangoLayoutIter* line = pango_layout_get_iter(m_layout);
    do {
        PangoRectangle ink, logical;
        pango_layout_iter_get_line_extents(line, &ink, &logical);
        // A line shows whole or not at all. Its glyphs are as high as the font size; the space around them
        // may stick out.
        const bool fits = boxHeight <= 0 || toPoints(logical.y) + m_fontSize <= boxHeight;
        m_isWhole = m_isWhole && fits;
        if (!fits && !m_lines.empty()) break;
        m_lines.push_back({pango_layout_iter_get_line_readonly(line),
                           {toPoints(logical.x), toPoints(pango_layout_iter_get_baseline(line))},
                           toPoints(ink)});
        m_textHeight = toPoints(logical.y + logical.height);
    } while (pango_layout_iter_next_line(line));
    pango_layout_iter_free(line);
}

/// A paragraph doesn't end with a line of a single character, unless the line before is too short to give one
/// away.
void TextLayout::keepLastCharactersTogether() {
    constexpr size_t kCanSpareOne = 3;
    // Setting attributes makes Pango break the lines again, so only do it when there are some.
    if (pango_layout_get_attributes(m_layout)) pango_layout_set_attributes(m_layout, nullptr);
    PangoAttrList* ties = nullptr;
    const char* text = pango_layout_get_text(m_layout);
    for (GSList* line = pango_layout_get_lines_readonly(m_layout); line->next; line = line->next) {
        const auto* last = static_cast<PangoLayoutLine*>(line->next->data);
        const GSList* next = line->next->next;
        const bool endsParagraph = !next || static_cast<PangoLayoutLine*>(next->data)->is_paragraph_start;
        if (last->is_paragraph_start || !endsParagraph || lettersOf(*last, text).size() != 1) continue;
        const std::vector<int> before = lettersOf(*static_cast<PangoLayoutLine*>(line->data), text);
        if (before.size() < kCanSpareOne) continue;
        PangoAttribute* tie = pango_attr_allow_breaks_new(false);
        tie->start_index = static_cast<guint>(before.back());
        tie->end_index = static_cast<guint>(last->start_index + last->length);
        if (!ties) ties = pango_attr_list_new();
        pango_attr_list_insert(ties, tie);
    }
    if (!ties) return;
    pango_layout_set_attributes(m_layout, ties);
    pango_attr_list_unref(ties);
}

float TextLayout::top() const {
    switch (m_label.verticalAlign()) {
        case VAlign::Top:
            return -m_size.height;
        case VAlign::Centre:
            return -(m_size.height + m_textHeight) / 2;
        case VAlign::Bottom:
            return -m_textHeight;
    }
    return 0;
}

Rect TextLayout::cursor() const {
    PangoRectangle cursor;
    const auto end = static_cast<int>(strlen(pango_layout_get_text(m_layout)));
    pango_layout_get_cursor_pos(m_layout, end, &cursor, nullptr);
    const Rect place = toPoints(cursor);
    return {place.minX(), -top() - place.maxY(), 0, place.size.height};
}

std::string TextLayout::text() const {
    return pango_layout_get_text(m_layout);
}

std::vector<TextLayout::Cut> TextLayout::cuts() const {
    const char* text = pango_layout_get_text(m_layout);
    std::vector<int> widths(strlen(text) + 1);  // by the first byte of each character
    for (const Line& line : m_lines) {
        for (GSList* run = line.glyphs->runs; run; run = run->next) {
            auto* glyphs = static_cast<PangoGlyphItem*>(run->data);
            std::vector<int> ofRun(static_cast<size_t>(glyphs->item->num_chars));
            pango_glyph_item_get_logical_widths(glyphs, text, ofRun.data());
            const char* character = text + glyphs->item->offset;
            for (const int width : ofRun) {
                widths[static_cast<size_t>(character - text)] = width;
                character = g_utf8_next_char(character);
            }
        }
    }

    std::vector<Cut> cuts;
    const char* character = text;
    int x = 0, places = 0;
    const PangoLogAttr* place = pango_layout_get_log_attrs_readonly(m_layout, &places);
    for (; places > 0; --places, ++place) {
        const auto byte = static_cast<size_t>(character - text);
        if (place->is_cursor_position) cuts.push_back({byte, toPoints(x)});
        x += widths[byte];
        character = g_utf8_next_char(character);
    }
    return cuts;
}

// ---- Drawing

Rect TextLayout::ink() const {
    Rect all;
    for (const Line& line : m_lines) {
        if (line.ink.size.width <= 0) continue;
        if (all.size.width <= 0) all = line.ink;
        const Point corner{std::min(all.minX(), line.ink.minX()), std::min(all.minY(), line.ink.minY())};
        all = {corner.x, corner.y, std::max(all.maxX(), line.ink.maxX()) - corner.x,
               std::max(all.maxY(), line.ink.maxY()) - corner.y};
    }
    return all;
}

bool TextLayout::isOutlined() const {
    return m_label.outlineWidth() > 0;
}

/// Emoji have colours of their own.
bool TextLayout::hasOwnColors() const {
    for (const Line& line : m_lines) {
        for (GSList* run = line.glyphs->runs; run; run = run->next) {
            PangoFont* font = static_cast<PangoGlyphItem*>(run->data)->item->analysis.font;
            FcBool colored = FcFalse;
            FcPatternGetBool(pango_fc_font_get_pattern(PANGO_FC_FONT(font)), FC_COLOR, 0, &colored);
            if (colored) return true;
        }
    }
    return false;
}

TextLayout::Picture TextLayout::draw(const Point& pixelsPerPoint) const {
    const Rect inked = ink();
    if (inked.size.width <= 0 || inked.size.height <= 0) return {};

    const float border = m_label.outlineWidth() + 1;
    const Point scale{std::min(pixelsPerPoint.x, kLargestPicture / (inked.size.width + 2 * border)),
                      std::min(pixelsPerPoint.y, kLargestPicture / (inked.size.height + 2 * border))};
    // Pixels count from the lower left corner of the label, y down.
    const float left = std::floor((inked.minX() - border) * scale.x);
    const float right = std::ceil((inked.maxX() + border) * scale.x);
    const float upper = std::floor((top() + inked.minY() - border) * scale.y);
    const float lower = std::ceil((top() + inked.maxY() + border) * scale.y);

    cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, static_cast<int>(right - left),
                                                          static_cast<int>(lower - upper));
    cairo_t* cairo = cairo_create(surface);
    cairo_translate(cairo, -left, -upper);
    cairo_scale(cairo, scale.x, scale.y);
    const Color3 color = takesAnyColor() ? kWhite : m_label.color();
    if (isOutlined()) {
        drawOutlined(cairo, color);
    } else {
        drawPlain(cairo, color);
    }
    const Ref<Image> image = toImage(surface, isOutlined() ? m_label.outlineColor() : color);
    cairo_destroy(cairo);
    cairo_surface_destroy(surface);
    return {image,
            {left / scale.x, -lower / scale.y, (right - left) / scale.x, (lower - upper) / scale.y},
            takesAnyColor()};
}

/// A black outline stays black when the picture is tinted.
bool TextLayout::takesAnyColor() const {
    return !hasOwnColors() && (!isOutlined() || m_label.outlineColor() == kBlack);
}

void TextLayout::drawPlain(cairo_t* cairo, const Color3& color) const {
    setSource(cairo, color);
    drawLines(cairo, pango_cairo_show_layout_line);
}

void TextLayout::drawOutlined(cairo_t* cairo, const Color3& color) const {
    setSource(cairo, m_label.outlineColor());
    cairo_set_line_width(cairo, 2 * m_label.outlineWidth());
    cairo_set_line_join(cairo, CAIRO_LINE_JOIN_ROUND);
    cairo_set_antialias(cairo, CAIRO_ANTIALIAS_FAST);  // paths look the same and take half the time
    drawLines(cairo, strokeLine);
    if (hasOwnColors()) return drawPlain(cairo, color);
    // Cairo moves glyphs to whole pixels: they wouldn't lie in the middle of a thin outline. It doesn't move
    // paths.
    setSource(cairo, color);
    drawLines(cairo, fillLine);
}

void TextLayout::drawLines(cairo_t* cairo, void (*drawLine)(cairo_t*, PangoLayoutLine*)) const {
    for (const Line& line : m_lines) {
        // On whole pixels horizontal strokes stay sharp.
        double x = line.start.x, y = top() + line.start.y;
        cairo_user_to_device(cairo, &x, &y);
        y = std::round(y);
        cairo_device_to_user(cairo, &x, &y);
        cairo_new_path(cairo);
        cairo_move_to(cairo, x, y);
        drawLine(cairo, line.glyphs);
    }
}

}  // namespace engine
