#pragma once

#include "devtools/navigator/BaseTest.h"
#include "engine/util/NotBuilt.h"

class BattleAniTestMeleeSkill : public BaseTest {
public:
    static const char* getName() { return "Battle.Melee Skill"; }
    static BattleAniTestMeleeSkill* create() {
        notBuilt("BattleAniTestMeleeSkill");
        return nullptr;
    }
};
