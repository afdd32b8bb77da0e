#pragma once

#include <cstdint>

#include "game/battle/TAVBattleModel.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

/// A fighter on the field of the running battle: its record, and what the screen shows of it.
class CBattleModel : public engine::Object {
public:
    explicit CBattleModel(TAVBattleModel* data) : m_data(data) {}

    void setSkillCD(int round, int32_t skillID);  ///< It has used this skill in that round.

private:
    engine::Ref<TAVBattleModel> m_data;
};
