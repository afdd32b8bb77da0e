#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/pet/LearnedSkillList.h"
#include "game/view/popup/PanelConfirmListener.h"

/// What a pet has learned, one kind at a time. It can be made to forget.
class PanelPetSkillList : public LearnedSkillListView<PanelPetSkillList>, public PanelConfirmListener {
public:
    void confrimOkPressed(PanelConfirm* dialog) override;  ///< The pet forgets the chosen skill.
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

    virtual TAVPet* getPet() const { return m_pet; }
    virtual void setPet(TAVPet* pet) { m_pet = pet; }
    void selectFirst() { m_selectedPlace = 0; }  ///< Shows with `refreshView`.
    void refreshView();                          ///< Of the same kind as before.

protected:
    void onIconPressed(int index) override;
    void onTypePressed(int kind) override;
    void onDropPressed() override;

private:
    void refreshDropButton();

    engine::Ref<TAVPet> m_pet;
    int32_t m_kind = 1;
};
