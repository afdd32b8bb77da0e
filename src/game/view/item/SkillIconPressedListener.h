#pragma once

namespace engine {
class Object;
}

/// Told which skill icon the player taps: its TAVSkill, or null for an empty one.
class SkillIconPressedListener {
public:
    virtual ~SkillIconPressedListener() = default;
    virtual void onSkillIconPressed(engine::Object* skill) = 0;
};
