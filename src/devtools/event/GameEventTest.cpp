/*
 * Plays mock stories through a real event system. The menu is built from tags; subTestSelected()
 * finds the story for a tag and passes its first event to testEventFlow(). That sets up a new
 * player, event system and listener for each run and starts it, with m_stage as the layer that the
 * listener works on. The NPC story takes its event from a data file instead of the mock.
 */
#include "devtools/event/GameEventTest.h"

#include "devtools/event/TestEventSystemListener.h"
#include "devtools/event/TestGUIEventSystemListener.h"
#include "devtools/mock/TAVMock.h"
#include "game/world/CPlayer.h"
#include "game/world/event/QVEventSystem.h"
#include "game/world/npc/QVNPCData.h"
#include "game/world/npc/QVNPCManager.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Layer.h"

using engine::Ref;

namespace {

constexpr const char* kNpcStory = "NPCEvent";

// One row for each menu entry. The creators are plain function pointers, so a lambda in this table
// can't capture anything. A new row needs no other change, as both the menu and the search read
// the table.
constexpr struct {
    const char* tag;
    Ref<QVGameEvent> (*create)();
} kStories[] = {
    {"MockEvent", TAVMock::createGameEvent},
    {"Battle", [] { return TAVMock::createMockBattleEvent(false); }},
    {"BattleCont", [] { return TAVMock::createMockBattleEvent(true); }},
    {"Jump", TAVMock::createMockJumpEvent},
    {"Shop", TAVMock::createMockShopEvent},
    {"MC", TAVMock::createMockMCEvent},
    {"SimpleEventSystem", TAVMock::createGameEvent},
};

}  // namespace

// The NPC story comes first in the menu, followed by the rows of kStories in their order. The
// stage is added in front of the menu.
GameEventTest::GameEventTest() : m_stage(engine::Layer::create()) {
    constexpr int kInFrontOfTheMenu = 2;
    std::vector<std::string> tags = {kNpcStory};
    for (const auto& story : kStories) tags.emplace_back(story.tag);
    createTestMenu(tags);
    addChild(m_stage, kInFrontOfTheMenu);
}

GameEventTest::~GameEventTest() = default;

// A tag that matches neither the NPC story nor a row does nothing.
void GameEventTest::subTestSelected(const std::string& tag) {
    if (tag == kNpcStory) return testNPCEvent();
    // create() returns a temporary Ref, which keeps the event alive until testEventFlow() returns.
    for (const auto& story : kStories)
        if (tag == story.tag) return testEventFlow(story.create());
}

// Gives "ITEM [1]" for 1 and "SKILL [2]" for 2. Any other number is marked as a bug but still
// shown, such as "BUG [7]".
std::string GameEventTest::getShopType(int type) {
    constexpr int kItem = 1, kSkill = 2;
    const char* name = type == kItem ? "ITEM" : type == kSkill ? "SKILL" : "BUG";
    return engine::formatted("%s [%i]", name, type);
}

std::unique_ptr<QVEventSystemListener> GameEventTest::createEventSystemListener() {
    return std::make_unique<TestEventSystemListener>();
}

void GameEventTest::testMockEventInfo() {
    TAVMock::createGameEvent();
}

void GameEventTest::testNPCEvent() {
    constexpr int kNpc = 8;
    QVNPCManager* npcs = QVNPCManager::instance();
    // The file has to be loaded before the NPC is looked up in the manager.
    npcs->loadFromLocal("map/event/npc.dat");
    const QVNPCData* npc = npcs->getNPCData(kNpc);
    if (!npc) return engine::log("testNPCEvent: npc is null");
    testEventFlow(npc->getGameEvent());
}

// Clears the stage of the last run, then replaces the player, the event system and the listener,
// so a run starts from the same state even if the last one stopped halfway.
void GameEventTest::testEventFlow(QVGameEvent* root) {
    m_stage->removeAllChildren();
    m_player = TAVMock::createCPlayer(11111, "name=test, level=1, race=1, sex=1, job=1, gx=11, gy=12");
    m_checker.setModel(m_player);
    m_eventSystem = engine::adopt(new QVEventSystem);
    m_listener = engine::adopt(new TestGUIEventSystemListener(m_stage));
    // The system gets the address of a field of this scene, so the checker has to live for as long
    // as the system uses it.
    m_eventSystem->setConditionChecker(&m_checker);
    m_eventSystem->setListener(m_listener);
    m_eventSystem->setRootEvent(root);
    // Comes last, when the checker, the listener and the root event are in place.
    m_eventSystem->start();
}
