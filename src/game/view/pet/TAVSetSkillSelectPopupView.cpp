/*
 * Wraps a PanelSetSkillSelect in a large window and passes on the model, the target slot and the
 * view to refresh. The panel handles the choice itself.
 */
#include "game/view/pet/TAVSetSkillSelectPopupView.h"

TAVSetSkillSelectPopupView* TAVSetSkillSelectPopupView::create() {
    return engine::createWithInit<TAVSetSkillSelectPopupView>();
}

TAVSetSkillSelectPopupView::TAVSetSkillSelectPopupView()
    : TAVBasePopupView(PopupType::Large), m_content(PanelSetSkillSelect::createView()) {
    constexpr float kInTheMiddle = 45;  // without the kinds, which are chosen already
    setTitle("选择技能");
    if (m_content) m_content->setY(kInTheMiddle);
    getContentLayer()->addChild(m_content);
}

void TAVSetSkillSelectPopupView::setData(TAVModel* model, int32_t mode, int32_t slotIndex) {
    if (!m_content) return;
    // Model and target are both set before the refresh, so the panel never redraws with a new
    // model and an old target.
    m_content->setModel(model);
    m_content->setTarget(mode, slotIndex);
    m_content->refreshView();
}

void TAVSetSkillSelectPopupView::setNeedRefreshView(PanelBase* view) {
    if (m_content) m_content->setNeedRefreshView(view);
}
