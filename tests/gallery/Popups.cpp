/*
 * Shows the shared popup frames with their texts, buttons, menus, rewards and tabs. A page reaches
 * the screen in one of two ways: through showConfirm or open, which need no stage, or on the given
 * stage, by addChild or showConfirm2. Functions such as showPopupAlert and showPopupView return
 * the popup for the caller to show, so one of those steps must follow them.
 */
#include "game/view/popup/Popups.h"
#include "game/view/popup/ItemGetPopup.h"
#include "game/view/popup/MenuPopupView.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/view/widget/Texts.h"
#include "tests/gallery/Gallery.h"

namespace {

using Popup = TAVBasePopupView;

// The item used as a reward on the pages below, each time with a count of 3.
constexpr int kApple = 4001;

// The popup must have been made with HAS_TAB, as both callers do, because the pages go into its
// tab container. The content area is measured once and serves every page: its half width and half
// height put the text in the middle.
void addTabs(TAVBasePopupView* popup, const std::vector<std::string>& names) {
    const engine::Size area = popup->getContentLayer()->contentSize();
    for (const std::string& name : names) {
        engine::Layer* page = engine::Layer::create();
        engine::Label* text = Texts::createLabelTTF(name, TAVTextSize::Large, {200, 40});
        text->setColor({48, 18, 5});
        text->setPosition(area.width / 2, area.height / 2);
        page->addChild(text);
        popup->getFrame()->getTabContainer()->addTabPage(name, page);
    }
}

const GalleryPages kPages = {
    {"popup-confirm", [](engine::Scene*) { Popups::showConfirm(0, "要和红莲一起去镜湖吗？", nullptr); }},
    {"popup-confirm-red",
     [](engine::Scene*) {
         // The flags are named booleans, so a ! turns one off: no close button here, but two
         // buttons and the red look.
         Popups::showConfirm(0, "放生后宠物不会再回来，确定要放生“晨风狐狸”吗？", !Popups::kHasCloseButton,
                             Popups::kTwoButtons, Popups::kRed, nullptr);
     }},
    {"popup-confirm-one-button",
     [](engine::Scene*) {
         // All three flags are turned off, which leaves one button, no close button and the usual
         // colour.
         Popups::showConfirm(0, "背包已满", !Popups::kHasCloseButton, !Popups::kTwoButtons, !Popups::kRed,
                             nullptr);
     }},
    {"popup-confirm-much-to-say",
     [](engine::Scene*) {
         Popups::showConfirm(
             0,
             "下一任务：半夜看书的法师 \n需要等级：127\n\n你现在可以前往副本或天榜获得更多经验，点击"
             "确定前往副本传送员。",
             nullptr);
     }},
    {"popup-confirm-long",
     [](engine::Scene* stage) {
         // Unlike showConfirm, this call is told which stage and which size to use. The text is
         // nearly that of the page before, so the two layouts can be compared.
         Popups::showConfirm2(
             stage, PopupType::Middle, 0,
             "下一任务：村口的风铃 \n需要等级：12\n\n你现在可以前往副本或天榜获得更多经验，点击"
             "确定前往副本传送员。",
             nullptr);
     }},
    {"popup-alert",
     [](engine::Scene*) {
         Popups::open(Popups::showPopupAlert(PopupType::Small, "获得", "烤苹果 x3", Popups::kHasCloseButton));
     }},
    {"popup-alert-left",
     [](engine::Scene*) {
         // The line breaks make five lines of unequal length, which is where left alignment can be
         // told from centred text.
         Popups::open(Popups::showPopupAlert(PopupType::Middle, "扫荡奖励",
                                             "经验 1280\n金币 3600\n烤苹果 x3\n风铃草 x2\n强化石 x1",
                                             engine::HAlign::Left, Popups::kHasCloseButton));
     }},
    {"popup-menu",
     [](engine::Scene*) {
         MenuPopupView* menu = MenuPopupView::create();
         menu->initPopupTitle("红莲");
         menu->initContent({"私聊", "查看资料", "邀请入队", "加为好友"});
         Popups::open(menu);
     }},
    {"popup-menu-two-columns",
     [](engine::Scene*) {
         MenuPopupView* menu = MenuPopupView::create();
         menu->initPopupTitle("选择频道");
         // Six entries with 2 as the extra argument, which makes two columns of three.
         menu->initContent({"世界", "公会", "队伍", "附近", "私聊", "系统"}, 2);
         Popups::open(menu);
     }},
    {"popup-items-one",
     [](engine::Scene* stage) {
         ItemGetPopup* popup = ItemGetPopup::createView();
         // One inner list is one reward: the item number, then the count.
         popup->updateViewWithData({{kApple, 3}});
         stage->addChild(popup);
     }},
    {"popup-items-eight",
     [](engine::Scene* stage) {
         ItemGetPopup* popup = ItemGetPopup::createView();
         // The count form of the constructor makes eight copies of the row {4001, 3}, so the
         // window has to find room for many equal places.
         popup->updateViewWithData(std::vector<std::vector<int>>(8, {kApple, 3}));
         stage->addChild(popup);
     }},
    {"popup-items-experience",
     [](engine::Scene* stage) {
         ItemGetPopup* popup = ItemGetPopup::createView();
         // This overload takes a single reward as plain numbers, with two further amounts after
         // the item and its count.
         popup->updateViewWithData(kApple, 3, 1280, 3600);
         stage->addChild(popup);
     }},
    {"popup-reward",
     [](engine::Scene*) {
         Popups::open(
             Popups::showRewardListPopup(PopupType::Small, "获得", {{kApple, 3}}, Popups::kHasCloseButton));
     }},
    {"popup-large-tabs",
     [](engine::Scene*) {
         TAVBasePopupView* popup = Popup::createView(PopupType::Large, Popup::HAS_TAB, !Popup::HAS_MONEY_BAR);
         popup->setTitle("社交");
         // The tabs are added before the popup is opened, so it appears with its pages in place.
         addTabs(popup, {"邮件", "好友"});
         Popups::open(popup);
     }},
    {"popup-full-view-tabs",
     [](engine::Scene* stage) {
         TAVBasePopupView* popup =
             Popup::createView(PopupType::FullView, Popup::HAS_TAB, Popup::HAS_MONEY_BAR);
         popup->setTitle("宠物");
         addTabs(popup, {"宠物", "图鉴", "阵型", "合成"});
         stage->addChild(popup);
     }},
    {"popup-large",
     [](engine::Scene*) {
         Popups::open(
             Popups::showPopupView(PopupType::Large, "社交", Popups::kHasCloseButton, !Popup::HAS_MONEY_BAR));
     }},
    {"popup-full-view",
     [](engine::Scene* stage) {
         // The view is only returned by showFullView, so it is put on the stage by hand.
         stage->addChild(Popups::showFullView("宠物", Popups::kHasCloseButton, Popup::HAS_MONEY_BAR));
     }},
};

}  // namespace
