#pragma once

#include <cstdint>
#include <map>
#include <vector>

#include "game/data/item/TAVPlayerItem.h"
#include "game/data/pet/TAVPet.h"
#include "platform/engine/base/Ref.h"

class TAVItemFormula;

/// The red dots on the menus. A dot shows that something new waits for the own player. When you change a
/// value that a check reads, run the check. The main screen shows the result in its next frame.
class WorldMenuTipsMgr {
public:
    static WorldMenuTipsMgr* instance();

    enum WorldMenuTipsID { PlayerSkill, PetSkill, Nearby, Mail, Forge, Blessing, Guild };
    void checkMenuTips(int menu);
    void checkAllMenuTips();                                 ///< All but Nearby.
    bool getReqUpdateTips() const { return m_isUpdateDue; }  ///< A check has run since the dots were drawn.
    void setReqUpdateTips(bool isDue) { m_isUpdateDue = isDue; }

    bool getHasNewPlayerSkill() const { return m_hasNewPlayerSkill; }  ///< A skill can rise by a level.
    bool getHasNewPetSkill() const { return !petsWithNewSkill.empty(); }
    bool getHasNewNearby() const { return m_hasNewNearby; }  ///< Somebody waits for an answer.
    bool getHasNewMail() const { return m_hasNewMail; }
    bool getHasNewForge() const { return !forgeableItems.empty(); }
    bool getHasFreeDonate() const { return m_hasFreeDonate; }
    bool getHasFreeParyer() const { return m_hasFreePrayer; }
    bool getHasGuildApply() const { return hasGuildApply; }

    std::vector<engine::Ref<TAVPet>> petsWithNewSkill;
    std::vector<engine::Ref<TAVPlayerItem>> forgeableItems;  ///< The player has all materials for them.
    bool hasGuildApply = false;                              ///< Somebody wants to join the guild.
    bool reqGuildApplyList = true;                           ///< The list of applicants is out of date.

private:
    void checkPlayerSkill();
    void checkPetSkill();
    void checkForge();
    void checkDonateAndParyer();
    void checkGuild();

    // Kept, as each new piece of material runs the check
    std::map<int32_t, engine::Ref<TAVItemFormula>> m_formulas;
    bool m_isUpdateDue = false;
    bool m_hasNewPlayerSkill = false;
    bool m_hasNewNearby = false;
    bool m_hasNewMail = false;
    bool m_hasFreeDonate = false;
    bool m_hasFreePrayer = false;
};
