/*
 * Turns a pet's skills into icons, rows of values and a list for automatic fights. `setData`
 * orders the ids and passes them through `showSkills` to `showSkill`, which a press on an icon
 * also reaches. `m_skillID` remembers the skill on view, so that a refresh or a level-up finds it
 * again in the pet. `m_autoSkillList` is a working copy: the lights are set from it once per
 * `setData`, and after that each switch of a light or drop of an icon rebuilds it from the panel.
 * It goes to the server in `onExit`.
 */
#include "game/view/pet/PanelPetSkillInfo.h"

#include <algorithm>

#include "game/data/battle/TAVBuffModel.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/tables/CGameData.h"
#include "game/net/requests/SkillRequests.h"
#include "game/view/pet/PetSkills.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

using engine::formatted;
using engine::log;

const LayoutBindings<PanelPetSkillInfo> PanelPetSkillInfo::s_bindings = {
    SkillPlaces::member("skillIcon0", 0, &PanelPetSkillInfo::m_places),
    SkillPlaces::member("skillIcon1", 1, &PanelPetSkillInfo::m_places),
    SkillPlaces::member("skillIcon2", 2, &PanelPetSkillInfo::m_places),
    SkillPlaces::member("skillIcon3", 3, &PanelPetSkillInfo::m_places),
    members("skill%dLayer", 1, &PanelPetSkillInfo::m_lightLayers),
    members("select%d", 1, &PanelPetSkillInfo::m_lights),
    member("activeTitle", &PanelPetSkillInfo::m_activeTitle),
    member("passiveTitle", &PanelPetSkillInfo::m_passiveTitle),
    member("labelSkillName", &PanelPetSkillInfo::m_name),
    members("labelAttrName%d", 0, &PanelPetSkillInfo::m_rowNames),
    members("labelAttrValue%dA", 0, &PanelPetSkillInfo::m_now),
    members("arrow%d", 0, &PanelPetSkillInfo::m_arrows),
    members("labelAttrValue%dB", 0, &PanelPetSkillInfo::m_next),
    member("labelLevelupInfo", &PanelPetSkillInfo::m_levelupInfo),
    member("levelupBtn", &PanelPetSkillInfo::m_levelupButton),
    handlers("onSelect%dPressed", 1, 4, &PanelPetSkillInfo::setSelectFlag),
    handler("onLevelUpPressed", &PanelPetSkillInfo::onLevelUpPressed),
};

void PanelPetSkillInfo::setData(TAVPet* pet, TAVSkill::SkillType kind) {
    if (!pet) return;
    // `m_pet` is still null only before the first call. Later calls skip the copy below, so a
    // refresh doesn't throw away changes that the player has made but the server hasn't received.
    const bool isFirst = !m_pet;
    m_pet = pet;
    m_kind = kind;
    if (isFirst) {
        m_autoSkillList = pet->m_autoSkillList;
        m_autoSkillList.resize(SkillPlaces::COUNT);
        if (kind == TAVSkill::Active)
            m_places.letDrag(this, {.onPutDown = [this] { refreshAutoSkillListData(); }});
    }
    setShown(m_activeTitle, kind == TAVSkill::Active);
    setShown(m_passiveTitle, kind != TAVSkill::Active);
    for (engine::Node* layer : m_lightLayers) setShown(layer, kind == TAVSkill::Active);
    refreshAutoSkillListUI();

    const TAVPetModel* model = pet->getPetModel();
    // The titles and lights are already right at this point; a model with id 0 has no skills to
    // list, so the icons stay as they were.
    if (model->id == 0) return;
    showSkills(kind == TAVSkill::Active ? sortAutoSkillList(model->getModelActiveSkillIDList())
                                        : model->getModelPassiveSkillIDList());
}

// Drops the zeros, which stand for places without a skill, then appends the skills that aren't in
// the list yet and pads with zeros or cuts to COUNT. For example, {7, 0, 3, 0} with {3, 5, 7}
// becomes {7, 3, 5} and then zeros.
std::vector<int32_t> PanelPetSkillInfo::sortAutoSkillList(const std::vector<int32_t>& ofItsKind) const {
    std::vector<int32_t> ids = m_autoSkillList;
    std::erase(ids, 0);
    // `used` is a copy made before the copying starts, because `ids` grows, and may move its
    // storage, while the condition is being checked.
    std::ranges::copy_if(ofItsKind, std::back_inserter(ids),
                         [used = ids](int32_t id) { return std::ranges::count(used, id) == 0; });
    ids.resize(SkillPlaces::COUNT);
    for (const int32_t id : ids) log("e=%d", id);
    return ids;
}

void PanelPetSkillInfo::showSkills(const std::vector<int32_t>& ids) {
    // Keeps the earlier choice when there is one. `ids` must not be empty here, since `front`
    // needs an element.
    if (m_skillID == 0) m_skillID = ids.front();
    const std::vector<TAVSkill*> skills = PetSkills::inOrder(*m_pet, ids);
    PetSkills::show(skills, *m_pet, m_places, this);
    // The first skill is the fallback if the remembered id isn't among these. It can be null, and
    // then `showSkill` leaves the values as they are.
    TAVSkill* shown = skills.front();
    for (TAVSkill* skill : skills) {
        if (!skill) {
            log("%s : %s", "createSkillIcon", "PanelPetSkillInfo::createSkillIcon SKILL IS NULL!");
            continue;
        }
        log("currID=%d,skillID=%d", m_skillID, skill->id);
        if (skill->id == m_skillID) shown = skill;
    }
    std::string automatic;
    for (const int32_t id : m_pet->m_autoSkillList) automatic += std::to_string(id) + ", ";
    log("pet autoSkillList [%s]", automatic.c_str());
    showSkill(shown);
}

void PanelPetSkillInfo::refreshSkillInfo(TAVPet* pet) {
    if (pet && pet->getModelSkill(m_skillID)) showSkill(pet->getSkill(m_skillID));
}

void PanelPetSkillInfo::onSkillIconPressed(engine::Object* sender) {
    // The sender is the skill itself, not its icon. The cast gives null for another type, and then
    // the selection stays.
    auto* skill = dynamic_cast<TAVSkill*>(sender);
    if (!skill) return;
    showSkill(skill);
    log("currSelectedSkillID=%d", m_skillID);
}

void PanelPetSkillInfo::onExit() {
    LayoutView::onExit();
    // This comes before the list is read for the request, so that the places are settled when it
    // is sent.
    m_places.settle();
    // The kind is tested first for a reason: it starts as Passive, so a panel that never got a pet
    // stops here before it reads the null `m_pet`. The list is sent even if nothing was changed.
    if (m_kind == TAVSkill::Active && CWorld::instance()->getMyPet(m_pet->m_id))
        SkillRequests::sendSetPetAutoSkill(m_pet->m_id, m_autoSkillList);
}

// ---- The skill that is shown

void PanelPetSkillInfo::showSkill(TAVSkill* skill) {
    if (!skill) return;
    m_skillID = skill->id;
    m_places.select(m_skillID);
    setText(m_name, skill->name);
    // Null if the tables have no higher level. The second column and the arrows are then empty,
    // and the level-up controls are hidden.
    const TAVSkill* next = CGameData::instance()->getSkill(skill->id, skill->level + 1);
    constexpr float kGap = 4;
    const Rows rows = rowsOf(*skill, next);
    for (size_t i = 0; i < rows.size(); i++) {
        setText(m_rowNames[i], rows[i].name);
        setText(m_now[i], rows[i].now);
        PetViewHelper::putBehind(m_now[i], m_rowNames[i], kGap);
        setText(m_next[i], rows[i].next);
        // An active skill has an arrow on each row. A passive one can have blank rows, and those
        // get none.
        setShown(m_arrows[i], next && (skill->type == TAVSkill::Active || !rows[i].next.empty()));
    }
    refreshLevelupInfo(*skill, next);
}

PanelPetSkillInfo::Rows PanelPetSkillInfo::rowsOf(const TAVSkill& skill, const TAVSkill* next) {
    // Applies one formatter to both levels, so the two columns can't differ in format. It runs at
    // once and only its strings are kept, which is why the lambdas may capture locals by
    // reference.
    const auto row = [&](const std::string& name, auto textOf) {
        return Row{name, textOf(skill), next ? textOf(*next) : ""};
    };
    const Row level = row("等级：", [](const TAVSkill& at) { return std::to_string(at.level); });
    if (skill.type == TAVSkill::Active) {
        // The bonus is in hundredths of a percent: 1250 becomes "12.5%".
        return {level,
                row("强度：", [](const TAVSkill& at) { return formatted("%.1f%%", at.bonus / 100.0); }),
                row("效果：", [](const TAVSkill& at) { return at.powerInfo; }),
                row("冷却：", [](const TAVSkill& at) { return std::to_string(at.cdRound) + "回合"; })};
    }
    // The name comes from the buff on this level, but each value is read from the buff of its own
    // level, because the next level can point to another buff model. A buff id of 0 or less leaves
    // the text blank.
    const auto buffRow = [&](const char* column, int32_t TAVSkill::*buff) {
        const auto buffAt = [buff](const TAVSkill& at) {
            return CGameData::instance()->getBuffModel(at.*buff);
        };
        const TAVBuffModel* present = buffAt(skill);
        if (present->id > 0) log("%s=%s", column, present->name.c_str());
        return row(present->id > 0 ? present->name + "：" : "", [&buffAt](const TAVSkill& at) {
            return buffAt(at)->id > 0 ? std::to_string(buffAt(at)->powerValue) : "";
        });
    };
    return {level, buffRow("buff1", &TAVSkill::buff1), buffRow("buff2", &TAVSkill::buff2), {}};
}

void PanelPetSkillInfo::refreshLevelupInfo(const TAVSkill& skill, bool hasNext) {
    constexpr engine::Color3 kRed{196, 40, 24}, kGreen{62, 110, 36};
    setShown(m_levelupInfo, hasNext);
    setShown(m_levelupButton, hasNext);
    log("reqitem=%s", CGameData::instance()->getItem(skill.reqItemID)->toString().c_str());
    // The texts below depend on the player's bag, so without a player the old text and colour
    // remain.
    if (!m_levelupInfo || !CWorld::instance()->getMyPlayer()) return;
    m_levelupInfo->setString("升级：需要 " + PetSkills::countOfBooks(skill.reqItemID, skill.reqItemCount));
    m_levelupInfo->setColor(TAVBag::instance()->hasBooksFor(skill) ? kGreen : kRed);
}

void PanelPetSkillInfo::onLevelUpPressed() {
    log("onLevelUpPressed!");
    if (!m_pet) return;
    // Looked up by id at the time of the press, so the level is the one that the pet has now.
    const TAVSkill* skill = m_pet->getSkill(m_skillID);
    if (skill) log("skill info [%d]%s lv = %d", skill->id, skill->name.c_str(), skill->level);
    PetSkills::raise(m_pet, skill);
}

// ---- The skills for automatic fights

void PanelPetSkillInfo::setSelectFlag(int index) {
    const auto place = static_cast<size_t>(index);
    // `at` throws for a place outside the array; a negative index becomes a huge one and throws
    // too.
    engine::Node* light = m_lights.at(place);
    if (!light) return refreshAutoSkillListData();
    const TAVSkill* skill = m_places.skill(place);
    if (!skill) return Toasts::showToastText("没有该技能");
    const bool isOpen = m_pet->m_level >= m_pet->getPetModel()->getSkillReqLevel(skill->id);
    // The level matters only for switching a light on. If a skill needs level 20 and the pet has
    // 15, a dark light stays dark, but a lit one can still be put out.
    if (!light->isVisible() && !isOpen) return Toasts::showToastText("技能未开启");
    light->setVisible(!light->isVisible());
    refreshAutoSkillListData();
}

/// The skills that the pet uses come first, so the first lights are on.
void PanelPetSkillInfo::refreshAutoSkillListUI() {
    auto used = std::ranges::count_if(m_autoSkillList, [](int32_t id) { return id != 0; });
    // Counts down once per light: with two skills in use the tests are 2, 1, 0 and -1, so the
    // first two lights go on and the others off.
    for (engine::Node* light : m_lights) setShown(light, used-- > 0);
}

// The opposite direction to `refreshAutoSkillListUI`: reads the places and lights back into the
// list. A missing light counts as off.
void PanelPetSkillInfo::refreshAutoSkillListData() {
    m_autoSkillList =
        m_places.order([this](size_t place) { return m_lights[place] && m_lights[place]->isVisible(); });
}
