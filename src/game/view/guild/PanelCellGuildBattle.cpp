/*
 * Fills a row with a territory's name, pictures and holder, and passes the highlight to the button
 * behind them. The holder's text is built from labels made in code, as its width depends on the
 * guild's name.
 */
#include "game/view/guild/PanelCellGuildBattle.h"

#include "game/data/guild/TAVTerritory.h"
#include "game/data/style/CStyle.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

using engine::formatted;
using engine::Label;

const LayoutBindings<PanelCellGuildBattle> PanelCellGuildBattle::s_bindings = {
    member("background", &PanelCellGuildBattle::m_background),
    member("icon", &PanelCellGuildBattle::m_icon),
    member("lblImg1", &PanelCellGuildBattle::m_flag),
    member("lblName", &PanelCellGuildBattle::m_name),
    member("layerInfo", &PanelCellGuildBattle::m_infoLayer),
};

void PanelCellGuildBattle::setData(TAVTerritory* territory) {
    // The row keeps what it showed before.
    if (!territory) return engine::log("DungeonMenuButton dungeon is null");
    setText(m_name, territory->name);
    // One number picks both pictures: icon 2 gives rewardicon_2.png and cellBg_2.png.
    setPicture(m_icon, formatted("game/gui/panelResources/guild/rewardicon_%d.png", territory->icon));
    setPicture(m_flag, formatted("game/gui/panelResources/guild/cellBg_%d.png", territory->icon));
    showHolder(territory->defenderName);
}

void PanelCellGuildBattle::showHolder(const std::string& guild) {
    constexpr float kFontSize = 18, kGap = 5;
    constexpr engine::Color3 kGold{255, 204, 0};
    if (!m_infoLayer) return;
    // The anchor at the lower left corner makes x the left edge of the text.
    const auto add = [this](const std::string& text, float x) {
        Label* label = Label::create(text, CStyle::instance()->fontName, kFontSize);
        label->setAnchor({0, 0});
        label->setX(x);
        m_infoLayer->addChild(label);
        return label;
    };
    Label* holder = add(guild.empty() ? "未占领" : guild, 0);
    holder->setColor(kGold);
    // A holder's name 60 wide puts this text at 60 + 5 = 65. An empty name means that nobody holds
    // the territory, and 未占领 stands alone.
    if (!guild.empty()) add("占领中...", holder->contentSize().width + kGap);
}

void PanelCellGuildBattle::setHighlight(bool isHighlighted) {
    if (m_background) m_background->setHighlighted(isHighlighted);
}
