/*
 * Fills a small view with a face picture, chosen by job and sex, and a level text. The label
 * outline is set once, when the layout has loaded.
 */
#include "game/view/team/PanelMemberIcon.h"

#include "game/data/player/ModelInfoText.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelMemberIcon> PanelMemberIcon::s_bindings = {
    member("levelLabel", &PanelMemberIcon::m_level),
    member("playerIcon", &PanelMemberIcon::m_face),
};

void PanelMemberIcon::onLoadCompleted() {
    constexpr engine::Color3 kYellow{255, 255, 0}, kBlack{0, 0, 0};
    constexpr float kWidth = 0.8f;
    Texts::setAllChilerenLabelStroke(this, kYellow, kBlack, kWidth);
}

void PanelMemberIcon::setIconAndLevel(int job, int sex, int level) {
    setPicture(m_face, ModelInfoText::getPlayerIconPath(job, sex));
    // Level 12 is shown as Lv:12.
    setText(m_level, "Lv:" + std::to_string(level));
}
