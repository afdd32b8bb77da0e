/*
 * Shows the icon of a status over a fighter, and brings the status layer up to date. showIcon()
 * starts the actions and returns; the icon then plays on by itself and removes itself at the end.
 */
#include "game/battle/TAVAniControlStatusIcon.h"

#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattleAniHelper.h"
#include "game/battle/TAVBattleSceneLayer.h"
#include "game/battle/TAVBattleStatusLayer.h"
#include "game/data/RecordText.h"
#include "platform/engine/action/Delay.h"
#include "platform/engine/action/FadeActions.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/action/Together.h"

using engine::Point;

void TAVAniControlStatusIcon::addFields(RecordText& text) const {
    TAVInstantControl::addFields(text);
    text.add("m_status", std::string(1, m_status));
}

void TAVAniControlStatusIcon::showIcon(float fromHeight, float toHeight, float toScale) const {
    constexpr float kStartScale = 2, kMoveSeconds = 0.5f, kFadeSeconds = 0.25f;
    TAVBattleSceneLayer* stage = TAVAniControlProcessor::instance()->getLayer();
    engine::Node* icon = TAVBattleAniHelper::createBuffGroup(std::string(1, m_status));
    if (stage && icon && m_fighter && getPlace()) {
        // Half the width is taken off to centre the icon: one 40 wide starts 20 to the left.
        const Point place = *getPlace() - Point{icon->contentSize().width / 2, 0};
        icon->setScale(kStartScale);
        icon->setPosition(place + Point{0, fromHeight});
        stage->addChild(icon);
        // Scaling and moving run side by side for 0.5 seconds. The sequence waits just as long
        // before it fades for 0.25, so the icon is gone after 0.75.
        icon->runAction(
            engine::Together::create({engine::ScaleTo::create(kMoveSeconds, toScale),
                                      engine::MoveTo::create(kMoveSeconds, place + Point{0, toHeight}),
                                      engine::Sequence::create({engine::Delay::create(kMoveSeconds),
                                                                engine::FadeOut::create(kFadeSeconds),
                                                                engine::RemoveSelf::create()})}));
    }
    // Stands outside the condition, since the layer must follow the status even when no icon can
    // be shown.
    TAVBattleStatusLayer::instance()->updateLayer();
}
