#include "engine/gui/richtext/QVHtmlTextNode.h"

#include <tinyxml2.h>

#include <algorithm>
#include <cstdlib>
#include <cstring>
#include <sstream>

#include "engine/gui/richtext/EmojiData.h"
#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "engine/util/QVStringUtil.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"

using engine::Button;
using engine::Color3;
using engine::Label;

namespace {

/// "#FF8800"
Color3 colorOf(const char* digits) {
    const unsigned long value = std::strtoul(digits, nullptr, 16);
    return {static_cast<uint8_t>(value >> 16), static_cast<uint8_t>(value >> 8), static_cast<uint8_t>(value)};
}

/// An element whose first child is no text gives the name of that child.
const char* textOf(const tinyxml2::XMLNode& node) {
    if (const tinyxml2::XMLNode* child = node.FirstChild()) return child->Value();
    return node.ToElement() ? "" : node.Value();
}

/// How many bytes the first characters take.
size_t bytesOf(const std::string& text, int characters) {
    size_t bytes = 0;
    for (; characters > 0 && bytes < text.size(); --characters) {
        bytes +=
            static_cast<size_t>(QVStringUtil::GetUtf8ByteNumByFirstWord(static_cast<uint8_t>(text[bytes])));
    }
    return std::min(bytes, text.size());
}

}  // namespace

QVHtmlTextNode::QVHtmlTextNode() {
    setFontColor(QVRichTextLabelTTF::DEFAULT_COLOR);
}

void QVHtmlTextNode::parseXmlNode(const tinyxml2::XMLNode& xmlNode) {
    QVHtmlNode::parseXmlNode(xmlNode);
    m_text = textOf(xmlNode);
    const tinyxml2::XMLElement* element = xmlNode.ToElement();
    if (!element) return;
    if (const char* face = element->Attribute("face")) m_fontName = face;
    m_fontSize = element->FloatAttribute("size", m_fontSize);
    const char* color = element->Attribute("color");
    const char* digits = color ? std::strchr(color, '#') : nullptr;
    if (digits) setFontColor(colorOf(digits + 1));
}

std::string QVHtmlTextNode::describe() const {
    const Color3& color = getFontColor();
    return engine::formatted("[QVHtmlTextNode]text=%s, fontName=%s, fontColor=%d, %d, %d", m_text.c_str(),
                             m_fontName.c_str(), color.r, color.g, color.b);
}

void QVHtmlTextNode::appendNode(QVRichTextLabelTTF* label) {
    std::istringstream lines(m_text);
    for (std::string line; std::getline(lines, line);) {
        addTextToLine(label, line);
        if (!lines.eof()) label->moveToNextLineNode();
    }
}

void QVHtmlTextNode::addTextToLine(QVRichTextLabelTTF* label, std::string text) const {
    while (!text.empty()) {
        Label* whole = createLabel(label, text);
        const float free = label->getFreeWidth();
        if (whole->contentSize().width <= free) return addPiece(label, whole);

        const int fitting = whole->charactersWithin(free);
        const size_t end = bytesOf(text, label->isAtLineStart() ? std::max(fitting, 1) : fitting);
        if (end > 0) addPiece(label, createLabel(label, text.substr(0, end)));
        text.erase(0, end);
        if (!text.empty()) label->moveToNextLineNode();
    }
}

void QVHtmlTextNode::addPiece(QVRichTextLabelTTF* label, Label* piece) const {
    if (!getLink().empty()) {
        piece->setColor(getFontColor());
        return label->addNodeToCurrentLine(label->asLink(Button::create(piece, nullptr), getLink()));
    }
    const std::string text = piece->getString();
    const std::vector<EmojiData> parts = splitStringByEmoji(text);
    for (const EmojiData& part : parts) {
        Label* shown = parts.size() == 1 ? piece : createLabel(label, part.in(text));
        if (!part.isEmoji) shown->setColor(getFontColor());
        label->addNodeToCurrentLine(shown);
    }
}

Label* QVHtmlTextNode::createLabel(const QVRichTextLabelTTF* label, const std::string& text) const {
    return Label::create(text, m_fontName.empty() ? label->getDefaultFontName() : m_fontName,
                         m_fontSize > 0 ? m_fontSize : label->getDefaultFontSize());
}
