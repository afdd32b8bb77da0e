/*
 * Removes a fighter's sprites, found by his position, or one node that the caller hands over. Both
 * ways share play, which removes whichever of the two is there.
 */
#pragma once

#include "game/battle/TAVFighterControl.h"
#include "platform/engine/tree/Node.h"

/// Takes a fighter off the stage, alive or dead, or a single figure.
class TAVAniControlRemoveCharacter : public TAVInstantControl {
public:
    static TAVAniControlRemoveCharacter* create(int8_t position) {
        return engine::autoreleased(new TAVAniControlRemoveCharacter(position, nullptr));
    }
    static TAVAniControlRemoveCharacter* create(engine::Node* figure) {
        constexpr int8_t kNobody = -1;
        return engine::autoreleased(new TAVAniControlRemoveCharacter(kNobody, figure));
    }

    // Makes canSkip false for a group that holds this step.
    bool canSkip() const override { return false; }

protected:
    const char* getName() const override { return "TAVAniControlRemoveCharacter"; }
    void play() override {
        if (m_figure) m_figure->removeFromParent();
        if (m_fighter) m_fighter->removeSprites();
    }

private:
    TAVAniControlRemoveCharacter(int8_t position, engine::Node* figure)
        : TAVInstantControl(position), m_figure(figure) {}

    // Shares ownership, so the node still exists when the step plays, even if it has left the
    // stage before.
    const engine::Ref<engine::Node> m_figure;
};
