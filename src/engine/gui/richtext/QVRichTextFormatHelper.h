#pragma once

#include <string>

class QVRichTextLabelTTF;

/// Adds rich text to the end of a label, piece by piece. Texts, links and paths may hold any characters.
/// Colours are written "#FFCC00".
class QVRichTextFormatHelper {
public:
    explicit QVRichTextFormatHelper(QVRichTextLabelTTF* label) : m_label(label) {}

    void addText(const std::string& text);
    void addText(const std::string& text, const std::string& face, float size, const std::string& color);
    void addTextLink(const std::string& text, const std::string& link);
    void addTextLink(const std::string& text, const std::string& link, const std::string& face, float size,
                     const std::string& color);
    void addImage(const std::string& src);
    void addImage(const std::string& src, int width, int height);
    void addImageLink(const std::string& src, const std::string& link);
    void addImageLink(const std::string& src, const std::string& link, int width, int height);
    void addLineBreak();

private:
    void append(const std::string& markup);

    QVRichTextLabelTTF* m_label;  // it owns this helper
};
