/*
 * Tries out the paging and scrolling widgets with simple content. addBoard draws a framed
 * background, addArea makes a placed layer and text makes a label, and pages assemble these around
 * a tab container, a scrollable text, a page scroll view or a scroll layer. Some pages end with
 * simulated presses and touches, so the widget is seen after or in the middle of a gesture, which
 * needs it to be on the stage by then.
 */
#include "game/view/widget/TAVScrollableText.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "libs/uiExtension/PageScrollView.h"
#include "libs/uiExtension/ScrollLayer.h"
#include "platform/engine/base/Array.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/testing/TestDriver.h"
#include "tests/gallery/Gallery.h"
#include "tests/support/Press.h"

using engine::Layer;
using engine::Size;
using engine::TestDriver;

namespace {

void addBoard(engine::Node* parent, const engine::Point& middle, const Size& size) {
    auto* board = engine::NineSliceSprite::create("game/gui/panelResources/frame/board.png");
    board->setPreferredSize(size);
    board->setPosition(middle);
    parent->addChild(board);
}

Layer* addArea(engine::Node* parent, const engine::Point& corner, const Size& size) {
    Layer* area = Layer::create();
    area->setContentSize(size);
    area->setPosition(corner);
    parent->addChild(area);
    return area;
}

// The label comes back without a parent; the caller has to add it or hand it to a widget.
engine::Label* text(const std::string& text, const engine::Point& middle, const Size& box) {
    auto* label = engine::Label::create(text, engine::kGameFont, 25, box);
    label->setColor({40, 22, 10});
    label->setPosition(middle);
    return label;
}

constexpr const char* kStory =
    "从前，风住在晨风村的风铃里。每天早上，它推一推磨坊的翅膀，掀一掀面包师的帽子，再去红叶林里数叶子。"
    "有一天下雨，风跑进山洞躲雨，洞里的蘑菇冲着它打喷嚏，它就再也不敢出来了。\n\n"
    "风铃不响，磨坊不转，面包也不香了。穗安爷爷坐在村口，听了三天，什么也没有听见。"
    "“得有人去看看。”他说，“得有人不怕痒。”\n\n"
    "于是你系好鞋带，带上手帕，往北走去。红叶落在你的肩膀上，像有人轻轻拍了拍你：早啊，孩子。";

const GalleryPages kPages = {
    {"pages-tabs",
     [](engine::Scene* stage) {
         addBoard(stage, {240, 400}, {440, 560});
         TAVTabViewContainer* tabs = TAVTabViewContainer::create();
         // The strip covers y 615 to 658 and the content area below it 150 to 600, which leaves a
         // gap of 15 between them.
         tabs->setTabArea(addArea(stage, {45, 615}, {390, 43}));
         tabs->setContentLayer(addArea(stage, {45, 150}, {390, 450}));
         for (const char* name : {"附近", "好友", "申请", "黑名单"}) {
             // 195, 225 is the middle of the content area of 390 by 450.
             tabs->addTabPage(name, text(std::string("这里是") + name + "。", {195, 225}, {360, 0}));
         }
         tabs->addButtonTips(2, engine::Sprite::create("game/gui/panelResources/common/but_tips.png"));
         // The tab is found by its label, so it must have been added by the loop before.
         pressWhatSays("好友");
     }},
    {"pages-scrollable-text",
     [](engine::Scene* stage) {
         addBoard(stage, {240, 400}, {440, 400});
         TAVScrollableText* story = TAVScrollableText::create();
         story->setContentSize({380, 340});
         // The board spans 20 to 460 across and 200 to 600 up; a text of 380 by 340 from 50, 230
         // leaves 30 free on each side.
         story->setPosition(50, 230);
         story->setHorizontalAlignment(engine::HAlign::Left);
         story->setFontSize(25);
         story->setFontColor({40, 22, 10});
         story->setString(kStory);
         stage->addChild(story);
     }},
    {"pages-scroll-view",
     [](engine::Scene* stage) {
         addBoard(stage, {240, 400}, {440, 400});
         Layer* row = Layer::create();
         for (int i = 0; i < 3; ++i) {
             const std::string name = "VIP " + std::to_string(i + 1);
             // The labels sit at x 190, 570 and 950, the middles of three pages that are 380 wide;
             // 170 is half the height of 340.
             row->addChild(text(name, {190 + 380 * static_cast<float>(i), 170}, {380, 0}));
         }
         PageScrollView* pages = PageScrollView::create();
         pages->setViewSize({380, 340});
         pages->setPosition(50, 230);
         // The count has to agree with the number of labels the loop added.
         pages->setContainer(row, 3);
         stage->addChild(pages);
         // The finger goes 160 to the left and is not lifted, so after ten frames the view is
         // still being dragged.
         TestDriver::touchDown(400, 400);
         TestDriver::touchMove(240, 400);
         TestDriver::frames(10);
     }},
    {"pages-scroll-layer",
     [](engine::Scene* stage) {
         auto* pages = new engine::Array;
         for (int i = 0; i < 4; ++i) {
             // Here a page is a layer of its own whose content uses the same screen positions as
             // the other pages' boards.
             Layer* page = Layer::create();
             addBoard(page, {240, 400}, {440, 400});
             page->addChild(text("第 " + std::to_string(i + 1) + " 页", {240, 400}, {380, 0}));
             pages->add(page);
         }
         stage->addChild(ScrollLayer::nodeWithLayers(pages, 0));
         // Lets the layer go through one frame before the first touch reaches it.
         TestDriver::frame();
         TestDriver::touchDown(400, 400);
         // The drag takes two steps, 40 and then 160 to the left, and unlike the one on the scroll
         // view it ends with a release.
         TestDriver::touchMove(360, 400);
         TestDriver::touchMove(200, 400);
         TestDriver::touchUp(200, 400);
     }},
};

}  // namespace
