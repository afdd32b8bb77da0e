/*
 * Shows the title screen and the login popups that lie over it. addTitle puts a PanelTitle with a
 * sample region name on the stage and returns it, so a page can go on to change it or open a view
 * on it. Popups are filled with data from region and character first and then attached to the
 * title, not to the stage, through Popups::addChildWithActionBackground.
 */
#include "game/data/login/TAVRegion.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/login/CLoginContext.h"
#include "game/view/login/PanelTitle.h"
#include "game/view/login/TAVPlayerListPopupView.h"
#include "game/view/login/TAVRegionListPopupView.h"
#include "game/view/login/TAVToChangePlayerPopupView.h"
#include "game/view/popup/Popups.h"
#include "tests/gallery/Gallery.h"

namespace {

PanelTitle* addTitle(engine::Scene* stage) {
    PanelTitle* title = PanelTitle::createView();
    // A default that a page may replace: login-title-long-region calls setRegionName again on the
    // returned title.
    title->setRegionName("晨风一区");
    stage->addChild(title);
    return title;
}

engine::Ref<TAVRegion> region(const char* name) {
    // The same text serves as the first two arguments, so those two fields cannot be told apart in
    // the picture.
    return TAVRegion::create(name, name, "", "", "", TAVRegion::Open);
}

engine::Ref<TAVPlayer> character(const char* name, int job, int level) {
    const auto player = engine::adopt(new TAVPlayer);
    player->m_name = name;
    // The casts narrow an int, so job has to stay within 127 and level within 32767; the largest
    // values used here are 4 and 127.
    player->m_job = static_cast<int8_t>(job);
    player->m_level = static_cast<int16_t>(level);
    return player;
}

const GalleryPages kPages = {
    {"login-title", [](engine::Scene* stage) { addTitle(stage); }},
    {"login-title-long-region",
     [](engine::Scene* stage) { addTitle(stage)->setRegionName("晨风村与红叶林二百三十七区（新手推荐）"); }},
    {"login-account",
     [](engine::Scene* stage) {
         // The region goes into the shared CLoginContext before showLoginView is called; the title
         // is not handed the list.
         CLoginContext::instance()->setRegionList({region("晨风一区")});
         addTitle(stage)->showLoginView();
     }},
    {"login-regions",
     [](engine::Scene* stage) {
         auto* popup = engine::autoreleased(new TAVRegionListPopupView);
         popup->updateRegionList(
             {region("晨风一区"), region("红叶林二百三十七区（新手推荐）"), region("镜湖三区")});
         Popups::addChildWithActionBackground(addTitle(stage), popup, Popups::kWithDim);
     }},
    {"login-characters",
     [](engine::Scene* stage) {
         TAVPlayerListPopupView* popup = TAVPlayerListPopupView::create();
         popup->updatePlayerList(
             {character("小麦", 1, 12), character("栗子蘑菇汤圆", 3, 127), character("阿橙", 4, 1)});
         Popups::addChildWithActionBackground(addTitle(stage), popup, Popups::kWithDim);
     }},
    {"login-create", [](engine::Scene* stage) { addTitle(stage)->showCreatePlayerView(nullptr); }},
    {"login-last",
     [](engine::Scene* stage) {
         auto* popup = engine::autoreleased(new TAVToChangePlayerPopupView);
         // The region name comes first and the character name second; both are plain strings, so
         // swapping them would still compile.
         popup->setLoginInfo("红叶林二百三十七区（新手推荐）", "栗子蘑菇汤圆");
         Popups::addChildWithActionBackground(addTitle(stage), popup, Popups::kWithDim);
     }},
};

}  // namespace
