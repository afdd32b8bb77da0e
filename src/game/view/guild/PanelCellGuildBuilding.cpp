/*
 * Shows a guild building in the layout of a guild row, so rankAndNameLabel holds the building's
 * name here. The label for a running upgrade isn't bound from the layout but made after loading,
 * and setGuildBuilding then shows or hides it.
 */
#include "game/view/guild/PanelCellGuildBuilding.h"

#include "game/data/style/CStyle.h"
#include "game/data/tables/TAVText.h"
#include "game/view/guild/TAVGuildBuildingInfoPopupView.h"
#include "game/view/popup/Popups.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellGuildBuilding> PanelCellGuildBuilding::s_bindings = {
    member("levelLabel", &PanelCellGuildBuilding::m_level),
    member("rankAndNameLabel", &PanelCellGuildBuilding::m_name),
    handler("onCheckPressed", &PanelCellGuildBuilding::onCheckPressed),
};

void PanelCellGuildBuilding::onLoadCompleted() {
    constexpr float kLevelX = 100, kFontSize = 18;
    // Changes only x; the height comes from the layout.
    if (m_level) m_level->setPosition(kLevelX, m_level->y());
    m_upgrading = engine::Label::create("升级中", CStyle::instance()->fontName, kFontSize);
    m_upgrading->setColor({255, 255, 0});
    // Puts the left edge of the text at x = 200 and its middle at y = 35.
    m_upgrading->setAnchor({0, 0.5f});
    m_upgrading->setPosition(200, 35);
    // Hidden until a building that is being upgraded is set.
    m_upgrading->setVisible(false);
    addChild(m_upgrading);
}

void PanelCellGuildBuilding::setGuildBuilding(TAVGuildBuilding* building) {
    if (!building) return;
    m_building = building;
    setText(m_name, TAVText::getGuildBuildingNameByID(building->buildingId));
    setText(m_level, "等级:" + std::to_string(building->getCurrentLevel()));
    setShown(m_upgrading, building->isUpgrade());
}

void PanelCellGuildBuilding::onCheckPressed() {
    // Null until setGuildBuilding has received a building.
    if (!m_building) return;
    auto* popup = TAVGuildBuildingInfoPopupView::create();
    Popups::open(popup);
    popup->setGuildBuilding(m_building);
}
