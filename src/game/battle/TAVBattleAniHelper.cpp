/*
 * Builds the short sequences that show a run, a return, an entrance or a blow. The methods append
 * controls to the caller's group, in the order written here, and play nothing themselves. Fighters
 * are passed as positions; the last hit alone looks the fighter up, as the bar needs the HP that
 * is on display.
 */
#include "game/battle/TAVBattleAniHelper.h"

#include "game/battle/TAVAniControlBlendHPBar.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVAniControlMove.h"
#include "game/battle/TAVAniControlSetAni.h"
#include "game/battle/TAVAniControlSkillEffect.h"
#include "game/battle/TAVBattle.h"
#include "platform/engine/text/DigitLabel.h"

using SetAni = TAVAniControlSetAni;

namespace {

// These numbers are used for every fighter: people, monsters and pets.
enum Motion { Stand = 0, Hurt = 3, RunBack = 4, Run = 8 };

}  // namespace

// Leaves the actor in the Run motion, so the caller has to add the one that follows, as `runIn`
// does with Stand.
void TAVBattleAniHelper::move(TAVAniControlGroup* group, int8_t actor, int8_t target) {
    group->addControl(SetAni::create(actor, Run));
    group->addControl(TAVAniControlMove::create(actor, target));
}

void TAVBattleAniHelper::moveBack(TAVAniControlGroup* group, int8_t actor, int8_t target) {
    group->addControl(SetAni::create(actor, RunBack));
    group->addControl(TAVAniControlMove::create(actor, target));
    group->addControl(SetAni::create(actor, Stand));
}

void TAVBattleAniHelper::runIn(TAVAniControlGroup* group, int8_t position) {
    move(group, position, position);
    group->addControl(SetAni::create(position, Stand));
}

// Adds no Stand and leaves the bar alone: the fighter stays in the Hurt motion until a later step
// changes it.
void TAVBattleAniHelper::showDamage(TAVAniControlGroup* group, int8_t position, int32_t value,
                                    int32_t sprite) {
    group->addControl(SetAni::create(position, Hurt));
    if (sprite > 0) group->addControl(TAVAniControlSkillEffect::create(position, sprite));
    group->addControl(TAVAniControlShowDamage::create(position, value));
}

void TAVBattleAniHelper::showDamageLastHit(TAVAniControlGroup* group, int8_t position, int32_t value,
                                           int32_t sprite, TAVAniControlShowDamage::Weight weight) {
    const CBattleModel* fighter = TAVBattle::instance()->getModel(position);
    if (!fighter) return;
    if (sprite > 0) group->addControl(TAVAniControlSkillEffect::create(position, sprite));
    // The bar's starting value is read while the group is being built, not when the step plays.
    group->addControl(TAVAniControlBlendHPBar::create(position, fighter->getDisplayHP(), value));
    group->addControl(TAVAniControlShowDamage::create(position, value, weight));
    group->addControl(SetAni::create(position, Hurt, SetAni::WaitsForEnd));
    group->addControl(SetAni::create(position, Stand));
}

engine::Node* TAVBattleAniHelper::createBuffGroup(const std::string& text) {
    // The cells count from 'a', so the text "ac" shows the icons of statuses 1 and 3.
    constexpr int kCell = 24;
    return engine::DigitLabel::create(text, "test/buffSheet.png", kCell, kCell, sCharacterOffset);
}
