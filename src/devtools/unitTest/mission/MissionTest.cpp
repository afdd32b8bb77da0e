/*
 * Builds missions and their parts from short texts with TAVMock and logs how they describe
 * themselves. Each case takes one part: the plain data, the targets, the reward or the conditions.
 * In the texts for data and targets, commas separate the fields and semicolons the targets. The
 * results are for a person to read, as nothing is compared.
 */
#include "game/world/mission/TAVMission.h"

#include <UnitTest++/UnitTest++.h>

#include "devtools/mock/TAVMock.h"
#include "game/world/condition/QVConditionGroup.h"
#include "game/world/mission/TAVMissionRewardSet.h"
#include "game/world/mission/TAVMissionTarget.h"
#include "platform/engine/base/Log.h"

using engine::log;
using engine::Ref;

SUITE(Mission) {
    TEST(Hello) {
        log("Hello Mission");
    }

    TEST(MissionData) {
        // Passes just the first text; targets, reward and conditions are left to the defaults of
        // createMission.
        const Ref<TAVMission> mission = TAVMock::createMission(
            "id=123,name=hello,desc=Mission Desc,level=10,startNPC=1,startMap=6001,"
            "completeNPC=2,completeMap=6002,rewardType=1,type=2,");
        log("Mssion=%s", mission->toString().c_str());
    }

    TEST(MissionTargetData) {
        const Ref<TAVMissionTarget> target =
            TAVMock::createMissionTarget("type=1,target=2,count=3,map=6003,npc=3");
        log("TAVMissionTarget:%s", target->toString().c_str());
    }

    TEST(MissionTargetArray) {
        std::vector<Ref<TAVMissionTarget>> targets;
        // Three targets in one text, split at the semicolons. The vector is filled through the
        // second argument and owns the targets while they are logged.
        TAVMock::setMissionTargetArray(
            "type=1,target=2,count=3,map=6003,npc=3;type=2,target=3,count=2,map=6002,npc=2;"
            "type=3,target=4,count=1,map=6001,npc=1;",
            targets);
        int index = 0;
        for (const TAVMissionTarget* target : targets) log("%d: %s", index++, target->toString().c_str());
    }

    TEST(TAVMissionRewardSimple) {
        // Logs a set in which nothing was filled in, to compare with the mock below.
        log("Reward: %s", TAVMissionRewardSet().toString().c_str());
    }

    TEST(TAVMissionRewardMock) {
        // Spaces separate the number pairs in fix and job, because the comma already separates the
        // fields.
        const Ref<TAVMissionRewardSet> reward = TAVMock::createMissionRewardSet(
            "exp=111,money2=222,money3=333,fix=11:1 12:2 13:3 14:4,job=21:1 22:2 23:3 24:4");
        log("Reward: %s", reward->toString().c_str());
    }

    TEST(QVCondition) {
        log("Testing QVCondition");
        int index = 0;
        // Each text is a number, an operator and a number, with spaces between them.
        for (const char* text : {"1 = 3", "2 = 3", "4 >= 4"})
            log("%d: %s", index++, TAVMock::createCondition(text)->toString().c_str());
    }

    TEST(QVConditionGroup) {
        log("Testing QVConditionGroup");
        // The semicolon splits the text into two parts with two conditions each, and the four
        // conditions use four different operators.
        const Ref<QVConditionGroup> group = TAVMock::createConditionGroup("1 = 3, 2 <= 3; 1 >= 2, 1 < 2");
        log("Group:%s", group->toString().c_str());
    }
}
