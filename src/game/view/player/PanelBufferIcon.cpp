/*
 * Fills one buff icon with a numbered picture, a name with its bonus, and the time. A running time
 * goes into m_value, while the words for endless and expired go into m_time.
 */
#include "game/view/player/PanelBufferIcon.h"

#include "engine/util/QVTimeUtil.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelBufferIcon> PanelBufferIcon::s_bindings = {
    member("buffIcon", &PanelBufferIcon::m_icon),
    member("buffName", &PanelBufferIcon::m_name),
    member("buffTime", &PanelBufferIcon::m_time),
    member("buffValue", &PanelBufferIcon::m_value),
};

void PanelBufferIcon::setBufferInfo(const std::string& name, int icon, int powerValue, int64_t expireTime) {
    // The integer division drops the rest: 1500 gives +15%, and so does 1550.
    setText(m_name, engine::formatted("%s+%d%%", name.c_str(), powerValue / 100));
    setTimeText(expireTime);
    setPicture(m_icon, engine::formatted("game/gui/panelResources/buff/buff_%d.png", icon));
}

void PanelBufferIcon::setTimeText(int64_t expireTime) {
    if (expireTime > 0) {
        // Clears the word that an earlier call may have left in the other label.
        setText(m_time, "");
        setText(m_value, QVTimeUtil::getTimeStr(expireTime));
    } else {
        setText(m_time, expireTime < 0 ? "永久" : "过期");
    }
}

void PanelBufferIcon::onLoadCompleted() {
    constexpr engine::Color3 kWhite{255, 255, 255}, kBlack{0, 0, 0};
    constexpr float kOutline = 0.7f;
    Texts::setAllChilerenLabelStroke(this, kWhite, kBlack, kOutline);
}
