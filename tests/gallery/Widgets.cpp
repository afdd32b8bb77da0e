/*
 * Lays out the basic widgets side by side: buttons, bars, texts, a menu, gray pictures, toasts and
 * the level-up effects. The show functions build what they need and place it through add(), while
 * toasts and effects are started by a single call and get no stage. The callbacks do nothing,
 * since a page is looked at and not used. Positions are fixed by hand, so a new widget needs a
 * free spot.
 */
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Effects.h"
#include "game/view/widget/Menus.h"
#include "game/view/widget/Pictures.h"
#include "game/view/widget/TAVBar.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/TextureCache.h"
#include "tests/gallery/Gallery.h"

using engine::Button;
using engine::ControlState;
using engine::Point;
using engine::Scene;

namespace {

void add(Scene* stage, engine::Node* node, const Point& position) {
    node->setPosition(position);
    stage->addChild(node);
}

Button* button(Scene* stage, const char* title, const Point& position) {
    // The creator wants a callback, so it gets an empty one that takes whatever it is called with.
    Button* made = Buttons::createButton(title, TAVTextSize::Large, {180, 56}, stage, [](auto*, auto) {});
    add(stage, made, position);
    // Handed back so that the caller can still change its state or its label after it is on the
    // stage.
    return made;
}

void showButtons(Scene* stage) {
    button(stage, "使用", {130, 700});
    Buttons::setButtonState(button(stage, "选中", {350, 700}), ControlState::Selected);
    Button* gray = button(stage, "不可用", {130, 620});
    Buttons::setButtonState(gray, ControlState::Disabled);
    // The state and the gray look are set by separate calls, and this button gets both.
    Buttons::setButtonToGray(gray);
    Texts::setButtonLabelStroke(button(stage, "描边", {350, 620}), {255, 228, 0}, {48, 18, 5}, 2);
    add(stage, Buttons::createCloseButton(stage, [](auto*, auto) {}), {430, 760});

    const std::pair<TAVButtonType, const char*> types[] = {{TAVButtonType::Answer, "风铃是做什么用的？"},
                                                           {TAVButtonType::InvalidAnswer, "等级不够"},
                                                           {TAVButtonType::Wood, "整理"},
                                                           {TAVButtonType::Green, "使用"},
                                                           {TAVButtonType::Red, "放生"},
                                                           {TAVButtonType::Row, "一区 晨风"}};
    // Loaded once and shared by the six buttons below.
    engine::Texture* icon =
        engine::TextureCache::instance()->load("game/gui/panelResources/icon/icon_chat.png");
    float y = 530;
    for (const auto& [type, title] : types) {
        Button* made = Buttons::createIconTextButton(icon, title, TAVTextSize::Large, engine::HAlign::Left,
                                                     {340, 64}, type, stage, [](auto*, auto) {});
        add(stage, made, {240, y});
        // The six rows run from 530 down to 130 in steps of 80.
        y -= 80;
    }
}

void showBars(Scene* stage) {
    const float fractions[] = {0.8f, 0.5f, 0.2f};
    for (int type = 0; type < 3; ++type) {
        engine::Layer* place = engine::Layer::create();
        place->setContentSize({200, 16});
        add(stage, place, {140, 600.f - 50 * static_cast<float>(type)});
        // The layer is 16 high, so a bar at 8 sits on its middle line. The value is a fraction
        // despite the name of the method: 0.8 stands for 80 percent.
        Pictures::addBar(place, type, 1, {0, 8})->setBarPercent(fractions[type]);
    }
    // Without a parent the bar is not added anywhere, so it goes on the stage by hand below. A
    // value of 5 out of 10 fills half of it.
    TAVBar* bar = Pictures::addBar(nullptr, 0, 2, {140, 440});
    Pictures::setBarValue(bar, 5, 10);
    stage->addChild(bar);
}

void showTexts(Scene* stage) {
    const std::pair<TAVTextSize, const char*> sizes[] = {{TAVTextSize::Small, "小字 13"},
                                                         {TAVTextSize::Normal, "正文 16"},
                                                         {TAVTextSize::Large, "标题 25"},
                                                         {TAVTextSize::Largest, "大标题 30"}};
    float y = 700;
    for (const auto& [size, text] : sizes) {
        engine::Label* label = Texts::createLabelTTF(text, size, {300, 50});
        Texts::setLabelTTFStroke(label, {48, 18, 5}, 2);
        add(stage, label, {240, y});
        // The four labels stand at 700, 650, 600 and 550, which leaves the space from 440 down to
        // the edit boxes.
        y -= 50;
    }
    // The first box stays empty and the second has a text, so that the hint and the typed text can
    // be compared.
    add(stage, Texts::createEditBox("请输入名字", TAVTextSize::Large, {300, 56}), {240, 440});
    engine::EditBox* box = Texts::createNewEditBox("请输入名字", TAVTextSize::Large, {300, 56});
    box->setText("晨风");
    add(stage, box, {240, 360});
}

void showMenu(Scene* stage) {
    // Three of the titles carry a second part after the tilde and the last has none, which shows
    // both forms in one menu.
    stage->addChild(Menus::setupMenu({"背包~bag", "宠物~pet", "公会~guild", "商店"}, stage, [](auto*) {}, 50,
                                     {200, 200}, {140, 300}, {0, 0, 100, 100}));
}

void showIcons(Scene* stage) {
    const std::string apple = "game/gui/panelResources/item_icon/item_1.png";
    add(stage, engine::Sprite::create(apple), {100, 500});
    add(stage, Pictures::createGraySprite(apple), {190, 500});
    engine::Sprite* sprite = engine::Sprite::create(apple);
    // Both calls take the same sprite, once with true and once with false, and what each returns
    // goes on the stage.
    add(stage, Pictures::graylightWithSprite(sprite, true), {280, 500});
    add(stage, Pictures::graylightWithSprite(sprite, false), {370, 500});
}

// A number after the function is the time in seconds before the picture is taken. The effects need
// it to be caught halfway: 0.7 seconds are 42 frames and 2.1 seconds 126.
const GalleryPages kPages = {
    {"widget-buttons", showButtons},
    {"widget-bars", showBars},
    {"widget-texts", showTexts},
    {"widget-menu", showMenu},
    {"widget-gray-pictures", showIcons},
    {"toast", [](Scene*) { Toasts::showToastText("得到 烤苹果 x3"); }},
    {"toast-long",
     [](Scene*) {
         Toasts::showToastText(
             "网络不稳定，尝试重新连接。如果一直连不上，请检查手机的网络，然后再进入游戏。");
     }},
    {"toast-old", [](Scene*) { Toasts::showOldToastText("得到 烤苹果 x3"); }},
    {"level-up", [](Scene*) { Effects::showLevelup(false, false); }, 0.7f},
    {"level-up-pet", [](Scene*) { Effects::showLevelup(true, true); }, 2.1f},
};

}  // namespace
