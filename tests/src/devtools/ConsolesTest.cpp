/*
 * Drives the cheat view and the message console as a developer would, by filling in boxes,
 * pressing buttons and handing over typed commands, against services that the fixture holds with
 * cheats switched on. Some tests enter the world with a prepared character, while others run a
 * bare console scene with no world behind it. An order takes effect some time after it is given,
 * so a test waits for its result, such as a map, an item or a battle scene, before it gives an
 * order that builds on it.
 */
#include "devtools/console/CheatViewTest.h"
#include "devtools/console/MsgConsoleTest.h"
#include "devtools/console/PanelMsgConsole.h"
#include "devtools/console/TAVCheatView.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/item/TAVBag.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/net/login/CLoginContext.h"
#include "game/view/battle/TAVBattleScene.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Dictionary.h"
#include "platform/engine/control/EditBox.h"
#include "services/Clock.h"
#include "services/Player.h"
#include "services/parts/GiftsTaken.h"
#include "tests/PackedWorld.h"
#include "tests/support/InTheGame.h"

namespace {

constexpr int32_t kApple = 4001;

/// Developers, whose servers obey them.
class Consoles : public InTheGame {
protected:
    Consoles() {
        TAVConfig::isDebug = true;
        // The services are a member and so already exist when this body runs, which is why their
        // address can be asked for here.
        TAVConfig::REGION_URL = m_services.regionUrl();
        CLoginContext::instance()->setServerList({});  // nobody has logged in yet
    }
    // The flag is static and outlives the fixture, so it has to be switched off for the tests that
    // follow in the same program.
    ~Consoles() override { TAVConfig::isDebug = false; }

    void enterAsDeveloper() {
        m_services.settle(kName, [](services::Player& player) {
            // Today's sign-in is recorded before the character comes back, so the world is entered
            // with it already taken.
            player.part<services::GiftsTaken>().signIns = {services::today()};
        });
        comeBack();
    }

    /// Types these into the boxes that a button of the cheat console reads, and presses it.
    static void order(int button, const std::map<std::string, std::string>& inputs) {
        for (engine::Button* each : shown<engine::Button>(Screen::foremost<TAVCheatView>())) {
            if (each->tag() != button) continue;
            // A button carries its edit boxes in a dictionary under their names. The dictionary is
            // touched only for given inputs, so a button without boxes can be ordered with an
            // empty map.
            const auto* boxes = dynamic_cast<engine::Dictionary*>(each->userObject());
            // The cast to a reference throws if the name belongs to something other than an edit
            // box, so a wrong key can't pass unnoticed.
            for (const auto& [key, text] : inputs)
                dynamic_cast<engine::EditBox&>(*boxes->get(key)).setText(text);
            return engine::TestDriver::tap(each);
        }
        // Reached only when no shown button has the tag. It ends this function but not the calling
        // test, which goes on with its next line.
        FAIL() << "no button " << button;
    }

    // Maps are compared by template number, the one that tests and commands use, and not by the
    // world's own map ID.
    static int map() { return TAVMapInfo::getTemplateID(CWorld::instance()->getMapID()); }
    static void waitForMap(int id) {
        // Both conditions are needed, since the tests use the own player right after the map has
        // changed.
        Screen::waitUntil([id] { return map() == id && CWorld::instance()->getMyPlayer(); }, "the map");
    }

    services::Services m_services{{.world = packedWorld(), .cheats = true}};
};

}  // namespace

TEST_F(Consoles, CheatsLeadToOtherMapsThingsAndFights) {
    // The values are the tags by which order() finds the buttons, so they have to match those of
    // the cheat view.
    enum Button { Jump = 1, Sync = 4, PvE = 9, Item = 13 };
    enterAsDeveloper();
    Screen::picture("developers-world");
    Screen::press("Cheat");
    Screen::picture("cheat-console");
    const std::string before = Screen::texts();
    order(Sync, {});
    EXPECT_NE(Screen::texts(), before) << "the button says whether steps are sent";
    order(Sync, {});

    // The bag may already hold apples, so the test waits for more than before and not for a fixed
    // number.
    const int apples = player().getBag()->getItemCountFromBag(kApple);
    order(Item, {{"itemID", std::to_string(kApple)}});
    Screen::waitUntil([&] { return player().getBag()->getItemCountFromBag(kApple) > apples; }, "the apple");
    // The box for gy is left blank, so the jump has to cope with a missing coordinate.
    order(Jump, {{"map", "1006"}, {"gx", "0"}, {"gy", ""}});
    waitForMap(1006);
    order(PvE, {{"id", "2"}});
    waitForScene<TAVBattleScene>("the fight");
}

TEST_F(Consoles, NoTouchGetsThroughToTheMap) {
    enterAsDeveloper();
    const engine::Point cell = CWorld::instance()->getMyPlayer()->getGridPosition();
    Screen::press("Cheat");
    engine::TestDriver::tap(240, 760);
    // A touch that got through would make the player walk, and these frames give it time to leave
    // its cell.
    engine::TestDriver::frames(60);
    EXPECT_EQ(CWorld::instance()->getMyPlayer()->getGridPosition(), cell);
    Screen::foremost<TAVCheatView>()->closeView();
    engine::TestDriver::frame();
    EXPECT_FALSE(Screen::foremost<TAVCheatView>());
}

TEST_F(Consoles, CheatsAlsoOpenOutsideTheWorld) {
    engine::Director::instance()->runFirstScene(engine::adopt(CheatViewTest::create()));
    Screen::press("Cheat");
    enum Button { Sample = 0, LocalJump = 3, Player = 6, EventReset = 7 };
    // None of these orders has an entered world to act on. They have to leave the view standing,
    // which the last line checks.
    order(Sample, {{"input1", "a"}});
    order(LocalJump, {{"gx", "1"}});
    order(Player, {});
    order(EventReset, {});
    Screen::picture("cheat-scene");
    EXPECT_TRUE(Screen::foremost<TAVCheatView>());
}

TEST_F(Consoles, TheMessageConsoleNeedsNoOtherScreenUntilTheFirstFight) {
    const CLoginContext* login = CLoginContext::instance();
    engine::Director::instance()->runFirstScene(engine::adopt(MsgConsoleTest::create()));
    Screen::waitUntil([login] { return login->getDefaultServer() != nullptr; }, "the login");
    auto* console = Screen::foremost<PanelMsgConsole>();
    // Pressed before there is a character, the button has to answer with a message. The same
    // button leads into the world further down.
    Screen::press("LoginPlayer1");
    EXPECT_TRUE(Screen::shows("No player in this account"));

    console->handleMsg("CREATE 小麦 0 1");
    Screen::waitUntil([login] { return login->getPlayerAtIndex(0) != nullptr; }, "the character");
    // Commands that are empty, incomplete, out of range or unknown. The only character sits at
    // index 0, so "delete 3" names nobody, and "delete x" has no number at all.
    for (const std::string harmless : {"", " ", "delete", "delete x", "delete 3", "plan", "info battle",
                                       "pInfo", "mission fly 1", "mission add 0", "nonsense"})
        console->handleMsg(harmless);
    // A deletion sent by mistake would need time to be answered, so frames pass before the
    // character is looked for.
    engine::TestDriver::frames(30);
    EXPECT_TRUE(login->getPlayerAtIndex(0)) << "nobody has said which one to delete";
    Screen::press("LoginContext");
    Screen::picture("message-console");

    Screen::press("LoginPlayer1");
    waitForMap(1001);
    console->handleMsg("cheat map 1006 0 0");
    waitForMap(1006);
    console->handleMsg("cheat battle 2");
    waitForScene<TAVBattleScene>("the fight");
}

TEST_F(Consoles, TheLogKeepsNoPassword) {
    const CLoginContext* login = CLoginContext::instance();
    engine::Director::instance()->runFirstScene(engine::adopt(MsgConsoleTest::create()));
    Screen::waitUntil([login] { return login->getDefaultServer() != nullptr; }, "the login");
    // The capture begins before the command is typed, so it holds both the echo of the input and
    // what is logged while sending.
    const auto log = engine::TestDriver::captureLog();
    Screen::foremost<engine::EditBox>()->setText("login rose geheim");
    Screen::press("Send");
    // Once the reply has been executed, the request has surely been sent, so the checks that
    // something is absent from the log don't come too early.
    Screen::waitUntil([&] { return log.has("Execute: TAVResponseRegionLogin"); }, "the next login");
    EXPECT_TRUE(log.has("inputMsg: [login rose]"));
    EXPECT_FALSE(log.has("geheim"));
    EXPECT_FALSE(log.has("67656865696D")) << "nor as it is sent";
}
