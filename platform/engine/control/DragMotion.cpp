#include "platform/engine/control/DragMotion.h"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {

// What makes a list feel right under the thumb:
//
// - The content follows the finger point for point, also beyond its ends. It only misses the first 10 points,
//   which told the drag from a tap. A jump would show, so the content catches up while the finger moves: it
//   is half as fast again as the finger until it has caught up.
// - When the finger is lifted, the content goes on with the speed of the finger's last moments. When the
//   finger has rested before, the content rests too.
// - It loses two thirds of its speed in each half second. So the points that it still goes are half its speed
//   in points a second: a quick flick passes more than a screen in two seconds.
// - Beyond an end a spring pulls it back, without swinging. It goes most of the way at once, and arrives
//   after half a second.
// - Nobody sees a motion below a quarter of a point a frame. There the content stops, on a whole point, where
//   texts are sharp.
constexpr float kCatchingUp = 0.5f;     // of the finger's way
constexpr float kLastMoments = 0.025f;  // seconds
constexpr float kRunningOut = 0.5f;     // seconds until 1/e of the speed is left
constexpr float kSpring = 14;           // per second
constexpr float kHome = 0.5f;           // points from an end
constexpr float kTopSpeed = 5000;       // points a second, as the next two
constexpr float kFast = 60;             // nobody aims at a row that moves like this
constexpr float kStill = 15;

}  // namespace

// ---- Under the finger

Point DragMotion::start(const Point& way) {
    m_owed = way * (kTapRadius / way.length());
    return follow(way - m_owed);
}

Point DragMotion::follow(const Point& way) {
    m_way += way;
    const float owed = m_owed.length();
    if (owed == 0) return way;
    const Point madeUp = m_owed * std::min(way.length() * kCatchingUp / owed, 1.f);
    m_owed -= madeUp;
    return way + madeUp;
}

void DragMotion::hold() {
    *this = {};
}

void DragMotion::letGo() {
    m_phase = Phase::Released;
}

bool DragMotion::isFast() const {
    return m_phase == Phase::Free && Point{m_x.speed, m_y.speed}.length() > kFast;
}

void DragMotion::measure(float seconds) {
    const float weight = 1 - std::exp(-seconds / kLastMoments);
    const auto update = [&](float& speed, float way) {
        speed = std::clamp(speed + (way / seconds - speed) * weight, -kTopSpeed, kTopSpeed);
    };
    update(m_x.speed, m_way.x);
    update(m_y.speed, m_way.y);
    m_way = {};
}

// ---- After it

Point DragMotion::step(const Point& place, float seconds, const Ends& ends, bool bounces) {
    if (seconds <= 0) return place;
    if (m_phase == Phase::Free) {
        return {m_x.moveOn(place.x, seconds, ends.low.x, ends.high.x, bounces),
                m_y.moveOn(place.y, seconds, ends.low.y, ends.high.y, bounces)};
    }
    // Lifting the finger often takes a frame of its own, which says nothing about its speed.
    const bool hasOnlyLifted = m_phase == Phase::Released && m_way == Point{};
    if (!hasOnlyLifted) measure(seconds);
    if (m_phase == Phase::Released) m_phase = Phase::Free;
    return place;
}

float DragMotion::Axis::moveOn(float place, float seconds, float low, float high, bool bounces) {
    if (isStill) return place;
    const float nearestEnd = std::clamp(place, low, high);
    if (place != nearestEnd) return comeBack(place, seconds, nearestEnd);

    const float wayLeft = speed * kRunningOut;
    const float end = std::clamp(place + wayLeft, low, high);
    if (end != place + wayLeft) {
        const float partInside = (end - place) / wayLeft;
        const float timeToEnd = -kRunningOut * std::log(1 - partInside);
        if (timeToEnd <= seconds) {
            speed = bounces ? speed * (1 - partInside) : 0;
            return comeBack(end, seconds - timeToEnd, end);
        }
    }
    const float slowdown = std::exp(-seconds / kRunningOut);
    speed *= slowdown;
    isStill = std::abs(speed) < kStill;
    const float next = place + wayLeft * (1 - slowdown);
    return isStill ? std::clamp(std::round(next), low, high) : next;
}

/// Content that was thrown back may run past this end, into the allowed part.
float DragMotion::Axis::comeBack(float place, float seconds, float end) {
    const float away = place - end;
    const float pull = speed + kSpring * away;
    const float decay = std::exp(-kSpring * seconds);
    const float next = (away + pull * seconds) * decay;
    speed = (speed - kSpring * pull * seconds) * decay;
    isStill = std::abs(next) < kHome && std::abs(speed) < kStill;
    return isStill ? end : end + next;
}

}  // namespace engine
