/*
 * Plays a hatching animation over the full screen and then reveals the pet. `setPetID` builds all
 * the nodes up front and keeps the pet, its name and its stars hidden. From then on the egg's
 * animation is the clock: `update` polls its frame, calls `showPet` once the shell breaks, and
 * removes the layer when the animation ends. `showPet` starts a timer that drops the stars one by
 * one through `showNextStar`.
 */
#include "game/view/player/UseEggAniLayer.h"

#include "engine/sprite/QVSprite.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/tables/CGameData.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/action/Call.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

namespace {

constexpr engine::Size kScreen{480, 800};
constexpr float kMiddle = kScreen.width / 2;
constexpr float kSecondsToDrop = 0.3f;

/// Shows the node large, and shrinks it to its normal size.
void drop(engine::Node* node, float fromScale) {
    if (!node) return;
    node->setVisible(true);
    node->setScale(fromScale);
    node->runAction(engine::ScaleTo::create(kSecondsToDrop, 1));
}

}  // namespace

UseEggAniLayer* UseEggAniLayer::create() {
    return engine::createWithInit<UseEggAniLayer>();
}

void UseEggAniLayer::setPetID(int petModelID) {
    constexpr float kPetHeight = 570;
    const engine::Color4 kDark{0, 0, 0, 185};
    setContentSize(kScreen);
    setTouchEnabled(true);
    addChild(engine::ColorLayer::create(kDark, kScreen.width, kScreen.height));
    addEgg();

    std::string text = "获得:";
    m_pet = QVSpriteImageView::create();
    m_pet->setSpriteType(QVSpriteImageView::FIGURE);
    m_pet->setPosition(kMiddle, kPetHeight);
    m_pet->setVisible(false);
    addChild(m_pet);
    // With 0 no model is looked up: the pet view gets no icon, there are no stars, and the name
    // line holds only the prefix.
    if (petModelID != 0) {
        const TAVPetModel* model = CGameData::instance()->getPetModel(petModelID);
        text += model->name;
        m_pet->setWithIconID(model->icon);
        addStars(model->quality);
    }
    addName(text);
    // Comes after `addEgg`, because `update` uses `m_egg` without a null check.
    scheduleUpdate();
}

void UseEggAniLayer::addEgg() {
    m_egg = QVSprite::create();
    m_egg->initWithFile("ani/sp_28.ani");
    m_egg->setCurrentAnimationIndex(0);
    m_egg->setLoopLimit(1);
    m_egg->setPosition({kMiddle, kScreen.height / 2});
    addChild(m_egg);
}

void UseEggAniLayer::addStars(int count) {
    constexpr float kStep = 40, kHeight = 335;
    // Centres the row on the middle of the screen. For 3 stars the first is at 240 - 40 * 2 / 2 =
    // 200, and the others follow at 240 and 280.
    const float first = kMiddle - kStep * static_cast<float>(count - 1) / 2;
    for (int i = 0; i < count; ++i) {
        engine::Sprite* star = engine::Sprite::create("game/gui/panelResources/icon/icon_level.png");
        if (!star) return;
        star->setPosition(first + kStep * static_cast<float>(i), kHeight);
        star->setVisible(false);
        addChild(star);
        m_stars.emplace_back(star);
    }
}

void UseEggAniLayer::addName(const std::string& text) {
    constexpr float kTextSize = 28, kHeight = 300;
    m_name = engine::Label::create(text, engine::kGameFont, kTextSize);
    m_name->setPosition(kMiddle, kHeight);
    m_name->setVisible(false);
    addChild(m_name);
}

void UseEggAniLayer::update(float /*seconds*/) {
    constexpr int kBreaks = 24;
    // The test is `>=` because a slow tick can step over frame 24, and the flag keeps later ticks
    // from showing the pet again.
    if (!m_hasHatched && m_egg->getCurrentFrameIndex() >= kBreaks) showPet();
    // Keep this last, since the removal can destroy the layer. Stars that have not dropped by then
    // are not shown.
    if (m_egg->hasEnded()) removeFromParent();
}

void UseEggAniLayer::showPet() {
    constexpr float kNameScale = 2, kSecondsPerStar = 0.5f;
    m_hasHatched = true;
    m_pet->setVisible(true);
    drop(m_name, kNameScale);
    const auto beginWithStars = [this] {
        schedule("stars", kSecondsPerStar, [this](float) { showNextStar(); });
    };
    // Waits as long as the name takes to shrink, so the stars start only after it has landed.
    runAction(engine::Sequence::create(
        {engine::Delay::create(kSecondsToDrop), engine::Call::create(this, beginWithStars)}));
}

void UseEggAniLayer::showNextStar() {
    constexpr float kStarScale = 5;
    // The timer keeps firing after the last star, and the bounds check turns those calls into
    // no-ops.
    if (m_nextStar < m_stars.size()) drop(m_stars[m_nextStar++], kStarScale);
}
