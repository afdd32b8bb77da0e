/*
 * Sets up a PetItemList with two items and the RecoverPet action; the base class fills the labels
 * and icons, counts the items and posts the action.
 */
#include "game/view/pet/PanelRecoverPet.h"

#include "game/data/TAVActionType.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelRecoverPet> PanelRecoverPet::s_bindings = {
    member("item1Icon", &PanelRecoverPet::m_icons, 0),
    member("item2Icon", &PanelRecoverPet::m_icons, 1),
    member("item1Name", &PanelRecoverPet::m_names, 0),
    member("item2Name", &PanelRecoverPet::m_names, 1),
    member("item1Count", &PanelRecoverPet::m_counts, 0),
    member("item2Count", &PanelRecoverPet::m_counts, 1),
    member("petInfoLayer", &PanelRecoverPet::m_petInfoLayer),
    handler("onItem1Pressed", &PanelRecoverPet::useItem, 0),
    handler("onItem2Pressed", &PanelRecoverPet::useItem, 1),
};

PanelRecoverPet::PanelRecoverPet() {
    // The order of the ids has to match the bindings: 50038 is position 0, which is item1 in the
    // layout, and 50039 is position 1.
    setItems(TAVActionType::RecoverPet, {50038, 50039});
}
