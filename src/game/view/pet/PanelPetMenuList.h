#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/pet/PetStars.h"

/// A row of the list of pets to choose from. It shows the name of the pet's kind, not the pet's own name.
class PanelPetMenuList : public LayoutView<PanelPetMenuList> {
public:
    static constexpr const char* LAYOUT = "cellPet";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelPetMenuList> s_bindings;

    TAVPet* getPet() const { return m_pet; }
    void setPet(TAVPet* pet) { m_pet = pet; }
    void refreshView();

    // Each sets one part of the row
    void refreshNameLabel(const std::string& name) { setText(m_name, name); }
    void refreshLevelLabel(int level, int rLevel);  ///< Set the name first: the level is placed behind it.
    void refreshLeaderLabel(int leadership);
    void refreshStar(int quality) { m_stars.show(quality); }
    void refreshPetIcon(int icon);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_leader;
    engine::Weak<engine::Layer> m_iconLayer;
    engine::Weak<engine::Layer> m_stateLayer;
    PetStars m_stars;
    engine::Ref<TAVPet> m_pet;
};

class PanelPetMenuListData : public ViewCellData<PanelPetMenuList> {
public:
    explicit PanelPetMenuListData(TAVPet* pet) : m_pet(pet) {
        engine::log("PanelPetMenuListData, pet=%d", pet->m_level);
    }

    TAVPet* getPet() const { return m_pet; }
    void setPet(TAVPet* pet) { m_pet = pet; }

    std::string toString() const override { return "PanelPetMenuListData: pet=" + m_pet->toString(); }

private:
    void fill(PanelPetMenuList* view) override {
        engine::log("fillTableViewCell, pet=%d", m_pet->m_level);
        view->setPet(m_pet);
        view->refreshView();
    }

    engine::Ref<TAVPet> m_pet;
};

class PanelPetMenuListTable : public ListLayer<PanelPetMenuListData> {
public:
    void addTableView() { initTable(); }
    void setupDataGroup(const std::vector<engine::Ref<TAVPet>>& pets) {
        showRecords(pets, NullRecord::IsLeftOut);
    }
};
