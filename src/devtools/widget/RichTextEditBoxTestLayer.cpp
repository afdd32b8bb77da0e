/*
 * Puts an edit box and a rich text label on the layer, and copies the text of the box into the
 * label when editing returns. The layer is the delegate of its own box, and m_label links the two
 * steps.
 */
#include "devtools/widget/RichTextEditBoxTestLayer.h"

#include "engine/gui/richtext/QVRichTextFormatHelper.h"
#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/tree/ColorLayer.h"

void RichTextEditBoxTestLayer::onEnter() {
    Layer::onEnter();
    // The label doubles as the mark that the layer is set up, so entering again adds no second
    // box.
    if (m_label) return;
    addEditBox();
    addLabel();
}

void RichTextEditBoxTestLayer::addEditBox() {
    auto* background = engine::NineSliceSprite::create("game/gui/panelResources/item_bg_0.png");
    engine::EditBox* box = engine::EditBox::create({200, 50}, background);
    box->setPosition(240, 400);
    box->setDelegate(this);
    addChild(box);
}

void RichTextEditBoxTestLayer::addLabel() {
    constexpr engine::Size kSize{100, 200};
    constexpr engine::Point kPosition{190, 500};
    engine::ColorLayer* room = engine::ColorLayer::create({40, 40, 40, 128}, kSize.width, kSize.height);
    // Lies at the same place and has the same size as the label, to show the label's bounds.
    room->setPosition(kPosition);
    addChild(room);
    m_label = QVRichTextLabelTTF::create();
    m_label->setDefaultFontSize(40);
    m_label->setDimension(kSize);
    m_label->setPosition(kPosition);
    m_label->initWithRichText("Label", QVRichTextLabelTTF::DEFAULT_COLOR);
    addChild(m_label);
}

void RichTextEditBoxTestLayer::editBoxReturn(engine::EditBox* box) {
    if (!m_label) return;
    // Without clearing, each new entry would be added behind the last one.
    m_label->clearText();
    m_label->getFormatHelper()->addText(box->text(), "Arial", 40, "#FFBB00");
}
