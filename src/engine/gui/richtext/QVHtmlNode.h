#pragma once

#include <memory>
#include <string>
#include <vector>

#include "platform/engine/base/Color.h"

namespace tinyxml2 {
class XMLNode;
}
class QVRichTextLabelTTF;

/// A piece of rich text, as its markup describes it. This class only holds other pieces. It is used for the
/// link `<a href="...">` and for the root of each text.
class QVHtmlNode {
public:
    QVHtmlNode();
    virtual ~QVHtmlNode();
    QVHtmlNode(const QVHtmlNode&) = delete;
    QVHtmlNode& operator=(const QVHtmlNode&) = delete;

    std::string toString(int indent = 0) const;  ///< For the log: a line for each piece of the tree.

    /// Reads the element's own data, not its child elements.
    virtual void parseXmlNode(const tinyxml2::XMLNode& xmlNode);
    /// Adds the piece to the end of the label.
    virtual void appendNode(QVRichTextLabelTTF* label);

    const std::string& getLink() const { return m_link; }
    void setLink(const std::string& link) { m_link = link; }
    const engine::Color3& getFontColor() const { return m_fontColor; }
    void setFontColor(const engine::Color3& color) { m_fontColor = color; }

    using Children = std::vector<std::unique_ptr<QVHtmlNode>>;
    const Children& children() const { return m_children; }
    QVHtmlNode* addChild(std::unique_ptr<QVHtmlNode> child);
    void removeChild(const QVHtmlNode* child);
    void removeAllChildren() { m_children.clear(); }
    [[nodiscard]] Children clearAllChildren();  ///< Gives them to the caller.

protected:
    virtual std::string describe() const { return {}; }

private:
    std::string m_link;
    Children m_children;
    engine::Color3 m_fontColor;
};
