#pragma once

#include <cstdint>
#include <memory>
#include <vector>

#include "game/battle/CBattlePlan.h"
#include "game/battle/TAVBattleData.h"
#include "game/battle/TAVBattleModel.h"
#include "platform/engine/base/Ref.h"

class CBattleModel;

enum class TAVBattleActorType { None = 0, Player = 1, Pet = 2 };  ///< For whom the player gives commands.

/// The battle in progress. On the main thread only.
class TAVBattle {
public:
    enum ResultType : int8_t { NoResult = 0, Side1Won = 1, Side2Won = 2, BothLost = 3, TimeOver = 4 };
    /// For the own player; none once the world knows of it.
    enum BattleEndState : int8_t { NoEnd = 0, Won = 1, Lost = 2 };
    /// What a command does, as the battle screen numbers it.
    enum BattlePlan { Attack = 1, Skill = 2, Defend = 3, Escape = 4, Item = 5, Catch = 6, SwitchPet = 7 };

    static TAVBattle* instance();

    void clear();

    void setBattleEndState(BattleEndState state) { m_battleEndState = state; }
    void battleEndLogic();  ///< Tells the world once how the last battle ended.

    // What the server sends
    void saveBattleData(TAVBattleData* data) { m_savedData = data; }  ///< Until the battle scene opens.
    void setNextGroup(
        const TAVBattleData::ModelList& models);  ///< They enter when the round has been played.

    int8_t getRound() const { return m_round; }  ///< The one being planned or played.
    void setRound(int8_t round) { m_round = round; }

    /// The own player's fighter, or that of the own pet; null when there is none.
    CBattleModel* getModelWithType(TAVBattleActorType type) const;

    // The commands of this round
    CBattlePlan* getPlan() { return &m_plan; }
    void clearPlan() { m_plan.reset(); }
    void setPlayerPlan(std::unique_ptr<QVPlan> plan) { m_plan.setPlayerPlan(std::move(plan)); }
    void setPetPlan(std::unique_ptr<QVPlan> plan) { m_plan.setPetPlan(std::move(plan)); }

private:
    TAVBattle() = default;

    engine::Ref<TAVBattleData> m_savedData;
    TAVBattleData::ModelList m_nextGroup;
    int8_t m_round = 0;
    BattleEndState m_battleEndState = NoEnd;
    CBattlePlan m_plan;
};
