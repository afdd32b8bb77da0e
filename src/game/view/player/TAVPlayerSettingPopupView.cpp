/*
 * Edits the automatic skills on a draft model, not on the player's own. setModel fills the draft
 * and hands it to the panel, the panel works on it, and closing sends its list.
 */
#include "game/view/player/TAVPlayerSettingPopupView.h"

#include "game/data/battle/TAVModelSkill.h"
#include "game/net/requests/SkillRequests.h"

TAVPlayerSettingPopupView* TAVPlayerSettingPopupView::create() {
    return engine::createWithInit<TAVPlayerSettingPopupView>();
}

TAVPlayerSettingPopupView::TAVPlayerSettingPopupView() : m_content(PanelAutoSkill::createView()) {
    constexpr engine::Point kInTheMiddle{0, 20};
    setTitle("配置技能");
    if (!m_content) return;
    m_content->setPosition(kInTheMiddle);
    m_content->setNeedRefreshView(m_content);
    getContentLayer()->addChild(m_content);
}

void TAVPlayerSettingPopupView::setModel(const TAVModel* model) {
    if (!model) return;
    // A new draft replaces the old one, so a second call drops choices that weren't sent.
    m_draft = engine::adopt(new TAVModel);
    m_draft->m_autoSkillList = model->m_autoSkillList;
    m_draft->setSkillHash(model->getSkillHash());
    if (m_content) m_content->setModel(m_draft);
}

void TAVPlayerSettingPopupView::refreshView() {
    if (m_content) m_content->refreshView();
}

void TAVPlayerSettingPopupView::onClose() {
    // Without a draft there is nothing to send, and the window just closes.
    if (m_draft) SkillRequests::sendSetPlayerAutoSkill(m_draft->m_autoSkillList);
    TAVBasePopupView::onClose();
}
