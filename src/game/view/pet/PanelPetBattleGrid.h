#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetMenuListener.h"

class PanelPetHead;

/// One place for a pet that fights. A tap on a free place lets the player choose a pet for it. The running
/// scene then sends the request.
class PanelPetBattleGrid : public LayoutView<PanelPetBattleGrid>, public PetMenuListener {
public:
    static constexpr const char* LAYOUT = "PetBattleGridView";
    static const LayoutBindings<PanelPetBattleGrid> s_bindings;

    TAVPet* getTAVPet() const { return m_pet; }  ///< Null for a free place.
    void setTAVPet(TAVPet* pet) { m_pet = pet; }
    int32_t getPos() const { return m_position; }
    void setPos(int32_t position) { m_position = position; }
    void setMainPet(bool isMain) { m_isMain = isMain; }
    void refreshView();  ///< Call it after these setters.

    void showPetMenuView();

    void onPetSelected(PetMenuView* chooser, TAVPet* pet) override;
    void onLoadCompleted() override;

private:
    void refreshByPetModel(const TAVPetModel* kind);
    void post(int action, int32_t petID) const;  ///< Posts an action about this place.

    void onPetPressed();
    void onRestPressed();
    void onSetSkillPressed();

    engine::Weak<engine::Layer> m_headLayer;
    engine::Weak<engine::Label> m_info;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_invitation;
    engine::Weak<engine::Sprite> m_mainMark;
    engine::Weak<engine::Control> m_skillButton;
    engine::Weak<engine::Control> m_restButton;
    engine::Weak<PanelPetHead> m_head;
    engine::Ref<TAVPet> m_pet;
    int32_t m_position = 0;
    bool m_isMain = false;
};
