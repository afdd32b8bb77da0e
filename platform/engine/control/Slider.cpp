/*
 * Turns a finger's place on a track into a value between 0 and a maximum, and shows it with a
 * thumb and a cropped progress picture. Touches reach setValue through followFinger, so fingers
 * and code share one path: limit, store, redraw, send. showValue derives both pictures' state from
 * m_value and m_maximum.
 */
#include "platform/engine/control/Slider.h"

#include <algorithm>

#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/input/Touch.h"

namespace engine {

Slider* Slider::create(const std::string& track, const std::string& progress, const std::string& thumb) {
    Sprite* pictures[] = {Sprite::create(track), Sprite::create(progress), Sprite::create(thumb)};
    if (!pictures[0] || !pictures[1] || !pictures[2]) return nullptr;
    return autoreleased(new Slider(pictures[0], pictures[1], pictures[2]));
}

Slider::Slider(Sprite* track, Sprite* progress, Sprite* thumb)
    : m_progress(progress), m_thumb(thumb), m_progressSize(progress->contentSize()) {
    const Size size{track->contentSize().width,
                    std::max(track->contentSize().height, thumb->contentSize().height)};
    setContentSize(size);
    track->setPosition(size.width / 2, size.height / 2);
    progress->setAnchor({0, 0.5f});
    progress->setPosition((size.width - m_progressSize.width) / 2, size.height / 2);
    addChild(track);
    addChild(progress);
    addChild(thumb);
    showValue();
}

Slider::~Slider() = default;

void Slider::setMaximum(float maximum) {
    m_maximum = maximum;
    setValue(m_value);
    // setValue returns early when the value stays the same, yet the thumb still has to move: value
    // 1 is the end of the track for maximum 1, but a quarter of the way for maximum 4.
    showValue();
}

void Slider::setValue(float value) {
    value = std::max(0.f, std::min(value, m_maximum));
    if (value == m_value) return;
    m_value = value;
    showValue();
    send(ControlEvent::ValueChanged);
}

void Slider::pressBegan(Touch* touch) {
    Control::pressBegan(touch);
    followFinger(touch);
}

void Slider::pressMoved(Touch* touch) {
    followFinger(touch);
}

void Slider::followFinger(Touch* touch) {
    const float thumbWidth = m_thumb->contentSize().width;
    const float way = contentSize().width - thumbWidth;
    if (way <= 0) return;
    // The thumb's centre follows the finger. With a track of 200 and a thumb of 40, way is 160,
    // and a finger at 100 gives 80 / 160, half the maximum.
    const float x = toNodeSpace(touch->location()).x - thumbWidth / 2;
    setValue(std::clamp(x / way, 0.f, 1.f) * m_maximum);
}

void Slider::showValue() {
    const Size size = contentSize();
    const float thumbWidth = m_thumb->contentSize().width;
    const float part = m_maximum > 0 ? m_value / m_maximum : 0;
    m_thumb->setPosition(thumbWidth / 2 + part * (size.width - thumbWidth), size.height / 2);

    const float covered = std::clamp(m_thumb->x() - m_progress->x(), 0.f, m_progressSize.width);
    m_progress->setTexture(m_progress->texture(), {0, 0, covered, m_progressSize.height});
}

}  // namespace engine
