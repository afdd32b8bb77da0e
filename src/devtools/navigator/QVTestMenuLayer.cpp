/*
 * Stacks a strip with a button for each node that has test data, and puts the stack into a scroll
 * view. Each button carries its node as user object, so one handler serves them all and passes the
 * node to QVTestManager::moveToTestNode(), which replaces the scene.
 */
#include "devtools/navigator/QVTestMenuLayer.h"

#include <algorithm>

#include "devtools/navigator/QVTestManager.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/Director.h"

using engine::ColorLayer;
using engine::Node;

namespace {

std::vector<Node*> childrenOf(const Node* parent) {
    std::vector<Node*> nodes;
    for (Node* child : parent->children()) nodes.push_back(child);
    return nodes;
}

}  // namespace

QVTestMenuLayer::QVTestMenuLayer(const Node* parent) : QVTestMenuLayer(childrenOf(parent)) {}

QVTestMenuLayer::QVTestMenuLayer(const std::vector<Node*>& nodes) {
    constexpr float kWidth = 480, kRowHeight = 40, kMostHeight = 760;
    const engine::Color4 kGround{255, 0, 0, 255}, kStrip{0, 0, 255, 125};
    setTouchEnabled(true);
    const float width = engine::Director::instance()->windowSize().width;
    ColorLayer* rows = ColorLayer::create(kGround, width, 0);
    float height = 0;
    for (Node* node : nodes) {
        const QVTestData* data = QVTestData::getQVTestDataFromNode(node);
        // Leaves no gap, as the height grows only for nodes that get a strip.
        if (!data) continue;
        ColorLayer* strip = ColorLayer::create(kStrip, kWidth, kRowHeight);
        strip->setPosition((width - kWidth) / 2, height);
        engine::Button* button = engine::Button::create(data->name, "Arial", 24);
        button->setPosition(kWidth / 2, kRowHeight / 2);
        button->setUserObject(node);
        button->addHandler(
            this, [this](engine::Object* sender, engine::ControlEvent) { onMenuItemPressed(sender); },
            engine::ControlEvent::TouchUpInside);
        strip->addChild(button);
        rows->addChild(strip);
        height += kRowHeight;
    }
    // The height is known only now; the layer was created with 0.
    rows->setContentSize({width, height});
    // Five entries make 200, and the view is just as high. With 25 entries the rows are 1000 high,
    // the view stops at 760 and the rest is reached by scrolling.
    auto* view = engine::ScrollView::create({kWidth, std::min(height, kMostHeight)}, rows);
    view->setDirection(engine::ScrollDirection::Vertical);
    addChild(view);
}

void QVTestMenuLayer::onMenuItemPressed(engine::Object* sender) {
    const auto* button = dynamic_cast<Node*>(sender);
    // A sender that isn't a node, or that carries none, is ignored.
    if (auto* node = button ? dynamic_cast<Node*>(button->userObject()) : nullptr)
        QVTestManager::instance()->moveToTestNode(node);
}
