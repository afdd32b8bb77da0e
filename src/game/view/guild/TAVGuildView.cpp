/*
 * Builds the window's tabs and keeps them in step with the player's guild. The constructor adds
 * the first two tabs; showMemberViewAndApplyListView adds or removes the others, at the start and
 * after each refresh of the own guild. Answers from the server go to the page they belong to, and
 * those for a members' or applicants' page that doesn't exist are dropped.
 */
#include "game/view/guild/TAVGuildView.h"

#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/CWorld.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/draw/Sprite.h"

namespace {

constexpr const char* kMembersTab = "成员列表";
constexpr const char* kApplicantsTab = "申请列表";

}  // namespace

TAVGuildView* TAVGuildView::createView() {
    return engine::createWithInit<TAVGuildView>();
}

TAVGuildView::TAVGuildView()
    : TAVBasePopupView(PopupType::FullView, HAS_TAB, HAS_MONEY_BAR),
      m_guilds(engine::autoreleased(new GuildListView)),
      m_myGuild(PanelMyGuild::createView()) {
    setTitle("公会");
    getFrame()->getTabContainer()->addTabPage("公会列表", m_guilds);
    getFrame()->getTabContainer()->addTabPage("我的公会", m_myGuild);
    showMemberViewAndApplyListView();
}

void TAVGuildView::showMemberViewAndApplyListView() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Without player data nothing is known about a guild, so the tabs stay as they are.
    if (!player) return;
    TAVTabViewContainer& tabs = *getFrame()->getTabContainer();
    if (!player->m_myGuildData) {
        // Each page is checked by itself, since an ordinary member has no tab for applicants.
        if (m_members) tabs.removeTabPage(kMembersTab);
        if (m_applicants) tabs.removeTabPage(kApplicantsTab);
        // Both must be null again, or the check of m_members below would stop the tabs from coming
        // back when the player joins another guild.
        m_members = nullptr;
        m_applicants = nullptr;
        return;
    }
    // An existing page means that the tabs were built before, so repeated refreshes don't add them
    // twice.
    if (m_members) return;
    m_members = engine::autoreleased(new GuildMemberView);
    tabs.addTabPage(kMembersTab, m_members);
    const int8_t title = player->m_myGuildData->title;
    if (title == TAVGuildMember::Leader || title == TAVGuildMember::Elder) addApplicants(tabs);
}

void TAVGuildView::addApplicants(TAVTabViewContainer& tabs) {
    // The guild list has index 0, the own guild 1 and the members 2, which leaves 3 for the
    // applicants. The members' tab must therefore be added first, or the tip lands on the wrong
    // button.
    constexpr int kApplicantsIndex = 3;
    constexpr engine::Point kBesideTheTitle{-0.1f, 0.4f};
    m_applicants = engine::autoreleased(new GuildApplyListView);
    tabs.addTabPage(kApplicantsTab, m_applicants);
    m_applyTip = engine::Sprite::create("game/gui/panelResources/common/but_tips.png");
    if (m_applyTip) m_applyTip->setAnchor(kBesideTheTitle);
    tabs.addButtonTips(kApplicantsIndex, m_applyTip);
    refreshApplyTip();
}

void TAVGuildView::refreshApplyTip() {
    // Runs when the tab is made and again after each page of applicants, so the tip follows what
    // WorldMenuTipsMgr knows at that time.
    if (m_applyTip) m_applyTip->setVisible(WorldMenuTipsMgr::instance()->getHasGuildApply());
}

void TAVGuildView::refreshGuildListview(const std::vector<engine::Ref<TAVGuildInfo>>& page) {
    m_guilds->refreshGuildListView(page);
}

void TAVGuildView::refreshMyGuildView() {
    if (m_myGuild) m_myGuild->refreshMyGuildView();
    // A refresh can mean that the player has joined or left a guild, so the tabs are checked as
    // well.
    showMemberViewAndApplyListView();
}

void TAVGuildView::refreshMyGuildView(const TAVGuild* guild,
                                      const std::vector<engine::Ref<TAVGuildBuilding>>& buildings) {
    if (m_myGuild) m_myGuild->refreshMyGuildView(guild, buildings);
    showMemberViewAndApplyListView();
}

void TAVGuildView::refreshGuildNotice(const std::string& notice) {
    if (m_myGuild) m_myGuild->refreshGuildNotice(notice);
}

void TAVGuildView::refreshGuildMemberList(const std::vector<engine::Ref<TAVGuildMember>>& page) {
    constexpr bool kReload = true;
    if (m_members) m_members->refreshGuildListView(page, !kReload);
}

void TAVGuildView::refreshGuildApplyList(const std::vector<engine::Ref<TAVGuildMember>>& page) {
    if (m_applicants) m_applicants->refreshGuildListView(page);
    refreshApplyTip();
}

void TAVGuildView::browseGuildApplyList() {
    // Starts again at the first page instead of taking a single row out of the list.
    if (m_applicants) m_applicants->browseFirstPage();
}

void TAVGuildView::onClose() {
    TAVSceneManager::gotoWorld();
}
