/*
 * Refreshes the whole status overlay when a fighter's hit points have changed.
 */
#include "game/battle/TAVAniControlChangeHP.h"

#include "game/battle/TAVBattleStatusLayer.h"
#include "game/data/RecordText.h"
#include "platform/engine/base/Log.h"

TAVAniControlChangeHP* TAVAniControlChangeHP::create(int8_t position, int32_t change) {
    return engine::autoreleased(new TAVAniControlChangeHP(position, change));
}

void TAVAniControlChangeHP::addFields(RecordText& text) const {
    TAVInstantControl::addFields(text);
    // The amount only appears in this text; play neither applies it nor passes it on.
    text.add("m_changeValue", m_changeValue);
}

void TAVAniControlChangeHP::play() {
    if (!m_fighter) return engine::log("TAVAniControlChangeHP, model is null");
    TAVBattleStatusLayer::instance()->updateLayer();
}
