#pragma once

#include "game/data/pet/TAVPetModel.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PanelPetWiki.h"

/// An entry of the encyclopaedia of pets. When the player doesn't know this kind of pet yet, the entry is
/// empty.
class PanelPetWikiSlot : public LayoutView<PanelPetWikiSlot> {
public:
    static constexpr const char* LAYOUT = "petWikiSlot";
    static const LayoutBindings<PanelPetWikiSlot> s_bindings;

    void setWiki(PanelPetWiki* wiki) { m_wiki = wiki; }
    void setPetModel(TAVPetModel* model);

private:
    void initIconView();
    void initRimView();
    void initRaceView();
    void onPetWikiSlotPressed();

    engine::Weak<engine::Sprite> m_rim;
    engine::Weak<engine::Sprite> m_raceIcon;
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<PanelPetWiki> m_wiki;
    engine::Ref<TAVPetModel> m_model;
    bool m_isOpened = false;
};
