#pragma once

#include <deque>

#include "game/battle/TAVFighterControl.h"

/// A fighter plays one of its motions.
///
/// Steps can be hung on it: they begin in the moment in which the blow lands, beside whatever plays then. So
/// the one who strikes runs back while the other one still staggers.
class TAVAniControlSetAni : public TAVFighterControl {
public:
    static TAVAniControlSetAni* create(int8_t position, int animationID, Waiting waiting = GoesOn);

    void addCheckFrameControl(TAVAniControl* control) { m_checkFrameControls.emplace_back(control); }

    void init() override;
    void end() override;
    void update(float seconds) override;
    std::string toString(int indent) override;  ///< With what hangs on it.

protected:
    const char* getName() const override { return "TAVAniControlSetAni"; }
    void addFields(RecordText& text) const override;

private:
    TAVAniControlSetAni(int8_t position, int animationID, Waiting waiting);

    bool isFrontAttack() const;
    void startAnimation();
    void playAttackSound() const;
    bool isReplaced(QVSprite& sprite) const;  ///< By another motion.
    void watchAnimation(const QVSprite& sprite);
    void releaseCheckFrameControl();
    void releaseAllCheckFrameControls();

    const int m_aniType;  // a BattleAni::CharacterAniType, or -1
    const int m_animationID;
    const bool m_needCheckFrame;  // it lasts until the motion is over
    bool m_hasPlayed = false;
    std::deque<engine::Ref<TAVAniControl>> m_checkFrameControls;
};
