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

/// Those where a mission leads come first, then those for higher levels.
TableRows<TAVDungeon> ofType(const TableRows<TAVDungeon>& dungeons, TAVDungeon::DungeonType type) {
    TableRows<TAVDungeon> found;
    for (TAVDungeon* dungeon : dungeons)
        if (dungeon->type == type) found.push_back(dungeon);
    std::ranges::sort(found, MissionDungeons::sortDungeonByLevelAndMission);
    return found;
}

bool hasTrialFor(const TableRows<TAVDungeon>& dungeons, const std::vector<int32_t>& missions) {
    return std::ranges::any_of(dungeons, [&](const TAVDungeon* dungeon) {
        return dungeon->type == TAVDungeon::Trial &&
               std::ranges::any_of(missions, [&](int32_t id) { return dungeon->hasMissionID(id); });
    });
}

}  // namespace

DungeonEnterView* DungeonEnterView::create(int32_t dungeonID) {
    return engine::autoreleased(new DungeonEnterView(dungeonID));
}

DungeonEnterView::DungeonEnterView(int32_t dungeonID) : TAVBasePopupView(PopupType::Large, HAS_TAB) {
    Node::setTag(TAG);
    setTitle("副本入口");
    TableRows<TAVDungeon> dungeons;
    CWorld::instance()->getDisplayDungeonList(dungeons);
    addPages(dungeons);
    openFirstPage(dungeons, dungeonID);
}

DungeonEnterView::~DungeonEnterView() = default;

void DungeonEnterView::refreshView() {
    for (PanelDungeonBase* page : m_pages) page->refreshView();
}

void DungeonEnterView::addPages(const TableRows<TAVDungeon>& dungeons) {
    for (const Page& each : kPages) {
        PanelDungeonBase* page = PanelDungeonBase::createView();
        if (!page) return;
        page->initDungeonList(ofType(dungeons, each.type), PanelDungeonBase::AtEntrance);
        getFrame()->getTabContainer()->addTabPage(each.title, page);
        m_pages.push_back(page);
    }
}

/// The one where a mission leads, or else that of the dungeon. Without both, never an empty one while another
/// has something to show.
void DungeonEnterView::openFirstPage(const TableRows<TAVDungeon>& dungeons, int32_t dungeonID) {
    if (m_pages.empty()) return;
    const std::vector<int32_t> missions = TAVMissionSchedule::instance()->getMissionIDs();
    const bool hasMission = MissionDungeons::hasMissionDungeon(dungeons, missions);
    if (!hasMission && showDungeon(dungeonID)) return;
    int tab = hasMission && !hasTrialFor(dungeons, missions) ? StoryTab : TrialTab;
    if (isEmpty(tab)) {
        for (int other = ActivityTab; other >= StoryTab; --other)
            if (!isEmpty(other)) tab = other;
    } else if (hasMission) {
        markTab(tab);
    }
    getFrame()->getTabContainer()->showTabByIndex(tab);
}

bool DungeonEnterView::showDungeon(int32_t id) {
    const auto page =
        std::ranges::find_if(m_pages, [id](PanelDungeonBase* each) { return each->selectDungeon(id); });
    if (page == m_pages.end()) return false;
    getFrame()->getTabContainer()->showTabByIndex(static_cast<int>(page - m_pages.begin()));
    return true;
}

bool DungeonEnterView::isEmpty(int tab) const {
    return !m_pages[static_cast<size_t>(tab)]->getSelectedDungeon();
}

void DungeonEnterView::markTab(int tab) {
    constexpr float kEndOfStoryTab = 130, kEndOfTrialTab = 330;
    engine::Sprite* mark = getFrame()->getFlash(tab == StoryTab ? 1 : 2);
    if (!mark) return;
    mark->setX(tab == StoryTab ? kEndOfStoryTab : kEndOfTrialTab);
    mark->setVisible(true);
}
