/*
 * Builds rich text out of plain nodes: the label's children are lines, and the pieces of text,
 * pictures and links are children of these lines. appendRichText() parses markup, moves the parsed
 * nodes into m_root and lets them add their pieces through the line methods, with m_lineX as the
 * pen; arrangeLines() then cuts, measures and stacks the lines. m_root outlives the lines, so
 * after a changed dimension, line limit or font visit() can build them anew from it.
 */
#include "engine/gui/richtext/QVRichTextLabelTTF.h"

#include <algorithm>

#include "engine/gui/richtext/QVHtmlNode.h"
#include "engine/gui/richtext/QVHtmlNodeParser.h"
#include "engine/gui/richtext/QVRichTextFormatHelper.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/control/Button.h"

using engine::Button;
using engine::Color3;
using engine::Node;
using engine::Size;

QVRichTextLabelTTF* QVRichTextLabelTTF::create() {
    return engine::createWithInit<QVRichTextLabelTTF>();
}

QVRichTextLabelTTF::QVRichTextLabelTTF()
    : m_root(std::make_unique<QVHtmlNode>()), m_formatHelper(std::make_unique<QVRichTextFormatHelper>(this)) {
    updateChildNodeContentSize();
}

QVRichTextLabelTTF::~QVRichTextLabelTTF() = default;

// ---- Defaults

void QVRichTextLabelTTF::setDimension(const Size& size) {
    m_dimension = size;
    m_needsLayout = true;
}

void QVRichTextLabelTTF::setMostLines(int count) {
    m_mostLines = count;
    m_needsLayout = true;
}

void QVRichTextLabelTTF::setDefaultFontName(const std::string& name) {
    m_defaultFontName = name;
    m_needsLayout = true;
}

void QVRichTextLabelTTF::setDefaultFontSize(float size) {
    m_defaultFontSize = size;
    m_needsLayout = true;
}

// ---- Text

void QVRichTextLabelTTF::initWithRichText(const std::string& markup, const Color3& color) {
    clearText();
    appendRichText(markup, color);
}

void QVRichTextLabelTTF::appendRichText(const std::string& markup, const Color3& color) {
    const auto parsed = QVHtmlNodeParser::instance()->parseHtmlString(markup, m_defaultColor);
    if (!parsed) return;
    // The new text is laid out with the present settings.
    if (m_root->children().empty()) m_needsLayout = false;
    for (auto& node : parsed->clearAllChildren()) {
        node->setFontColor(color);
        // The node must be kept in m_root as well as laid out, or a later layOut() would lose its
        // text.
        m_root->addChild(std::move(node))->appendNode(this);
    }
    arrangeLines();
}

// m_root must be emptied together with the lines, or the next layOut() would bring the old text
// back.
void QVRichTextLabelTTF::clearText() {
    m_root->removeAllChildren();
    removeAllChildren();
    m_lineX = 0;
    updateChildNodeContentSize();
}

void QVRichTextLabelTTF::visit() {
    // However many settings have changed, they cost one layout, here, before the children are
    // visited.
    if (m_needsLayout) layOut();
    Layer::visit();
}

void QVRichTextLabelTTF::layOut() {
    removeAllChildren();
    m_lineX = 0;
    for (const auto& node : m_root->children()) {
        node->setFontColor(m_defaultColor);
        node->appendNode(this);
    }
    arrangeLines();
    m_needsLayout = false;
}

// ---- Links

Button* QVRichTextLabelTTF::asLink(Button* button, const std::string& link) {
    // The link travels with the button as its user object, where onLinkPressed() finds it again.
    button->setUserObject(engine::adopt(new engine::Text(link)));
    button->addHandler(
        this, [this](engine::Object* sender, engine::ControlEvent) { onLinkPressed(sender); },
        engine::ControlEvent::TouchUpInside);
    return button;
}

void QVRichTextLabelTTF::onLinkPressed(engine::Object* sender) {
    const auto* node = dynamic_cast<Node*>(sender);
    if (!node) return engine::log("[Error]QVRichTextLabelTTF::onLinkPressed, sender is not a node");
    if (!node->userObject()) {
        return engine::log("[Error]QVRichTextLabelTTF::onLinkPressed, node does not have user object");
    }
    const auto* link = dynamic_cast<engine::Text*>(node->userObject());
    if (!link) return engine::log("[Error]QVRichTextLabelTTF::onLinkPressed, node does not have link");
    if (m_listener) m_listener->onLinkPressed(link->string());
}

// ---- Lines

void QVRichTextLabelTTF::moveToNextLineNode() {
    m_lineX = 0;
    addChild(Node::create());
}

// Makes the first line on demand, so an empty label has no lines and its pieces needn't start one.
Node* QVRichTextLabelTTF::getCurrentLineNode() {
    if (children().isEmpty()) moveToNextLineNode();
    return children().at(children().count() - 1);
}

void QVRichTextLabelTTF::addNodeToCurrentLine(Node* node) {
    node->setAnchor({0, 0});
    // Pieces stand side by side on the bottom of the line: after widths of 30 and 50, the next one
    // goes to x = 80.
    node->setPosition(m_lineX, 0);
    getCurrentLineNode()->addChild(node);
    m_lineX += node->contentSize().width;
}

void QVRichTextLabelTTF::addPictureToCurrentLine(Node* node) {
    // A width equal to the free width still fits: with 200 across and the pen at 150, a picture of
    // 50 stays and one of 51 moves on.
    if (node->contentSize().width > getFreeWidth()) moveToNextLineNode();
    addNodeToCurrentLine(node);
}

void QVRichTextLabelTTF::arrangeLines() {
    while (children().count() > m_mostLines) children().at(children().count() - 1)->removeFromParent();
    // Sizes come first, because the positions are counted down from the new height.
    updateChildNodeContentSize();
    updateChildNodeYPosition();
}

void QVRichTextLabelTTF::updateNodeContentSize(Node* line) {
    Size size;
    for (const Node* piece : line->children()) {
        size.width = std::max(size.width, piece->x() + piece->contentSize().width);
        size.height = std::max(size.height, piece->contentSize().height);
    }
    line->setContentSize(size);
}

void QVRichTextLabelTTF::updateChildNodeContentSize() {
    float height = 0;
    for (Node* line : children()) {
        updateNodeContentSize(line);
        height += line->contentSize().height;
    }
    setContentSize({m_dimension.width, height});
}

void QVRichTextLabelTTF::updateChildNodeYPosition() {
    float y = contentSize().height;
    for (Node* line : children()) {
        y -= line->contentSize().height;
        line->setY(y);
    }
}
