/*
 * Draws one of the two scenes and then lays a rectangle of one colour over the whole visible area,
 * with an alpha that follows the progress.
 */
#include "platform/engine/tree/FadeTransition.h"

#include "platform/engine/draw/Draw.h"
#include "platform/engine/tree/Window.h"

namespace engine {

FadeTransition* FadeTransition::create(float seconds, Scene* scene, const Color3& color) {
    FadeTransition* transition = make<FadeTransition>(seconds, scene);
    if (transition) transition->m_color = color;
    return transition;
}

void FadeTransition::drawMoment(float progress, Scene* from, Scene* to) {
    const bool isFirstHalf = progress < 0.5f;
    Scene* shown = isFirstHalf ? from : to;
    if (shown) shown->visit();

    Color4F cover(Color4{m_color});
    // Progress 0.25 gives 0.5 over the old scene, 0.5 gives 1 at the moment of the swap, and 0.75
    // gives 0.5 again over the new scene.
    cover.a = isFirstHalf ? progress * 2 : 2 - progress * 2;
    const Window* window = Window::instance();
    const Point corner = window->visibleOrigin();
    const Size size = window->visibleSize();
    Draw::solidRect(corner, {corner.x + size.width, corner.y + size.height}, cover);
}

}  // namespace engine
