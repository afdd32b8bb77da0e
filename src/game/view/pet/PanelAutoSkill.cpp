/*
 * Shows the icon and name of each automatic skill of the model, and opens a popup to choose
 * another skill for the place that is pressed.
 */
#include "game/view/pet/PanelAutoSkill.h"

#include "game/data/battle/TAVSkill.h"
#include "game/data/style/CRes.h"
#include "game/view/pet/TAVSetSkillSelectPopupView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

const LayoutBindings<PanelAutoSkill> PanelAutoSkill::s_bindings = {
    members("autoSkill%dIcon", 1, &PanelAutoSkill::m_icons),
    members("autoSkill%dName", 1, &PanelAutoSkill::m_names),
    handlers("onAutoSkill%dPressed", 1, 4, &PanelAutoSkill::selectedSkillAction),
};

void PanelAutoSkill::refreshView() {
    // Without a model, the icons and names stay as they are.
    if (!m_model) return;
    for (size_t i = 0; i < m_icons.size(); i++) {
        // The place gives a skill id, and the id gives the skill. If that ends in null, the place
        // shows the empty frame and no name.
        const TAVSkill* skill = m_model->getSkill(m_model->getAutoSkill(static_cast<int32_t>(i)));
        setPicture(m_icons[i], skill ? CRes::getSkillIconFile(skill->icon)
                                     : "game/gui/panelResources/item_frame/item_bg_0.png");
        setText(m_names[i], skill ? skill->name : "");
    }
}

void PanelAutoSkill::selectedSkillAction(int index) {
    if (!m_model) return;
    TAVSetSkillSelectPopupView* choice = TAVSetSkillSelectPopupView::create();
    choice->setData(m_model, PanelSetSkillSelect::AutomaticSkill, index);
    // The popup gets the view to update from here, so setNeedRefreshView has to be called before
    // the press.
    choice->setNeedRefreshView(m_needRefreshView);
    engine::Director::instance()->runningScene()->addChild(choice);
}
