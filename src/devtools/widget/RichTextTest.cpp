/*
 * Tries out the rich text classes step by step: parsing markup, building nodes from it, showing
 * markup from a string or a file, typing into a box, and composing text by calls. The first two
 * subtests only write to the log. The others put their output into m_content, which is emptied at
 * the start of each subtest. Links in the label made by testFormatHelper() report back to
 * onLinkPressed().
 */
#include "devtools/widget/RichTextTest.h"

#include <rapidxml/rapidxml.hpp>

#include "devtools/widget/RandomColors.h"
#include "devtools/widget/RichTextEditBoxTestLayer.h"
#include "engine/gui/richtext/QVHtmlNode.h"
#include "engine/gui/richtext/QVHtmlNodeParser.h"
#include "engine/gui/richtext/QVRichTextFormatHelper.h"
#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "engine/resource/QVFileUtil.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/GradientLayer.h"

using engine::log;

namespace {

using Element = rapidxml::xml_node<>;

constexpr const char* kPicture = "game/gui/notification/icon_anouc1.png";
constexpr const char* kLinkPicture = "game/gui/notification/icon_baghint3.png";
constexpr const char* kLink = "www.example.com";

// Logs the root's name, then one line for each child and one for each attribute of a child
// element. It goes one level deep. For the sample in testReadHtml() the lines are "[html]",
// "[Hello World]", "[]" for the img without content, "src = earth.png" and "[Here it is the
// example]".
void logElement(const Element& root) {
    log("[%s]", root.name());
    for (const Element* child = root.first_node(); child; child = child->next_sibling()) {
        log("[%s]", child->value());
        // Text children are nodes too, but only elements have attributes.
        if (child->type() != rapidxml::node_element) continue;
        for (const auto* each = child->first_attribute(); each; each = each->next_attribute())
            log("%s = %s", each->name(), each->value());
    }
}

void testReadHtml() {
    std::string text = "<html>Hello World<img src='earth.png'/>Here it is the example</html>";
    // Logged before parsing, because the parser writes terminators into this very buffer.
    log("Test read html, srcText=%s", text.c_str());
    // The nodes point into text, so text must stay alive and unchanged as long as they are used.
    rapidxml::xml_document<> document;
    document.parse<0>(text.data());  // in place
    // The fixed markup has a root element, so first_node() isn't null here; other input would need
    // a check.
    logElement(*document.first_node());
}

void testCreateHtmlNode() {
    const std::string markup = std::string("<a href='") + kLink +
                               "'><img src='game/image/ThirdImage.png' width='123' height='456'/></a>";
    const auto root = QVHtmlNodeParser::instance()->parseHtmlString(markup, {255, 255, 255});
    // The parser's result is tested before use; without a root nothing is logged.
    if (root) log("%s", root->toString().c_str());
}

}  // namespace

// The gradient is added as a child at once, which keeps the plain pointer m_content valid for the
// life of the test.
RichTextTest::RichTextTest() : m_content(RandomColors::createGradient()) {
    addChild(m_content);
    createTestMenu({
        {"readHtml", testReadHtml},
        {"createHtmlNode", testCreateHtmlNode},
        {"createNode", [this] { testCreateNode(); }},
        {"createNodeByFile", [this] { testCreateNodeByFile(); }},
        {"editBox", [this] { testEditBox(); }},
        {"formatHelper", [this] { testFormatHelper(); }},
    });
}

void RichTextTest::subTestSelected(const std::string& tag) {
    // Has to come before the base class handles the choice, or the output of the new subtest would
    // be removed again. The gradient itself stays.
    m_content->removeAllChildren();
    BaseTest::subTestSelected(tag);
}

void RichTextTest::onLinkPressed(const std::string& link) {
    log("RichTextTest::onLinkPressed, link=%s", link.c_str());
}

void RichTextTest::testCreateNode() {
    const std::string markup = std::string("<a href='") + kLink + "'>Link Text</a><br/><img src='" +
                               kPicture +
                               "' width='0' height='0'/>"
                               "<font color='#FF0000'>Red Text</font><br/>"
                               "<font color='#FF0000' size='40'>Red Text</font>"
                               "<font color='#00FF00'>Blue Text</font>"
                               "<font color='#0000FF' size='40'>Green Text</font>"
                               "<font color='#FF0000'>Red Text</font>";
    constexpr engine::Size kUsualSize{200, 200};
    // addLabel() sets the label's size before the markup goes in.
    addLabel({0, 400}, kUsualSize, {255, 0, 0, 128})
        ->initWithRichText(markup, QVRichTextLabelTTF::DEFAULT_COLOR);
}

void RichTextTest::testCreateNodeByFile() {
    const std::string markup = QVFileUtil::getContentFromRes("test/richText/fontAndImageTest.txt");
    // An empty result ends the subtest before a label or its background is created.
    if (markup.empty()) return;
    addLabel({0, 400}, {200, 300}, {0, 0, 255, 128})
        ->initWithRichText(markup, QVRichTextLabelTTF::DEFAULT_COLOR);
}

void RichTextTest::testEditBox() {
    m_content->addChild(engine::autoreleased(new RichTextEditBoxTestLayer));
}

void RichTextTest::testFormatHelper() {
    QVRichTextLabelTTF* label = addLabel({50, 300}, {400, 400}, {0, 0, 0, 128});
    // Makes the presses on the links below arrive at onLinkPressed().
    label->setListener(this);
    // The helper appends pieces in the order of the calls. The three line breaks give four groups:
    // pictures, linked pictures, texts and text links. Each group has one piece with default
    // settings and one with an explicit size or font.
    QVRichTextFormatHelper* text = label->getFormatHelper();
    text->addImage(kPicture);
    text->addImage(kPicture, 100, 100);
    text->addLineBreak();
    text->addImageLink(kLinkPicture, kLink);
    text->addImageLink(kLinkPicture, "com.imageLink", 100, 100);
    text->addLineBreak();
    text->addText("Hello World");
    text->addText("Hello World", "Arial", 40, "#FFCC00");
    text->addLineBreak();
    text->addTextLink("Hello Link", kLink);
    text->addTextLink("Hello Link", "com.textLink", "Arial", 40, "#FF8800");
}

QVRichTextLabelTTF* RichTextTest::addLabel(const engine::Point& position, const engine::Size& size,
                                           const engine::Color4& background) {
    engine::ColorLayer* room = engine::ColorLayer::create(background, size.width, size.height);
    room->setPosition(position);
    // Added before the label, so that the text is drawn over it.
    m_content->addChild(room);
    QVRichTextLabelTTF* label = QVRichTextLabelTTF::create();
    label->setDimension(size);
    label->setPosition(position);
    m_content->addChild(label);
    // Owned by m_content: the pointer is good only until the next subtest empties it.
    return label;
}
