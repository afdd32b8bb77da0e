/*
 * Builds a plain world screen on entering: a background picture and a text, both centred. The
 * remaining methods pass their name to notBuilt, and the two view getters then return null. What
 * they are given isn't stored, so the screen stays as onEnter has made it.
 */
#include "game/scene/TAVWorldScene.h"

#include "engine/util/NotBuilt.h"
#include "game/style/CStyle.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

TAVWorldScene::TAVWorldScene() {
    // Set in the constructor, so the value is in place before onEnter runs.
    m_syncEnabled = true;
}

void TAVWorldScene::onEnter() {
    TAVBaseScene::onEnter();
    const engine::Size size = contentSize();
    // Half the scene's own size, so a scene of 960 by 640 gives the point 480, 320.
    const engine::Point centre{size.width / 2, size.height / 2};
    // If no sprite comes back, the background is skipped and the text still appears.
    if (engine::Sprite* background = engine::Sprite::create("game/bg/bg_create.png")) {
        background->setPosition(centre);
        addChild(background);
    }
    engine::Label* text =
        engine::Label::create("你已进入世界。\n这里的地图还在建造中。", CStyle::instance()->fontName, 28);
    text->setOutline({48, 18, 5}, 2);
    text->setPosition(centre);
    addChild(text);
}

// Null at any time, even after onEnter, so callers must check before they use the view.
TAVWorldView* TAVWorldScene::getWorldView() {
    notBuilt("TAVWorldScene::getWorldView");
    return nullptr;
}

SNSView* TAVWorldScene::getSNSView() {
    notBuilt("TAVWorldScene::getSNSView");
    return nullptr;
}

// The switch isn't remembered, so true and false have the same effect.
void TAVWorldScene::setKeyBoardEnable(bool /*enabled*/) {
    notBuilt("TAVWorldScene::setKeyBoardEnable");
}

void TAVWorldScene::refreshActivity(const std::vector<engine::Ref<TAVActivity>>& /*activities*/) {
    notBuilt("TAVWorldScene::refreshActivity");
}

void TAVWorldScene::refreshDailyTarget(const std::vector<engine::Ref<TAVDailyTarget>>& /*targets*/) {
    notBuilt("TAVWorldScene::refreshDailyTarget");
}

void TAVWorldScene::onGetTargetReward(int /*targetID*/) {
    notBuilt("TAVWorldScene::onGetTargetReward");
}

void TAVWorldScene::refreshDungeonView() {
    notBuilt("TAVWorldScene::refreshDungeonView");
}

void TAVWorldScene::refreshDungeonLotteryView(const std::vector<int>& /*rewards*/) {
    notBuilt("TAVWorldScene::refreshDungeonLotteryView");
}

void TAVWorldScene::refreshGuildBattleList(const std::vector<engine::Ref<TAVTerritory>>& /*territories*/) {
    notBuilt("TAVWorldScene::refreshGuildBattleList");
}

void TAVWorldScene::refreshMailView() {
    notBuilt("TAVWorldScene::refreshMailView");
}

void TAVWorldScene::refreshNPCFinderButton() {
    notBuilt("TAVWorldScene::refreshNPCFinderButton");
}

void TAVWorldScene::refershChatMsgDisplay() {
    notBuilt("TAVWorldScene::refershChatMsgDisplay");
}

void TAVWorldScene::addNewMsgToChatView(TAVChatMsg* /*message*/) {
    notBuilt("TAVWorldScene::addNewMsgToChatView");
}
