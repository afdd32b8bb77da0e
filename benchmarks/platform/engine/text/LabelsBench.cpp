/*
 * Compares the engine's labels with plain Pango and cairo code in two stages: laying the texts
 * out, and turning them into textures. texts feeds both sides. The drawing runs make fresh labels
 * or layouts in each pass while the clock stands still, so that each is drawn for the first time.
 * Just these runs start TestDriver, as they need GL.
 */
#include <GLES2/gl2.h>
#include <pango/pangocairo.h>

#include <string>
#include <vector>

#include "benchmarks/support/Compared.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/text/Label.h"

using namespace engine;

// 500 short texts, as the chat shows them when it opens: measured, and then drawn for the first time, up to
// their textures. Beside the labels the same by hand, with one Pango context for all. The argument is the
// width of the outline.

namespace {

constexpr char kFont[] = "WenQuanYi Micro Hei Mono";
constexpr float kFontSize = 18;

std::vector<std::string> texts() {
    std::vector<std::string> texts;
    for (int i = 0; i < 500; ++i) {
        // The number makes each text different, so no text comes twice within a pass; the level
        // starts again after 90, so text 95 gets Lv5.
        texts.push_back("玩家" + std::to_string(i) + "：钻石Lv" + std::to_string(i % 90));
    }
    return texts;
}

// ---- Labels

std::vector<Ref<Label>> createLabels() {
    std::vector<Ref<Label>> labels;
    for (const std::string& text : texts()) labels.push_back(Label::create(text, kFont, kFontSize));
    TestDriver::drainPool();
    return labels;
}

void TextsMeasuredByLabels(benchmark::State& state) {
    for (auto _ : state) createLabels();
}

void TextsDrawnByLabels(benchmark::State& state) {
    TestDriver::start();
    for (auto _ : state) {
        state.PauseTiming();
        const std::vector<Ref<Label>> labels = createLabels();
        for (Label* label : labels) label->setOutline({0, 0, 0}, static_cast<float>(state.range(0)));
        Renderer::instance()->beginFrame();
        state.ResumeTiming();
        for (Label* label : labels) label->visit();
    }
}

// ---- By hand

std::vector<PangoLayout*> createLayouts() {
    // Made at the first call and kept until the program ends, so later passes don't pay for it.
    static PangoContext* const context = pango_font_map_create_context(pango_cairo_font_map_get_default());
    PangoFontDescription* font = pango_font_description_from_string(kFont);
    // Pango counts in 1/1024 of a pixel: 18 becomes 18432.
    pango_font_description_set_absolute_size(font, kFontSize * PANGO_SCALE);
    std::vector<PangoLayout*> layouts;
    for (const std::string& text : texts()) {
        PangoLayout* layout = pango_layout_new(context);
        pango_layout_set_font_description(layout, font);
        pango_layout_set_text(layout, text.data(), static_cast<int>(text.size()));
        // Pango puts the layout off until a result is asked for; without this call that work would
        // be missing from the measurement.
        pango_layout_get_pixel_size(layout, nullptr, nullptr);
        layouts.push_back(layout);
    }
    // Each layout has its own copy of the description, so this one can go.
    pango_font_description_free(font);
    return layouts;
}

void TextsMeasuredByHand(benchmark::State& state) {
    for (auto _ : state) {
        for (PangoLayout* layout : createLayouts()) g_object_unref(layout);
    }
}

unsigned drawIntoTexture(PangoLayout* layout, double outline) {
    int width = 0, height = 0;
    pango_layout_get_pixel_size(layout, &width, &height);
    cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height);
    cairo_t* cairo = cairo_create(surface);
    if (outline > 0) {
        // A stroke lies half inside the glyph, so an outline of 1 needs a line of 2; the text
        // drawn afterwards covers the inner half.
        cairo_set_line_width(cairo, 2 * outline);
        cairo_set_line_join(cairo, CAIRO_LINE_JOIN_ROUND);
        pango_cairo_layout_path(cairo, layout);
        cairo_stroke(cairo);
        // Stroking cleared the path and with it the current point, from which the text is drawn;
        // this puts it back at the corner.
        cairo_move_to(cairo, 0, 0);
    }
    cairo_set_source_rgb(cairo, 1, 1, 1);
    pango_cairo_show_layout(cairo, layout);
    cairo_destroy(cairo);

    unsigned texture = 0;
    glGenTextures(1, &texture);
    glBindTexture(GL_TEXTURE_2D, texture);
    // Cairo's pixels are BGRA in memory on little-endian machines and are uploaded as RGBA. Red
    // and blue change places, which black and white don't show.
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE,
                 cairo_image_surface_get_data(surface));
    cairo_surface_destroy(surface);
    return texture;
}

void TextsDrawnByHand(benchmark::State& state) {
    TestDriver::start();
    for (auto _ : state) {
        state.PauseTiming();
        const std::vector<PangoLayout*> layouts = createLayouts();
        std::vector<unsigned> textures;
        state.ResumeTiming();
        for (PangoLayout* layout : layouts) {
            textures.push_back(drawIntoTexture(layout, static_cast<double>(state.range(0))));
        }
        state.PauseTiming();
        glDeleteTextures(static_cast<int>(textures.size()), textures.data());
        for (PangoLayout* layout : layouts) g_object_unref(layout);
        state.ResumeTiming();
    }
}

}  // namespace

BENCHMARK(TextsMeasuredByLabels)->Apply(compared);
BENCHMARK(TextsMeasuredByHand)->Apply(compared);
BENCHMARK(TextsDrawnByLabels)->Arg(0)->Arg(1)->Apply(compared);
BENCHMARK(TextsDrawnByHand)->Arg(0)->Arg(1)->Apply(compared);
