#include "game/view/widget/Buttons.h"

#include "engine/gui/QVIconLabelTTF.h"
#include "game/data/style/CStyle.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/tree/Director.h"

using engine::Button;
using engine::ControlEvent;
using engine::ControlHandler;
using engine::ControlState;
using engine::NineSliceSprite;
using engine::Size;

namespace {

void setBackgrounds(Button* button, const std::string& normal, const std::string& pressed) {
    button->setBackground(NineSliceSprite::create(normal), ControlState::Normal);
    button->setBackground(NineSliceSprite::create(pressed), ControlState::Highlighted);
}

void setBackgrounds(Button* button, TAVButtonType type) {
    std::string normal, pressed;
    Buttons::getButtonImages(type, normal, pressed);
    setBackgrounds(button, normal, pressed);
}

void tint(Button* button, ControlState state, const engine::Color3& color) {
    if (!button) return;
    if (NineSliceSprite* background = button->background(state)) background->setColor(color);
    button->setTitleColor(color, state);
}

}  // namespace

Button* Buttons::createButton(const std::string& title, TAVTextSize textSize, const Size& size,
                              engine::Object* target, ControlHandler handler) {
    Button* button = Button::create(title, CStyle::instance()->fontName, Texts::getFontSize(textSize));
    setBackgrounds(button, TAVButtonType::Wood);
    button->addHandler(target, std::move(handler), ControlEvent::TouchUpInside);
    button->setPreferredSize(size);
    return button;
}

Button* Buttons::createIconTextButton(engine::Texture* icon, const std::string& text, TAVTextSize textSize,
                                      engine::HAlign alignment, const Size& size, TAVButtonType type,
                                      engine::Object* target, ControlHandler handler) {
    constexpr engine::Point kCentre{0.5f, 0.5f};
    constexpr int kSpare = 50;
    engine::Ref<QVIconLabelTTF> title = engine::adopt(new QVIconLabelTTF);
    title->initWithString(text, CStyle::instance()->fontName, Texts::getFontSize(textSize), alignment, icon,
                          CStyle::COLOR_TRANSPARENT, kCentre, kSpare, size);
    Button* button = Button::create(title, nullptr);
    setBackgrounds(button, type);
    button->addHandler(target, std::move(handler), ControlEvent::TouchUpInside);
    button->setPreferredSize(size);
    return button;
}

Button* Buttons::createIconButton(const std::string& normalImage, const std::string& pressedImage,
                                  const Size& size, engine::Object* target, ControlHandler handler) {
    Button* button = Button::create();
    setBackgrounds(button, normalImage, pressedImage);
    button->addHandler(target, std::move(handler), ControlEvent::TouchUpInside);
    const bool hasSize = size.width > 0 && size.height > 0;
    const engine::Texture* picture = engine::TextureCache::instance()->load(normalImage);
    button->setPreferredSize(hasSize || !picture ? size : picture->size());
    return button;
}

Button* Buttons::createCloseButton(engine::Object* target, ControlHandler handler) {
    const auto& pictures = CStyle::instance()->closeFullButton;
    return createIconButton(pictures[0], pictures[1], {}, target, std::move(handler));
}

void Buttons::getButtonImages(TAVButtonType type, std::string& normal, std::string& pressed) {
    const CStyle* style = CStyle::instance();
    const auto use = [&](const CStyle::ButtonPictures& pictures) {
        normal = pictures[0];
        pressed = pictures[1];
    };
    switch (type) {
        case TAVButtonType::Answer:
            return use(style->conversationButton);
        case TAVButtonType::InvalidAnswer:
            return use(style->conversationInvalidButton);
        case TAVButtonType::Green:
            return use(style->button4);
        case TAVButtonType::Red:
            return use(style->button2);
        case TAVButtonType::Row:
            return use(style->list6Button);
        case TAVButtonType::Wood:
        default:
            return use(style->button1);
    }
}

void Buttons::setControlButtonTitle(Button* button, const std::string& title) {
    if (!button) return;
    for (const ControlState state : ALL_STATES) button->setTitle(title, state);
}

void Buttons::setButtonToGray(Button* button) {
    for (const ControlState state : ALL_STATES) setButtonToGray(button, state);
}

void Buttons::setButtonToGray(Button* button, ControlState state) {
    tint(button, state, {50, 50, 50});
}

void Buttons::setButtonToNormal(Button* button) {
    for (const ControlState state : ALL_STATES) setButtonToNormal(button, state);
}

void Buttons::setButtonToNormal(Button* button, ControlState state) {
    tint(button, state, {255, 255, 255});
}

void Buttons::setButtonState(Button* button, ControlState state) {
    if (!button || state == ControlState::Highlighted) return;
    const bool isSelected = state == ControlState::Selected;
    button->setEnabled(state != ControlState::Disabled);
    button->setHighlighted(isSelected);
    button->setSelected(isSelected);
}

void Buttons::ignoreHastyPress(Button* button) {
    static constexpr char kTimer[] = "Buttons.ignoreHastyPress";
    constexpr int kTicks = 18;  // 0.3 seconds
    if (!button) return;
    button->setEnabled(false);
    // Ticks, as a frame that was slow to load the window has shown it no longer than any other
    button->schedule(kTimer, 0, [button, left = kTicks](float) mutable {
        left -= engine::Director::instance()->ticks();
        if (left > 0) return;
        button->setEnabled(true);
        button->unschedule(kTimer);
    });
}

engine::Text* Buttons::getSenderData(engine::Object* sender) {
    auto* node = dynamic_cast<engine::Node*>(sender);
    return node ? dynamic_cast<engine::Text*>(node->userObject()) : nullptr;
}
