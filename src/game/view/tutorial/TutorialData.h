#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Object.h"

/// One thing to press.
struct TutorialStep {
    int tutorialID = 0;
    int index = 0;
    engine::Point point;  ///< On the screen of 480 x 800 points.
    std::string text;
};

/// A tutorial: what to press, one after the other, and when it is time for it.
class TutorialData : public engine::Object {
public:
    enum TutorialID {
        Test = 1,
        FindPath1 = 3,
        FindPath2,
        FindPath3,
        BattleAttack,
        BattleAutoAttack,
        PetSetBattle,
        CatchPet,
        PetImprove1,
        PetImprove2,
        MakeItem1,
        MakeItem2,
        UsePetEgg1,
        UsePetEgg2,
        UsePetEgg3,
        UsePetEgg4,
        LearnSkill1,
        LearnSkill2,
        UsePrayTicket1,
        UsePrayTicket2,
        End,
    };

    /// All of it must hold; 0 asks for nothing.
    struct Condition {
        int mission = 0;  ///< Its state must be exactly this:
        bool accepted = false;
        bool completed = false;
        int battleGroup = 0;   ///< The monsters of the current fight.
        int prerequisite = 0;  ///< A tutorial that is done.
    };

    TutorialData(TutorialID id, const Condition& condition) : m_id(id), m_condition(condition) {}

    TutorialID getID() const { return m_id; }
    void addStep(int index, const engine::Point& point, const std::string& text);
    const std::vector<TutorialStep>& getSteps() const { return m_steps; }
    int getCurrentStep() const { return m_currentStep; }
    void setCurrentStep(int index) { m_currentStep = index; }
    bool checkCondition() const;
    bool isPast() const;  ///< The story has gone on since it was time for this, or for what leads to it.

private:
    TutorialID m_id;
    Condition m_condition;
    std::vector<TutorialStep> m_steps;
    int m_currentStep = 0;
};
