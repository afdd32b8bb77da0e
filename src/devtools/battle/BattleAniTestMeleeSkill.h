#pragma once

#include "devtools/battle/BattleAniSceneLayer.h"

class BattleAniTestMeleeSkillLayer : public BattleAniSceneLayer {
public:
    static BattleAniTestMeleeSkillLayer* create() {
        return engine::createWithInit<BattleAniTestMeleeSkillLayer>();
    }

protected:
    void setupControls() override;
};

/// A fighter runs to another one and uses a skill. The effect of the skill shows with the first blow.
class BattleAniTestMeleeSkill : public BattleAniTest<BattleAniTestMeleeSkillLayer> {
public:
    static const char* getName() { return "Battle.Melee Skill"; }
    static BattleAniTestMeleeSkill* create() { return new BattleAniTestMeleeSkill; }
};
