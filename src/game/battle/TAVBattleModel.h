#pragma once

#include <array>
#include <cstdint>
#include <string>
#include <vector>

#include "game/data/TAVIData.h"
#include "game/data/player/QVIcon.h"
#include "platform/engine/base/Object.h"

/// A fighter as the server describes it: its position, its looks and its state.
class TAVBattleModel : public TAVIData, public engine::Object {
public:
    enum ModelType : int8_t { Player = 0, Monster = 1, Pet = 2, None = 3 };  ///< Monsters include NPCs.
    enum Status : int8_t { Caught = 1, Escaped = 2 };                        ///< Bits.

    bool canAct() const { return hp > 0 && !isCatched() && !isEscaped(); }

    void setModelStatus(int8_t bits) { status |= bits; }
    bool isModelStatus(int8_t bits) const { return (status & bits) == bits; }  ///< All of them are set.
    void setCatched() { setModelStatus(Caught); }
    bool isCatched() const { return isModelStatus(Caught); }
    void setEscaped() { setModelStatus(Escaped); }
    bool isEscaped() const { return isModelStatus(Escaped); }

    /// Applies an effect. The attribute (TAVAttrID) says what changes: the hit points, their maximum, or a
    /// buff or debuff that comes or goes. Other attributes change nothing.
    void addValue(int32_t attrID, int32_t value);
    void addStatus(int32_t type);  ///< When all slots are taken, the oldest one goes.
    void removeStatus(int32_t type);
    bool hasBuffStatus(int32_t type) const;  ///< Among the buffs or the debuffs.

    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;

    int8_t pos = 0;  ///< 0 to 9 on side 1, 10 to 19 on side 2.
    int32_t id = 0;
    std::string name;
    int8_t type = Player;  ///< A ModelType.
    int32_t hp = 0;
    int32_t hpMax = 0;
    int8_t status = 0;
    std::array<std::string, 3> texts;  ///< The server sends these texts, but no view shows them.
    bool canCatch = false;
    int32_t spriteID = -1;  ///< Not for players: their icon says how they look.
    QVIcon icon;
    std::vector<int8_t> buffs = std::vector<int8_t>(10);    ///< Types in slots from the front; 0 is free.
    std::vector<int8_t> debuffs = std::vector<int8_t>(10);  ///< The same.
    std::vector<int32_t> skillPerRound;                     ///< The skill id used in each round.

    // The server doesn't send these
    int32_t mp = 0;
    int32_t mpMax = 0;
    /// It runs in from outside the screen: in a later wave, or as a pet that is switched in.
    bool entersFromOffScreen = false;

private:
    /// Null for a type that is neither a buff nor a debuff.
    std::vector<int8_t>* getSlotsFor(int32_t statusType);
};
