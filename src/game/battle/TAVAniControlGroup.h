#pragma once

#include <vector>

#include "game/battle/TAVAniControl.h"
#include "platform/engine/base/Ref.h"

/// Plays steps one after the other, or all at once. The group ends when all its steps have ended.
class TAVAniControlGroup : public TAVAniControl {
public:
    static TAVAniControlGroup* create();          ///< One after the other.
    static TAVAniControlGroup* createParallel();  ///< All at once.

    void addControl(TAVAniControl* control);
    /// Adds the step at the end of `updateAllControls`: of the call that is running, or else of the next one.
    /// The step begins in the update after that.
    void addPendingControl(TAVAniControl* control);
    void clearControls();
    bool isAllEnded() const;

    void update(float seconds) override;
    void updateAllControls(float seconds);
    void finish() override;
    void finishControls();          ///< Finishes all steps. More steps may still be added.
    bool canSkip() const override;  ///< True when all steps can be skipped.
    std::string toString(int indent) override;

protected:
    const char* getName() const override { return "ControlGroup"; }

private:
    void updateControlInSequence(float seconds);
    void processPendingControl();

    std::vector<engine::Ref<TAVAniControl>> m_controls;
    std::vector<engine::Ref<TAVAniControl>> m_pendingControls;
    size_t m_currentIndex = 0;
    bool m_isControlLocked = false;  // during `updateAllControls`: new steps wait
    bool m_isParallel = false;
};
