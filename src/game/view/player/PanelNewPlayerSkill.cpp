/*
 * Shows the skills of the player's job as icons, up to four active and four passive, and edits the
 * list for automatic fights. setNewPlayer fetches the rows, and setSkillModelList puts learned
 * skills in their stead and fills the places. The order of the active icons and their marks are
 * what the player edits. Each change goes into the player's record through
 * refreshAutoSkillListData, refreshAutoSkillListUI turns the record back into marks, and onExit
 * sends it. autoSetActiveSkillList works from the record alone, without a page.
 */
#include "game/view/player/PanelNewPlayerSkill.h"

#include <algorithm>

#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/net/requests/SkillRequests.h"
#include "game/view/player/PanelPlayerSkillInfo.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"

namespace {

/// The first eight skills of the player's job. The page doesn't show the others.
TableRows<TAVSkill> rowsOf(const TAVPlayer& player) {
    constexpr size_t kShown = 8;
    TableRows<TAVSkill> rows;
    TAVGameDB::instance()->getSkillListByJob(player.getJob(), &rows);
    if (rows.size() > kShown) rows.resize(kShown);
    return rows;
}

// The state depends on the row of the next level. At the highest level there is no such row, and
// the icon keeps its plain look. For a skill that isn't learned, the next level is 1, which works
// because setSkillModelList has set its level to 0. If the next level needs 30, a player of level
// 30 sees the upgrade state, and one of level 29 sees the lock only if isLocked agrees.
void setIconState(PanelSkillIcon& icon, const TAVSkill& skill, int level) {
    const TAVSkill* next = CGameData::instance()->getSkill(skill.id, skill.level + 1);
    if (next && level >= next->reqLevel)
        icon.setUpgradestate();
    else if (next && PanelPlayerSkillInfo::isLocked(skill))
        icon.setLockedState(next->reqLevel);
}

}  // namespace

const LayoutBindings<PanelNewPlayerSkill> PanelNewPlayerSkill::s_bindings = {
    member("infoLayer", &PanelNewPlayerSkill::m_infoLayer),
    SkillPlaces::member("skillPosition0", 0, &PanelNewPlayerSkill::m_activeSkills),
    SkillPlaces::member("skillPosition1", 1, &PanelNewPlayerSkill::m_activeSkills),
    SkillPlaces::member("skillPosition2", 2, &PanelNewPlayerSkill::m_activeSkills),
    SkillPlaces::member("skillPosition3", 3, &PanelNewPlayerSkill::m_activeSkills),
    SkillPlaces::member("skillPosition4", 0, &PanelNewPlayerSkill::m_passiveSkills),
    SkillPlaces::member("skillPosition5", 1, &PanelNewPlayerSkill::m_passiveSkills),
    SkillPlaces::member("skillPosition6", 2, &PanelNewPlayerSkill::m_passiveSkills),
    SkillPlaces::member("skillPosition7", 3, &PanelNewPlayerSkill::m_passiveSkills),
    members("select%d", 1, &PanelNewPlayerSkill::m_marks),
    handlers("onSelect%dPressed", 1, 4, &PanelNewPlayerSkill::setSelectFlag),
};

void PanelNewPlayerSkill::autoSetActiveSkillList() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    std::vector<int32_t> current = player->m_autoSkillList;
    current.resize(SkillPlaces::COUNT);

    // Known skills keep their order and new ones go to the end. New means learned, active and not
    // in the list. If 9 is forgotten and 12 is learned, {7, 9, 5, 3} becomes {7, 5, 3, 12}.
    std::vector<int32_t> skills = current;
    std::erase_if(skills, [player](int32_t id) { return !player->getSkill(id); });
    for (const TAVSkill* row : rowsOf(*player)) {
        const bool isNew = player->getSkill(row->id) && std::ranges::find(current, row->id) == current.end();
        if (row->type == TAVSkill::Active && isNew) skills.push_back(row->id);
    }
    // Places that are still free are sent as 0.
    if (skills.size() < SkillPlaces::COUNT) skills.resize(SkillPlaces::COUNT);
    SkillRequests::sendSetPlayerAutoSkill(skills);
}

void PanelNewPlayerSkill::setNewPlayer() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    // Must come before setSkillModelList, which does nothing while m_player is null.
    setCPlayer(CWorld::instance()->getMyPlayer());
    const TableRows<TAVSkill> rows = rowsOf(*player);
    if (rows.empty()) return;
    setSkillModelList(rows);
    // The details of a skill that isn't learned yet stay unchanged.
    TAVSkill* risen = m_detail ? player->getSkill(m_detail->getSkillID()) : nullptr;
    if (risen) m_detail->refreshViewBySkillLevel(risen);
}

void PanelNewPlayerSkill::setSkillModelList(const TableRows<TAVSkill>& rows) {
    const TAVPlayer* player = m_player ? m_player->getPlayerData() : nullptr;
    if (!player) return;
    std::vector<TAVSkill*> active, passive;
    for (TAVSkill* row : rows) {
        TAVSkill* learned = player->getSkill(row->id);
        // Level 0 marks the row as not learned. The icon state, the drag rule and setSelectFlag
        // all rely on it.
        if (!learned) row->level = 0;
        if (row->type == TAVSkill::Active) active.push_back(learned ? learned : row);
        if (row->type == TAVSkill::Passive) passive.push_back(learned ? learned : row);
    }
    // The marks can't tell which skill they belong to, so refreshAutoSkillListUI needs the used
    // skills in front.
    SkillPlaces::putFirst(player->m_autoSkillList, active);
    active.resize(SkillPlaces::COUNT);  // an empty place gets an icon, too
    show(m_activeSkills, active);
    show(m_passiveSkills, passive);
    // Unlearned skills are shown straight from these rows, so the page must hold on to them. The
    // old rows are let go only here, after both calls of show.
    m_rows = rows;
    refreshAutoSkillListUI();
}

void PanelNewPlayerSkill::show(SkillPlaces& places, const std::vector<TAVSkill*>& skills) {
    places.settle();
    for (size_t i = 0; i < std::min(skills.size(), SkillPlaces::COUNT); i++) {
        PanelSkillIcon* icon = PanelSkillIcon::createView();
        if (!icon) return;
        icon->listener = this;
        icon->setSkillIconView(skills[i]);
        // An empty place has an icon but no skill, and so no state.
        if (skills[i]) setIconState(*icon, *skills[i], m_player->getPlayerData()->m_level);
        places.show(i, icon);
    }
    // The new icons have to show again which skill the details belong to. The id 0 selects none.
    places.select(m_detail ? m_detail->getSkillID() : 0);
}

void PanelNewPlayerSkill::selectFirstSkill() {
    constexpr size_t kFirst = 0;
    TAVSkill* skill = m_activeSkills.skill(kFirst);
    // When the first active place is empty, nothing is selected and the details aren't created.
    if (!skill) return;
    m_activeSkills.select(skill->id);
    showDetail(skill);
}

// The details panel is created when it is first needed. Until then m_detail is null, so other
// methods must test it.
void PanelNewPlayerSkill::showDetail(TAVSkill* skill) {
    if (!m_detail && m_infoLayer) {
        m_detail = PanelPlayerSkillInfo::createView();
        m_infoLayer->addChild(m_detail);
    }
    if (m_detail) m_detail->refreshViewBySkillLevel(skill);
}

void PanelNewPlayerSkill::onSkillIconPressed(engine::Object* sender) {
    constexpr int32_t kNone = 0;
    // Both sets share one details panel, so a press in one set must also clear the selection in
    // the other.
    m_activeSkills.select(kNone);
    m_passiveSkills.select(kNone);
    if (auto* skill = dynamic_cast<TAVSkill*>(sender)) showDetail(skill);
}

void PanelNewPlayerSkill::onLoadCompleted() {
    // An unlearned skill can't be swapped, but an empty place can, so a learned skill may be moved
    // to a free place.
    const auto isLearnedOrEmpty = [this](size_t place) {
        const TAVSkill* skill = m_activeSkills.skill(place);
        return !skill || skill->level > 0;
    };
    m_activeSkills.letDrag(this, {.onPutDown = [this] { refreshAutoSkillListData(); },
                                  .canSwap = isLearnedOrEmpty,
                                  .onSwapped = [this](size_t one, size_t other) { swapMarks(one, other); }});
}

void PanelNewPlayerSkill::onEnter() {
    LayoutView::onEnter();
    // On later entries the page keeps its icons, selection and marks. New data then has to come
    // through setNewPlayer.
    if (!m_isFirstEntry) return;
    setNewPlayer();
    selectFirstSkill();
    m_isFirstEntry = false;
}

void PanelNewPlayerSkill::onExit() {
    LayoutView::onExit();
    m_activeSkills.settle();
    // Sends the record and not the icons, because every mark or drag has already been written
    // there. It is sent even if nothing has changed.
    if (const TAVPlayer* player = CWorld::instance()->getMyPlayerData())
        SkillRequests::sendSetPlayerAutoSkill(player->m_autoSkillList);
}

// ---- The skills for automatic fights

void PanelNewPlayerSkill::setSelectFlag(int index) {
    const auto place = static_cast<size_t>(index);
    const TAVSkill* skill = m_activeSkills.skill(place);
    // Only switching a mark on is refused. A mark that is already on can be taken off, even for an
    // unlearned skill.
    if (skill && skill->level <= 0 && !isMarked(place)) return Toasts::showToastText("技能未学习");
    setShown(m_marks[place], !isMarked(place));
    refreshAutoSkillListData();
}

/// The marks don't move with the skills, so they are swapped here.
void PanelNewPlayerSkill::swapMarks(size_t one, size_t other) {
    const bool wasMarked = isMarked(one);
    setShown(m_marks[one], isMarked(other));
    setShown(m_marks[other], wasMarked);
}

/// The skills that the player uses come first, so the first marks are on.
void PanelNewPlayerSkill::refreshAutoSkillListUI() {
    // Counts the entries that aren't 0: {7, 0, 9, 0} gives 2, so the first two marks are on and
    // the others off. m_player isn't tested, as the caller setSkillModelList has done so.
    auto used =
        std::ranges::count_if(m_player->getPlayerData()->m_autoSkillList, [](int32_t id) { return id != 0; });
    for (engine::Node* mark : m_marks) setShown(mark, used-- > 0);
}

/// Changes the player's record at once, because the page shows this record after the next answer of the
/// server.
void PanelNewPlayerSkill::refreshAutoSkillListData() {
    if (TAVPlayer* player = CWorld::instance()->getMyPlayerData())
        player->m_autoSkillList = m_activeSkills.order([this](size_t place) { return isMarked(place); });
}
