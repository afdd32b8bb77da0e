#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/pet/PetMenuListener.h"
#include "game/view/popup/TAVBasePopupView.h"

class TAVPet;

/// Lets the player choose one of several pets, and then closes. Its tag tells the listener the purpose of the
/// choice. Open it with PetViewHelper::addPetMenuView.
class PetMenuView : public TAVBasePopupView, public QVCellDataGroupListener {
public:
    static PetMenuView* create();
    PetMenuView();

    void setListener(PetMenuListener* listener) { m_listener = listener; }  ///< Not kept.
    /// Shows these pets over the parent. The parent should be a scene, so that the menu covers the whole
    /// screen.
    void initContent(const std::vector<engine::Ref<TAVPet>>& pets, engine::Node* parent);

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    engine::Weak<PetMenuListener> m_listener;
};
