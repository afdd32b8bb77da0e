#pragma once

#include <vector>

#include "game/battle/TAVAniControl.h"
#include "platform/engine/base/Ref.h"

/// Plays steps one after the other, or all at once. It is over when all of them are.
class TAVAniControlGroup : public TAVAniControl {
public:
    static TAVAniControlGroup* create();          ///< One after the other.
    static TAVAniControlGroup* createParallel();  ///< All at once.

    void addControl(TAVAniControl* control);
    /// Joins the others at the end of the next update of all, and begins in the one after that.
    void addPendingControl(TAVAniControl* control);
    void clearControls();
    bool isAllEnded() const;

    void update(float seconds) override;
    void updateAllControls(float seconds);
    void finish() override;
    void finishControls();          ///< All of them; others may still be added.
    bool canSkip() const override;  ///< Each of them can be.
    std::string toString(int indent) override;

protected:
    const char* getName() const override { return "ControlGroup"; }

private:
    void updateControlInSequence(float seconds);
    void processPendingControl();

    std::vector<engine::Ref<TAVAniControl>> m_controls;
    std::vector<engine::Ref<TAVAniControl>> m_pendingControls;
    size_t m_currentIndex = 0;
    bool m_isControlLocked = false;  // while all are updated: a new one waits
    bool m_isParallel = false;
};
