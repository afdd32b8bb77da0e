#pragma once

#include <cstdint>

/// With what a creature strikes: the value of TAVAttrID::AtkType. It decides which of its two attacks counts.
enum AttackType : int32_t { MeleeAttack = 1, MagicAttack = 2 };
