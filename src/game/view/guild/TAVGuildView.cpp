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

/// A page that not everybody has. It comes and goes with the player's rank.
template <class Page>
void setPage(TAVTabViewContainer& tabs, const char* name, engine::Ref<Page>& page, bool isOpen) {
    if (isOpen == (page != nullptr)) return;
    page = isOpen ? engine::autoreleased(new Page) : nullptr;
    if (page)
        tabs.addTabPage(name, page);
    else
        tabs.removeTabPage(name);
}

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
    if (!player) return;
    const TAVMyGuildData* guild = player->m_myGuildData;
    const bool admits =
        guild && (guild->title == TAVGuildMember::Leader || guild->title == TAVGuildMember::Elder);
    TAVTabViewContainer& tabs = *getFrame()->getTabContainer();
    setPage(tabs, kMembersTab, m_members, guild);
    setPage(tabs, kApplicantsTab, m_applicants, admits);
    if (m_applicants && !m_applyTip) addApplyTip(tabs);
}

void TAVGuildView::addApplyTip(TAVTabViewContainer& tabs) {
    constexpr int kApplicantsIndex = 3;
    constexpr engine::Point kBesideTheTitle{-0.1f, 0.4f};
    m_applyTip = engine::Sprite::create("game/gui/panelResources/common/but_tips.png");
    if (m_applyTip) m_applyTip->setAnchor(kBesideTheTitle);
    tabs.addButtonTips(kApplicantsIndex, m_applyTip);
    refreshApplyTip();
}

void TAVGuildView::refreshApplyTip() {
    if (m_applyTip) m_applyTip->setVisible(WorldMenuTipsMgr::instance()->getHasGuildApply());
}

void TAVGuildView::refreshGuildListview(const std::vector<engine::Ref<TAVGuildInfo>>& page) {
    m_guilds->refreshGuildListView(page);
}

void TAVGuildView::refreshMyGuildView() {
    if (m_myGuild) m_myGuild->refreshMyGuildView();
    showMemberViewAndApplyListView();
}

void TAVGuildView::refreshMyGuildView(const TAVGuild* guild,
                                      const std::vector<engine::Ref<TAVGuildBuilding>>& buildings) {
    if (m_myGuild) m_myGuild->refreshMyGuildView(guild, buildings);
    showMemberViewAndApplyListView();
}

void TAVGuildView::refreshGuildApplyList(const std::vector<engine::Ref<TAVGuildMember>>& page) {
    if (m_applicants) m_applicants->refreshGuildListView(page);
    refreshApplyTip();
}

void TAVGuildView::browseGuildApplyList() {
    if (m_applicants) m_applicants->browseFirstPage();
}

void TAVGuildView::onClose() {
    TAVSceneManager::gotoWorld();
}
