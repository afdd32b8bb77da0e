/*
 * Keeps the path and the wanted size of one picture from parsing until display. parseXmlNode()
 * fills the fields, and appendNode() uses them to make the sprite or the button.
 */
#pragma once

#include "engine/gui/richtext/QVHtmlNode.h"

namespace engine {
class Button;
class Sprite;
class Texture;
}  // namespace engine

/// A picture among the text: `<img src="game/..." width="100" height="100" />`.
class QVHtmlImageNode : public QVHtmlNode {
public:
    const std::string& getSrcPath() const { return m_srcPath; }
    void setSrcPath(const std::string& path) { m_srcPath = path; }
    int getWidth() const { return m_width; }  ///< In points; 0: the width of the picture.
    void setWidth(int width) { m_width = width; }
    // In points; 0 means the height of the picture.
    int getHeight() const { return m_height; }
    void setHeight(int height) { m_height = height; }

    void parseXmlNode(const tinyxml2::XMLNode& xmlNode) override;
    void appendNode(QVRichTextLabelTTF* label) override;

protected:
    std::string describe() const override;

private:
    // For a picture without a link; createButton() serves those with one.
    engine::Sprite* createSprite(engine::Texture* texture) const;
    engine::Button* createButton(engine::Texture* texture) const;

    std::string m_srcPath;
    int m_width = 0;
    int m_height = 0;
};
