#pragma once

#include <deque>

#include "game/battle/TAVFighterControl.h"

/// A fighter plays one of its motions.
///
/// `addCheckFrameControl` adds a step that begins when the blow lands. It plays at the same time as the
/// others, so that the attacker runs back while his target still staggers.
class TAVAniControlSetAni : public TAVFighterControl {
public:
    static TAVAniControlSetAni* create(int8_t position, int animationID, Waiting waiting = GoesOn);

    void addCheckFrameControl(TAVAniControl* control) { m_checkFrameControls.emplace_back(control); }

    void init() override;
    void end() override;
    void update(float seconds) override;
    std::string toString(int indent) override;  ///< Lists the added steps, too.

protected:
    const char* getName() const override { return "TAVAniControlSetAni"; }
    void addFields(RecordText& text) const override;

private:
    TAVAniControlSetAni(int8_t position, int animationID, Waiting waiting);

    bool isFrontAttack() const;
    void startAnimation();
    void playAttackSound() const;
    bool isReplaced(QVSprite& sprite) const;  ///< The sprite plays another motion by now.
    void watchAnimation(const QVSprite& sprite);
    void releaseCheckFrameControl();
    void releaseAllCheckFrameControls();

    const int m_aniType;  // a BattleAni::CharacterAniType, or -1
    const int m_animationID;
    const bool m_needCheckFrame;  // the step ends when the motion is over
    bool m_hasPlayed = false;
    std::deque<engine::Ref<TAVAniControl>> m_checkFrameControls;
};
