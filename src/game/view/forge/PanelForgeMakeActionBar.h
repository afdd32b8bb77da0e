#pragma once

#include <array>

#include "game/data/item/TAVItemFormula.h"
#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

namespace engine {
class Button;
class Label;
class Sprite;
}  // namespace engine

/// The button that makes an item. It shows the materials, and how many of them the player has. Players with a
/// high VIP level can pay for missing materials with diamonds.
class PanelForgeMakeActionBar : public LayoutView<PanelForgeMakeActionBar>, public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "forgeMakeActionBar";
    static const LayoutBindings<PanelForgeMakeActionBar> s_bindings;

    void refreshByData(TAVItemFormula* formula);
    TAVItemFormula* getFormula() const { return m_formula; }
    void setFormula(TAVItemFormula* formula) { m_formula = formula; }

    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    static constexpr size_t MATERIALS = std::tuple_size_v<TAVItemFormula::Materials>;

    void refreshMaterial(size_t place, const TAVItemFormula::Material& material);
    int getReqMoney1() const;  ///< The price of all missing materials, in diamonds.
    void refreshMakeButton();

    void onIntensifyPressed();
    void onMoney1MakePressed();

    template <class Kind>
    using OfMaterials = std::array<engine::Weak<Kind>, MATERIALS>;

    OfMaterials<engine::Sprite> m_icons;
    OfMaterials<engine::Sprite> m_frames;
    OfMaterials<engine::Label> m_owned;
    OfMaterials<engine::Label> m_needed;
    engine::Weak<engine::Button> m_makeBut;
    engine::Weak<engine::Button> m_money1MakeBut;
    engine::Ref<TAVItemFormula> m_formula;
    int m_reqMoney1 = 0;
};
