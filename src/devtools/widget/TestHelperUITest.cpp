/*
 * Shows twenty plain rectangles through the helper that lays out an array of nodes. Each press of
 * the menu entry makes a new set with sizes drawn again.
 */
#include "devtools/widget/TestHelperUITest.h"

#include "devtools/TestHelper.h"
#include "game/data/TAVCommon.h"
#include "game/data/style/CStyle.h"
#include "platform/engine/tree/ColorLayer.h"

namespace {

std::vector<engine::Node*> createNodes() {
    constexpr int kCount = 20;
    std::vector<engine::Node*> nodes;
    for (int i = 0; i < kCount; i++) {
        const auto width = static_cast<float>(TAVCommon::rand(100, 200));
        const auto height = static_cast<float>(TAVCommon::rand(150, 200));
        // Even indices are white and odd ones black, so that neighbours in the array can be told
        // apart.
        const engine::Color4& color = i % 2 == 0 ? CStyle::WHITE : CStyle::BLACK;
        nodes.push_back(engine::ColorLayer::create(color, width, height));
        nodes.back()->setAnchor({0, 0});
    }
    return nodes;
}

}  // namespace

TestHelperUITest::TestHelperUITest() {
    createDisplayLayer();
    createTestMenu({{"showNodes", [this] { TestHelper::showNodeArray(getDisplayLayer(), createNodes()); }}});
}
