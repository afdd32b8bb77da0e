#pragma once

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetSlotPurchase.h"

class PanelCellPetSlotTable;
class PanelNewPetSkill;

/// All places that the player has for pets. A tap on a pet opens its page over the list.
class PanelPetList : public LayoutView<PanelPetList>, public QVCellDataGroupListener, public PetSlotPurchase {
public:
    static constexpr const char* LAYOUT = "petList";
    static const LayoutBindings<PanelPetList> s_bindings;

    void refreshPetListView();
    void refreshPetSkillInfo();                        ///< Updates the open page of a pet.
    void refreshEvolutionPetSkillInfo(int32_t petID);  ///< From now on the open page shows this pet.
    void setSelectIndex(int index);                    ///< Opens the page of a row's pet.
    /// Closes the page of a pet that holds this view, and shows the list again.
    static void closePageAround(const engine::Node* view);

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;
    void onLoadCompleted() override;

private:
    void onPetListPressed() { askToBuySlot(CAN_CANCEL); }

    engine::Weak<engine::Label> m_slotCount;
    engine::Weak<engine::Layer> m_tableLayer;
    engine::Weak<engine::Control> m_buyButton;
    engine::Weak<PanelCellPetSlotTable> m_table;
    engine::Weak<PanelNewPetSkill> m_skillPage;
    int32_t m_selectedPetID = 0;
};
