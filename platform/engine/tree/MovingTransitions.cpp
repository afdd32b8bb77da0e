/*
 * Draws each moment of a transition by giving the scenes a pose for a single `visit`. Each class
 * only works out poses from the progress, which runs from 0 to 1.
 */
#include "platform/engine/tree/MovingTransitions.h"

#include <cmath>
#include <numbers>

namespace engine {

namespace {

/// Place, scale and rotation of a scene for one moment. It scales and turns about its centre.
struct Pose {
    // Offset and rotation are added to the scene's own values, the scales are multiplied with
    // them.
    Point offset;
    float scaleX = 1;
    float scaleY = 1;
    float rotation = 0;
};

/// Draws the scene in this pose, and leaves it as it was.
void drawIn(const Pose& pose, Scene* scene) {
    if (!scene) return;
    const Point position = scene->position();
    const float scaleX = scene->scaleX(), scaleY = scene->scaleY(), rotation = scene->rotation();
    scene->setPosition(position + pose.offset);
    scene->setScale(scaleX * pose.scaleX, scaleY * pose.scaleY);
    scene->setRotation(rotation + pose.rotation);
    scene->visit();
    // Restored after every draw, or the poses would add up from frame to frame.
    scene->setPosition(position);
    scene->setScale(scaleX, scaleY);
    scene->setRotation(rotation);
}

}  // namespace

void SlideFromTop::drawMoment(float progress, Scene* from, Scene* to) {
    const float height = contentSize().height;
    // With height 600 and progress 0.25 the old scene stands at -150 and the new one at 450, so
    // their edges meet.
    drawIn({{0, -height * progress}}, from);
    drawIn({{0, height * (1 - progress)}}, to);
}

void SlideFromLeft::drawMoment(float progress, Scene* from, Scene* to) {
    const float width = contentSize().width;
    drawIn({{width * progress, 0}}, from);
    drawIn({{-width * (1 - progress), 0}}, to);
}

void ShrinkGrow::drawMoment(float progress, Scene* from, Scene* to) {
    drawIn({{}, 1 - progress, 1 - progress}, from);
    drawIn({{}, progress, progress}, to);
}

void RotateZoom::drawMoment(float progress, Scene* from, Scene* to) {
    constexpr float kTurns = 2;
    // Progress 0.25 gives 0.5: half size, turned by 360 degrees. Progress 0.5 gives 1: the scale
    // is 0, so the swap of the scenes can't be seen.
    const float away = 1 - std::abs(1 - 2 * progress);  // 0 to 1 and back
    const Pose pose{{}, 1 - away, 1 - away, kTurns * 360 * away};
    drawIn(pose, progress < 0.5f ? from : to);
}

void PageTurn::drawMoment(float progress, Scene* from, Scene* to) {
    // Drawn first, so that the turning page lies above it.
    to->visit();
    const float width = std::cos(progress * std::numbers::pi_v<float> / 2);
    // Scaling about the centre would move the left edge, so the scene shifts left by half of the
    // lost width. With width 800 and scale 0.5 that is 200, and the page covers 0 to 400.
    drawIn({{-contentSize().width * (1 - width) / 2, 0}, width}, from);
}

}  // namespace engine
