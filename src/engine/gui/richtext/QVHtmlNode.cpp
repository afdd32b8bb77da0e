/*
 * Implements the tree that all pieces of rich text form. A node owns its children, so destroying
 * the root destroys the whole tree. Printing and appending both go depth first, in the order in
 * which the children were added.
 */
#include "engine/gui/richtext/QVHtmlNode.h"

#include <tinyxml2.h>

#include <algorithm>
#include <utility>

QVHtmlNode::QVHtmlNode() = default;

QVHtmlNode::~QVHtmlNode() = default;

std::string QVHtmlNode::toString(int indent) const {
    std::string text = std::string(static_cast<size_t>(indent), '\t') + describe();
    if (!m_link.empty()) text += " [HtmlNode]link=" + m_link;
    for (const auto& child : m_children) text += "\r\n" + child->toString(indent + 1);
    return text;
}

void QVHtmlNode::parseXmlNode(const tinyxml2::XMLNode& xmlNode) {
    const tinyxml2::XMLElement* element = xmlNode.ToElement();
    const char* link = element ? element->Attribute("href") : nullptr;
    // Without an href the link stays as it was.
    if (link) m_link = link;
}

void QVHtmlNode::appendNode(QVRichTextLabelTTF* label) {
    for (const auto& child : m_children) child->appendNode(label);
}

QVHtmlNode* QVHtmlNode::addChild(std::unique_ptr<QVHtmlNode> child) {
    return m_children.emplace_back(std::move(child)).get();
}

// Destroys the child, so the pointer is dead afterwards. A pointer that isn't a direct child
// changes nothing.
void QVHtmlNode::removeChild(const QVHtmlNode* child) {
    std::erase_if(m_children, [child](const auto& own) { return own.get() == child; });
}

QVHtmlNode::Children QVHtmlNode::clearAllChildren() {
    return std::exchange(m_children, {});
}
