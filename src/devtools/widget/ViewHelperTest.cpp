/*
 * Tries out the helpers for buttons, bars, toasts and the placing of nodes, with one menu entry
 * for each. The constructor makes the display layer and the menu, and an entry then builds its
 * nodes anew whenever it is pressed. The grey button and the bars are added to the scene itself,
 * not to the display layer. One list of button types serves both the entry that shows their images
 * and the one that shows whole buttons.
 */
#include "devtools/widget/ViewHelperTest.h"

#include "devtools/TestHelper.h"
#include "engine/util/VisibleRect.h"
#include "game/data/TAVCommon.h"
#include "game/data/player/TAVModel.h"
#include "game/data/style/CRes.h"
#include "game/data/style/CStyle.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Pictures.h"
#include "game/view/widget/Placement.h"
#include "game/view/widget/TAVBar.h"
#include "game/view/widget/Toasts.h"
#include "libs/uiExtension/PageScrollView.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::ColorLayer;

namespace {

constexpr TAVButtonType kButtonTypes[] = {TAVButtonType::Answer, TAVButtonType::InvalidAnswer,
                                          TAVButtonType::Wood,   TAVButtonType::Green,
                                          TAVButtonType::Red,    TAVButtonType::Row};

// The cast gives null both for a node without an object and for an object of another type, so
// either logs an empty name. The node itself must not be null.
void logModelOf(const engine::Node* node) {
    const auto* model = dynamic_cast<const TAVModel*>(node->userObject());
    engine::log("name = %s", model ? model->m_name.c_str() : "");
}

}  // namespace

ViewHelperTest::ViewHelperTest() {
    createDisplayLayer();
    createTestMenu({
        {"addPageScrollView", [this] { testAddPageScrollView(); }},
        {"IconTextButton", [this] { testIconTextButton(); }},
        {"GetButtonImages", [this] { testGetButtonImages(); }},
        {"ButtonType", [this] { testButtonType(); }},
        {"IconButton", [this] { testIconButton(); }},
        {"AddNodesToParent", [this] { testAddNodesToParent(); }},
        {"Toast", [] { Toasts::showToastText("Testing ABCDEFG"); }},
        {"GrayButton", [this] { testGrayButton(); }},
        {"Bar", [this] { testBar(); }},
        {"grayImage", [this] { testGrayImage(); }},
    });
}

void ViewHelperTest::testAddPageScrollView() {
    constexpr int kPages = 10, kPageWidth = 200;
    engine::Layer* pages = engine::Layer::create();
    for (int i = 0; i < kPages; i++) {
        // The red falls from page to page so that they can be told apart: 255 / 1 = 255, 255 / 2 =
        // 127, and 255 / 10 = 25 on the last.
        const auto red = static_cast<uint8_t>(255 / (i + 1));
        ColorLayer* page = ColorLayer::create({red, 0, 0, 255}, 190, 190);
        // Pages are 190 wide but stand 200 apart, which leaves a gap of 10. The page with index 3
        // starts at 600.
        page->setPosition(static_cast<float>(kPageWidth * i), 0);
        pages->addChild(page);
    }
    PageScrollView* view = PageScrollView::create();
    // The same 200 is the spacing of the pages, the page width and the size of the view, so a
    // scroll by whole page widths brings one page exactly into view. Change them together.
    view->setViewSize({kPageWidth, kPageWidth});
    view->setContainer(pages, kPages, kPageWidth);
    addChildToDisplay(view);
}

// Makes the sample button for two of the entries, which differ only in the types they pass. The
// caller still has to place it and give it a parent.
engine::Button* ViewHelperTest::createButton(TAVButtonType type) {
    constexpr int kJob = 3;
    return Buttons::createIconTextButton(CRes::getJobTexture(kJob), "Testing Button", TAVTextSize::Large,
                                         engine::HAlign::Left, {300, 80}, type, this, {});
}

void ViewHelperTest::testIconTextButton() {
    engine::Button* button = createButton(TAVButtonType::Answer);
    button->setPosition(VisibleRect::center());
    addChildToDisplay(button);
}

void ViewHelperTest::testGetButtonImages() {
    std::vector<engine::Texture*> textures;
    for (const TAVButtonType type : kButtonTypes) {
        std::string normal, pressed;
        Buttons::getButtonImages(type, normal, pressed);
        // A name that gives no texture is skipped, so at most 12 are drawn: a normal and a pressed
        // one for each of the six types.
        for (const std::string& name : {normal, pressed})
            if (engine::Texture* texture = engine::TextureCache::instance()->load(name))
                textures.push_back(texture);
    }
    TestHelper::drawTextureArray(getDisplayLayer(), textures);
}

void ViewHelperTest::testButtonType() {
    std::vector<engine::Node*> buttons;
    for (const TAVButtonType type : kButtonTypes) buttons.push_back(createButton(type));
    TestHelper::showNodeArray(getDisplayLayer(), buttons);
}

void ViewHelperTest::testIconButton() {
    const auto press = [](engine::Object*, engine::ControlEvent) { engine::log("a press is clicked!!"); };
    const CStyle::ButtonPictures& pictures = CStyle::instance()->closeFullButton;
    std::vector<engine::Node*> buttons;
    // The same two pictures at five sizes; the first, 0 by 0, tries the edge case of no size at
    // all.
    for (const float size : {0, 60, 120, 180, 240})
        buttons.push_back(Buttons::createIconButton(pictures[0], pictures[1], {size, size}, this, press));
    TestHelper::showNodeArray(getDisplayLayer(), buttons);
}

void ViewHelperTest::testAddNodesToParent() {
    std::vector<engine::Node*> nodes;
    // Six widths of about 100 to 150 add up to more than the parent's 480, so the blocks can't all
    // stand in one row.
    for (const engine::Color4& color :
         {CStyle::RED, CStyle::GREEN, CStyle::YELLOW, CStyle::BLUE, CStyle::RED, CStyle::GREEN}) {
        const auto width = static_cast<float>(TAVCommon::rand(100, 150));
        const auto height = static_cast<float>(TAVCommon::rand(50, 60));
        nodes.push_back(ColorLayer::create(color, width, height));
        // Anchored at their origin, so that blocks of different sizes line up by a corner and not
        // by their centres.
        nodes.back()->setAnchor({0, 0});
    }
    ColorLayer* parent = ColorLayer::create(CStyle::BLACK, 480, 400);
    parent->setPosition(0, 200);
    addChildToDisplay(parent);
    Placement::addNodesToParent(parent, nodes, 10, 30, 400, 20);
}

void ViewHelperTest::testGrayButton() {
    engine::Button* button = Buttons::createButton("I am GRAY", TAVTextSize::Large, {300, 80}, this, {});
    button->setPosition(200, 300);
    // Belongs with the next call, which greys only the look of the disabled state. An enabled
    // button wouldn't show it.
    button->setEnabled(false);
    Buttons::setButtonToGray(button, engine::ControlState::Disabled);
    addChild(button);
}

void ViewHelperTest::testBar() {
    constexpr engine::Size kSize{200, 12};
    constexpr struct {
        TAVBar::BarType type;
        engine::Point position;
    } kBars[] = {{TAVBar::EXP, {100, 100}}, {TAVBar::HP, {100, 160}}, {TAVBar::MP, {100, 220}}};
    for (const auto& bar : kBars) {
        engine::Layer* place = engine::Layer::create();  // which the bar fills
        // The size has to be there before addBar, since the bar takes its extent from the place.
        place->setContentSize(kSize);
        place->setPosition(bar.position);
        addChild(place);
        Pictures::addBar(place, bar.type, 0.8F, {0, 0});
    }
}

// Checks that a node keeps its user object when it leaves its parent. The two local references
// keep layer and model alive after the removal, so both can still be read. If the object stays,
// the same name is logged three times.
void ViewHelperTest::testGrayImage() {
    const engine::Ref<TAVModel> model = engine::adopt(new TAVModel);
    model->m_name = "Test Model";
    const engine::Ref<ColorLayer> layer = ColorLayer::create({0, 0, 255, 255});
    layer->setUserObject(model);
    addChildToDisplay(layer);
    logModelOf(layer);
    layer->removeFromParent();
    // By now the layer has no parent; the second call tries that case.
    layer->removeFromParent();
    engine::log("name = %s", model->m_name.c_str());
    logModelOf(layer);
}
