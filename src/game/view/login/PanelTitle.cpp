/*
 * Runs the title screen: it fills in the texts, pulses the login button and opens the login,
 * region, player and character views over itself. Both buttons and showLoginView first pass
 * through waitsForRegions. Without a region list, that stores the step and requests the list, and
 * goOnWithRegions runs the step again once the list is there. A region picked in the list comes
 * back through cellSelected, goes into CLoginContext and then on to the listener.
 */
#include "game/view/login/PanelTitle.h"

#include <utility>

#include "game/data/config/TAVConfig.h"
#include "game/net/login/CLoginContext.h"
#include "game/net/requests/LoginRequests.h"
#include "game/view/DeveloperTools.h"
#include "game/view/login/PanelCellServer.h"
#include "game/view/login/PanelcreatePlayerNew.h"
#include "game/view/login/SDKHelper.h"
#include "game/view/login/TAVRegionListPopupView.h"
#include "game/view/login/TAVSimpleLoginView.h"
#include "game/view/login/TAVToChangePlayerPopupView.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Menus.h"
#include "game/view/widget/Texts.h"
#include "game/world/sound/TAVMusicMgr.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/Repeat.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/base/Text.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/text/Label.h"

using engine::FadeTo;

const LayoutBindings<PanelTitle> PanelTitle::s_bindings = {
    member("labelCopyright", &PanelTitle::m_copyright),
    member("labelVersion", &PanelTitle::m_version),
    member("regionName", &PanelTitle::m_regionName),
    member("btnLogin", &PanelTitle::m_btnLogin),
    handler("onLoginPressed", &PanelTitle::onLoginPressed),
    handler("onSelectRegion", &PanelTitle::onSelectRegion),
};

namespace {

constexpr int kPopupTag = 1;
constexpr int kTitleMusic = 7;

}  // namespace

void PanelTitle::onLoadCompleted() {
    TAVMusicMgr::instance()->playBackgroundMusic(kTitleMusic);
    addDeveloperMenu();
    setCopyright(TAVConfig::COPYRIGHT_TEXT);
    setVersion(TAVConfig::getVersionString());
    Texts::setAllChilerenLabelStroke(this, {255, 255, 255}, {0, 0, 0}, 0.6f);
    if (!m_btnLogin) return;
    // One round fades to opacity 150 in 1.5 s and back to 255 in another 1.5 s. 1000 rounds of 3 s
    // make 3000 s, or 50 minutes, after which the button stays at 255.
    m_btnLogin->runAction(engine::Repeat::create(
        engine::Sequence::create({FadeTo::create(1.5f, 150), FadeTo::create(1.5f, 255)}), 1000));
}

void PanelTitle::setCopyright(const std::string& text) {
    if (m_copyright) m_copyright->setString(text);
}

void PanelTitle::setVersion(const std::string& text) {
    if (m_version) m_version->setString(text);
}

void PanelTitle::setRegionName(const std::string& name) {
    if (m_regionName) m_regionName->setString(name);
}

// With regions at hand there are three ways on. With local accounts the listener decides what to
// open. After a finished platform login its two ids go to the region login. Otherwise the platform
// login starts, and the player has to press again when it is done.
void PanelTitle::onLoginPressed() {
    if (waitsForRegions(&PanelTitle::onLoginPressed)) return;
    if (SDKHelper::isLocal()) {
        if (m_listener) m_listener->onLoginPressed(this);
    } else if (SDKHelper::SDKLoginOk) {
        LoginRequests::sendLoginRegion(SDKHelper::strUID, SDKHelper::strSID);
    } else {
        SDKHelper::doLogin();
    }
}

void PanelTitle::onSelectRegion() {
    if (!waitsForRegions(&PanelTitle::onSelectRegion)) showRegionList();
}

// Keeps a single step, so the last press wins: login followed by the region button opens only the
// region list when the regions arrive.
bool PanelTitle::waitsForRegions(Step next) {
    if (CLoginContext::instance()->isHasRegionList()) return false;
    m_next = next;
    LoginRequests::sendGetRegionInfo();
    return true;
}

void PanelTitle::goOnWithRegions() {
    // The step is cleared before it runs. It calls waitsForRegions again and may store itself
    // anew, and clearing it afterwards would lose that. With nothing stored this does nothing.
    if (const Step next = std::exchange(m_next, nullptr)) (this->*next)();
}

void PanelTitle::open(engine::Node* view) {
    // The old view has to go before the new one gets the same tag and place.
    removePopupView();
    view->setTag(kPopupTag);
    addChild(view);
    if (dynamic_cast<TAVBasePopupView*>(view)) Popups::springOpen(view, Popups::kWithDim);
}

void PanelTitle::showLoginView() {
    if (!waitsForRegions(&PanelTitle::showLoginView)) open(engine::autoreleased(new TAVSimpleLoginView));
}

// Shows the list as it is now, without waiting for regions. onSelectRegion does the waiting for
// the button.
void PanelTitle::showRegionList() {
    auto* popup = engine::autoreleased(new TAVRegionListPopupView);
    popup->updateRegionList();
    popup->setListener(this);
    open(popup);
}

void PanelTitle::showToChangePlayerView(TAVToChangePlayerListener* listener) {
    auto* popup = engine::autoreleased(new TAVToChangePlayerPopupView);
    const CLoginContext* context = CLoginContext::instance();
    popup->setLoginInfo(context->getSelectedRegionName(), context->getSelectedPlayerName());
    popup->setListener(listener);
    open(popup);
}

void PanelTitle::showCreatePlayerView(TAVCreatePlayerNewListener* listener) {
    PanelcreatePlayerNew* view = PanelcreatePlayerNew::createView();
    // Returning before open leaves the view that is already showing in place.
    if (!view) return;
    view->setListener(listener);
    open(view);
}

void PanelTitle::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    const auto* region = dynamic_cast<TAVCellServerListData*>(data);
    // The cast also turns down null, so a cell without region data changes nothing.
    if (!region) return;
    const std::string code = region->getCode();  // the list may be deleted with the popup
    engine::log("regionCode selected %s", code.c_str());
    CLoginContext::instance()->setSelectedRegionWithCode(code);
    if (m_listener) m_listener->onRegionSelected(this, code);
}

void PanelTitle::addDeveloperMenu() {
    // handleTest uses DeveloperTools without asking again, because the menu exists only when this
    // check has passed.
    if (!TAVConfig::isDebug || !DeveloperTools::instance()) return;
    // The part after "~" is what handleTest compares: "Data Test~dataTest" shows "Data Test" and
    // arrives as "dataTest".
    addChild(Menus::setupMenu({"Unit Test~test", "Data Test~dataTest", "Info~info"}, this,
                              [this](engine::Object* sender) { handleTest(sender); }, 50, {200, 200},
                              {0, 500}, {0, 0, 100, 100}));
}

void PanelTitle::handleTest(engine::Object* sender) {
    const engine::Text* data = Buttons::getSenderData(sender);
    if (!data) return;
    const std::string& entry = data->string();
    if (entry == "info") {
        addChild(Popups::showPopupAlert(PopupType::Large, "LoginInfo",
                                        CLoginContext::instance()->infoLoginDetail(),
                                        Popups::kHasCloseButton));
    } else if (entry == "account") {
        showLoginView();
    } else if (entry == "test") {
        DeveloperTools::instance()->openTestScenes();
    } else if (entry == "dataTest") {
        DeveloperTools::instance()->openSelfChecks();
    }
}
