/*
 * Builds a row of boxes and buttons that choose a name prefix and a range of numbers, and plays
 * the matching animation files. Nothing plays until a button is pressed. Each button ends in
 * showAnimation, which reads the boxes afresh, clears the display layer and fills it again, so the
 * boxes hold the whole state of the scene.
 */
#include "devtools/data/AnimViewerTest.h"

#include <algorithm>

#include "engine/sprite/QVSprite.h"
#include "engine/util/QVStringUtil.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/tree/ColorLayer.h"
#include "platform/engine/tree/Director.h"

using engine::EditBox;

namespace {

constexpr float kHeight = 50;
constexpr float kNumberWidth = 70;

int numberIn(const EditBox* box) {
    return QVStringUtil::intValue(box->text().c_str());
}

}  // namespace

AnimViewerTest::AnimViewerTest() {
    // A series of a thousand million would never end.
    constexpr int kDigits = 4;
    createDisplayLayer();
    // Each x is the left edge of an element, one unit after the end of the one before. The first
    // box covers 1 to 101, the next starts at 102 and ends at 172, and the third starts at 173.
    m_prefix = addBox("Sprite", 1, 100, "sk_");
    m_from = addBox("From", 102, kNumberWidth, "501");
    m_to = addBox("To", 173, kNumberWidth, "503");
    for (EditBox* box : {m_from.get(), m_to.get()}) box->setMaxLength(kDigits);
    addButton("OK", 244, [this] { showAnimation(); });
    addButton("<", 315, [this] { shift(-1); });
    addButton(">", 386, [this] { shift(1); });
}

AnimViewerTest::~AnimViewerTest() = default;

void AnimViewerTest::onEnter() {
    BaseTest::onEnter();
    engine::Director::instance()->setStatisticsVisible(false);
}

void AnimViewerTest::onExit() {
    engine::Director::instance()->setStatisticsVisible(true);
    BaseTest::onExit();
}

EditBox* AnimViewerTest::addBox(const std::string& name, float x, float width, const char* text) {
    EditBox* box = Texts::createEditBox(name, TAVTextSize::Large, {width, kHeight});
    box->setText(text);
    box->setAnchor({0, 0});
    box->setPosition(x, 0);
    addChild(box);
    return box;
}

void AnimViewerTest::addButton(const std::string& title, float x, const std::function<void()>& press) {
    engine::Button* button =
        Buttons::createButton(title, TAVTextSize::Large, {kNumberWidth, kHeight}, this,
                              [press](engine::Object*, engine::ControlEvent) { press(); });
    button->setAnchor({0, 0});
    button->setPosition(x, 0);
    addChild(button);
}

void AnimViewerTest::showAnimation() {
    constexpr float kX = 300, kBottom = 70;
    const int start = numberIn(m_from);
    // An empty end box means a single animation, and an end below the start is raised to it. From
    // 501 to 503 gives three files, from 501 to 400 only 501.
    const int end = std::max(start, m_to->text().empty() ? start : numberIn(m_to));
    engine::log("INFO: prefix=%s start=%d end=%d", m_prefix->text().c_str(), start, end);
    clearDisplayLayer();
    float y = kBottom;
    for (int number = start; number <= end; number++) {
        QVSprite* sprite = QVSprite::create();
        // A number without a loadable file is skipped before y moves, so it leaves no hole in the
        // column.
        if (!sprite->initWithFile(engine::formatted("ani/%s%d.ani", m_prefix->text().c_str(), number)))
            continue;
        sprite->setCurrentAnimationIndex(0);
        sprite->setState(QVSprite::State::Playing);
        sprite->setLoopLimit(0);
        sprite->setPosition(kX, y);
        addChildToDisplay(sprite);
        // The next sprite starts higher by the height of this one, which is measured only after
        // its animation is set.
        y += sprite->getBoundingBox().size.height;
    }
}

// Both ends move by the same step, so the length of the series stays: 501 to 503 becomes 502 to
// 504. An empty end box stays empty. At a start of 0 a step back changes no box and just plays the
// series again, which keeps the numbers from going below zero.
void AnimViewerTest::shift(int step) {
    const int from = numberIn(m_from);
    if (step > 0 || from >= 1) {
        m_from->setText(std::to_string(from + step));
        if (!m_to->text().empty()) m_to->setText(std::to_string(numberIn(m_to) + step));
    }
    showAnimation();
}
