/*
 * Shows the icon of an item on a frame that matches its quality. Loading fills the view with
 * sample values, which later calls of setBg and setIcon replace.
 */
#include "game/view/mission/PanelMissionRewardInfo.h"

#include <algorithm>

#include "game/data/style/CRes.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelMissionRewardInfo> PanelMissionRewardInfo::s_bindings = {
    member("labelName", &PanelMissionRewardInfo::m_labelName),
    member("spriteIcon", &PanelMissionRewardInfo::m_spriteIcon),
    member("layerBg", &PanelMissionRewardInfo::m_layerBg),
};

void PanelMissionRewardInfo::setBg(int quality) {
    if (!m_layerBg) return engine::log("m_layerBg is NULL");
    // Otherwise the frames of earlier calls would pile up under the new one.
    m_layerBg->removeAllChildren();
    // There are frames for 0 to 4, so 7 becomes 4 and -2 becomes 0.
    auto* frame = engine::NineSliceSprite::create(CRes::getItemFrameFile(std::clamp(quality, 0, 4)));
    if (!frame) return;
    const engine::Size area = m_layerBg->contentSize();
    frame->setPosition(area.width / 2, area.height / 2);
    m_layerBg->addChild(frame);
}

void PanelMissionRewardInfo::setIcon(int bagIcon) {
    engine::Texture* icon = CRes::getBagIconTexture(bagIcon);
    // Without a texture the picture stays as it was.
    if (m_spriteIcon && icon) m_spriteIcon->setTexture(icon);
}

void PanelMissionRewardInfo::onLoadCompleted() {
    setText(m_labelName, "Hello");
    // Beyond the range, so setBg turns it into 4.
    setBg(5);
    setIcon(1);
}
