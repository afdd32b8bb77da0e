#pragma once

#include <cstdint>

/// The kind of a creature's attack, and the value of TAVAttrID::AtkType. It decides which of the creature's
/// two attack values counts.
enum AttackType : int32_t { MeleeAttack = 1, MagicAttack = 2 };
