#pragma once

#include <climits>
#include <memory>
#include <string>

#include "engine/gui/richtext/QVRichTextLabelListener.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

namespace engine {
class Button;
}
class QVHtmlNode;
class QVRichTextFormatHelper;

/// Text with colours, pictures, emoji and links, wrapped at a width. QVHtmlNodeParser.h shows its markup.
///
///     QVRichTextLabelTTF* label = QVRichTextLabelTTF::create();
///     label->setDimension({400, 80});
///     label->setListener(this);
///     label->initWithRichText("Ask <a href='m_10005'>Rose</a>", white);
///
/// It is as wide as its dimension and as high as its lines, which stand one below the other from its upper
/// edge.
class QVRichTextLabelTTF : public engine::Layer {
public:
    static constexpr engine::Color3 DEFAULT_COLOR{255, 228, 0};

    static QVRichTextLabelTTF* create();
    QVRichTextLabelTTF();
    ~QVRichTextLabelTTF() override;

    void setListener(QVRichTextLabelListener* listener) { m_listener = listener; }

    // Call these before you set the text. They lay out an old text again when it is next drawn, and it then
    // has the default colour.
    void setDimension(const engine::Size& size);  ///< Lines wrap at its width; they may exceed its height.
    const engine::Size& getDimension() const { return m_dimension; }
    void setMostLines(int count);  ///< Text beyond the last line is left out.
    void setDefaultFontName(const std::string& name);
    const std::string& getDefaultFontName() const { return m_defaultFontName; }
    void setDefaultFontSize(float size);
    float getDefaultFontSize() const { return m_defaultFontSize; }

    /// The colour of texts that are laid out again, and of texts from the format helper.
    void setDefaultColor(const engine::Color3& color) { m_defaultColor = color; }
    const engine::Color3& getDefaultColor() const { return m_defaultColor; }

    /// Replaces the old text. All of the new text gets this colour, except for text inside links, which has
    /// its own.
    void initWithRichText(const std::string& markup, const engine::Color3& color);
    /// Adds to the end of the text. Malformed markup adds nothing.
    void appendRichText(const std::string& markup, const engine::Color3& color);
    void clearText();
    /// Adds to the text without markup.
    QVRichTextFormatHelper* getFormatHelper() const { return m_formatHelper.get(); }

    void visit() override;

    // For the pieces of the text, which add themselves here.
    float getFreeWidth() const { return m_dimension.width - m_lineX; }  ///< What is left of the current line.
    bool isAtLineStart() const { return m_lineX <= 0; }
    void moveToNextLineNode();
    void addNodeToCurrentLine(engine::Node* node);
    void addPictureToCurrentLine(engine::Node* node);  ///< Or to the next one, if it doesn't fit.
    /// Makes the button a link, which tells the listener when it is pressed. Returns the button.
    engine::Button* asLink(engine::Button* button, const std::string& link);

private:
    void onLinkPressed(engine::Object* sender);
    void layOut();
    void arrangeLines();
    engine::Node* getCurrentLineNode();
    void updateNodeContentSize(engine::Node* line);
    void updateChildNodeContentSize();
    void updateChildNodeYPosition();

    std::unique_ptr<QVHtmlNode> m_root;
    engine::Size m_dimension{200, 200};
    int m_mostLines = INT_MAX;
    float m_lineX = 0;
    bool m_needsLayout = false;
    std::unique_ptr<QVRichTextFormatHelper> m_formatHelper;
    engine::Weak<QVRichTextLabelListener> m_listener;
    float m_defaultFontSize = 22;
    std::string m_defaultFontName = "Helvetica";
    engine::Color3 m_defaultColor = DEFAULT_COLOR;
};
