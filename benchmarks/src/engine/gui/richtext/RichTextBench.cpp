/*
 * Times the rich text label in layout and in its first drawing, with plain Pango beside it for the
 * layout. texts writes the same lines for both sides and only the link tags differ, as each side
 * has its own markup. layOutLabels serves three of the benchmarks; ChatDrawnFirst calls it with
 * the clock stopped, so that laying out stays apart from the visits it times.
 */
#include <pango/pangocairo.h>

#include <string>
#include <vector>

#include "benchmarks/support/Compared.h"
#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/testing/TestDriver.h"

using namespace engine;

// 50 lines of a chat, laid out at once as when its window opens: a link, text that wraps, and a face picture
// or emoji in every fifth line. Beside them the same by hand, with one Pango layout for each line. And what
// the first frame with these lines costs. Last, a single text of 32 KB.

namespace {

constexpr float kWidth = 400;
constexpr float kFontSize = 22;

std::vector<std::string> texts(const char* linkStart, const char* linkEnd) {
    std::vector<std::string> texts;
    for (int i = 0; i < 50; ++i) {
        texts.push_back(formatted("%s玩家%d%s : 收强化石x%d，价格好商量，今晚8:30在镜湖边见%s", linkStart, i,
                                  linkEnd, i * 7, i % 5 ? "" : "\U0001F60A别迟到"));
    }
    return texts;
}

std::vector<Ref<QVRichTextLabelTTF>> layOutLabels(const std::vector<std::string>& texts) {
    std::vector<Ref<QVRichTextLabelTTF>> labels;
    for (const std::string& text : texts) {
        labels.push_back(QVRichTextLabelTTF::create());
        labels.back()->setDimension({kWidth, 80});
        labels.back()->initWithRichText(text, {255, 255, 255});
    }
    TestDriver::drainPool();
    return labels;
}

void ChatLaidOutByRichText(benchmark::State& state) {
    TestDriver::start();
    const std::vector<std::string> lines = texts("<a href='m_10005'>", "</a>");
    for (auto _ : state) layOutLabels(lines);
}

void ChatLaidOutByHand(benchmark::State& state) {
    // Context and font are made once, outside the loop; the layouts are new in each pass, like the
    // labels on the other side.
    PangoContext* context = pango_font_map_create_context(pango_cairo_font_map_get_default());
    PangoFontDescription* font = pango_font_description_from_string("Helvetica");
    pango_font_description_set_absolute_size(font, kFontSize * PANGO_SCALE);
    const std::vector<std::string> lines = texts("<span color='#ffe400'>", "</span>");
    for (auto _ : state) {
        std::vector<PangoLayout*> layouts;
        for (const std::string& line : lines) {
            PangoLayout* layout = pango_layout_new(context);
            pango_layout_set_font_description(layout, font);
            // The width is in Pango's units, 400 * 1024 = 409600. Without it the lines wouldn't
            // wrap, while the labels are given a width of 400.
            pango_layout_set_width(layout, static_cast<int>(kWidth * PANGO_SCALE));
            pango_layout_set_markup(layout, line.data(), static_cast<int>(line.size()));
            // The sizes aren't wanted, but asking for them makes Pango lay the text out, which it
            // otherwise puts off.
            pango_layout_get_pixel_size(layout, nullptr, nullptr);
            layouts.push_back(layout);
        }
        for (PangoLayout* layout : layouts) g_object_unref(layout);
    }
    pango_font_description_free(font);
    g_object_unref(context);
}

void LongTextLaidOut(benchmark::State& state) {
    TestDriver::start();
    // Whole sentences are added until 32 * 1024 = 32768 bytes are reached, so the text may end a
    // little above that and no character is cut.
    std::string text;
    while (text.size() < 32 * 1024) text += "收强化石x3，价格好商量，今晚8:30在镜湖边见。";
    for (auto _ : state) layOutLabels({text});
}

void ChatDrawnFirst(benchmark::State& state) {
    TestDriver::start();
    const std::vector<std::string> lines = texts("<a href='m_10005'>", "</a>");
    for (auto _ : state) {
        state.PauseTiming();
        const auto labels = layOutLabels(lines);
        Renderer::instance()->beginFrame();
        state.ResumeTiming();
        for (QVRichTextLabelTTF* label : labels) label->visit();
    }
}

}  // namespace

BENCHMARK(ChatLaidOutByRichText)->Apply(compared);
BENCHMARK(ChatLaidOutByHand)->Apply(compared);
BENCHMARK(ChatDrawnFirst)->Apply(compared);
BENCHMARK(LongTextLaidOut)->Apply(compared);
