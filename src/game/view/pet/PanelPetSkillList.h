#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/pet/LearnedSkillList.h"
#include "game/view/popup/PanelConfirmListener.h"

/// The skills that a pet has learned, one kind at a time. The player can let the pet forget a skill.
class PanelPetSkillList : public LearnedSkillListView<PanelPetSkillList>, public PanelConfirmListener {
public:
    void confrimOkPressed(PanelConfirm* dialog) override;  ///< The pet forgets the chosen skill.
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

    virtual TAVPet* getPet() const { return m_pet; }
    virtual void setPet(TAVPet* pet) { m_pet = pet; }
    void selectFirst() { m_selectedPlace = 0; }  ///< Call `refreshView` afterwards.
    void refreshView();                          ///< Shows the same kind of skills as before.

protected:
    void onIconPressed(int index) override;
    void onTypePressed(int kind) override;
    void onDropPressed() override;

private:
    void refreshDropButton();

    engine::Ref<TAVPet> m_pet;
    int32_t m_kind = 1;
};
