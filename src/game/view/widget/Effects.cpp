#include "game/view/widget/Effects.h"

#include "engine/util/VisibleRect.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/Repeat.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/action/Together.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::Action;
using engine::Delay;
using engine::Point;
using engine::ScaleTo;
using engine::Sequence;
using engine::Sprite;

namespace {

/// One of the two parts of a banner: grows, stays for a while, and rises out of sight.
struct BannerPart {
    float y;  // above the centre of the screen
    float scale;
    float growing;  // seconds, like the next one
    float staying;
};

constexpr BannerPart kGround{100, 1.3f, 0.015f, 0.75f};
constexpr BannerPart kTitle{105, 1, 0.3f, 0.45f};

bool showPart(const char* picture, const BannerPart& part, float delay) {
    constexpr float kLeaving = 0.45f;
    constexpr Point kUp{0, 200};
    engine::Scene* scene = engine::Director::instance()->runningScene();
    Sprite* sprite = scene ? Sprite::create(picture) : nullptr;
    if (!sprite) return false;
    sprite->setPosition(VisibleRect::center() + Point{0, part.y});
    sprite->setScale(0);
    scene->addChild(sprite);
    sprite->runAction(Sequence::create(
        {Delay::create(delay), ScaleTo::create(part.growing, part.scale), Delay::create(part.staying),
         engine::Together::create({engine::FadeOut::create(kLeaving), engine::MoveBy::create(kLeaving, kUp)}),
         engine::RemoveSelf::create()}));
    return true;
}

}  // namespace

void Effects::showLevelup(bool isPet, bool longDelay) {
    const float delay = longDelay ? 1.5f : 0.15f;
    if (!showPart("game/bg/bg_lvup.png", kGround, delay)) return;
    showPart(isPet ? "game/bg/lvup_pet.png" : "game/bg/lvup_player.png", kTitle, delay);
}

Action* Effects::createScaleAction(engine::Node* node) {
    constexpr float kHalfPulse = 0.5f;
    if (!node) return nullptr;
    return node->runAction(engine::RepeatForever::create(
        Sequence::create({ScaleTo::create(kHalfPulse, 1.1f), ScaleTo::create(kHalfPulse, 1)})));
}

Action* Effects::createArrowMoveAction(engine::Node* node, float dx, float dy) {
    constexpr float kWay = 0.8f;
    if (!node) return nullptr;
    return node->runAction(engine::RepeatForever::create(Sequence::create(
        {engine::MoveBy::create(kWay, {dx, dy}), engine::PlaceAt::create(node->position())})));
}
