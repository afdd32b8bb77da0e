/*
 * Connects the five item places of its layout to the inherited useItem, and gives the inherited
 * list the ids of the items to offer.
 */
#include "game/view/pet/PanelImprovePet.h"

#include "game/data/TAVActionType.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelImprovePet> PanelImprovePet::s_bindings = {
    members("item%dIcon", 1, &PanelImprovePet::m_icons),
    members("item%dName", 1, &PanelImprovePet::m_names),
    members("item%dCount", 1, &PanelImprovePet::m_counts),
    member("petInfoLayer", &PanelImprovePet::m_petInfoLayer),
    handlers("onItem%dPressed", 1, 5, &PanelImprovePet::useItem),
};

PanelImprovePet::PanelImprovePet() {
    // Five ids match the five handlers above, so a sixth item would also need its own elements and
    // handler.
    setItems(TAVActionType::ImprovePet, {50006, 50007, 50008, 50009, 50010});
}
