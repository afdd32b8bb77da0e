#pragma once

#include "game/data/battle/TAVSkill.h"
#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/item/SkillPlaces.h"

/// The active or the passive skills of a pet, and the values of the selected skill on this level and the
/// next. The player can drag active skills into another order, and switch a light for each: the pet uses the
/// skills with a light in automatic fights. The server is told about changes when the panel leaves the stage.
class PanelPetSkillInfo : public LayoutView<PanelPetSkillInfo>, public SkillIconPressedListener {
public:
    static constexpr const char* LAYOUT = "petSkillInfo";
    static const LayoutBindings<PanelPetSkillInfo> s_bindings;

    /// Always use the same kind. A null pet changes nothing.
    void setData(TAVPet* pet, TAVSkill::SkillType kind);
    void refreshSkillInfo(TAVPet* pet);  ///< The skill that is shown has a new level.

    void onSkillIconPressed(engine::Object* skill) override;
    void onExit() override;

private:
    /// A line about a skill: the name of the value, and the value on this level and on the next.
    struct Row {
        std::string name;
        std::string now;
        std::string next;
    };
    using Rows = std::array<Row, 4>;
    static Rows rowsOf(const TAVSkill& skill, const TAVSkill* next);

    /// First the skills for automatic fights, then the others of this kind.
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
    /// At first the pet's list, then with the changes that the player makes here.
    std::vector<int32_t> m_autoSkillList;
    TAVSkill::SkillType m_kind = TAVSkill::Passive;
    int32_t m_skillID = 0;  // of the skill that is shown
};
