/*
 * Plays the well's animation once, then sends the gifts flying to their places and lets a touch
 * close the view. onEnter builds the scene and starts update, which checks each frame whether the
 * well has ended and then hands over to playItemAni. That method gives each gift its delay in
 * letFly and sets m_isFinished after the last pulse. The items are read only at that point, so
 * they have to be set before the well ends.
 */
#include "game/view/blessing/PrayAniView.h"

#include <algorithm>

#include "engine/sprite/QVSprite.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/item/PanelItemIconNew.h"
#include "platform/engine/action/Call.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/EaseActions.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/action/Together.h"
#include "platform/engine/action/TurnActions.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::Call;
using engine::Delay;
using engine::Point;
using engine::ScaleTo;
using engine::Sequence;

namespace {

// In seconds
constexpr float kBetweenTwo = 0.2f;
constexpr float kFlight = 0.5f;
// Half of a pulse: growing takes this long, and shrinking back takes as long again.
constexpr float kHalfPulse = 0.3f;

constexpr size_t kMost = 10;
// A single gift lands here, which is also the middle of the upper row: 75 + 2 * 85 = 245.
constexpr Point kOnlyPlace{245, 400};

/// Two rows of five.
Point placeOf(size_t index) {
    // Index 7 falls in column 7 % 5 = 2 of the lower row, at (245, 290). A third row does not
    // exist, so kMost must not exceed ten.
    constexpr size_t kColumns = 5;
    constexpr float kLeft = 75, kStep = 85, kUpperRow = 400, kLowerRow = 290;
    return {kLeft + kStep * static_cast<float>(index % kColumns), index < kColumns ? kUpperRow : kLowerRow};
}

}  // namespace

PrayAniView* PrayAniView::create() {
    return engine::createWithInit<PrayAniView>();
}

void PrayAniView::onEnter() {
    const engine::Color4 kDark{0, 0, 0, 185};
    constexpr engine::Size kScreen{480, 800};
    constexpr Point kWell{240, 300};
    Layer::onEnter();
    // A view can enter the tree more than once. The sprite shows that everything is built already,
    // so a second entry adds no second background and does not replay the well.
    if (m_sprite) return;
    addChild(engine::ColorLayer::create(kDark, kScreen.width, kScreen.height));
    m_sprite = QVSprite::create();
    m_sprite->initWithFile("ani/sp_94.ani");
    m_sprite->setPosition(kWell);
    m_sprite->setCurrentAnimationIndex(0);
    // One loop gives the animation an end, which update waits for.
    m_sprite->setLoopLimit(1);
    addChild(m_sprite);
    setTouchEnabled(true);
    scheduleUpdate();
}

void PrayAniView::update(float /*seconds*/) {
    if (!m_sprite->hasEnded()) return;
    // Without this, the next frame would find the sprite ended again and launch the gifts a second
    // time.
    unscheduleUpdate();
    playItemAni();
}

void PrayAniView::playItemAni() {
    const size_t count = std::min(items.size(), kMost);
    // Time between the first start and the last: three gifts give 0.2 * 2 = 0.4 s. The max keeps
    // the unsigned subtraction from wrapping around when there are no gifts.
    const float allFly = kBetweenTwo * static_cast<float>(std::max<size_t>(count, 1) - 1);
    for (size_t i = 0; i < count; ++i) {
        const float delay = kBetweenTwo * static_cast<float>(i);
        letFly(items[i], count == 1 ? kOnlyPlace : placeOf(i), delay, allFly - delay);
    }
    // Three gifts take 0.4 + 0.5 + 0.6 = 1.5 s. With no gifts the delay is 0, so the view can be
    // closed almost at once.
    const float all = count == 0 ? 0 : allFly + kFlight + 2 * kHalfPulse;
    runAction(Sequence::create({Delay::create(all), Call::create(this, [this] { m_isFinished = true; })}));
}

/// In the end all gifts pulse once, together. `wait` is the time between this gift's arrival and the last
/// one's.
void PrayAniView::letFly(const std::vector<int>& itemAndCount, const Point& place, float delay, float wait) {
    constexpr Point kStart{245, 590};
    constexpr float kSmall = 0.5f, kThreeTurns = 1080, kFastStart = 0.5f;
    constexpr bool kShowCount = true;
    PanelItemIconNew* icon = PanelItemIconNew::createView();
    // An entry without both item and count is skipped; its place and its time slot stay empty.
    if (!icon || itemAndCount.size() < 2) return;
    const TAVItem* item = CGameData::instance()->getItem(itemAndCount[0]);
    icon->setIconView(itemAndCount[0], itemAndCount[1], kShowCount);
    icon->addBright();
    icon->setIconName(item->isMissing ? "null" : item->name);
    // Position, scale and turning should all refer to the icon's centre, so the anchor has to take
    // effect and sit in the middle.
    icon->setAnchorIgnored(false);
    icon->setAnchor({0.5f, 0.5f});
    icon->setPosition(kStart);
    icon->setScale(kSmall);
    // Hidden until its own delay is over; otherwise the waiting icons would lie on top of each
    // other at the start point.
    icon->setVisible(false);
    addChild(icon);
    // Delay, flight and wait add up to the same time for each gift, which brings the pulses
    // together. With three gifts the first has 0 + 0.5 + 0.4 and the last 0.4 + 0.5 + 0, both 0.9
    // s. Three full turns leave the icon upright.
    icon->runAction(
        Sequence::create({Delay::create(delay), engine::Show::create(),
                          engine::Together::create(
                              {ScaleTo::create(kFlight, 1), engine::RotateBy::create(kFlight, kThreeTurns),
                               engine::EaseIn::create(engine::MoveTo::create(kFlight, place), kFastStart)}),
                          Call::create(icon, [icon] { icon->showName(); }), Delay::create(wait),
                          ScaleTo::create(kHalfPulse, 1.1f), ScaleTo::create(kHalfPulse, 1)}));
}

void PrayAniView::onTouchEnded(engine::Touch* /*touch*/) {
    if (m_isFinished) removeFromParent();
}
