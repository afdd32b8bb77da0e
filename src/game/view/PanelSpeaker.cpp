/*
 * Runs waiting texts through a banner, one at a time, from the queue that SpeakerMgr holds. Each
 * frame moves the running label and, once it has left, starts the next text. Whether m_textLabel
 * is set is the whole state: it decides if there is something to scroll or room to start.
 */
#include "game/view/PanelSpeaker.h"

#include "game/world/chat/SpeakerMgr.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"

using engine::Label;
using engine::Sprite;

namespace {

// The picture of the strip has two parts: the text runs in the bar, until it passes under the cap at the
// left.
constexpr const char* kStrip = "game/gui/panelResources/world/bg_anouc1.png";
constexpr float kCapWidth = 50, kBarWidth = 430, kHeight = 28;
constexpr float kBottom = 675;
constexpr const char* kHorn = "game/gui/panelResources/world/icon_anouc_5.png";
constexpr engine::Point kHornCorner{6, 670};

constexpr float kFontSize = 18;
constexpr int kTextTag = 300;
constexpr int kStep = 2;  // points a tick

void addCornered(engine::Node* parent, Sprite* sprite, const engine::Point& corner, int z) {
    if (!sprite) return;
    sprite->setAnchor({0, 0});
    sprite->setPosition(corner);
    parent->addChild(sprite, z);
}

}  // namespace

// Empty, because onLoadCompleted builds the pictures in code.
const LayoutBindings<PanelSpeaker> PanelSpeaker::s_bindings = {};

void PanelSpeaker::play() {
    std::deque<std::string>& texts = SpeakerMgr::instance()->contentList;
    // A text is taken from the queue only when it can be shown, so without a bar it stays there
    // for later.
    if (!isEnd() || texts.empty() || !m_bar) return;

    Label* label = Label::create(texts.front(), engine::kGameFont, kFontSize);
    texts.pop_front();
    // Positions are those of the label's centre. In a window 800 wide, a text 200 wide starts at
    // 800 + 100 = 900.
    const float behindTheRightEnd =
        engine::Director::instance()->windowSize().width + label->contentSize().width / 2;
    label->setPosition(behindTheRightEnd, kHeight / 2);
    m_bar->addChild(label, 0, kTextTag);
    m_textLabel = label;
    setVisible(true);
}

void PanelSpeaker::onLoadCompleted() {
    m_bar = Sprite::create(kStrip, {kCapWidth, 0, kBarWidth, kHeight});
    addCornered(this, m_bar, {kCapWidth, kBottom}, 1);
    // The cap lies above the bar (5 over 1), so it hides the text that runs out of the bar, which
    // is the label's parent.
    addCornered(this, Sprite::create(kStrip, {0, 0, kCapWidth, kHeight}), {0, kBottom}, 5);
    addCornered(this, Sprite::create(kHorn), kHornCorner, 6);
    setVisible(false);
    scheduleUpdate();
}

void PanelSpeaker::update(float) {
    // Scrolling comes first, so when a text ends, play() can start the next and show the banner
    // again in the same update.
    scrollText();
    play();
}

void PanelSpeaker::scrollText() {
    if (isEnd()) return;
    // Counting ticks keeps the speed when frames are slow: 3 ticks move the text 6 points.
    const int step = kStep * engine::Director::instance()->ticks();
    const float x = m_textLabel->position().x - static_cast<float>(step);
    m_textLabel->setPosition(x, kHeight / 2);
    // The text is gone once its right edge reaches the bar's left edge: at -100 for a width of
    // 200.
    if (x > -m_textLabel->contentSize().width / 2) return;
    m_textLabel->removeFromParent();
    m_textLabel = nullptr;
    setVisible(false);
}
