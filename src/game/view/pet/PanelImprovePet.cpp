#include "game/view/pet/PanelImprovePet.h"

#include "game/data/TAVActionType.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelImprovePet> PanelImprovePet::s_bindings = {
    member("item1Icon", &PanelImprovePet::m_icons, 0),
    member("item2Icon", &PanelImprovePet::m_icons, 1),
    member("item3Icon", &PanelImprovePet::m_icons, 2),
    member("item4Icon", &PanelImprovePet::m_icons, 3),
    member("item5Icon", &PanelImprovePet::m_icons, 4),
    member("item1Name", &PanelImprovePet::m_names, 0),
    member("item2Name", &PanelImprovePet::m_names, 1),
    member("item3Name", &PanelImprovePet::m_names, 2),
    member("item4Name", &PanelImprovePet::m_names, 3),
    member("item5Name", &PanelImprovePet::m_names, 4),
    member("item1Count", &PanelImprovePet::m_counts, 0),
    member("item2Count", &PanelImprovePet::m_counts, 1),
    member("item3Count", &PanelImprovePet::m_counts, 2),
    member("item4Count", &PanelImprovePet::m_counts, 3),
    member("item5Count", &PanelImprovePet::m_counts, 4),
    member("petInfoLayer", &PanelImprovePet::m_petInfoLayer),
    handler("onItem1Pressed", &PanelImprovePet::useItem, 0),
    handler("onItem2Pressed", &PanelImprovePet::useItem, 1),
    handler("onItem3Pressed", &PanelImprovePet::useItem, 2),
    handler("onItem4Pressed", &PanelImprovePet::useItem, 3),
    handler("onItem5Pressed", &PanelImprovePet::useItem, 4),
};

PanelImprovePet::PanelImprovePet() {
    setItems(TAVActionType::ImprovePet, {50006, 50007, 50008, 50009, 50010});
}
