/*
 * Builds a scrollable column of blocks with labels, edit boxes and buttons for trying things out
 * in the running game. A button carries a tag, which picks its function from kHandlers, and a
 * dictionary, which names the edit boxes that function reads. onOkPressed brings the two together
 * at the press, so a function sees the text as it is then, not as it was when the block was built.
 * Some functions send a cheat code to the server, others act on local objects or just log. The
 * last battle number lives outside the view and outlasts it.
 */
#include "devtools/console/TAVCheatView.h"

#include <array>

#include "engine/util/QVStringUtil.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/net/TAVSyncManager.h"
#include "game/net/requests/CheatRequests.h"
#include "game/net/requests/LoginRequests.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Menus.h"
#include "game/view/widget/Placement.h"
#include "game/view/widget/Texts.h"
#include "game/view/world/WorldMenuOpenMgr.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/event/TAVGameEventManager.h"
#include "platform/engine/base/Dictionary.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/GradientLayer.h"

using engine::Button;
using engine::Dictionary;
using engine::EditBox;
using engine::formatted;
using engine::Label;
using engine::log;
using engine::Size;

namespace {

constexpr float kElementHeight = 60;
constexpr float kTitleHeight = 80;
constexpr TAVTextSize kTextSize = TAVTextSize::Normal;

/// The tags of the buttons. `onOkPressed` finds the button's function by its tag.
enum Tag {
    // The values count up from 0 and serve as indexes into kHandlers. Item has to stay last, since
    // the size of that table is Item + 1.
    Sample,
    Jump,
    Cheat,
    LocalJump,
    Sync,
    Update,
    Player,
    EventReset,
    Mission,
    PvE,
    PvP,
    ForcePvP,
    OpenMenu,
    Item
};

// Used when the button is built and again after each switch, so the title follows the sync
// manager's flag.
std::string syncTitle() {
    return formatted("Sync:%s", TAVSyncManager::instance()->getSyncMove() ? "ON" : "OFF");
}

// The keys are those that the button's function passes to getDictValue. With a misspelt key the
// function reads an empty text, without an error.
Dictionary* inputsOf(const std::vector<std::pair<const char*, EditBox*>>& boxes) {
    Dictionary* inputs = Dictionary::create();
    for (const auto& [key, box] : boxes) inputs->set(key, box);
    return inputs;
}

// In spite of the name, this and the other add functions for elements don't attach the node to a
// parent. That happens in addTestBlocks.
Label* addText(const std::string& text, float width) {
    Label* label = Texts::createLabelTTF(text, kTextSize, {width, kElementHeight});
    label->setAlign(engine::HAlign::Left, engine::VAlign::Centre);
    return label;
}

EditBox* addEditBox(const std::string& placeholder, float width) {
    return Texts::createEditBox(placeholder, kTextSize, {width, kElementHeight});
}

EditBox* addNumberBox(const std::string& placeholder, int chars) {
    constexpr int kCharWidth = 20;
    // The width follows from the number of characters: 5 give 100, 3 give 60.
    EditBox* box = addEditBox(placeholder, static_cast<float>(kCharWidth * chars));
    box->setNumeric(true);
    return box;
}

// ---- What the buttons do

std::string getDictValue(const Dictionary* inputs, const std::string& key) {
    // No dictionary, an unknown key and an object that isn't an edit box all lead to an empty
    // text.
    const auto* box = inputs ? dynamic_cast<EditBox*>(inputs->get(key)) : nullptr;
    return box ? box->text() : "";
}

/// 0 when the text isn't a number.
int getDictNumber(const Dictionary* inputs, const std::string& key) {
    return QVStringUtil::intValue(getDictValue(inputs, key).c_str());
}

void showSample(Button*, const Dictionary* inputs) {
    log("Sample Input: in=%s, %s", getDictValue(inputs, "input1").c_str(),
        getDictValue(inputs, "input2").c_str());
}

void jump(Button*, const Dictionary* inputs) {
    const int map = getDictNumber(inputs, "map");
    const int gx = getDictNumber(inputs, "gx"), gy = getDictNumber(inputs, "gy");
    log("Jump: map=%d gx=%d gy=%d", map, gx, gy);
    // For map 5 and cell 12, 34 the code is "map 5 12 34".
    CheatRequests::sendCheatCode(formatted("map %d %d %d", map, gx, gy));
}

void sendCheat(Button*, const Dictionary* inputs) {
    const std::string code = getDictValue(inputs, "cheatcode");
    log("Entered cheatcode: %s", code.c_str());
    CheatRequests::sendCheatCode(code);
}

// Sets the position on the local player object and sends no request itself, unlike `jump`.
void jumpLocally(Button*, const Dictionary* inputs) {
    const int gx = getDictNumber(inputs, "gx"), gy = getDictNumber(inputs, "gy");
    log("LocalJump: gx=%d gy=%d", gx, gy);
    if (CPlayer* player = CWorld::instance()->getMyPlayer()) player->setPositionByGrid(gx, gy);
}

void switchSync(Button* button, const Dictionary*) {
    TAVSyncManager* sync = TAVSyncManager::instance();
    // The flag must flip before the title is made, because syncTitle reads it back.
    sync->setSyncMove(!sync->getSyncMove());
    Buttons::setControlButtonTitle(button, syncTitle());
}

void updateWorld(Button*, const Dictionary*) {
    LoginRequests::sendWorldUpdate();
}

void logPlayer(Button*, const Dictionary*) {
    TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return log("my.TAVPlayer is NULL");
    log("Data:\n%s\n", player->toString().c_str());
}

void resetEvents(Button*, const Dictionary*) {
    TAVGameEventManager::instance()->resetEventSystem();
}

void showMission(Button*, const Dictionary* inputs) {
    log("Sample Input: missionID=%s", getDictValue(inputs, "missionID").c_str());
}

// Being outside the class, the number survives closing the view, and createBattleBlock puts it
// into the new ID box.
int lastBattleID = 1;  // the next console shows this number first

void fightMonsters(Button*, const Dictionary* inputs) {
    // Stored before the request, so it is kept whatever comes of the battle. Text that isn't a
    // number is stored as 0.
    lastBattleID = getDictNumber(inputs, "id");
    log("Try to battle: %d", lastBattleID);
    CheatRequests::sendCheatCode(formatted("battle %d", lastBattleID));
}

void fightPlayer(Button*, const Dictionary* inputs) {
    lastBattleID = getDictNumber(inputs, "id");
    log("Try to PvP battle: %d", lastBattleID);
}

void forceFight(Button*, const Dictionary* inputs) {
    lastBattleID = getDictNumber(inputs, "id");
    log("Try to Force PvP: %d", lastBattleID);
}

void openMenu(Button*, const Dictionary* inputs) {
    const int mission = getDictNumber(inputs, "missionID");
    log("Sample Input: missionID=%d", mission);
    // Opens the menu directly through the manager, without a cheat code.
    WorldMenuOpenMgr::instance()->openMenuWhenStartMission(mission);
}

void askForItem(Button*, const Dictionary* inputs) {
    const int item = getDictNumber(inputs, "itemID");
    log("Sample Input: itemID=%d", item);
    CheatRequests::sendCheatCode(formatted("item %d", item));
}

using Handler = void (*)(Button* button, const Dictionary* inputs);
// The order must be that of Tag: Jump is 1, so `jump` stands second. One entry too many doesn't
// compile, but one too few does and leaves a null pointer at the end.
constexpr std::array<Handler, Item + 1> kHandlers = {  // by tag
    showSample,  jump,        sendCheat,     jumpLocally, switchSync, updateWorld, logPlayer,
    resetEvents, showMission, fightMonsters, fightPlayer, forceFight, openMenu,    askForItem};

}  // namespace

TAVCheatView* TAVCheatView::create() {
    return engine::createWithInit<TAVCheatView>();
}

bool TAVCheatView::init() {
    if (!ColorLayer::init()) return false;
    log("TAVCheatView: view is init!");
    const Size size = engine::Director::instance()->windowSize();
    setFill({0, 0, 0, 255});
    setTouchEnabled(true);
    // The size has to be set before the parts are added, since addCloseButton, addTitle and
    // addTestBlocks place them by contentSize().
    setContentSize(size);
    setPosition(0, 0);

    engine::GradientLayer* content = engine::GradientLayer::create({0, 0, 0, 255}, {0, 0, 255, 255});
    content->setContentSize(size);
    // Shorter than the window by the title's height, so the strip at the top stays free for the
    // title and the close button. A window 640 high leaves 560 for scrolling.
    auto* scrollView = engine::ScrollView::create({size.width, size.height - kTitleHeight}, content);
    scrollView->setPosition(0, 0);
    scrollView->setDirection(engine::ScrollDirection::Vertical);
    addChild(scrollView);

    addCloseButton();
    addTitle();
    addTestBlocks(content);
    scrollView->setContentSize(content->contentSize());
    Menus::moveScrollToTop(scrollView);
    return true;
}

void TAVCheatView::addCloseButton() {
    Button* button =
        Buttons::createCloseButton(this, [this](engine::Object*, engine::ControlEvent) { closeView(); });
    log("anchor=(%f,%f)", button->anchor().x, button->anchor().y);
    const Size size = button->contentSize();
    // Half the button's size in from the right and top edges, so that a button anchored at its
    // middle sits flush in the corner. In a view 960 wide, a button 60 wide is at x = 930.
    button->setPosition(contentSize().width - size.width / 2, contentSize().height - size.height / 2);
    addChild(button);
}

void TAVCheatView::addTitle() {
    const Size size = contentSize();
    Label* title = Texts::createLabelTTF("Cheat Code", TAVTextSize::Large, {size.width, kTitleHeight});
    title->setPosition(size.width / 2, size.height - kTitleHeight / 2);
    addChild(title);
}

void TAVCheatView::closeView() {
    // This may drop the last reference to the view, so nothing after it should touch a member.
    removeFromParent();
}

void TAVCheatView::onEnter() {
    ColorLayer::onEnter();
    // Hides the statistics while the console is open. onExit shows them again, whether or not they
    // were visible before.
    engine::Director::instance()->setStatisticsVisible(false);
}

void TAVCheatView::onExit() {
    engine::Director::instance()->setStatisticsVisible(true);
    ColorLayer::onExit();
}

Button* TAVCheatView::addButton(const std::string& title, float width, int tag, Dictionary* inputs) {
    Button* button =
        Buttons::createButton(title, kTextSize, {width, kElementHeight}, this,
                              [this](engine::Object* sender, engine::ControlEvent) { onOkPressed(sender); });
    button->setTag(tag);
    // onOkPressed reads the dictionary back from here. Buttons without inputs carry none, and
    // their functions don't use the parameter.
    button->setUserObject(inputs);
    return button;
}

// ---- Blocks

void TAVCheatView::addTestBlocks(engine::Node* content) {
    constexpr int kGap = 5, kRowWidth = 460;
    constexpr float kMargin = 10;
    // The corner starts at the bottom and y grows upwards, so the sample block is lowest and the
    // item block highest.
    engine::Point corner{kMargin, kMargin};
    for (const Elements& elements : {createSampleBlock(), createCheatBlock(), createJumpBlock(),
                                     createLocalJumpBlock(), createActionBlock(), createMissionBlock(),
                                     createBattleBlock(), createOpenMenuBlock(), createItemBlock()}) {
        engine::ColorLayer* block = engine::ColorLayer::create({0, 0, 0, 100});
        // The returned height gives the block its size and the next one its place. After a block
        // 70 high at y = 10, the next starts at 10 + 70 + 10 = 90.
        const int height = Placement::addNodesToParent(block, elements, 0, kGap, kRowWidth, kGap);
        // Leaves a margin on both sides: 940 of a width of 960.
        block->setContentSize({contentSize().width - 2 * kMargin, static_cast<float>(height)});
        block->setPosition(corner);
        content->addChild(block);
        corner.y += static_cast<float>(height) + kMargin;
    }
}

TAVCheatView::Elements TAVCheatView::createSampleBlock() {
    EditBox* first = addEditBox("Input1", 300);
    EditBox* second = addEditBox("Input2", 300);
    Dictionary* inputs = inputsOf({{"input1", first}, {"input2", second}});
    return {addText("code", 100), first, second, addButton("OK", 60, Sample, inputs)};
}

TAVCheatView::Elements TAVCheatView::createCheatBlock() {
    EditBox* code = addEditBox("Cheatcode", 380);
    return {code, addButton("OK", 60, Cheat, inputsOf({{"cheatcode", code}}))};
}

TAVCheatView::Elements TAVCheatView::createJumpBlock() {
    CWorld* world = CWorld::instance();
    CPlayer* player = world->getMyPlayer();
    // Without a player the boxes start at cell 0, 0.
    const engine::Point cell = player ? player->getGridPosition() : engine::Point{};
    EditBox* map = addNumberBox("map", 5);
    EditBox* gx = addNumberBox("gx", 3);
    EditBox* gy = addNumberBox("gy", 3);
    // The box holds the template id derived from the world's map id, not the map id itself.
    map->setText(std::to_string(TAVMapInfo::getTemplateID(world->getMapID())));
    // The cell has float coordinates. Without the cast, to_string would write "12.000000" instead
    // of "12".
    gx->setText(std::to_string(static_cast<int>(cell.x)));
    gy->setText(std::to_string(static_cast<int>(cell.y)));
    Dictionary* inputs = inputsOf({{"map", map}, {"gx", gx}, {"gy", gy}});
    return {addText("Jump", 60), map, gx, gy, addButton("OK", 60, Jump, inputs)};
}

TAVCheatView::Elements TAVCheatView::createLocalJumpBlock() {
    // These boxes start empty, unlike those of the jump block, and an empty box counts as 0.
    EditBox* gx = addNumberBox("gx", 3);
    EditBox* gy = addNumberBox("gy", 3);
    Dictionary* inputs = inputsOf({{"gx", gx}, {"gy", gy}});
    return {addText("LocalJump", 90), gx, gy, addButton("OK", 60, LocalJump, inputs)};
}

TAVCheatView::Elements TAVCheatView::createActionBlock() {
    constexpr float kWidth = 100;
    return {addButton(syncTitle(), kWidth, Sync), addButton("Update", kWidth, Update),
            addButton("Player", kWidth, Player), addButton("EventRest", kWidth, EventReset)};
}

TAVCheatView::Elements TAVCheatView::createMissionBlock() {
    EditBox* mission = addEditBox("missionID", 50);
    return {addText("mission", 100), mission,
            addButton("OK", 60, Mission, inputsOf({{"missionID", mission}}))};
}

TAVCheatView::Elements TAVCheatView::createBattleBlock() {
    EditBox* id = addEditBox("ID", 60);
    id->setText(std::to_string(lastBattleID));
    Dictionary* inputs = inputsOf({{"id", id}});
    // The three buttons share one dictionary, so they all read the same ID box.
    return {addText("BATTLE", 100), id, addButton("PvE", 60, PvE, inputs), addButton("PvP", 60, PvP, inputs),
            addButton("ForcePvP", 100, ForcePvP, inputs)};
}

TAVCheatView::Elements TAVCheatView::createOpenMenuBlock() {
    EditBox* mission = addEditBox("missionID", 200);
    return {addText("openMenu", 100), mission,
            addButton("OK", 60, OpenMenu, inputsOf({{"missionID", mission}}))};
}

TAVCheatView::Elements TAVCheatView::createItemBlock() {
    EditBox* item = addEditBox("itemID", 200);
    return {addText("item", 100), item, addButton("OK", 60, Item, inputsOf({{"itemID", item}}))};
}

void TAVCheatView::onOkPressed(engine::Object* sender) {
    auto* button = dynamic_cast<Button*>(sender);
    if (!button) return;
    log("OK is press: tag=%d", button->tag());
    // at() throws for a tag outside the table. A negative tag turns into a huge index and is
    // caught the same way.
    kHandlers.at(static_cast<size_t>(button->tag()))(button, dynamic_cast<Dictionary*>(button->userObject()));
}
