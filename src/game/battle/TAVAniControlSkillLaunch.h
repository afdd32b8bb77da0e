#pragma once

#include "game/battle/TAVFighterControl.h"

/// Something flies from a fighter to another: an arrow, a ball of fire.
class TAVAniControlSkillLaunch : public TAVFighterControl {
public:
    static TAVAniControlSkillLaunch* create(int8_t position, int8_t target, int32_t fileID);

    void init() override;
    void update(float seconds) override;

protected:
    const char* getName() const override { return "TAVAniControlSkillLaunch"; }
    void addFields(RecordText& text) const override;

private:
    TAVAniControlSkillLaunch(int8_t position, int8_t target, int32_t fileID);

    const int8_t m_target;
    const int32_t m_skillID;
    engine::Ref<QVSprite> m_projectile;
};
