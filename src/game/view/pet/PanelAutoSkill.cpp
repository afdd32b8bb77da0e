#include "game/view/pet/PanelAutoSkill.h"

#include "game/data/battle/TAVSkill.h"
#include "game/data/style/CRes.h"
#include "game/view/pet/TAVSetSkillSelectPopupView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

const LayoutBindings<PanelAutoSkill> PanelAutoSkill::s_bindings = {
    member("autoSkill1Icon", &PanelAutoSkill::m_icons, 0),
    member("autoSkill2Icon", &PanelAutoSkill::m_icons, 1),
    member("autoSkill3Icon", &PanelAutoSkill::m_icons, 2),
    member("autoSkill4Icon", &PanelAutoSkill::m_icons, 3),
    member("autoSkill1Name", &PanelAutoSkill::m_names, 0),
    member("autoSkill2Name", &PanelAutoSkill::m_names, 1),
    member("autoSkill3Name", &PanelAutoSkill::m_names, 2),
    member("autoSkill4Name", &PanelAutoSkill::m_names, 3),
    handler("onAutoSkill1Pressed", &PanelAutoSkill::selectedSkillAction, 0),
    handler("onAutoSkill2Pressed", &PanelAutoSkill::selectedSkillAction, 1),
    handler("onAutoSkill3Pressed", &PanelAutoSkill::selectedSkillAction, 2),
    handler("onAutoSkill4Pressed", &PanelAutoSkill::selectedSkillAction, 3),
};

void PanelAutoSkill::refreshView() {
    if (!m_model) return;
    for (size_t i = 0; i < m_icons.size(); i++) {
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
    choice->setNeedRefreshView(m_needRefreshView);
    engine::Director::instance()->runningScene()->addChild(choice);
}
