/*
 * Turns a list of buffs into a row of icons for the scroll view. setBufferList builds a new row on
 * each call, picks the buffs and numbers their places. addBufferIconView then looks up the buff's
 * model and draws one icon.
 */
#include "game/view/player/PanelBufferIconScroll.h"

#include "game/data/battle/TAVBuffModel.h"
#include "game/data/tables/CGameData.h"
#include "game/view/player/PanelBufferIcon.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/Sprite.h"

const LayoutBindings<PanelBufferIconScroll> PanelBufferIconScroll::s_bindings = {
    member("bufferIconScrollView", &PanelBufferIconScroll::m_scrollView),
    member("tipsLeft", &PanelBufferIconScroll::m_tipsLeft),
    member("tipsRight", &PanelBufferIconScroll::m_tipsRight),
};

namespace {
constexpr float kRoom = 100;  // of each icon, in both directions
}

void PanelBufferIconScroll::setBufferList(const std::vector<engine::Ref<TAVWorldBuff>>& buffs) {
    constexpr float kMargin = 10;
    if (!m_scrollView) return;
    engine::Layer* row = engine::Layer::create();
    int count = 0;
    // The place goes up only for buffs with time left, so the icons have no gaps: of the times
    // 500, -1 and 900, the first and the third get places 0 and 1.
    for (const auto& buff : buffs)
        if (buff->m_expireTime > 0) addBufferIconView(row, *buff, count++);
    // The width counts the whole list: three buffs give 3 * 100 + 10 = 310.
    row->setContentSize({kRoom * static_cast<float>(buffs.size()) + kMargin, kRoom});
    m_scrollView->setContainer(row);
}

void PanelBufferIconScroll::addBufferIconView(engine::Layer* row, const TAVWorldBuff& buff, int place) {
    const auto time = static_cast<long long>(buff.m_expireTime);
    engine::log("PanelBufferIconScroll: expireTime=%lld", time);
    PanelBufferIcon* icon = PanelBufferIcon::createView();
    if (!icon) return;
    const TAVBuffModel* model = CGameData::instance()->getBuffModel(buff.m_id);
    icon->setBufferInfo(model->name, model->icon, model->powerValue, buff.m_expireTime);
    // This is the middle of the place: place 2 gives x = 250 and y = 50.
    icon->setPosition(kRoom * static_cast<float>(place) + kRoom / 2, kRoom / 2);
    row->addChild(icon);
    engine::log("PanelBufferIconScroll: expireTime2=%lld", time);
}
