/*
 * Provides the common ground of the test scenes: a menu of entries, a grey layer on which a chosen
 * test shows its content, and helpers for building both. A click travels from menuIsClicked() to
 * subTestSelected(), which looks up the tag in m_subTests, empties the display layer and runs the
 * test found. Entering the scene releases unused resources and resets the picture sheets, and
 * leaving it clears the action manager, so that tests start without leftovers. The display layer
 * exists only after createDisplayLayer().
 */
#include "devtools/navigator/BaseTest.h"

#include <algorithm>

#include "devtools/TestHelper.h"
#include "devtools/navigator/CameraControlLayer.h"
#include "devtools/navigator/QVTestManager.h"
#include "devtools/scene/TextMenu.h"
#include "engine/graphics/PictureSheets.h"
#include "engine/resource/QVResourceManager.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/TAVActionManager.h"
#include "game/view/widget/Menus.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/Director.h"

namespace {

// The tag is what follows the first '~': "Attack~atk" gives "atk", and "a~b~c" gives "b~c".
// Without a mark, the whole entry is its own tag.
std::string tagOf(const std::string& entry) {
    const size_t mark = entry.find('~');
    return mark == std::string::npos ? entry : entry.substr(mark + 1);
}

/// Cuts the line into pieces of at most `longest` bytes. It never cuts a character in two.
std::vector<std::string> cut(const std::string& line, size_t longest) {
    // In UTF-8, every byte of a character after its first has the bits 10 at the top, which is
    // what the mask tests. The end of the line never counts as inside.
    const auto isInsideCharacter = [&line](size_t at) {
        return at < line.size() && (line[at] & 0xC0) == 0x80;
    };
    std::vector<std::string> pieces;
    size_t start = 0;
    // The body runs once even for an empty line, which therefore yields one empty piece and keeps
    // its row in a list. For other lines, `longest` must be at least 1, or `start` would never
    // advance.
    do {
        // Steps back from the limit to the start of a character. With two characters of three
        // bytes each and a limit of 4, `end` goes from 4 back to 3, so the pieces have three bytes
        // each.
        size_t end = std::min(line.size(), start + longest);
        while (end > start && isInsideCharacter(end)) end--;
        // `longest` is less than one character
        if (end == start) end = std::min(line.size(), start + longest);
        pieces.push_back(line.substr(start, end - start));
        start = end;
    } while (start < line.size());
    return pieces;
}

}  // namespace

BaseTest::BaseTest() = default;
BaseTest::~BaseTest() = default;

void BaseTest::onEnter() {
    Scene::onEnter();
    QVResourceManager::instance()->releaseUnusedResource();
    PictureSheets::instance()->startAfresh();
}

void BaseTest::onExit() {
    Scene::onExit();
    TAVActionManager::instance()->clear();
}

bool BaseTest::closeWindow() {
    QVTestManager::instance()->back();
    return true;
}

void BaseTest::subTestSelected(const std::string& tag) {
    engine::log("testTag=%s", tag.c_str());
    // Both tags are compared in lower case, so case doesn't matter; of several equal tags, the
    // first wins.
    const auto test = std::ranges::find(m_subTests, QVStringUtil::inLowerCase(tag), [](const SubTest& each) {
        return QVStringUtil::inLowerCase(tagOf(each.entry));
    });
    // Returns before the display is cleared, so an unknown tag, or an entry without a function,
    // leaves the present content standing.
    if (test == m_subTests.end() || !test->run) return;
    clearDisplayLayer();
    test->run();
}

void BaseTest::createTestMenu(const std::vector<SubTest>& tests) {
    // Keeps the tests, because a later click brings only a tag and the function is looked up here.
    // The overload for plain strings doesn't touch this list.
    m_subTests = tests;
    std::vector<std::string> entries;
    for (const SubTest& test : tests) entries.push_back(test.entry);
    createTestMenu(entries);
}

void BaseTest::createTestMenu(const std::vector<std::string>& entries) {
    // The display layer may be added after the menu and gets no explicit order, so the menu needs
    // one to stay in front.
    constexpr int kInFrontOfTheDisplay = 1;
    m_menu =
        TestHelper::setupTestMenu(entries, this, [this](engine::Object* sender) { menuIsClicked(sender); });
    addChild(m_menu, kInFrontOfTheDisplay);
}

void BaseTest::menuIsClicked(engine::Object* sender) {
    if (const engine::Text* tag = TestHelper::getSenderData(sender)) subTestSelected(tag->string());
}

void BaseTest::setMenuPosition(float x, float y) {
    if (m_menu) m_menu->setPosition(x, y);
}

void BaseTest::setMenuHeight(float height) {
    if (!m_menu) return;
    m_menu->setViewSize({m_menu->viewSize().width, height});
    // The old scroll offset belonged to the former height, so the list is moved to its top again.
    Menus::moveScrollToTop(m_menu);
}

// Creates the layer at the first call and returns the same one afterwards. Call it before
// addChildToDisplay(), which drops the node while there is no layer.
engine::ColorLayer* BaseTest::createDisplayLayer() {
    if (!m_displayLayer) {
        m_displayLayer = engine::ColorLayer::create({128, 128, 128, 255});
        addChild(m_displayLayer);
    }
    return m_displayLayer;
}

void BaseTest::clearDisplayLayer() {
    if (m_displayLayer) m_displayLayer->removeAllChildren();
}

void BaseTest::addChildToDisplay(engine::Node* node) {
    if (m_displayLayer && node) m_displayLayer->addChild(node);
}

engine::Label* BaseTest::createMenuLabel(const std::string& text) {
    return engine::Label::create(text, "Arial", 18);
}

engine::Sprite* BaseTest::createBackground(float width, float height) {
    engine::Sprite* sprite = engine::Sprite::create("buttonBackground.png", {2, 2, 2, 2});
    if (!sprite) return nullptr;
    sprite->setScale(width, height);
    sprite->setPosition(0, 0);
    return sprite;
}

engine::Layer* BaseTest::createCameraControlLayer() {
    return CameraControlLayer::create();
}

// Shows each line as one or more menu items that do nothing when clicked. `maxChars` counts bytes,
// so text outside ASCII breaks after fewer characters.
engine::ScrollView* BaseTest::createScrollStringList(const std::vector<std::string>& lines, float fontSize,
                                                     size_t maxChars) {
    constexpr float kGap = 5;
    const engine::Size view = engine::Director::instance()->windowSize();
    std::vector<TextMenu::Item> items;
    for (const std::string& line : lines)
        for (const std::string& piece : cut(line, maxChars)) items.push_back({piece, {}});
    engine::Menu* menu = TextMenu::create(nullptr, items, fontSize);
    menu->alignVertically(kGap);
    float height = 0;
    // Each item counts with one gap: 30 items of height 20 need 30 * (20 + 5) = 750.
    for (const engine::Node* item : menu->children()) height += item->contentSize().height + kGap;
    // The content is never lower than the view, so a short list still fills the window and is
    // centred in it.
    height = std::max(view.height, height);
    menu->setPosition(view.width / 2, height / 2);

    engine::Layer* content = engine::Layer::create();
    content->setContentSize({view.width, height});
    content->addChild(menu);
    auto* list = engine::ScrollView::create(view, content);
    list->setDirection(engine::ScrollDirection::Vertical);
    list->setClips(false);
    list->setContentOffset(list->minOffset());
    return list;
}
