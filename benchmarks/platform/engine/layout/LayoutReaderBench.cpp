/*
 * Times the building of one view in two ways: from a layout file that readLayout writes to the
 * temporary folder, and by direct calls in buildInCode. Both take their parts in turn, kElements
 * as text and kBuilders as functions, and hang them into a layer of 396 by 76. start has to run
 * first in both, as it sets the package root for the relative image names.
 */
#include "platform/engine/layout/LayoutReader.h"

#include <filesystem>
#include <fstream>

#include "benchmarks/support/Compared.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/layout/LoaderRegistry.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Layer.h"
#include "tests/PackedWorld.h"

using namespace engine;

// Views from their layout files, beside the same nodes made by hand. Goals: under 0.3 ms for the 8 nodes of a
// list row, under 1 ms for the 30 of a small page.

namespace {

const char* const kFont = "WenQuanYi Micro Hei Mono";

/// What rows and pages mostly consist of. A view takes from these in turn.
const char* const kElements[] = {
    R"(<NineSlice image="frame/slip.png" pos="198,38" size="392,74" z="-1"/>)",
    R"(<Sprite image="item_icon/item_17.png" pos="38,40" tag="3"/>)",
    R"(<Label text="守林人的药水" pos="70,52" anchor="0,0.5" font="WenQuanYi Micro Hei Mono" fontSize="20"
              color="92,38,14"/>)",
    R"(<Label text="要绿色的，不要会冒泡的。" pos="70,27" anchor="0,0.5" font="WenQuanYi Micro Hei Mono"
              fontSize="14" color="92,38,14"/>)",
    R"(<Sprite image="money/icon_money2.png" pos="250,52"/>)",
    R"(<Label text="18" pos="266,52" anchor="0,0.5" font="WenQuanYi Micro Hei Mono" fontSize="18"
              color="92,38,14"/>)",
    R"(<Button title="接取" pos="345,40" size="80,44" font="WenQuanYi Micro Hei Mono" fontSize="18"
               normal="button/but_1_1.png" highlighted="button/but_1_2.png"/>)",
};

Label* label(const char* text, float size, const Point& position) {
    Label* label = Label::create(text, kFont, size);
    // Matches the anchor of the labels in kElements: x is the left edge, y the middle of the line.
    label->setAnchor({0, 0.5f});
    label->setPosition(position);
    label->setColor({92, 38, 14});
    return label;
}

// Entry for entry the counterpart of kElements, with the same order, positions, sizes and texts.
// Both are taken by i modulo their length, so an element added or changed in one list has to
// follow in the other, or the two benchmarks build different views.
Node* (*const kBuilders[])() = {
    []() -> Node* {
        auto* slip = NineSliceSprite::create("frame/slip.png");
        slip->setContentSize({392, 74});
        slip->setPosition(198, 38);
        slip->setZOrder(-1);
        return slip;
    },
    []() -> Node* {
        Sprite* sword = Sprite::create("item_icon/item_17.png");
        sword->setPosition(38, 40);
        sword->setTag(3);
        return sword;
    },
    []() -> Node* {
        return label("守林人的药水", 20, {70, 52});
    },
    []() -> Node* {
        return label("要绿色的，不要会冒泡的。", 14, {70, 27});
    },
    []() -> Node* {
        Sprite* coin = Sprite::create("money/icon_money2.png");
        coin->setPosition(250, 52);
        return coin;
    },
    []() -> Node* {
        return label("18", 18, {266, 52});
    },
    []() -> Node* {
        Button* button = Button::create("接取", kFont, 18);
        button->setBackground(NineSliceSprite::create("button/but_1_1.png"));
        button->setBackground(NineSliceSprite::create("button/but_1_2.png"), ControlState::Highlighted);
        button->setPreferredSize({80, 44});
        button->setPosition(345, 40);
        return button;
    },
};

void start() {
    TestDriver::start();
    Files::setPackageRoot(packedWorld() / "package/game/gui/panelResources");
}

void readLayout(benchmark::State& state) {
    start();
    const std::string file = std::filesystem::temp_directory_path() / "LayoutReaderBench.paneli";
    std::ofstream out(file);
    out << "<layout><Layer size='396,76'>";
    // The layer itself is the first node, hence one less: 8 nodes are the layer and each of the 7
    // elements once, 30 are the layer and 29 elements, which is four rounds and one more slip.
    for (int i = 0; i < state.range(0) - 1; ++i) out << kElements[i % std::size(kElements)];
    out << "</Layer></layout>";
    // The stream may still hold the end of the text in its buffer; closing writes it out before
    // the first read.
    out.close();
    for (auto _ : state) {
        benchmark::DoNotOptimize(LayoutReader::create(LoaderRegistry::create())->read(file));
        // Draining within the timed loop frees the nodes of each pass, so their end counts as well
        // and memory doesn't grow with the iterations.
        TestDriver::drainPool();
    }
    std::filesystem::remove(file);
}

void buildInCode(benchmark::State& state) {
    start();
    for (auto _ : state) {
        Layer* view = Layer::create();
        view->setContentSize({396, 76});
        for (int i = 0; i < state.range(0) - 1; ++i) view->addChild(kBuilders[i % std::size(kBuilders)]());
        TestDriver::drainPool();
    }
}

}  // namespace

BENCHMARK(readLayout)->ArgName("nodes")->Arg(8)->Arg(30)->Apply(compared);
BENCHMARK(buildInCode)->ArgName("nodes")->Arg(8)->Arg(30)->Apply(compared);
