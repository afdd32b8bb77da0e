#include "game/view/update/PanelResUpdate.h"

#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

using engine::Label;

const LayoutBindings<PanelResUpdate> PanelResUpdate::s_bindings = {
    member("label_name", &PanelResUpdate::m_nameLabel),
    member("label_size", &PanelResUpdate::m_sizeLabel),
    member("label_ver", &PanelResUpdate::m_versionLabel),
    member("bar_progress", &PanelResUpdate::m_progressBar),
    member("progressLayer", &PanelResUpdate::m_progressLayer),
};

void PanelResUpdate::setName(const std::string& text) {
    if (m_nameLabel) m_nameLabel->setString(text);
}

void PanelResUpdate::setVersion(int current, int newest) {
    if (m_versionLabel)
        m_versionLabel->setString(engine::formatted("当前版本:%d  最新版本:%d", current, newest));
}

void PanelResUpdate::setProgressLayerVisible(bool visible) {
    if (m_progressLayer) m_progressLayer->setVisible(visible);
}

void PanelResUpdate::setProgress(int percent) {
    if (m_progressBar) m_progressBar->setScale(static_cast<float>(percent) / 100, 1);
}

void PanelResUpdate::setSizeAndSpeed(float doneMB, float totalMB, int speed) {
    if (m_sizeLabel)
        m_sizeLabel->setString(engine::formatted("%.2f/%.2fMB %dKB/秒 ", doneMB, totalMB, speed));
}

void PanelResUpdate::onLoadCompleted() {
    constexpr engine::Color3 kBlack{0, 0, 0};
    constexpr float kStroke = 0.75f;
    setProgress(0);
    for (Label* label : {m_nameLabel.get(), m_sizeLabel.get(), m_versionLabel.get()}) {
        if (label) label->setOutline(kBlack, kStroke);
    }
}
