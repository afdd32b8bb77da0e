/*
 * Fills a panel of labels with the fighting values of one pet. The binding table ties each label
 * of the layout to an attribute ID, and value() turns such a row into a binding that collects
 * label and ID in m_values. setDate() stores the pet, and refreshView() walks the collected pairs,
 * so it needs no code for single labels.
 */
#include "game/view/pet/PanelPetAttr.h"

#include "game/data/player/TAVAttrID.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelPetAttr> PanelPetAttr::s_bindings = {
    value("atkMagicText", TAVAttrID::AtkMagic),
    value("atkMeleeText", TAVAttrID::AtkMelee),
    value("criticalMagicText", TAVAttrID::Critical),
    value("criticalPhysicText", TAVAttrID::Critical),
    value("defMagicText", TAVAttrID::DefMagic),
    value("defMeleeText", TAVAttrID::DefMelee),
    value("dodgeText", TAVAttrID::Dodge),
    value("resilienceText", TAVAttrID::Resilience),
    value("defRangeText", NOT_KNOWN),
    value("eqpArmorText", NOT_KNOWN),
    value("exposeArmorText", NOT_KNOWN),
    value("hitrateMagicText", NOT_KNOWN),
    value("hitratePhysicText", NOT_KNOWN),
    value("rstMagicText", NOT_KNOWN),
    value("speedText", NOT_KNOWN),
    value("spellPenetrationText", NOT_KNOWN),
};

// The lambda copies the attribute because it runs after this function has returned. A node that
// isn't a label adds no pair and gives false.
LayoutBinding<PanelPetAttr> PanelPetAttr::value(const char* name, int32_t attribute) {
    const auto assign = [attribute](PanelPetAttr& view, engine::Node* node) {
        auto* label = dynamic_cast<engine::Label*>(node);
        if (label) view.m_values.emplace_back(label, attribute);
        return label != nullptr;
    };
    return {name, assign, {}};
}

void PanelPetAttr::setDate(TAVPet* pet) {
    m_pet = pet;
    refreshView();
}

void PanelPetAttr::refreshView() {
    if (!m_pet) return;
    for (const auto& [label, attribute] : m_values)
        setText(label, attribute == NOT_KNOWN ? "TO FIX" : std::to_string(m_pet->get(attribute)));
}
