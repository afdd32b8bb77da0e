#include "game/view/update/PanelFullResUnzip.h"

#include "platform/engine/text/Label.h"

const LayoutBindings<PanelFullResUnzip> PanelFullResUnzip::s_bindings = {
    member("textLabel", &PanelFullResUnzip::m_textLabel),
};

void PanelFullResUnzip::onLoadCompleted() {
    if (!m_textLabel) return;
    m_textLabel->setColor({255, 255, 255});
    m_textLabel->setOutline({0, 0, 0}, 0.7f);
}
