/*
 * Decides which menus deserve a dot by comparing the player's skills, pets, formulas and bag with
 * the game's tables, and by asking other managers for their counts. checkMenuTips() picks the
 * check for one menu, and the results stay in flags and lists until that check runs again. The
 * guild check differs: it only requests the list of applicants. Each call also marks the dots as
 * due for an update.
 */
#include "game/world/WorldMenuTipsMgr.h"

#include <algorithm>

#include "game/data/battle/TAVModelSkill.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemFormula.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/net/requests/GuildRequests.h"
#include "game/world/CWorld.h"
#include "game/world/ReqDataMgr.h"
#include "game/world/social/MailMgr.h"
#include "platform/engine/base/Log.h"

using engine::Ref;

namespace {

/// Whether a learned skill can rise: it has a next level, the holder's level is high enough, and the bag has
/// the books for it.
bool canRise(const TAVSkill& skill, const TAVModel& holder, const TAVBag& bag) {
    const TAVModelSkill* learned = holder.getModelSkill(skill.id);
    if (!learned) return false;
    // A skill learned at level 3 looks up level 4. No such entry means that it can't rise further;
    // if level 4 requires level 20, a holder at 19 fails and one at 20 passes.
    const TAVSkill* next = CGameData::instance()->getSkill(skill.id, learned->m_skillLevel + 1);
    return next && next->reqLevel <= holder.m_level && bag.hasBooksFor(skill);
}

bool canAnySkillRise(const TAVPet& pet, const TAVBag& bag) {
    const TAVPetModel* kind = pet.getPetModel();
    // A pet's kind lists the skills it may have, so those that this pet doesn't have are skipped.
    const auto canRiseHere = [&](int32_t skillID) {
        const TAVSkill* present = pet.getSkill(skillID);
        return present && canRise(*present, pet, bag);
    };
    return kind && (std::ranges::any_of(kind->getModelActiveSkillIDList(), canRiseHere) ||
                    std::ranges::any_of(kind->getModelPassiveSkillIDList(), canRiseHere));
}

// Entries with an ID of 0 or less, and items marked as missing, don't count against the formula.
// Needing 5 of an item and having 3 fails. A formula without materials passes.
bool hasMaterials(const TAVItemFormula& formula, const TAVBag& bag) {
    return std::ranges::all_of(formula.getMaterials(), [&bag](const auto& material) {
        const auto [id, count] = material;
        return id <= 0 || CGameData::instance()->getItem(id)->isMissing || bag.getItemTotalCount(id) >= count;
    });
}

}  // namespace

WorldMenuTipsMgr* WorldMenuTipsMgr::instance() {
    return OwnCharacter::part<WorldMenuTipsMgr>();
}

void WorldMenuTipsMgr::checkMenuTips(int menu) {
    // Set before the switch, because most cases return from inside it. It is set even if the
    // result stays the same.
    m_isUpdateDue = true;
    switch (menu) {
        case PlayerSkill:
            return checkPlayerSkill();
        case PetSkill:
            return checkPetSkill();
        case Nearby:
            m_hasNewNearby = ReqDataMgr::instance()->getReqCount() > 0;
            return;
        case Mail:
            m_hasNewMail = MailMgr::instance()->newMailCount > 0;
            return;
        case Forge:
            return checkForge();
        case Blessing:
            return checkDonateAndParyer();
        case Guild:
            return checkGuild();
        default:
            engine::log("checkMenuTips: unknonw id, id=%d", menu);
    }
}

void WorldMenuTipsMgr::checkAllMenuTips() {
    for (const int menu : {PlayerSkill, PetSkill, Forge, Mail, Blessing, Guild}) checkMenuTips(menu);
}

void WorldMenuTipsMgr::checkPlayerSkill() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // The previous result stays when there is no player, unlike the pet and forge checks, which
    // clear theirs first.
    if (!player) return engine::log("chekcPlayerSkill: player is null");
    TableRows<TAVSkill> skills;
    TAVGameDB::instance()->getSkillListByJob(player->getJob(), &skills);
    m_hasNewPlayerSkill = std::ranges::any_of(
        skills, [player](const TAVSkill* skill) { return canRise(*skill, *player, *player->getBag()); });
}

void WorldMenuTipsMgr::checkPetSkill() {
    petsWithNewSkill.clear();
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // Starts with all the pets that the player returns and then drops those without a skill that
    // can rise. The list holds references, so these pets stay alive until the next check.
    player->getPetList(petsWithNewSkill);
    std::erase_if(petsWithNewSkill,
                  [player](const TAVPet* pet) { return !canAnySkillRise(*pet, *player->getBag()); });
}

void WorldMenuTipsMgr::checkForge() {
    forgeableItems.clear();
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    const TAVBag& bag = *player->getBag();
    for (const int32_t id : player->m_formulaList) {
        // A reference into the map, so the formula loaded below is stored for later checks. One
        // that isn't found stays null, and is looked up again next time.
        Ref<TAVItemFormula>& formula = m_formulas[id];
        if (!formula) formula = TAVGameDB::instance()->getItemFormula(id);
        const TAVItem* product = formula ? CGameData::instance()->getItem(formula->itemId) : nullptr;
        // Having the materials isn't enough: the product must pass enableEquip(), and the player
        // must not already wear something as good.
        if (!product || !product->enableEquip() || bag.wearsAsGoodAs(*product)) continue;
        if (!hasMaterials(*formula, bag)) continue;
        // The entry is a new item of count 1 that exists only for this list. It carries the
        // formula's ID, so a reader of the list can tell which formula makes it.
        forgeableItems.push_back(engine::adopt(new TAVPlayerItem(product, 1)));
        forgeableItems.back()->formulaID = id;
    }
}

void WorldMenuTipsMgr::checkDonateAndParyer() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    constexpr int kSecond = 1;  // the second donation: the first one is always free
    // A cost of 0 or less counts as free. The cost depends on how often the player has donated, so
    // the check must run again after a donation.
    m_hasFreeDonate = TAVGameCfg::getDonateCost(kSecond, player->getDonateCount()) <= 0;
    m_hasFreePrayer = player->getBag()->getItemCountFromBag(TAVGameCfg::ITEM_GOOD_LUCK_CHARM) > 0;
}

void WorldMenuTipsMgr::checkGuild() {
    constexpr int kFirstPage = 1;
    // Lowered before sending, so repeated checks don't send the request again until somebody
    // raises the flag. hasGuildApply isn't touched here, as the answer comes later.
    if (!reqGuildApplyList) return;
    reqGuildApplyList = false;
    GuildRequests::sendBrowseGuildApplyList(kFirstPage);
}
