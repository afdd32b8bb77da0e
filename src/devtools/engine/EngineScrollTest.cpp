/*
 * Shows a scroll view filled with coloured bars, either as it is created or vertical and moved to
 * its top. Both entries use showScrollView(), and testTopDown() then adjusts the view it returns.
 */
#include "devtools/engine/EngineScrollTest.h"

#include "game/view/widget/Menus.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::ScrollView;

EngineScrollTest::EngineScrollTest() {
    createDisplayLayer();
    createTestMenu({
        {"simple", [this] { showScrollView(); }},
        {"topDown", [this] { testTopDown(); }},
    });
    setMenuPosition(230, 520);  // above the view
}

void EngineScrollTest::testTopDown() {
    ScrollView* view = showScrollView();
    view->setDirection(engine::ScrollDirection::Vertical);
    // Bar 0 is at the bottom of the content, so the top is the end with the last bar.
    Menus::moveScrollToTop(view);
}

/// Bars that get bluer upwards.
ScrollView* EngineScrollTest::showScrollView() {
    constexpr engine::Size kView{300, 400};
    constexpr int kBars = 8, kBarDistance = 120, kMargin = 20;
    ScrollView* view = ScrollView::create(kView);
    for (int i = 0; i < kBars; i++) {
        // The last bar gets 20 * 7 = 140. More than 13 bars would exceed 255 and wrap around.
        const auto blue = static_cast<uint8_t>(20 * i);
        engine::ColorLayer* bar = engine::ColorLayer::create({100, 100, blue, 255}, 200, 100);
        bar->setPosition(0, static_cast<float>(kBarDistance * i + kMargin));
        view->addChild(bar);
    }
    // The height is 8 * 120 + 20 = 980. The last bar covers 860 to 960, which leaves the margin of
    // 20 above it as well as below the first.
    view->setContentSize({kView.width, kBars * kBarDistance + kMargin});
    view->setPosition(50, 100);
    addChildToDisplay(view);
    return view;
}
