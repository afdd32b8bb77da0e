#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "game/battle/TAVBattleModel.h"
#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

/// How a battle begins: the fighters on the field, and the player's pets that may be switched in.
class TAVBattleData : public TAVIData, public engine::Object {
public:
    using ModelList = std::vector<engine::Ref<TAVBattleModel>>;

    int32_t getID() const { return m_id; }
    void setID(int32_t id) { m_id = id; }
    int8_t getRound() const { return m_round; }
    void setRound(int8_t round) { m_round = round; }
    bool getIsDungeonBattle() const { return m_isDungeonBattle; }
    void setIsDungeonBattle(bool is) { m_isDungeonBattle = is; }
    int32_t getMonsterGroupID() const { return m_monsterGroupID; }
    void setMonsterGroupID(int32_t id) { m_monsterGroupID = id; }

    const ModelList& getModels() const { return m_models; }  ///< Every fighter, each with its position.
    void addModel(TAVBattleModel* model) { m_models.emplace_back(model); }
    const ModelList& getReservePets() const { return m_reservePets; }  ///< The pets that may be switched in.
    void addReservePet(TAVBattleModel* model) { m_reservePets.emplace_back(model); }

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

private:
    int32_t m_id = 0;
    int8_t m_round = 0;
    ModelList m_models;
    bool m_isDungeonBattle = false;
    int32_t m_monsterGroupID = 0;
    ModelList m_reservePets;
};
