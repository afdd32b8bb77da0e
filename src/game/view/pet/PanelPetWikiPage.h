#pragma once

#include <array>

#include "game/data/pet/TAVPetModel.h"
#include "game/data/tables/TableRows.h"
#include "game/view/LayoutView.h"

class PanelPetWiki;

/// A page of the encyclopaedia of pets.
class PanelPetWikiPage : public LayoutView<PanelPetWikiPage> {
public:
    static constexpr const char* LAYOUT = "petWikiPage";
    static constexpr size_t ENTRIES = 20;
    static const LayoutBindings<PanelPetWikiPage> s_bindings;

    /// Shows the models from `start` on, as many as fit.
    void setPetModelList(PanelPetWiki* wiki, const TableRows<TAVPetModel>& models, size_t start);

private:
    void setPetWikiSoltView(PanelPetWiki* wiki, size_t index, TAVPetModel* model);

    std::array<engine::Weak<engine::Layer>, ENTRIES> m_places;
};
