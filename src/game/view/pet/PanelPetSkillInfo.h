#pragma once

#include "game/data/battle/TAVSkill.h"
#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/item/SkillPlaces.h"

/// One half of a pet's skills, with what one of them does and can do next. Those for fights can be dragged
/// into an order, and have lights: the pet uses what is lit on its own. The server hears of it when the panel
/// leaves the stage.
class PanelPetSkillInfo : public LayoutView<PanelPetSkillInfo>, public SkillIconPressedListener {
public:
    static constexpr const char* LAYOUT = "petSkillInfo";
    static const LayoutBindings<PanelPetSkillInfo> s_bindings;

    void setData(TAVPet* pet, TAVSkill::SkillType kind);  ///< The same kind each time. Null changes nothing.
    void refreshSkillInfo(TAVPet* pet);                   ///< The skill that is shown has risen.

    void onSkillIconPressed(engine::Object* skill) override;
    void onExit() override;

private:
    /// A line about a skill: what it is called, and its value at both levels.
    struct Row {
        std::string name;
        std::string now;
        std::string next;
    };
    using Rows = std::array<Row, 4>;
    static Rows rowsOf(const TAVSkill& skill, const TAVSkill* next);

    /// Those that the pet uses on its own, then the others of its kind.
    std::vector<int32_t> sortAutoSkillList(const std::vector<int32_t>& ofItsKind) const;
    void showSkills(const std::vector<int32_t>& ids);

    void showSkill(TAVSkill* skill);
    void refreshLevelupInfo(const TAVSkill& skill, bool hasNext);

    void setSelectFlag(int index);
    void refreshAutoSkillListUI();
    void refreshAutoSkillListData();
    void onLevelUpPressed();

    SkillPlaces m_places;
    std::array<engine::Weak<engine::Node>, SkillPlaces::COUNT> m_lightLayers;
    std::array<engine::Weak<engine::Node>, SkillPlaces::COUNT> m_lights;
    engine::Weak<engine::Node> m_activeTitle;
    engine::Weak<engine::Node> m_passiveTitle;
    engine::Weak<engine::Label> m_name;
    std::array<engine::Weak<engine::Label>, 4> m_rowNames;
    std::array<engine::Weak<engine::Label>, 4> m_now;
    std::array<engine::Weak<engine::Sprite>, 4> m_arrows;
    std::array<engine::Weak<engine::Label>, 4> m_next;
    engine::Weak<engine::Label> m_levelupInfo;
    engine::Weak<engine::Control> m_levelupButton;

    engine::Ref<TAVPet> m_pet;
    std::vector<int32_t> m_autoSkillList;  ///< The pet's at first; then it is the player's here.
    TAVSkill::SkillType m_kind = TAVSkill::Passive;
    int32_t m_skillID = 0;  // of the skill that is shown
};
