#pragma once

#include "platform/engine/tree/Transition.h"

namespace engine {

/// A colour rises over the old scene in the first half of the time and falls from the new one in the second.
/// Only the scene that shows is drawn.
class FadeTransition : public Transition {
public:
    static FadeTransition* create(float seconds, Scene* scene, const Color3& color = {0, 0, 0});

protected:
    void drawMoment(float progress, Scene* from, Scene* to) override;

private:
    Color3 m_color;
};

}  // namespace engine
