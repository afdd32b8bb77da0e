#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/data/pet/TAVPet.h"
#include "game/view/pet/UseItemViewCloseListener.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/PressGuard.h"

class PanelCellPlayerItemTable;
class TAVPlayerItem;

/// The experience potions in the bag. A tap on one gives it to the pet.
class PetUseItemPopupView : public TAVBasePopupView, public QVCellDataGroupListener {
public:
    static PetUseItemPopupView* create();
    PetUseItemPopupView();

    void setPet(TAVPet* pet) { m_pet = pet; }
    void refreshUseItemList();  ///< Updates how many potions are left.
    static std::vector<TAVPlayerItem*> getPotions();

    /// The listener closes the popup. Without a listener, the popup closes itself.
    engine::Weak<UseItemViewCloseListener> listener;

    void onClose() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    void initContent();

    engine::Weak<PanelCellPlayerItemTable> m_table;
    engine::Ref<TAVPet> m_pet;
    PressGuard m_guard;
};
