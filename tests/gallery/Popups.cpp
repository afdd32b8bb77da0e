#include "game/view/TAVViewHelper.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "tests/gallery/Gallery.h"

namespace {

constexpr bool kHasCloseButton = true, kTwoButtons = true, kRed = true, kHasMoneyBar = true, kWithDim = true;

void open(engine::Scene* stage, engine::Node* popup) {
    TAVViewHelper::addChildWithActionBackground(stage, popup, kWithDim);
}

const GalleryPages kPages = {
    {"popup-confirm",
     [](engine::Scene*) { TAVViewHelper::showConfirm(0, "要和红莲一起去镜湖吗？", nullptr); }},
    {"popup-confirm-red",
     [](engine::Scene*) {
         TAVViewHelper::showConfirm(0, "放生后宠物不会再回来，确定要放生“晨风狐狸”吗？", !kHasCloseButton,
                                    kTwoButtons, kRed, nullptr);
     }},
    {"popup-confirm-one-button",
     [](engine::Scene*) {
         TAVViewHelper::showConfirm(0, "背包已满", !kHasCloseButton, !kTwoButtons, !kRed, nullptr);
     }},
    {"popup-confirm-long",
     [](engine::Scene* stage) {
         TAVViewHelper::showConfirm2(
             stage, PopupType::Middle, 0,
             "下一任务：村口的风铃 \n需要等级：12\n\n你现在可以前往副本或天榜获得更多经验，点击"
             "确定前往副本传送员。",
             nullptr);
     }},
    {"popup-alert",
     [](engine::Scene* stage) {
         open(stage, TAVViewHelper::showPopupAlert(PopupType::Small, "获得", "烤苹果 x3", kHasCloseButton));
     }},
    {"popup-alert-left",
     [](engine::Scene* stage) {
         open(stage, TAVViewHelper::showPopupAlert(PopupType::Middle, "扫荡奖励",
                                                   "经验 1280\n金币 3600\n烤苹果 x3\n风铃草 x2\n强化石 x1",
                                                   engine::HAlign::Left, kHasCloseButton));
     }},
    {"popup-large",
     [](engine::Scene* stage) {
         open(stage, TAVViewHelper::showPopupView(PopupType::Large, "社交", kHasCloseButton, !kHasMoneyBar));
     }},
    {"popup-full-view",
     [](engine::Scene* stage) {
         stage->addChild(TAVViewHelper::showFullView("宠物", kHasCloseButton, kHasMoneyBar));
     }},
};

}  // namespace
