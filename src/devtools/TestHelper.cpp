/*
 * Helps tests with files, sample data and simple views. The first call of instance adds the search
 * paths for packaged test files and logs the folders in use. The sample functions cut hex text out
 * of a resource and turn it into bytes, while the functions for textures and nodes lay them out
 * and leave it to showScrolling to put the result into a scroll view on the parent.
 */
#include "devtools/TestHelper.h"

#include <Poco/URI.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <memory>

#include "engine/graphics/QVCamera.h"
#include "engine/resource/QVFileUtil.h"
#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVDrawUtil.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/TAVIData.h"
#include "game/data/config/TAVConfig.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Menus.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/input/TouchListener.h"
#include "platform/engine/layout/LayoutReader.h"
#include "platform/engine/layout/LoaderRegistry.h"
#include "platform/engine/tree/Director.h"

using engine::log;
using engine::Node;
using engine::ScrollView;
using engine::Size;

namespace {

constexpr const char* kPackagedFolder = "test";
constexpr float kScreenWidth = 480;

/// Shows the content in a scroll view.
void showScrolling(Node* parent, Node* content, const Size& view, const Size& size) {
    // The size goes to both the content and the scroll view, so that the scrollable area matches
    // what was laid out.
    content->setContentSize(size);
    ScrollView* scrollView = Menus::createScrollView(view);
    scrollView->setPosition(0, 0);
    scrollView->setContainer(content);
    scrollView->setContentSize(size);
    parent->addChild(scrollView);
}

}  // namespace

TestHelper* TestHelper::instance() {
    static TestHelper helper;
    return &helper;
}

TestHelper::TestHelper() : m_testPath(TAVConfig::TEST_FULLPATH) {
    const auto start = std::chrono::steady_clock::now();
    // Packaged test files are also named without their folder.
    engine::Files::addSearchPath("test/");
    engine::Files::addSearchPath("test/gui/Published-iOS/");
    log("WritableRoot=%s", TAVConfig::WORK_FULLPATH.c_str());
    log("localTestPath=%s", m_testPath.c_str());
    const std::chrono::duration<double> time = std::chrono::steady_clock::now() - start;
    log("setup time = %f sec", time.count());
}

void TestHelper::getBigFilePath(std::string& dataPath, std::string& indexPath) const {
    dataPath = m_testPath + "bigFile/newbie-map-big/data";
    indexPath = dataPath + ".idx";
}

void TestHelper::setupBigFile() {
    QVResourceReader::instance()->ToBigFileMode(TAVConfig::WORK_FULLPATH);
}

void TestHelper::setupTestFiles() const {
    const std::string source = engine::Files::fullPath(kPackagedFolder) + "/";
    log("srcPath=%s", source.c_str());
    log("localTestPath=%s", m_testPath.c_str());
    // The folder has to exist before the copy; if it can't be made, nothing is copied.
    if (!QVFileUtil::makeDir(m_testPath)) return log("Fail to create the test folder");
    QVFileUtil::copyFiles(source,
                          {"db/table.db", "xdelta/text_new.txt", "xdelta/text_old.txt",
                           "xdelta/text_patch.bin", "newData.zip", "test.res/patch/res_c_patch_446_458.zip"},
                          m_testPath);
    log("copyFile done");
}

std::string TestHelper::getDownloadURL(const std::string& name) {
    // The path starts with a slash, so resolving it keeps the scheme and host of the base address
    // and replaces its whole path.
    return Poco::URI(Poco::URI(TAVConfig::CHECK_RES_URL), "/test/" + name).toString();
}

// Entries look like name:digits~, so from "a:0102~b:03~" the name b gives 03. Without the heading
// or a closing ~ the result is empty. The first match counts, so a name must not be the ending of
// an earlier one.
std::string TestHelper::getSampleDataHex(const std::string& file, const std::string& name) {
    const std::string text = QVFileUtil::getContentFromRes(file);
    const std::string heading = name + ":";
    const size_t start = text.find(heading);
    const size_t end = start == std::string::npos ? start : text.find('~', start);
    if (end == std::string::npos) return "";
    const size_t digits = start + heading.size();
    return text.substr(digits, end - digits);
}

// The bytes come from hexToByte and belong to the caller, who frees them with delete[], as
// hexStrToTAVData does through its unique_ptr. length receives their number.
unsigned char* TestHelper::getSampleData(const std::string& file, const std::string& name, int& length) {
    const std::string hex = getSampleDataHex(file, name);
    return QVStringUtil::hexToByte(hex.c_str(), length);
}

void TestHelper::hexStrToTAVData(const std::string& hex, const std::string& /*label*/, TAVIData& record) {
    int length = 0;
    const std::unique_ptr<unsigned char[]> bytes(QVStringUtil::hexToByte(hex.c_str(), length));
    log("data=%s", QVStringUtil::byteToHex(bytes.get(), length).c_str());
    log("dataLen=%d", length);
    record.fromBytes(bytes.get(), static_cast<uint32_t>(length));
}

ScrollView* TestHelper::setupTestMenu(const std::vector<std::string>& entries, engine::Object* target,
                                      const engine::MenuItem::Handler& handler) {
    constexpr Size kSize{250, 350};
    // 480 - 250 puts the menu's left edge at 230, so that it ends at the right side of the screen.
    return setupTestMenu(entries, target, handler, kSize, {kScreenWidth - kSize.width, 50});
}

ScrollView* TestHelper::setupTestMenu(const std::vector<std::string>& entries, engine::Object* target,
                                      const engine::MenuItem::Handler& handler, const Size& size,
                                      const engine::Point& position) {
    constexpr int kRowHeight = 50;
    ScrollView* menu = Menus::setupMenu(entries, target, handler, kRowHeight, size, position, {0, 0, 0, 100});
    // A short list gets a view only as tall as its content: content 150 high in a size of 350
    // leaves a view of 150. The scroll to the top comes later, when the view has its final height.
    menu->setViewSize({size.width, std::min(menu->contentSize().height, size.height)});
    // A press on an entry must not reach the view below the menu. Between the entries touches go through, as
    // a window may lie there.
    constexpr bool kSwallows = true;
    auto* finger = engine::TouchListener::create(kSwallows);
    finger->onBegan = [menu](engine::Touch* touch) {
        return touch->isPressTaken() && menu->isWithinReach(touch->location());
    };
    engine::Dispatcher::instance()->add(finger, menu);
    Menus::moveScrollToTop(menu);
    return menu;
}

engine::Text* TestHelper::getSenderData(engine::Object* sender) {
    return Buttons::getSenderData(sender);
}

void TestHelper::drawCameraBound() {
    const engine::Rect& seen = QVCamera::instance()->getVisibleRect();
    // The outline is drawn one unit inside each edge to stay within the visible part; for a width
    // of 480 it is 478 wide.
    QVDrawUtil::drawRect(seen.origin.x + 1, seen.origin.y + 1, seen.size.width - 2, seen.size.height - 2);
}

void TestHelper::drawTextureArray(Node* layer, const std::vector<engine::Texture*>& textures) {
    constexpr float kGap = 10, kBottom = 20;
    constexpr Size kView{kScreenWidth, 800};
    Node* column = engine::Layer::create();
    float y = kBottom, height = 0;
    for (engine::Texture* texture : textures) {
        const auto pixels = static_cast<float>(texture->pixelHeight());
        engine::Sprite* sprite = engine::Sprite::create(texture);
        // Half the height is added because the position is the sprite's centre, and floor keeps
        // that half a whole number. Heights of 100 and 50 give centres at 70 and 155.
        sprite->setPosition(engine::Director::instance()->windowSize().width / 2, y + std::floor(pixels / 2));
        column->addChild(sprite);
        y += pixels + kGap;
        height += pixels + kGap;
    }
    showScrolling(layer, column, kView, {kScreenWidth, height});
}

void TestHelper::showNodeArray(Node* parent, const std::vector<Node*>& nodes) {
    constexpr float kGap = 10;
    const Size view = engine::Director::instance()->windowSize();
    Node* rows = engine::Layer::create();
    float x = kGap, y = kGap, rowHeight = 0;
    for (Node* node : nodes) {
        const Size size = node->contentSize();
        // In a view 480 wide, nodes of 200 start at 10 and 220. The third would reach 630, so it
        // opens a new row, set off by the tallest node of this one plus the gap.
        if (x + size.width > view.width) {
            x = kGap;
            y += rowHeight + kGap;
            rowHeight = 0;
        }
        // A position refers to the node's anchor, so the anchor's share of the size is added to
        // bring the node's corner to x and y.
        node->setPosition(x + size.width * node->anchor().x, y + size.height * node->anchor().y);
        rows->addChild(node);
        rowHeight = std::max(rowHeight, size.height);
        x += size.width + kGap;
    }
    // y is where the last row begins, so the height of that row is still to be added.
    showScrolling(parent, rows, view, {kScreenWidth, y + rowHeight});
}

Node* TestHelper::readLayout(const std::string& file, const std::string& className,
                             engine::NodeLoader* loader, engine::Object* owner) {
    // A new registry for each call keeps the loader tied to this one read.
    engine::LoaderRegistry* registry = engine::LoaderRegistry::create();
    registry->add(className, loader);
    return engine::LayoutReader::create(registry)->read(file, owner);
}
