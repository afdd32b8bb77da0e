#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Object.h"

/// One step of a tutorial: a place that the player must press.
struct TutorialStep {
    int tutorialID = 0;
    int index = 0;
    engine::Point point;  ///< On the screen of 480 x 800 points.
    std::string text;
};

/// A tutorial: its steps, and the condition for its start.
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

    /// All parts must be true. A part with the value 0 is ignored.
    struct Condition {
        int mission = 0;  ///< A mission that has exactly these two states:
        bool accepted = false;
        bool completed = false;
        int battleGroup = 0;   ///< The group of monsters in the current fight.
        int prerequisite = 0;  ///< A tutorial that must be done.
    };

    TutorialData(TutorialID id, const Condition& condition) : m_id(id), m_condition(condition) {}

    TutorialID getID() const { return m_id; }
    void addStep(int index, const engine::Point& point, const std::string& text);
    const std::vector<TutorialStep>& getSteps() const { return m_steps; }
    int getCurrentStep() const { return m_currentStep; }
    void setCurrentStep(int index) { m_currentStep = index; }
    bool checkCondition() const;
    bool isPast() const;  ///< True when the story has already passed this tutorial, or its prerequisite.

private:
    TutorialID m_id;
    Condition m_condition;
    std::vector<TutorialStep> m_steps;
    int m_currentStep = 0;
};
