#pragma once

#include <cstdint>
#include <string>

#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleUIData.h"
#include "platform/engine/base/Ref.h"

/// The last action that the player has chosen for himself and for his pet, and how he likes to see battles.
/// It stays from one battle to the next, also when another character plays.
class TAVBattleHistory {
public:
    static TAVBattleHistory* instance();
    void clear();

    // The last actions. Null for every type but Player and Pet
    TAVBattleUIData* getHistoryData(TAVBattleActorType type) const;
    /// A target below 0 keeps the target of the action.
    void setHistory(TAVBattleActorType type, const TAVBattleUIData& data, int8_t target);
    void resetHistoryAtBattleStart();  ///< Replaces a defence or an escape by the plain attack.
    /// Replaces the last action when it can't be done in this round, mostly by the plain attack.
    void modifyHistory(TAVBattleActorType type);

    bool isAuto() const { return m_isAuto; }  ///< The automatic mode chooses.
    void setAuto(bool is) { m_isAuto = is; }
    int getSpeed() const { return m_speed; }  ///< 1 to 3 times as fast.
    void setSpeed(int speed) { m_speed = speed; }
    bool isInfoShown() const { return m_isInfoShown; }  ///< Names and bars over the fighters.
    void setInfoShown(bool is) { m_isInfoShown = is; }

    std::string toString() const;

private:
    TAVBattleHistory();

    static int8_t getActorPosition(bool isPlayer);
    static void setHistoryToAttack(TAVBattleUIData& data, bool isPlayer);
    static void setHistoryToDefend(TAVBattleUIData& data, bool isPlayer);
    static void modifySkill(TAVBattleUIData& data, bool isPlayer);
    static void modifyItem(TAVBattleUIData& data);
    static void modifyCatch(TAVBattleUIData& data);
    static void modifyAttack(TAVBattleUIData& data);

    engine::Ref<TAVBattleUIData> m_playerAction;
    engine::Ref<TAVBattleUIData> m_petAction;
    bool m_isAuto = false;
    int m_speed = 1;
    bool m_isInfoShown = false;
};
