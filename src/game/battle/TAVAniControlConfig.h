#pragma once

/// How long things show in a battle, and how far they fly. Seconds and points.
namespace TAVAniControlConfig {

constexpr float sShowNumberPositionVariance = 10;
constexpr float sShowNumberInitialSpeed = 150;
constexpr float sShowNumberDuration = 0.8f;
constexpr float sShowNumberDistance = 70;
constexpr float sShowNumberAcceleration = -100;
constexpr float sBarShowDuration = 1;
constexpr float sBarBlendDuration = 0.3f;
constexpr float sEscapeDuration = 0.25f;

/// The z orders on the stage. The z order of a fighter is his position, so that the nearer row covers the
/// farther one.
enum Depth { FrontAttack = 20, SkillEffect = 21, SpecialEffect = 120, Bar = 121 };

}  // namespace TAVAniControlConfig
