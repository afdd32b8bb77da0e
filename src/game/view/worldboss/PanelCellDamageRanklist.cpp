/*
 * Fills one row of the damage ranking from a record. The rank decides how the damage is shown: as
 * large digits with a special mark, or as plain text.
 */
#include "game/view/worldboss/PanelCellDamageRanklist.h"

#include "game/data/battle/TAVWorldBossDamage.h"
#include "game/data/player/ModelInfoText.h"
#include "platform/engine/text/DigitLabel.h"

const LayoutBindings<PanelCellDamageRanklist> PanelCellDamageRanklist::s_bindings = {
    elements<PanelCellDamageRanklist>(),
    member("imgSpecialLab", &PanelCellDamageRanklist::m_specialMark),
};

void PanelCellDamageRanklist::setLadderInfo(const TAVWorldBossDamage* entry) {
    constexpr int kLastSpecialRank = 3;
    if (!entry) return;
    showPlayer(entry->rank, entry->name, entry->level, entry->job);
    // Rank 3 still gets the mark and the large digits, while rank 4 gets the text label. Just one
    // of the mark and the label is shown.
    const bool isSpecial = entry->rank <= kLastSpecialRank;
    setShown(m_specialMark, isSpecial);
    setShown(m_damage, !isSpecial);
    if (isSpecial)
        showLargeDamage(entry->damage);
    else
        setText(m_damage, engine::formatted("累计伤害:%d", entry->damage));
    const std::string portrait = ModelInfoText::getPlayerIconPath(entry->job, entry->sex);
    // Without a path, the portrait stays as it is.
    if (!portrait.empty()) setPicture(m_portrait, portrait);
}

void PanelCellDamageRanklist::showLargeDamage(int32_t damage) {
    // The size of one digit in the picture, so a damage of 12345 takes five digits of 20, or 100
    // in width.
    constexpr int kDigitWidth = 20, kDigitHeight = 36;
    constexpr engine::Point kPlace{275, 0};
    auto* digits = engine::DigitLabel::create(std::to_string(damage),
                                              "game/gui/panelResources/battle/battle_number1.png",
                                              kDigitWidth, kDigitHeight, '0');
    if (!digits) return;
    digits->setPosition(kPlace);
    addChild(digits);
}
