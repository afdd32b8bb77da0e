/*
 * Tells the fruit page which item lies at each position and shows how far the pet's attributes
 * have been raised. kFruits joins item, attribute and name by position, and fruitFor() picks the
 * row, with the pet's kind of attack deciding at one position. getItemID() and showPetInfo() both
 * ask fruitFor(), so the item and its text agree.
 */
#include "game/view/pet/PanelPetFruit.h"

#include "game/data/player/AttackType.h"
#include "game/data/player/TAVAttrID.h"
#include "game/view/widget/Pictures.h"
#include "game/view/widget/TAVBar.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelPetFruit> PanelPetFruit::s_bindings = {
    members("itemPosition%d", 1, &PanelPetFruit::m_positions),
    members("fruitLab%d", 1, &PanelPetFruit::m_labels),
    member("petLayer", &PanelPetFruit::m_petLayer),
    member("petInfoLayer", &PanelPetFruit::m_petInfoLayer),
    handler("onImprovePressed", &PanelPetFruit::onImprovePressed),
};

namespace {

struct Fruit {
    int32_t itemID;
    // The ID of the attribute whose value and maximum are shown.
    int32_t raises;
    const char* name;  ///< The name of the attribute.
};

/// By position.
constexpr Fruit kFruits[] = {
    {64640202, TAVAttrID::FruitHpMax, "HP"},        {64640201, TAVAttrID::FruitSpeed, "速度"},
    {64640203, TAVAttrID::FruitAtkMelee, "物攻"},   {64640205, TAVAttrID::FruitDefMelee, "物防"},
    {64640206, TAVAttrID::FruitDefMagic, "魔防"},   {64640207, TAVAttrID::FruitHitRate, "命中"},
    {64640209, TAVAttrID::FruitDodge, "闪避"},      {64640208, TAVAttrID::FruitCritical, "暴击"},
    {64640210, TAVAttrID::FruitResilience, "坚韧"},
};
// This index has to follow the melee attack's row if kFruits is reordered, since fruitFor()
// replaces that row for other attacks.
constexpr size_t kAttack = 2;  ///< At this position is the fruit for the pet's own kind of attack.
constexpr Fruit kMagicAttack = {64640204, TAVAttrID::FruitAtkMagic, "魔攻"};

/// Null at the position of the attack, when the pet has neither a melee nor a magic attack.
const Fruit* fruitFor(const TAVPet* pet, size_t position) {
    // Without a pet the attack counts as melee, so position 2 gives the item 64640203. The
    // position isn't checked and must be below 9.
    const int32_t attackType = pet ? pet->getAtkType() : MeleeAttack;
    if (position != kAttack || attackType == MeleeAttack) return &kFruits[position];
    return attackType == MagicAttack ? &kMagicAttack : nullptr;
}

}  // namespace

int32_t PanelPetFruit::getItemID(size_t position) const {
    const Fruit* fruit = fruitFor(m_pet, position);
    // 0 means that there is no fruit for this position.
    return fruit ? fruit->itemID : 0;
}

void PanelPetFruit::showPetInfo() {
    // m_labels and kFruits both have nine entries, and a label's index is also its fruit's
    // position.
    for (size_t i = 0; i < m_labels.size(); ++i) {
        const Fruit* fruit = fruitFor(m_pet, i);
        setShown(m_labels[i], fruit != nullptr);
        if (!fruit) continue;
        const int32_t value = m_pet->get(fruit->raises);
        const int32_t maximum = m_pet->getMaxValueByAttrID(fruit->raises);
        // A maximum of 0 doesn't count as full, so 0 of 0 appears as "HP:0/0", while 50 of 50 gets
        // the text for the highest level.
        const bool isFull = maximum > 0 && value == maximum;
        setText(m_labels[i], isFull ? engine::formatted("%s:已满级", fruit->name)
                                    : engine::formatted("%s:%d/%d", fruit->name, value, maximum));
        addBar(i, value, maximum);
    }
}

/// Below the fruit's icon.
void PanelPetFruit::addBar(size_t position, int32_t value, int32_t maximum) {
    constexpr int kFirstTag = 100;
    constexpr float kBelow = 30, kWidth = 0.8f;
    if (!m_petInfoLayer || !m_positions[position]) return;
    // Each position has its own tag, from 100 to 108. A later refresh finds the bar by it and only
    // sets new values, instead of adding a second bar on top.
    const int tag = kFirstTag + static_cast<int>(position);
    auto* bar = dynamic_cast<TAVBar*>(m_petInfoLayer->childByTag(tag));
    if (!bar) {
        bar = engine::autoreleased(new TAVBar(TAVBar::EXP));
        bar->setPosition(m_positions[position]->x(), m_positions[position]->y() - kBelow);
        bar->setScaleX(kWidth);
        m_petInfoLayer->addChild(bar, 0, tag);
    }
    Pictures::setBarValue(bar, value, maximum);
}

void PanelPetFruit::onImprovePressed() {
    useItem("你没有这种果实哦!");
}
