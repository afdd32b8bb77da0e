#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/pet/PetMenuListener.h"
#include "game/view/popup/TAVBasePopupView.h"

class TAVPet;

/// Lets the player choose one of several pets, and closes then. Its tag tells the listener what the choice is
/// for. PetViewHelper::addPetMenuView opens one from anywhere.
class PetMenuView : public TAVBasePopupView, public QVCellDataGroupListener {
public:
    static PetMenuView* create();
    PetMenuView();

    void setListener(PetMenuListener* listener) { m_listener = listener; }  ///< Not kept.
    /// Shows these pets over the parent, which is best a scene: the chooser covers the screen from there.
    void initContent(const std::vector<engine::Ref<TAVPet>>& pets, engine::Node* parent);

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    engine::Weak<PetMenuListener> m_listener;
};
