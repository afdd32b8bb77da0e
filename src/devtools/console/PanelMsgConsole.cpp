/*
 * Turns typed lines and shortcut presses into requests and log output. A line is split into Words,
 * its first word picks an entry of kCommands, and the function found there reads its arguments by
 * position. A shortcut is picked by name from kShortcuts and takes no arguments. The functions
 * keep no state of their own: they work on the shared login context, world, battle and network,
 * and get the panel so that they can write to its output label. Several commands need data that an
 * earlier request has brought into the login context.
 */
#include "devtools/console/PanelMsgConsole.h"

#include <algorithm>
#include <cctype>
#include <sstream>
#include <vector>

#include "devtools/console/TestAccounts.h"
#include "engine/util/QVStringUtil.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/login/TAVRegion.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/style/CStyle.h"
#include "game/net/TAVNetwork.h"
#include "game/net/login/CLoginContext.h"
#include "game/net/msg/TAVMsgMission.h"
#include "game/net/requests/BagRequests.h"
#include "game/net/requests/BattleRequests.h"
#include "game/net/requests/BlessingRequests.h"
#include "game/net/requests/CheatRequests.h"
#include "game/net/requests/LoginRequests.h"
#include "game/net/requests/MissionRequests.h"
#include "game/net/requests/PetRequests.h"
#include "game/net/requests/ScheduleRequests.h"
#include "game/net/requests/ShopRequests.h"
#include "game/net/requests/TravelRequests.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Menus.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/control/Menu.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/text/Label.h"

using engine::log;

namespace {

// Both sides are lowered, so the tables may use mixed case: "PINFO" finds "pInfo".
bool isSame(const std::string& text, const std::string& other) {
    return QVStringUtil::inLowerCase(text) == QVStringUtil::inLowerCase(other);
}

/// The words of a command line. The first word is the command.
class Words {
public:
    explicit Words(const std::string& line) : m_words(QVStringUtil::splitString(line, ' ')) {}

    // An index past the end gives an empty string, so a command can read its arguments without
    // counting the words first.
    std::string text(size_t index) const { return index < m_words.size() ? m_words[index] : ""; }
    // A missing word and a typed 0 both give 0. Where the difference matters, ask hasNumber first.
    int number(size_t index) const { return QVStringUtil::intValue(text(index).c_str()); }
    bool hasNumber(size_t index) const {
        const std::string word = text(index);
        // Accepts digits alone: "12" passes, "-1" and "1a" don't. The check for an empty word is
        // needed because all_of is true for an empty range. The unsigned char matters too, since
        // isdigit is undefined for negative values, which a plain char can have outside ASCII.
        return !word.empty() && std::ranges::all_of(word, [](unsigned char c) { return std::isdigit(c); });
    }
    // Joins the words from the index to the end with single blanks. For "cheat map 5 3 4", from(1)
    // is "map 5 3 4".
    std::string from(size_t index) const {
        std::string all = text(index);
        while (++index < m_words.size()) all += " " + m_words[index];
        return all;
    }

private:
    std::vector<std::string> m_words;
};

/// The part of a line that the log may show.
std::string withoutPassword(const std::string& line) {
    // "login bob xyz" becomes "login bob", while lines with another command come back unchanged.
    // The command is compared without case, as in handleMsg, so "LOGIN" is cut as well.
    std::istringstream words(line);
    std::string command, account;
    words >> command >> account;
    return isSame(command, "login") ? command + " " + account : line;
}

void connectRegion(const std::string& code) {
    // This call also makes the region the selected one. With an unknown code the function ends
    // before a socket is opened.
    TAVRegion* region = CLoginContext::instance()->setSelectedRegionWithCode(code);
    if (!region) return log("No such region [%s]", code.c_str());
    log("Region = [%s]", region->toString().c_str());
    TAVNetwork::instance()->initSocket(region->socketURL);
}

// ---- Commands

void showRegions(PanelMsgConsole& console, const Words&) {
    // Shows the list that the context already holds. The shortcut of the same name is the one that
    // requests it.
    console.setOutput(CLoginContext::instance()->getRegionListString());
}

void logIn(PanelMsgConsole&, const Words& words) {
    // Log the account alone here: the second argument is the password.
    log("account=%s", words.text(1).c_str());
    LoginRequests::sendLoginRegion(words.text(1), words.text(2));
}

void createPlayer(PanelMsgConsole&, const Words& words) {
    const std::string name = words.text(1);
    log("name=%s sex=%d job=%d", name.c_str(), words.number(2), words.number(3));
    LoginRequests::sendCreatePlayer(name, words.number(2), words.number(3));
}

/// The character is deleted for good, so the line must name it.
void deletePlayer(PanelMsgConsole&, const Words& words) {
    CLoginContext* login = CLoginContext::instance();
    // number(1) would give 0 for a bare "delete", and 0 is the index of the first character. The
    // -1 keeps a missing or malformed index apart from it.
    const int index = words.hasNumber(1) ? words.number(1) : -1;
    const TAVPlayer* player = login->getPlayerAtIndex(index);
    if (!player) return log("No player at index=%d", index);
    // The context learns the id before the request goes out, so it is in place when an answer
    // arrives.
    login->setDeletePlayer(player->m_id);
    LoginRequests::sendDeletePlayer(player->m_id);
}

void move(PanelMsgConsole&, const Words& words) {
    // Grid coordinates are narrowed to 16 bits, so they have to lie between -32768 and 32767.
    const auto gx = static_cast<int16_t>(words.number(1)), gy = static_cast<int16_t>(words.number(2));
    // The map is the one the world is on, so the command takes just the two coordinates.
    const int64_t map = CWorld::instance()->getMapID();
    log("Move to gx=%d gy=%d map=%lld", gx, gy, static_cast<long long>(map));
    TravelRequests::sendMove(gx, gy, map);
}

void logPlayer(PanelMsgConsole&, const Words&) {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player) return log("Player: player is NULL");
    log("Player:\n%s\n", player->toString().c_str());
}

void changeMission(PanelMsgConsole&, const Words& words) {
    constexpr std::pair<const char*, TAVMsgMission::Op> kOperations[] = {
        {"add", TAVMsgMission::Accept}, {"done", TAVMsgMission::Complete}, {"del", TAVMsgMission::Delete}};
    // "mission done 7" finds the second entry and sends Complete for mission 7. The result is a
    // pointer into the array, and its end means that no name matched.
    const auto* operation = std::ranges::find_if(
        kOperations, [&](const auto& entry) { return isSame(entry.first, words.text(1)); });
    if (operation == std::end(kOperations)) return Toasts::showToastText("Op is not correct!!");
    // Also catches a missing id, which reads as 0.
    if (words.number(2) <= 0) return Toasts::showToastText("mission is not correct!!");
    MissionRequests::sendMission(operation->second, words.number(2));
}

void browseShop(PanelMsgConsole&, const Words& words) {
    log("shop !!");
    log("shopIDStr = %s", words.text(1).c_str());
    log("shopID = %d", words.number(1));
    ShopRequests::sendBrowseItemShop(words.number(1));
}

void planRound(PanelMsgConsole&, const Words&) {
    TAVBattle* battle = TAVBattle::instance();
    // The automatic plan has to be set before getPlan() is read, because that plan is what is
    // sent, together with the current round.
    TAVBattleUtil::setAutoPlan(battle->getEnableSkill());
    BattleRequests::sendBattlePlan(*battle->getPlan(), battle->getRound());
}

void logInfo(PanelMsgConsole&, const Words& words) {
    // Whatever isn't "battle" logs the world, including no argument at all.
    if (isSame(words.text(1), "battle"))
        log("BattleInfo:\n%s\n", TAVBattle::instance()->toString().c_str());
    else
        log("World:\n%s\n", CWorld::instance()->toString().c_str());
}

// `run` is a plain function pointer, so a lambda in the table can't capture anything. What it
// needs must come from its parameters or from the singletons.
struct Command {
    const char* name;
    void (*run)(PanelMsgConsole& console, const Words& words);
};

// handleMsg takes the first match from the top, so two names must not differ in case alone. In the
// functions, word 0 is the command itself and the arguments start at 1.
constexpr Command kCommands[] = {
    {"GetRegions", showRegions},
    {"regionInfo", [](PanelMsgConsole&, const Words&) {}},
    {"connect", [](PanelMsgConsole&, const Words& words) { connectRegion(words.text(1)); }},
    {"login", logIn},
    {"create", createPlayer},
    {"delete", deletePlayer},
    {"sync", [](PanelMsgConsole&, const Words&) { LoginRequests::sendSync(); }},
    {"cheat", [](PanelMsgConsole&, const Words& words) { CheatRequests::sendCheatCode(words.from(1)); }},
    {"logout", [](PanelMsgConsole&, const Words&) { LoginRequests::sendLogout(); }},
    {"move", move},
    {"update", [](PanelMsgConsole&, const Words&) { LoginRequests::sendWorldUpdate(); }},
    {"pInfo", logPlayer},
    {"mission", changeMission},
    {"notice", [](PanelMsgConsole&, const Words&) { LoginRequests::sendBrowseNotice(); }},
    {"buybag", [](PanelMsgConsole&, const Words&) { BagRequests::sendBuyBag(1); }},
    {"worldBuff",
     [](PanelMsgConsole&, const Words& words) { BlessingRequests::sendBrowseWorldBuff(words.number(1)); }},
    {"buyBuff",
     [](PanelMsgConsole&, const Words& words) {
         BlessingRequests::sendBuyWorldBuff(words.number(1), words.number(2));
     }},
    {"wiki", [](PanelMsgConsole&, const Words&) { PetRequests::sendBrowseWiki(); }},
    {"wikiReward", [](PanelMsgConsole&, const Words&) { PetRequests::sendGetWikiReward(); }},
    {"activity", [](PanelMsgConsole&, const Words&) { ScheduleRequests::sendBrowseActivity(); }},
    {"shop", browseShop},
    {"buyItem",
     [](PanelMsgConsole&, const Words& words) {
         ShopRequests::sendBuyShopItem(words.number(1), words.number(2),
                                       static_cast<int8_t>(words.number(3)));
     }},
    {"vip", [](PanelMsgConsole&, const Words&) { PetRequests::sendGetWikiReward(); }},
    {"battle",
     [](PanelMsgConsole&, const Words& words) {
         BattleRequests::sendBattleStartPvE(words.number(1), words.number(2));
     }},
    {"plan", planRound},
    {"info", logInfo},
    {"reborn", [](PanelMsgConsole&, const Words&) { BattleRequests::sendReborn(); }},
};

// ---- Shortcuts

void showContext(PanelMsgConsole& console) {
    const std::string text = CLoginContext::instance()->toString();
    console.setOutput(text);
    log("info\n%s\n", text.c_str());
}

void connectDefaultRegion(PanelMsgConsole&) {
    TAVRegion* region = CLoginContext::instance()->getDefaultRegion();
    if (!region) return log("No default region found");
    log("Try to connect to region [%s]", region->toString().c_str());
    // Going through the code, not the region at hand, also makes the default region the selected
    // one.
    connectRegion(region->code);
}

void enterAsFirstPlayer(PanelMsgConsole& console) {
    // Works on the characters already in the login context, so the account has to be logged in
    // before. With no character at index 0 the panel says so and sends nothing.
    if (const TAVPlayer* player = CLoginContext::instance()->getPlayerAtIndex(0))
        return LoginRequests::sendLoginGame(player->m_id);
    const std::string text = "No player in this account";
    console.setOutput(text);
    log("Fail %s", text.c_str());
}

struct Shortcut {
    const char* name;
    void (*run)(PanelMsgConsole& console);
};

// The table feeds both the menu and handleShortcut, so a new entry gets its menu item and its
// function at once.
constexpr Shortcut kShortcuts[] = {
    // from the lowest up
    {"GetRegions", [](PanelMsgConsole&) { LoginRequests::sendGetRegionInfo(); }},
    {"AutoConnect", connectDefaultRegion},
    {"LoginPlayer1", enterAsFirstPlayer},
    {"LoginAsQap", [](PanelMsgConsole&) { TestAccounts::logIn("first"); }},
    {"LoginAsNew", [](PanelMsgConsole&) { TestAccounts::logIn("new"); }},
    {"LoginContext", showContext},
    {"Sync", [](PanelMsgConsole&) { LoginRequests::sendSync(); }},
};

}  // namespace

// Ties names in the layout to members and handlers. A name changed on one side has to be changed
// on the other.
const LayoutBindings<PanelMsgConsole> PanelMsgConsole::s_bindings = {
    member("labelOutput", &PanelMsgConsole::m_labelOutput),
    member("layerInput", &PanelMsgConsole::m_layerInput),
    member("menuShortcut", &PanelMsgConsole::m_menuShortcut),
    handler("onSendMsgPressed", &PanelMsgConsole::onSendMsgPressed),
    handler("onMsgClearPressed", &PanelMsgConsole::onMsgClearPressed),
    handler("onHelpPressed", &PanelMsgConsole::onHelpPressed),
    handler("onGetRegionPressed", &PanelMsgConsole::onGetRegionPressed),
};

void PanelMsgConsole::setOutput(const std::string& text) {
    setText(m_labelOutput, text);
}

void PanelMsgConsole::handleMsg(const std::string& commandLine) {
    const Words words(commandLine);
    // An empty line has an empty first word, which matches no entry, so nothing is run.
    for (const Command& command : kCommands)
        if (isSame(command.name, words.text(0))) return command.run(*this, words);
}

void PanelMsgConsole::handleShortcut(const std::string& name) {
    for (const Shortcut& shortcut : kShortcuts)
        if (isSame(shortcut.name, name)) return shortcut.run(*this);
}

// Logs the name and leaves the binding itself to the base class.
bool PanelMsgConsole::assignMember(engine::Object* target, const char* name, engine::Node* node) {
    log("pMemberVariableName=%s", name);
    return LayoutView::assignMember(target, name, node);
}

// Runs from onLoadCompleted and builds on the members bound from the layout, so it must not be
// called earlier.
void PanelMsgConsole::setupExtraUI() {
    log("setupExtraUI");
    // Without this layer there is no input box, which is why the handlers below check m_inputBox
    // before they use it.
    if (m_layerInput) {
        m_inputBox = engine::EditBox::create(m_layerInput->contentSize(),
                                             engine::NineSliceSprite::create("test/buttonBackground.png"));
        m_inputBox->setFont("Arial", 24);
        m_inputBox->setFontColor(CStyle::INK);
        // With anchor and position both at the lower left corner, and the size taken from the
        // layer, the box covers the layer exactly.
        m_inputBox->setAnchor({0, 0});
        m_inputBox->setPosition(0, 0);
        // m_inputBox is a weak reference, so it is the layer, as the parent, that keeps the box
        // alive.
        m_layerInput->addChild(m_inputBox);
    }
    std::vector<std::string> names;
    for (const Shortcut& shortcut : kShortcuts) names.emplace_back(shortcut.name);
    Menus::addLabelTTFMenuItem(
        m_menuShortcut, names, this, [this](engine::Object* item) { onMenuClicked(item); },
        TAVAlign::BottomRight);
}

void PanelMsgConsole::onMenuClicked(engine::Object* item) {
    // The item carries its shortcut's name as data. An item without it is ignored.
    const engine::Text* name = Buttons::getSenderData(item);
    if (!name) return;
    log("Shortcut [%s]", name->string().c_str());
    handleShortcut(name->string());
}

void PanelMsgConsole::onSendMsgPressed() {
    if (!m_inputBox) return;
    // The log gets the shortened line and handleMsg the full one. The text stays in the box
    // afterwards, so the same line can be sent again.
    log("inputMsg: [%s]", withoutPassword(m_inputBox->text()).c_str());
    handleMsg(m_inputBox->text());
}

void PanelMsgConsole::onMsgClearPressed() {
    if (m_inputBox) m_inputBox->setText("");
}

void PanelMsgConsole::onHelpPressed() {
    log("regionInfo: show the region info");
}

void PanelMsgConsole::onGetRegionPressed() {
    // The same request as the "GetRegions" shortcut.
    LoginRequests::sendGetRegionInfo();
}
