/*
 * Turns an image element into a picture on the label's current line. Parsing only stores the path
 * and the size; the texture is loaded when the node is appended. From there the link decides:
 * without one the picture becomes a plain sprite, with one it becomes a button that the label ties
 * to the link.
 */
#include "engine/gui/richtext/QVHtmlImageNode.h"

#include <tinyxml2.h>

#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/draw/TextureCache.h"

using engine::Button;
using engine::NineSliceSprite;
using engine::Size;
using engine::Sprite;
using engine::Texture;

void QVHtmlImageNode::parseXmlNode(const tinyxml2::XMLNode& xmlNode) {
    QVHtmlNode::parseXmlNode(xmlNode);
    const tinyxml2::XMLElement* element = xmlNode.ToElement();
    if (!element) return;
    if (const char* path = element->Attribute("src")) m_srcPath = path;
    // A missing or unreadable number gives 0, which later stands for the picture's own size.
    m_width = element->IntAttribute("width");
    m_height = element->IntAttribute("height");
}

std::string QVHtmlImageNode::describe() const {
    return engine::formatted("[QVHtmlImageNode]src=%s, width=%d, height=%d", m_srcPath.c_str(), m_width,
                             m_height);
}

void QVHtmlImageNode::appendNode(QVRichTextLabelTTF* label) {
    Texture* texture = engine::TextureCache::instance()->load(m_srcPath);
    // A picture that can't be loaded adds nothing to the line; the pieces after it still follow.
    if (!texture) {
        return engine::log("QVHtmlImageNode::appendNode, Failed to load image:%s", m_srcPath.c_str());
    }
    if (getLink().empty()) {
        label->addPictureToCurrentLine(createSprite(texture));
    } else {
        label->addPictureToCurrentLine(label->asLink(createButton(texture), getLink()));
    }
}

Sprite* QVHtmlImageNode::createSprite(Texture* texture) const {
    Sprite* sprite = Sprite::create(texture);
    const Size own = texture->size();
    // Each side is chosen by itself. For a texture of 50 x 80 with only width=100, the size is 100
    // x 80 and the scale 2 by 1, so the proportions aren't kept.
    const Size size{m_width > 0 ? static_cast<float>(m_width) : own.width,
                    m_height > 0 ? static_cast<float>(m_height) : own.height};
    sprite->setScale(size.width / own.width, size.height / own.height);
    sprite->setContentSize(size);
    return sprite;
}

Button* QVHtmlImageNode::createButton(Texture* texture) const {
    NineSliceSprite* picture = NineSliceSprite::create(texture);
    picture->setInsets(0, 0, 0, 0);  // a picture, not a frame: it stretches evenly
    Button* button = Button::create(nullptr, picture);
    // The button takes a size only when both sides are given; with just one, it keeps the size it
    // was created with.
    if (m_width > 0 && m_height > 0) {
        button->setPreferredSize({static_cast<float>(m_width), static_cast<float>(m_height)});
    }
    return button;
}
