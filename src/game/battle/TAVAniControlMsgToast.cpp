/*
 * Hands the text to TAVActionManager in init and ends at once, so a sequence goes on without
 * waiting for the toast to disappear.
 */
#include "game/battle/TAVAniControlMsgToast.h"

#include "game/data/RecordText.h"
#include "game/data/TAVActionManager.h"

TAVAniControlMsgToast* TAVAniControlMsgToast::create(const std::string& text) {
    return engine::autoreleased(new TAVAniControlMsgToast(text));
}

void TAVAniControlMsgToast::init() {
    TAVActionManager::instance()->showToast(m_msg);
    setEnd();
}

void TAVAniControlMsgToast::addFields(RecordText& text) const {
    text.add("m_msg", m_msg);
}
