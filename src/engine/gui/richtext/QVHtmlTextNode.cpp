/*
 * Breaks a run of text into labels that fit the lines of a rich text label. appendNode() splits at
 * line ends, addTextToLine() splits off the emoji, addPart() cuts what is left to the free width,
 * and addPiece() puts each label on the current line, inside a button if there is a link. Font and
 * size that the markup leaves out are taken from the label at the time of appending, not of
 * parsing.
 */
#include "engine/gui/richtext/QVHtmlTextNode.h"

#include <tinyxml2.h>

#include <cstdlib>
#include <cstring>
#include <sstream>

#include "engine/gui/richtext/EmojiData.h"
#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/text/TextPieces.h"

using engine::Button;
using engine::Color3;
using engine::Label;

namespace {

/// "#FF8800"
Color3 colorOf(const char* digits) {
    // "FF8800" is 0xFF8800; shifting by 16, 8 and 0 bits and keeping the low byte gives 255, 136
    // and 0.
    const unsigned long value = std::strtoul(digits, nullptr, 16);
    return {static_cast<uint8_t>(value >> 16), static_cast<uint8_t>(value >> 8), static_cast<uint8_t>(value)};
}

/// When the first child of an element is no text, this returns the name of that child.
const char* textOf(const tinyxml2::XMLNode& node) {
    if (const tinyxml2::XMLNode* child = node.FirstChild()) return child->Value();
    return node.ToElement() ? "" : node.Value();
}

}  // namespace

QVHtmlTextNode::QVHtmlTextNode() {
    // Stays in force when the markup has no colour or one without a "#".
    setFontColor(QVRichTextLabelTTF::DEFAULT_COLOR);
}

void QVHtmlTextNode::parseXmlNode(const tinyxml2::XMLNode& xmlNode) {
    QVHtmlNode::parseXmlNode(xmlNode);
    m_text = textOf(xmlNode);
    const tinyxml2::XMLElement* element = xmlNode.ToElement();
    if (!element) return;
    if (const char* face = element->Attribute("face")) m_fontName = face;
    // The present size is the fallback, so a missing attribute leaves 0, which addPart() replaces
    // by the label's size.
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
        // Text with a link isn't split at emoji, so the font colour is set for all of it.
        if (getLink().empty())
            addTextToLine(label, line);
        else
            addPart(label, line, getFontColor());
        // The stream is at its end only when the last read met no line end. "a\nb" therefore moves
        // on once, between the two, and "a\n" leaves the label on a new line.
        if (!lines.eof()) label->moveToNextLineNode();
    }
}

void QVHtmlTextNode::addTextToLine(QVRichTextLabelTTF* label, const std::string& text) const {
    constexpr Color3 kNotTinted;
    // Emoji become labels of their own, so that the font colour doesn't tint them.
    for (const EmojiData& part : splitStringByEmoji(text))
        addPart(label, part.in(text), part.isEmoji ? kNotTinted : getFontColor());
}

void QVHtmlTextNode::addPart(QVRichTextLabelTTF* label, const std::string& text, const Color3& color) const {
    engine::TextPieces rest(text, m_fontName.empty() ? label->getDefaultFontName() : m_fontName,
                            m_fontSize > 0 ? m_fontSize : label->getDefaultFontSize());
    while (!rest.isEmpty()) {
        Label* piece = rest.take(label->getFreeWidth());
        // On a fresh line there is no more room to gain, so one character is taken regardless.
        // Without this, a label narrower than a character would keep the loop going for ever.
        if (!piece && label->isAtLineStart()) piece = rest.takeCharacter();
        if (piece) {
            piece->setColor(color);
            addPiece(label, piece);
        }
        // Also reached when nothing fitted behind earlier content: the same text is then tried
        // again on the next line.
        if (!rest.isEmpty()) label->moveToNextLineNode();
    }
}

void QVHtmlTextNode::addPiece(QVRichTextLabelTTF* label, Label* piece) const {
    if (getLink().empty()) return label->addNodeToCurrentLine(piece);
    label->addNodeToCurrentLine(label->asLink(Button::create(piece, nullptr), getLink()));
}
