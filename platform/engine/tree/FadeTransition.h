#pragma once

#include "platform/engine/tree/Transition.h"

namespace engine {

/// In the first half of the time a colour covers the old scene more and more. In the second half it uncovers
/// the new scene. Only one of the two scenes is drawn at a time.
class FadeTransition : public Transition {
public:
    static FadeTransition* create(float seconds, Scene* scene, const Color3& color = {0, 0, 0});

protected:
    void drawMoment(float progress, Scene* from, Scene* to) override;

private:
    Color3 m_color;
};

}  // namespace engine
