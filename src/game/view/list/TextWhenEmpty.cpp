/*
 * Keeps at most one centred hint label in a list, found again by its tag.
 */
#include "game/view/list/TextWhenEmpty.h"

#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Layer.h"

void showTextWhenEmpty(engine::Layer& list, bool isEmpty, const std::string& text) {
    constexpr int kTag = 20001;
    constexpr float kFontSize = 20, kMargin = 30;
    constexpr engine::Color3 kBrown{138, 84, 40};
    // Comes before the check, so that a filled list loses its old hint and repeated calls don't
    // stack labels.
    list.removeChildByTag(kTag);
    if (!isEmpty) return;
    const engine::Size size = list.contentSize();
    // A list 390 wide leaves 330 for the text.
    auto* label = engine::Label::create(text, engine::kGameFont, kFontSize, {size.width - 2 * kMargin, 0});
    label->setColor(kBrown);
    label->setPosition(size.width / 2, size.height / 2);
    list.addChild(label, 0, kTag);
}
