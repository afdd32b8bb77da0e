/*
 * Fills a row with an NPC's name and a sign picture. Where no sign applies, the sprite is hidden.
 * A null NPC leaves the row as it was.
 */
#include "game/view/world/PanelCellNearbyNPC.h"

#include "game/data/style/CStyle.h"
#include "game/view/widget/Texts.h"
#include "game/world/CNPC.h"
#include "game/world/TAVNPCSign.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

namespace {

std::string signOf(CNPC* npc) {
    // The first match wins: an NPC that offers both transport and a shop gets the jump icon, and
    // its missions aren't looked at.
    if (npc->isTransport()) return "game/gui/panelResources/icon/icon_jump.png";
    if (npc->isShop()) return "game/gui/panelResources/icon/icon_shop.png";
    engine::log("setCellNPCView npc name = %s, missionSize = %ld", npc->getNPCName().c_str(),
                static_cast<long>(npc->getMissionIDList().size()));
    return TAVNPCSign::getSignPathByCNPC(npc);
}

}  // namespace

const LayoutBindings<PanelCellNearbyNPC> PanelCellNearbyNPC::s_bindings = {
    member("nameText", &PanelCellNearbyNPC::m_nameText),
    member("npcSign", &PanelCellNearbyNPC::m_npcSign),
};

void PanelCellNearbyNPC::onLoadCompleted() {
    Texts::setLabelTTFStroke(m_nameText, CStyle::INK, CStyle::OUTLINE_WIDTH);
}

void PanelCellNearbyNPC::setCellNPCView(CNPC* npc) {
    if (!npc) return;
    setText(m_nameText, npc->getName());
    const std::string sign = signOf(npc);
    setShown(m_npcSign, !sign.empty());
    // An empty path names no picture, so it isn't loaded.
    if (!sign.empty()) setPicture(m_npcSign, sign);
}
