/*
 * Plays a pet's change of form as a chain of steps. The first two, the move to the middle and the
 * darkening, are actions whose closing Call starts the next step. From playShakeCircleAni() on,
 * update() watches the frames of the effects, and m_stage tells it which one to wait for. After
 * the new form has appeared, a last action waits and calls removeAll(). The pet and its next form
 * have to be set before movePetAni().
 */
#include "game/view/pet/PanelPetEvolutionAni.h"

#include "engine/sprite/QVSprite.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/action/Call.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/EaseActions.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/action/Together.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::Call;
using engine::Sequence;

namespace {

// The z orders of this view's children. The change circle lies behind the pet, the other effects
// before it.
constexpr int kBehindThePet = 0, kPet = 1, kBeforeThePet = 2;

/// True also when the effect has ended or couldn't be read, so that the animation goes on.
bool isPast(const QVSprite* effect, int frame) {
    // The test is >= and not ==, because a tick can skip frames and miss the exact one.
    return !effect || effect->hasEnded() || effect->getCurrentFrameIndex() >= frame;
}

}  // namespace

const LayoutBindings<PanelPetEvolutionAni> PanelPetEvolutionAni::s_bindings = {
    member("bgLayer", &PanelPetEvolutionAni::m_background),
    member("icon_r", &PanelPetEvolutionAni::m_rLevelIcon),
    member("petNameLabel", &PanelPetEvolutionAni::m_petName),
    member("layerSpriteIcon", &PanelPetEvolutionAni::m_layerSpriteIcon),
};

void PanelPetEvolutionAni::onLoadCompleted() {
    setTouchEnabled(true);
    // Sign and name belong to the new form, so they stay hidden until showEvolutionPet().
    setShown(m_rLevelIcon, false);
    setShown(m_petName, false);
    if (m_layerSpriteIcon) m_layerSpriteIcon->setZOrder(kPet);
    m_figure = PetViewHelper::addFigure(m_layerSpriteIcon);
    // update() runs from here on, but it does nothing as long as the stage is Darkening.
    scheduleUpdate();
}

void PanelPetEvolutionAni::setPetEvolutionInfo(int spriteID, int rLevel, const std::string& name) {
    engine::log("%d %d %s", spriteID, rLevel, name.c_str());
    m_nextSpriteID = spriteID;
    m_nextRLevel = rLevel;
    m_nextName = name;
}

void PanelPetEvolutionAni::setspriteIcon(QVSpriteImageView* figure) {
    m_coveredFigure = figure;
    // removeAll() shows this figure again, so every way out of the animation has to go through it.
    setShown(m_coveredFigure, false);
}

// ---- What happens, from first to last

void PanelPetEvolutionAni::movePetAni() {
    constexpr float kSeconds = 0.2f, kScreenWidth = 480;
    if (!m_pet || !m_figure) return removeAll();
    m_figure->setWithIconID(m_pet->m_spriteID);
    // Centres the layer on a screen 480 wide and keeps its height. A layer 200 wide moves to x =
    // (480 - 200) / 2 = 140.
    const engine::Point middle{(kScreenWidth - m_layerSpriteIcon->contentSize().width) / 2,
                               m_layerSpriteIcon->y()};
    m_layerSpriteIcon->runAction(
        Sequence::create({engine::SineOut::create(engine::MoveTo::create(kSeconds, middle)),
                          Call::create(this, [this] { changeBgAni(); })}));
}

void PanelPetEvolutionAni::changeBgAni() {
    constexpr float kSeconds = 0.6f;
    constexpr uint8_t kOpaque = 255;
    // Without a background the darkening is skipped and the chain goes on at once.
    if (!m_background) return playShakeCircleAni();
    m_background->runAction(
        Sequence::create({engine::SineOut::create(engine::FadeTo::create(kSeconds, kOpaque)),
                          Call::create(this, [this] { playShakeCircleAni(); })}));
}

void PanelPetEvolutionAni::playShakeCircleAni() {
    m_stage = Stage::Trembling;
    m_shakeCircle = createSprite("ani/sp_80.ani", kBeforeThePet);
}

void PanelPetEvolutionAni::update(float /*seconds*/) {
    constexpr int kTrembledEnough = 10, kWidelyOpen = 28;
    // The strip starts at frame 10 of the shake circle, while the circle is still playing.
    if (m_stage == Stage::Trembling && isPast(m_shakeCircle, kTrembledEnough)) playFlyStripAni();
    // Doesn't depend on the stage, because the circle can outlast the trembling.
    if (m_shakeCircle && m_shakeCircle->hasEnded()) m_shakeCircle->removeFromParent();
    // A strip that is gone counts as ended, as in isPast(). playChangeCircleAni() moves the stage
    // on, so this block runs once.
    if (m_stage == Stage::Rushing && (!m_flyStrip || m_flyStrip->hasEnded())) {
        if (m_flyStrip) m_flyStrip->removeFromParent();
        playChangeCircleAni();
        playFlyStarAni();
    }
    if (m_stage == Stage::Changing && isPast(m_changeCircle, kWidelyOpen)) {
        // The circle is finished early, from frame 28 on, and the figure changes in the same tick.
        // showEvolutionPet() sets the stage to Changed, which no condition here matches, so the
        // change happens once.
        if (m_changeCircle) m_changeCircle->setState(QVSprite::State::Finished);
        showEvolutionPet();
    }
}

void PanelPetEvolutionAni::playFlyStripAni() {
    m_stage = Stage::Rushing;
    m_flyStrip = createSprite("ani/sp_75.ani", kBeforeThePet);
}

void PanelPetEvolutionAni::playChangeCircleAni() {
    m_stage = Stage::Changing;
    m_changeCircle = createSprite("ani/sp_76.ani", kBehindThePet);
}

// No step waits for the stars, so the effect isn't kept in a field.
void PanelPetEvolutionAni::playFlyStarAni() {
    createSprite("ani/sp_85.ani", kBeforeThePet);
}

void PanelPetEvolutionAni::showEvolutionPet() {
    constexpr float kStaying = 1.5f;
    m_stage = Stage::Changed;
    m_figure->setWithIconID(m_nextSpriteID);
    setText(m_petName, m_nextName);
    setShown(m_petName, true);
    setRLevelIcon();
    // The 1.5 seconds leave the sign time to land, which takes 0.3 seconds.
    runAction(
        Sequence::create({engine::Delay::create(kStaying), Call::create(this, [this] { removeAll(); })}));
}

/// The sign starts large and shrinks into its place, like a stamp.
void PanelPetEvolutionAni::setRLevelIcon() {
    constexpr float kLarge = 8, kSeconds = 0.3f;
    constexpr engine::Point kPlace{150, 517};
    if (!m_rLevelIcon || m_nextRLevel < 0) return;
    PetViewHelper::showSign(m_rLevelIcon, PetViewHelper::getPetRLevelPath(static_cast<int8_t>(m_nextRLevel)));
    // Scaling and moving run together for the same time, so the sign reaches its normal size just
    // as it arrives.
    m_rLevelIcon->setScale(kLarge);
    m_rLevelIcon->runAction(engine::Together::create(
        {engine::ScaleTo::create(kSeconds, 1), engine::MoveTo::create(kSeconds, kPlace)}));
}

void PanelPetEvolutionAni::removeAll() {
    // The covered figure returns before the view goes, so the new form stays on the screen.
    setShown(m_coveredFigure, true);
    removeFromParent();
}

/// An effect around the pet, played once.
QVSprite* PanelPetEvolutionAni::createSprite(const std::string& file, int z) {
    constexpr float kMiddle = 240, kAboveTheFeet = 30;
    QVSprite* effect = QVSprite::create();
    effect->initWithFile(file);
    effect->setCurrentAnimationIndex(0);
    // An endless effect would never end, and update() would wait for the strip forever.
    effect->setLoopLimit(1);
    // x = 240 is the middle of the width of 480 that movePetAni() uses.
    effect->setPosition({kMiddle, m_layerSpriteIcon->y() + kAboveTheFeet});
    addChild(effect, z);
    return effect;
}
