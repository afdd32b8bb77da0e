/*
 * Builds three samples when the layer is made: a scroll view with a label of seven lines, and two
 * windows with a long text. Each sample has a random gradient of its own size behind it, which
 * makes the bounds of the area visible.
 */
#include "devtools/scene/ScrollTextTestLayer.h"

#include "devtools/widget/RandomColors.h"
#include "game/data/style/CStyle.h"
#include "game/view/widget/TAVScrollableText.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/GradientLayer.h"

ScrollTextTestLayer::ScrollTextTestLayer() {
    setTouchEnabled(true);
    addScrollView();
    // This window reaches from y 400 to 700 and the next one from 150 to 250, so they don't
    // overlap.
    addScrollableText({240, 400, 200, 300}, Texts::getFontSize(TAVTextSize::Largest));
    addScrollableText({240, 150, 200, 100}, 20);
}

void ScrollTextTestLayer::addScrollView() {
    constexpr engine::Size kSize{200, 200};
    auto* view = engine::ScrollView::create(kSize);
    view->setPosition(0, 400);
    view->setDirection(engine::ScrollDirection::Vertical);

    engine::ColorLayer* ground = RandomColors::createGradient();
    ground->setContentSize(kSize);
    view->addChild(ground);

    auto* text = engine::Label::create(
        "testing testing \r\n ~Line 2~ \r\n ~Line 3~ \r\n ~Line 4~ \r\n ~Line 5~ \r\n ~Line 6~ \r\n ~Line 7~",
        CStyle::instance()->fontName, Texts::getFontSize(TAVTextSize::Normal));
    // Puts the top left corner of the text at the top left of the view, at height 200. The first
    // line is there at the start, and the others follow below.
    text->setAnchor({0, 1});
    text->setPosition(0, kSize.height);
    view->addChild(text);
    addChild(view);
}

void ScrollTextTestLayer::addScrollableText(const engine::Rect& window, float fontSize) {
    engine::ColorLayer* ground = RandomColors::createGradient();
    ground->setContentSize(window.size);
    ground->setPosition(window.origin);
    addChild(ground);

    TAVScrollableText* text = TAVScrollableText::create();
    text->setPosition(window.origin);
    text->setContentSize(window.size);
    text->setFontSize(fontSize);
    text->setString(
        "This disruption is driven by mobile chips and hardware that are updated much more frequently than "
        "console hardware");
    addChild(text);
}
