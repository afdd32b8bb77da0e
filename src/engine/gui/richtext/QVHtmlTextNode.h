#pragma once

#include "engine/gui/richtext/QVHtmlNode.h"

namespace engine {
class Label;
}

/// A run of text in one font and colour: `<font color="#FF8800" face="Arial" size="20">...</font>`, or bare
/// text.
class QVHtmlTextNode : public QVHtmlNode {
public:
    QVHtmlTextNode();

    const std::string& getText() const { return m_text; }
    void setText(const std::string& text) { m_text = text; }
    const std::string& getFontName() const { return m_fontName; }  ///< Empty: the label's font.
    void setFontName(const std::string& name) { m_fontName = name; }
    float getFontSize() const { return m_fontSize; }  ///< 0: the label's size.
    void setFontSize(float size) { m_fontSize = size; }

    void parseXmlNode(const tinyxml2::XMLNode& xmlNode) override;
    void appendNode(QVRichTextLabelTTF* label) override;

protected:
    std::string describe() const override;

private:
    void addTextToLine(QVRichTextLabelTTF* label, const std::string& text) const;
    void addPart(QVRichTextLabelTTF* label, const std::string& text, const engine::Color3& color) const;
    void addPiece(QVRichTextLabelTTF* label, engine::Label* piece) const;

    std::string m_text;
    std::string m_fontName;
    float m_fontSize = 0;
};
