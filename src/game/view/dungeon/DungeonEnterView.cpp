/*
 * Fills a popup with tabbed pages of dungeons and picks the first page by the player's missions.
 * The constructor fetches the list from CWorld, adds a page for each entry of kPages and then
 * chooses a tab, in this order, because a tab can be shown only once its page exists. m_pages
 * keeps the pages, so refreshView can update them later.
 */
#include "game/view/dungeon/DungeonEnterView.h"

#include <algorithm>

#include "game/data/world/TAVDungeon.h"
#include "game/view/dungeon/PanelDungeonBase.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/CWorld.h"
#include "game/world/mission/MissionDungeons.h"
#include "game/world/mission/TAVMissionSchedule.h"
#include "platform/engine/draw/Sprite.h"

namespace {

// These are positions in kPages: StoryTab is 0 and TrialTab is 2. openFirstPage passes them to
// showTabByIndex, so both orders must change together.
enum Tab { StoryTab, HeroTab, TrialTab, ActivityTab };

struct Page {
    const char* title;
    TAVDungeon::DungeonType type;
};

constexpr Page kPages[] = {
    // in the order of the tabs
    {"剧情", TAVDungeon::Story},
    {"精英", TAVDungeon::Hero},
    {"试炼", TAVDungeon::Trial},
    {"活动", TAVDungeon::Activity},
};

/// Dungeons that a mission leads to come first. Within both groups, higher levels come first.
TableRows<TAVDungeon> ofType(const TableRows<TAVDungeon>& dungeons, TAVDungeon::DungeonType type) {
    // Filters into a new list and sorts that, so the caller's list keeps its order for the next
    // type.
    TableRows<TAVDungeon> found;
    for (TAVDungeon* dungeon : dungeons)
        if (dungeon->type == type) found.push_back(dungeon);
    std::ranges::sort(found, MissionDungeons::sortDungeonByLevelAndMission);
    return found;
}

// One shared id is enough. With missions 7 and 9, a trial that has mission 9 gives true, while a
// dungeon of another type with mission 9 doesn't count.
bool hasTrialFor(const TableRows<TAVDungeon>& dungeons, const std::vector<int32_t>& missions) {
    return std::ranges::any_of(dungeons, [&](const TAVDungeon* dungeon) {
        return dungeon->type == TAVDungeon::Trial &&
               std::ranges::any_of(missions, [&](int32_t id) { return dungeon->hasMissionID(id); });
    });
}

}  // namespace

DungeonEnterView* DungeonEnterView::create() {
    return engine::autoreleased(new DungeonEnterView);
}

DungeonEnterView::DungeonEnterView() : TAVBasePopupView(PopupType::Large, HAS_TAB) {
    Node::setTag(TAG);
    setTitle("副本入口");
    TableRows<TAVDungeon> dungeons;
    CWorld::instance()->getDisplayDungeonList(dungeons);
    addPages(dungeons);
    openFirstPage(dungeons);
}

DungeonEnterView::~DungeonEnterView() = default;

void DungeonEnterView::refreshView() {
    for (PanelDungeonBase* page : m_pages) page->refreshView();
}

void DungeonEnterView::addPages(const TableRows<TAVDungeon>& dungeons) {
    for (const Page& each : kPages) {
        PanelDungeonBase* page = PanelDungeonBase::createView();
        // Stops instead of skipping the page, so the pages already added keep the positions that
        // Tab names.
        if (!page) return;
        page->initDungeonList(ofType(dungeons, each.type), PanelDungeonBase::AtEntrance);
        getFrame()->getTabContainer()->addTabPage(each.title, page);
        m_pages.push_back(page);
    }
}

/// Opens the page that a mission leads to. Without such a mission, opens the trials.
void DungeonEnterView::openFirstPage(const TableRows<TAVDungeon>& dungeons) {
    const std::vector<int32_t> missions = TAVMissionSchedule::instance()->getMissionIDs();
    const bool hasMission = MissionDungeons::hasMissionDungeon(dungeons, missions);
    // A trial wins when the missions lead both to a trial and to a story dungeon. Without any
    // mission the trials open too, but then no tab gets a mark.
    const int tab = hasMission && !hasTrialFor(dungeons, missions) ? StoryTab : TrialTab;
    getFrame()->getTabContainer()->showTabByIndex(tab);
    if (hasMission) markTab(tab);
}

// Expects StoryTab or TrialTab, since any other value is treated as TrialTab. Each of the two has
// its own flash sprite, 1 or 2, which is moved to the end of the tab and shown.
void DungeonEnterView::markTab(int tab) {
    constexpr float kEndOfStoryTab = 130, kEndOfTrialTab = 330;
    engine::Sprite* mark = getFrame()->getFlash(tab == StoryTab ? 1 : 2);
    if (!mark) return;
    mark->setX(tab == StoryTab ? kEndOfStoryTab : kEndOfTrialTab);
    mark->setVisible(true);
}
