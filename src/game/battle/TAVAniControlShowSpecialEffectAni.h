#pragma once

#include <optional>

#include "game/battle/TAVFighterControl.h"

/// Plays an effect once that doesn't belong to a skill: a banner, a miss, healing.
class TAVAniControlShowSpecialEffectAni : public TAVFighterControl {
public:
    static TAVAniControlShowSpecialEffectAni* create(int8_t position, int32_t fileID, int animationID,
                                                     Waiting waiting = GoesOn);
    static TAVAniControlShowSpecialEffectAni* createAtPoint(const engine::Point& point, int32_t fileID,
                                                            int animationID, Waiting waiting = GoesOn);

    void init() override;
    void update(float seconds) override;

protected:
    TAVAniControlShowSpecialEffectAni(int8_t position, int32_t fileID, int animationID, Waiting waiting);

    const char* getName() const override { return "TAVAniControlShowSpecialEffectAni"; }
    void addFields(RecordText& text) const override;
    /// Null before the step begins, and without the file or the stage.
    QVSprite* getEffect() const { return m_effect; }

private:
    TAVAniControlShowSpecialEffectAni(int8_t position, const engine::Point* place, int32_t fileID,
                                      int animationID, Waiting waiting);

    const std::optional<engine::Point> m_point;
    const int32_t m_fileID;
    const int m_animationID;
    const Waiting m_waiting;
    engine::Ref<QVSprite> m_effect;
};
