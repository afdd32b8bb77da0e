/*
 * Builds labels and edit boxes in the fonts and sizes of CStyle, and recolours text that already
 * exists. The four outline methods build on each other: the one for a whole tree walks down the
 * nodes and hands each button to the one for buttons, which hands each title to the one for a
 * single label. The null checks along this chain let callers pass the result of a failed cast. The
 * class keeps no state, but CStyle is read on each creation.
 */
#include "game/view/widget/Texts.h"

#include <iterator>

#include "engine/gui/richtext/QVRichTextLabelTTF.h"
#include "game/data/style/CStyle.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/TAVScrollableText.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/text/Label.h"

using engine::Color3;
using engine::EditBox;
using engine::Label;
using engine::Size;

// Falls back to the Large size when the step lies outside the table. The cast to size_t also
// covers negative values: they become huge and fail the same comparison. Large itself must
// therefore have an entry in fontSizes.
float Texts::getFontSize(TAVTextSize size) {
    const auto& sizes = CStyle::instance()->fontSizes;
    const auto step = static_cast<size_t>(size);
    return sizes[step < std::size(sizes) ? step : static_cast<size_t>(TAVTextSize::Large)];
}

Label* Texts::createLabelTTF(const std::string& text, TAVTextSize textSize, const Size& size) {
    return Label::create(text, CStyle::instance()->fontName, getFontSize(textSize), size,
                         engine::HAlign::Centre, engine::VAlign::Centre);
}

void Texts::setLabelTTFStroke(Label* label, const Color3& stroke, float width) {
    if (label) label->setOutline(stroke, width);
}

void Texts::setLabelTTFStroke(Label* label, const Color3& fill, const Color3& stroke, float width) {
    if (!label) return;
    label->setColor(fill);
    label->setOutline(stroke, width);
}

// Each control state can have a title node of its own, so all of them are visited. A title that is
// missing or isn't a Label becomes null in the cast, and setLabelTTFStroke skips it.
void Texts::setButtonLabelStroke(engine::Button* button, const Color3& fill, const Color3& stroke,
                                 float width) {
    if (!button) return;
    for (const engine::ControlState state : Buttons::ALL_STATES) {
        setLabelTTFStroke(dynamic_cast<Label*>(button->titleNode(state)), fill, stroke, width);
    }
}

// Goes depth first and changes the descendants, not the node itself. The walk ends at a label or a
// button; a button's titles are reached through its states instead of its children. Every other
// kind of node is searched further.
void Texts::setAllChilerenLabelStroke(engine::Node* node, const Color3& fill, const Color3& stroke,
                                      float width) {
    if (!node) return;
    for (engine::Node* child : node->children()) {
        if (auto* label = dynamic_cast<Label*>(child)) {
            setLabelTTFStroke(label, fill, stroke, width);
        } else if (auto* button = dynamic_cast<engine::Button*>(child)) {
            setButtonLabelStroke(button, fill, stroke, width);
        } else {
            setAllChilerenLabelStroke(child, fill, stroke, width);
        }
    }
}

TAVScrollableText* Texts::addScrollableText(engine::Node* parent, const engine::Point& position,
                                            const Size& size, const std::string& text, float fontSize,
                                            const Color3& color) {
    // Checked before the view is created, so that no view is left without a parent. Callers get
    // null in this case.
    if (!parent) return nullptr;
    TAVScrollableText* view = TAVScrollableText::create();
    view->setPosition(position);
    view->setContentSize(size);
    view->setHorizontalAlignment(engine::HAlign::Left);
    view->setFontSize(fontSize);
    view->setFontColor(color);
    view->setString(text.c_str());
    parent->addChild(view);
    return view;
}

std::string Texts::getRichLabelMoneyHtml(int /*gold*/, int /*silver*/, int /*copper*/) {
    return {};
}

QVRichTextLabelTTF* Texts::createRichMoneyTextLabel(int /*gold*/, int /*silver*/, int /*copper*/) {
    return new QVRichTextLabelTTF;
}

// Sets no colour for the typed text, only for the placeholder. createNewEditBox sets both.
EditBox* Texts::createEditBox(const std::string& placeholder, TAVTextSize /*textSize*/, const Size& size) {
    constexpr float kFontSize = 20;
    constexpr Color3 kSand{253, 203, 141};
    const CStyle* style = CStyle::instance();
    EditBox* box = EditBox::create(size, engine::NineSliceSprite::create(style->inputBackground));
    box->setFont(style->fontName, kFontSize);
    box->setPlaceholder(placeholder);
    box->setPlaceholderColor(kSand);
    return box;
}

EditBox* Texts::createNewEditBox(const std::string& placeholder, TAVTextSize textSize, const Size& size) {
    constexpr Color3 kWhite{255, 255, 255};
    const CStyle* style = CStyle::instance();
    EditBox* box = EditBox::create(size, engine::NineSliceSprite::create(style->inputBackground));
    box->setFont(style->fontName, getFontSize(textSize));
    box->setFontColor(kWhite);
    box->setPlaceholder(placeholder);
    box->setPlaceholderColor(kWhite);
    return box;
}
