/*
 * Leads the player from the title screen into the world. The region list comes first, then the
 * login to a region, then the choice or creation of a character, and last the socket and the game
 * login. Each answer arrives as an action in actionDidExecute, which starts the next step, while
 * presses arrive through the listener methods. CLoginContext carries the selected region and
 * player between the steps, and CUserProfile remembers them for the next start.
 */
#include "game/view/login/TAVLoginScene.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionType.h"
#include "game/data/config/CUserProfile.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/login/TAVRegion.h"
#include "game/data/login/TAVServerInfo.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/TAVNetwork.h"
#include "game/net/login/CLoginContext.h"
#include "game/net/requests/LoginRequests.h"
#include "game/view/login/PanelTitle.h"
#include "game/view/login/PanelcreatePlayerNew.h"
#include "game/view/login/SDKHelper.h"
#include "game/view/login/TAVPlayerListPopupView.h"
#include "game/view/popup/ExitQuestion.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/WebView.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/KeyListener.h"
#include "platform/engine/tree/Director.h"

using engine::Director;
using engine::log;

namespace {

constexpr int kErrorTag = 0;
constexpr int kExitTag = 1;

}  // namespace

void TAVLoginScene::onEnter() {
    TAVBaseScene::onEnter();
    // The title comes first, because actionRegionListLoaded below may already write to it. If it
    // can't be created, m_title stays empty and the scene goes on without it.
    if (PanelTitle* title = PanelTitle::createView()) {
        title->setListener(this);
        addChild(title);
        // The saved name fills the gap until the list arrives and actionRegionListLoaded sets the
        // current one.
        title->setRegionName(CUserProfile::instance()->getRegionName());
        m_title = title;
    }
    if (!m_errorText.empty()) Popups::showConfirm(this, kErrorTag, m_errorText, this);
    if (CLoginContext::instance()->isHasRegionList()) {
        actionRegionListLoaded();
    } else {
        LoginRequests::sendGetRegionInfo();
    }

    m_keyListener = engine::KeyListener::create();
    // The callback holds a plain pointer to this scene, so onExit has to remove the listener.
    m_keyListener->onReleased = [this](int code) { ExitQuestion::onKeyReleased(code, this, kExitTag, this); };
    engine::Dispatcher::instance()->add(m_keyListener, this);
    if (!SDKHelper::isLocal()) SDKHelper::doLogin();
}

void TAVLoginScene::onExit() {
    TAVBaseScene::onExit();
    // Forgotten before the children go. The next onEnter builds a new title.
    m_title = nullptr;
    removeAllChildren();
    engine::Dispatcher::instance()->remove(m_keyListener);
}

void TAVLoginScene::update(float seconds) {
    TAVBaseScene::update(seconds);
    // Reads and clears the flag in one step, so each request shows the announcement once and a
    // request made in between isn't lost.
    if (m_showNotice.exchange(false)) showAnnouncement();
}

void TAVLoginScene::showAnnouncement() {
    if (!CUserProfile::instance()->shouldNoticeShow()) {
        log("公告已显示过!");
        return;
    }
    WebView* view = WebView::createView();
    view->setTitle("公告");
    view->setURL(TAVConfig::NOTICE_URL);
    addChild(view);
}

// The usual course is RegionsReceived, RegionLoginDone, CharacterCreated for a new character, and
// WorldUpdated. Types not listed here are ignored.
void TAVLoginScene::actionDidExecute(TAVAction* action) {
    log("actionDidExecute: %s", action->toString().c_str());
    switch (action->type) {
        case TAVActionType::GameLogin:
            LoginRequests::sendLoginGame(CLoginContext::instance()->getSelectedPlayerID());
            break;
        case TAVActionType::RegionLoginDone:
            log("Login Successfull");
            log("Context\n:%s\n", CLoginContext::instance()->toString().c_str());
            actionRegionLoginSuccess();
            break;
        case TAVActionType::RegionLoginFailed:
            log("Login Fail");
            break;
        case TAVActionType::RegionsReceived:
            actionRegionListLoaded();
            break;
        case TAVActionType::CharacterCreated:
            log("ActionPlayerCreated");
            connectSocket();
            break;
        case TAVActionType::WorldUpdated:
            TAVSceneManager::gotoWorld();
            break;
        default:
            break;
    }
}

// Prefers the region saved in the profile. If its code is no longer in the list, the first region
// is taken, and an empty list gives null.
TAVRegion* TAVLoginScene::getLoginRegion() const {
    const auto& regions = CLoginContext::instance()->getRegionList();
    const std::string saved = CUserProfile::instance()->getRegionCode();
    for (const auto& region : regions) {
        if (region && region->code == saved) return region;
    }
    return regions.empty() ? nullptr : regions.front();
}

// Prefers the character saved in the profile, then the first one. The caller takes null to mean
// that there is none.
TAVPlayer* TAVLoginScene::getLoginPlayer() const {
    const CLoginContext* context = CLoginContext::instance();
    TAVPlayer* saved = context->getPlayerWithID(CUserProfile::instance()->getPlayerID());
    return saved ? saved : context->getPlayerAtIndex(0);
}

void TAVLoginScene::actionRegionListLoaded() {
    const TAVRegion* region = getLoginRegion();
    if (!region) {
        Toasts::showToastText("actionRegionListLoaded, no regionList");
        // A step waiting in the title stays stored, and runs when a later list has regions.
        return;
    }
    // The region has to be selected before goOnWithRegions, since the waiting step may log in to
    // it at once.
    CLoginContext::instance()->setSelectedRegionWithCode(region->code);
    if (!m_title) return;
    m_title->setRegionName(region->name);
    m_title->goOnWithRegions();
}

// Depends on the number of characters: with two or more the player picks from a list, a single one
// goes straight into the game, and with none the view for creating one opens.
void TAVLoginScene::actionRegionLoginSuccess() {
    CLoginContext* context = CLoginContext::instance();
    const auto& players = context->getPlayerList();
    if (players.size() >= 2) {
        TAVPlayerListPopupView* list = TAVPlayerListPopupView::create();
        Popups::open(list);
        list->updatePlayerList(players);
    } else if (const TAVPlayer* player = getLoginPlayer()) {
        // Must come before connectSocket, which reads the selected player's id from the context.
        context->setSelectedPlayer(player->m_id);
        connectSocket();
    } else if (m_title) {
        m_title->showCreatePlayerView(this);
    }
}

void TAVLoginScene::connectSocket() {
    const CLoginContext* context = CLoginContext::instance();
    const TAVServerInfo* server = context->getDefaultServer();
    // Without a server no login is sent, and the player stays on the title screen.
    if (!server) {
        log("connectSocket: not Default Server!!");
        return;
    }
    TAVNetwork::instance()->initSocket(server->socketURL);
    LoginRequests::sendLoginGame(context->getSelectedPlayerID());
}

void TAVLoginScene::showLoginView() {
    if (m_title) m_title->showLoginView();
}

void TAVLoginScene::showRegionList() {
    if (m_title) m_title->showRegionList();
}

void TAVLoginScene::onLoginPressed(PanelTitle* title) {
    title->showLoginView();
}

void TAVLoginScene::onRegionSelected(PanelTitle* title, const std::string& code) {
    log("regionSelect=[%s]", code.c_str());
    const TAVRegion* region = CLoginContext::instance()->setSelectedRegionWithCode(code);
    // A null result means the code isn't known. Then nothing is saved and the list stays open.
    if (!region) return;
    // getLoginRegion looks for this code the next time a list arrives.
    CUserProfile::instance()->saveRegion(code, region->name);
    CUserProfile::instance()->writeToFile();
    title->setRegionName(region->name);
    // Comes last, since it may delete the list from which this call started.
    title->removePopupView();
}

void TAVLoginScene::onChangePlayerPressed() {
    if (!m_title) return;
    m_title->removePopupView();
    m_title->showRegionList();
}

void TAVLoginScene::onLoginGame() {
    // Removing the popup first ends its countdown, so it doesn't report the login again.
    if (m_title) m_title->removePopupView();
    connectSocket();
}

void TAVLoginScene::onCreatePlayerPressed(PanelcreatePlayerNew* view) {
    // The view stays open. When the server has created the character, CharacterCreated leads on to
    // connectSocket.
    LoginRequests::sendCreatePlayer(view->getName(), view->getSex(), view->getJob());
}

void TAVLoginScene::onCreatePlayerViewClose() {
    if (m_title) m_title->removePopupView();
}

// Serves both dialogs, the error shown on entering and the question on exit, so the tag isn't
// looked at: OK ends the game either way.
void TAVLoginScene::confrimOkPressed(PanelConfirm* /*dialog*/) {
    Director::instance()->end();
}
