/*
 * Applies the players' choices for music, effects and names, and opens the windows that belong to
 * the account. Each switch follows one path: change the running game, store the choice in the
 * profile, then let refreshButtonState highlight the buttons from the profile. The profile is thus
 * the one source for what the buttons show. Logout takes two steps, a question in onExitPressed
 * and the action in confrimOkPressed.
 */
#include "game/view/setting/PanelSettingViewNew.h"

#include "game/data/config/CUserProfile.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/login/TAVLoginInfo.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/login/CLoginContext.h"
#include "game/view/login/SDKHelper.h"
#include "game/view/mail/TAVWriteMailPopupView.h"
#include "game/view/mission/TAVMissionAniPopupView.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/world/CWorld.h"
#include "game/world/ShowPlayerNameMgr.h"
#include "game/world/sound/TAVMusicMgr.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

namespace {

// Given to the dialog as its tag, and compared in confrimOkPressed to recognize the answer.
constexpr int kLogoutQuestion = 1;
// The scale on which getBgMusic is read. setMusic stores a share instead, so a saved 1 has to read
// back as 100 for the button to light up.
constexpr int kFullVolume = 100;

/// A page of the story. The player sees it at the end of this mission.
struct StoryPage {
    int animation;
    int32_t mission;
};

constexpr int kFirstPage = 215;  // the introduction shows this page
constexpr StoryPage kLaterPages[] = {{216, 107}, {214, 151}, {218, 129}};

// The result follows the order of kLaterPages, not the page numbers. A player who has completed
// missions 107 and 129, but not 151, gets 215, 216 and 218; a new player gets 215 alone.
std::vector<int> pagesSeenBy(const TAVPlayer& player) {
    std::vector<int> seen = {kFirstPage};
    for (const StoryPage& page : kLaterPages)
        if (player.isMissionComplete(page.mission)) seen.push_back(page.animation);
    return seen;
}

/// The player's id on the platform.
std::string channelUserID() {
    const TAVLoginInfo* login = CLoginContext::instance()->getLoginInfo();
    // Without login information the id is empty, and the callers still pass it on to SDKHelper.
    return login ? login->m_channelUID : "";
}

// Needs nothing from the panel, so the bindings take it as a plain function. The receiver is made
// up on the spot with just a name; setIsGmMail marks the letter as one to customer service.
void writeToCustomerService() {
    TAVWriteMailPopupView* letter = TAVWriteMailPopupView::create();
    const auto customerService = engine::adopt(new TAVPlayerRelation);
    customerService->m_name = "客服";
    letter->refreshReceiver(customerService);
    letter->setIsGmMail(true);
    // The letter hangs on the running scene, not on the settings popup, so it is not removed as a
    // child of that popup.
    engine::Director::instance()->runningScene()->addChild(letter);
}

}  // namespace

// The strings are the names by which the layout refers to members and handlers, and they need not
// resemble the code: "btnAddict" fills m_playTime. Renaming a member must leave its string
// unchanged.
const LayoutBindings<PanelSettingViewNew> PanelSettingViewNew::s_bindings = {
    member("bgMusicON", &PanelSettingViewNew::m_musicOn),
    member("bgMusicOFF", &PanelSettingViewNew::m_musicOff),
    member("effectMusicON", &PanelSettingViewNew::m_effectsOn),
    member("effectMusicOFF", &PanelSettingViewNew::m_effectsOff),
    member("showPlayerName", &PanelSettingViewNew::m_showNames),
    member("hidePlayerName", &PanelSettingViewNew::m_hideNames),
    member("btnRealNameRgs", &PanelSettingViewNew::m_realName),
    member("btnAddict", &PanelSettingViewNew::m_playTime),
    member("btnUserCenter", &PanelSettingViewNew::m_userCenter),
    member("clientVisionLabel", &PanelSettingViewNew::m_clientVersion),
    member("accountLabel", &PanelSettingViewNew::m_account),
    member("resVisionLabel", &PanelSettingViewNew::m_resVersion),
    member("serverLabel", &PanelSettingViewNew::m_server),
    handler("bgMusicONPressed", &PanelSettingViewNew::onMusicOnPressed),
    handler("bgMusicOFFPressed", &PanelSettingViewNew::onMusicOffPressed),
    handler("effectMusicONPressed", &PanelSettingViewNew::onEffectsOnPressed),
    handler("effectMusicOFFPressed", &PanelSettingViewNew::onEffectsOffPressed),
    handler("showPlayerNamePressed", &PanelSettingViewNew::onShowNamesPressed),
    handler("hidePlayerNamePressed", &PanelSettingViewNew::onHideNamesPressed),
    handler("customerServicePressed", writeToCustomerService),
    handler("onAddictQueryPressed", &PanelSettingViewNew::onAddictQueryPressed),
    handler("onRealNameRgsPressed", &PanelSettingViewNew::onRealNameRgsPressed),
    handler("onExitPressed", &PanelSettingViewNew::onExitPressed),
    handler("onAniReviewPressed", &PanelSettingViewNew::onAniReviewPressed),
    handler("onUserCenterPressed", &PanelSettingViewNew::onUserCenterPressed),
};

void PanelSettingViewNew::onLoadCompleted() {
    refreshButtonState();

    setText(m_account, CUserProfile::instance()->getUsername());
    setText(m_server, CLoginContext::instance()->getSelectedRegionName());
    setText(m_resVersion, std::to_string(TAVConfig::RES_VERSION));
    setText(m_clientVersion, SDKHelper::getClientVersionName());

    // One answer decides on both buttons, so they are shown or hidden together.
    const bool askForAge = SDKHelper::needAntiAddictQuery();
    setShown(m_realName, askForAge);
    setShown(m_playTime, askForAge);
    // The button is only switched on here. Otherwise it keeps the visibility that it has from the
    // layout.
    if (SDKHelper::needShowUserCenter()) setShown(m_userCenter, true);
}

// ---- Switches

void PanelSettingViewNew::refreshButtonState() {
    CUserProfile* profile = CUserProfile::instance();
    const int music = profile->getBgMusic();  // a slider can set values between off and full
    // A value of 100 chooses m_musicOn and 0 chooses m_musicOff. With 45 the choice is null, and
    // both buttons lose their highlight.
    const engine::Button* musicChoice = music == kFullVolume ? m_musicOn.get()
                                        : music == 0         ? m_musicOff.get()
                                                             : nullptr;
    setButtonHighted({m_musicOn, m_musicOff}, musicChoice);
    setButtonHighted({m_effectsOn, m_effectsOff}, profile->getEffectMusic() ? m_effectsOn : m_effectsOff);
    setButtonHighted({m_showNames, m_hideNames}, profile->getPlayerNameState() ? m_showNames : m_hideNames);
}

void PanelSettingViewNew::setButtonHighted(std::initializer_list<engine::Button*> group,
                                           const engine::Button* chosen) {
    // Buttons that are not chosen are set as well, which clears the highlight of the previous
    // choice. Null entries are skipped, as a weak member may have no button.
    for (engine::Button* button : group)
        if (button) button->setHighlighted(button == chosen);
}

// Switching on sets full volume, so a value between, such as 45 percent, is not restored after off
// and on. The save must come before refreshButtonState, which reads the profile again.
void PanelSettingViewNew::setMusic(bool on) {
    const float volume = on ? 1 : 0;
    TAVMusicMgr::instance()->updateVolumes(volume);
    CUserProfile::instance()->saveBgMusic(volume);
    refreshButtonState();
}

// As in setMusic, the profile is saved before the refresh; otherwise the buttons would show the
// old choice.
void PanelSettingViewNew::setEffects(bool on) {
    TAVMusicMgr::instance()->playEfficeMusic(on);
    CUserProfile::instance()->saveEffectMusic(on);
    refreshButtonState();
}

// The choice goes to three places: the node with the names changes what is visible now, the
// manager keeps the state as 1 or 0, and the profile keeps it for refreshButtonState.
void PanelSettingViewNew::setNames(bool shown) {
    ShowPlayerNameMgr* names = ShowPlayerNameMgr::ingstance();
    setShown(names->getNamesNode(), shown);
    names->setPlayerNameState(shown ? 1 : 0);
    CUserProfile::instance()->saveShowPlayerNameState(shown);
    refreshButtonState();
}

// ---- Other windows, and the logout

void PanelSettingViewNew::onAniReviewPressed() {
    TAVMissionAniPopupView* pages = TAVMissionAniPopupView::create();
    // Without player data the popup still opens, but is given no list of pages here.
    if (const TAVPlayer* player = CWorld::instance()->getMyPlayerData())
        pages->updatePlayerList(pagesSeenBy(*player));
    Popups::open(pages);
}

// Only asks the question. Passing this as the listener brings the answer to confrimOkPressed,
// while a cancel does nothing.
void PanelSettingViewNew::onExitPressed() {
    Popups::showConfirm(kLogoutQuestion, "确认登出游戏吗?", this);
}

void PanelSettingViewNew::confrimOkPressed(PanelConfirm* dialog) {
    // A dialog with another tag is ignored, so further questions can use the same listener without
    // causing a logout.
    if (dialog->tag() != kLogoutQuestion) return;
    CUserProfile::instance()->writeToFile();  // logging out ends the application
    SDKHelper::safeLogout();
}

void PanelSettingViewNew::onAddictQueryPressed() {
    SDKHelper::doAntiAddictionQuery(channelUserID());
}

void PanelSettingViewNew::onRealNameRgsPressed() {
    SDKHelper::doRealNameRegister(channelUserID());
}

void PanelSettingViewNew::onUserCenterPressed() {
    SDKHelper::showUserCenterView();
}
