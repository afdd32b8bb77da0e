#pragma once

#include "game/data/battle/TAVModelSkill.h"
#include "game/data/player/TAVModel.h"
#include "game/view/LayoutView.h"
#include "platform/engine/control/Control.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

class PanelPetSkillIcon;

/// Shows up to twelve skills of one kind that a creature has learned, and tells more about the selected one.
/// Derived classes decide what the player can do with that skill. They derive from LearnedSkillListView,
/// which adds the layout.
class LearnedSkillList : public PanelBase {
public:
    void onLoadCompleted() override;

protected:
    /// In the order of their ids. Only the first twelve show.
    void showSkills(const TAVModel& creature, int kind);
    void refreshSelectedSkill();      ///< Hides the details when the list is empty.
    TAVModelSkill* selected() const;  ///< Null when the selected place is empty.
    bool isEmpty() const { return m_skills.empty(); }

    virtual void onIconPressed(int index);  ///< Selects the skill in this place.
    virtual void onTypePressed(int /*kind*/) {}
    virtual void onDropPressed() {}
    virtual void onSetPressed() {}
    virtual void onUnsetPressed() {}

    static constexpr size_t PLACES = 12;
    size_t m_selectedPlace = 0;
    std::array<engine::Weak<PanelPetSkillIcon>, PLACES> m_icons;

    // Elements of the layout. Derived classes show the ones that they need.
    engine::Weak<engine::Node> m_filterLayer;
    std::array<engine::Weak<engine::Control>, 3> m_kindButtons;
    engine::Weak<engine::Control> m_setButton;
    engine::Weak<engine::Control> m_unsetButton;
    engine::Weak<engine::Control> m_dropButton;

    std::array<engine::Weak<engine::Layer>, PLACES> m_places;
    std::array<engine::Weak<engine::Sprite>, 3> m_kindIcons;
    engine::Weak<engine::Node> m_infoLayer;
    engine::Weak<engine::Layer> m_skillIcon;
    engine::Weak<engine::Label> m_skillName;
    engine::Weak<engine::Label> m_skillLevel;
    engine::Weak<engine::Label> m_skillInfo;

private:
    engine::Weak<PanelPetSkillIcon> m_selectedIcon;
    std::vector<engine::Ref<TAVModelSkill>> m_skills;
};

template <class View>
class LearnedSkillListView : public LayoutView<View, LearnedSkillList> {
public:
    static constexpr const char* LAYOUT = "petSkillListView";
    static const LayoutBindings<View> s_bindings;
};

template <class View>
const LayoutBindings<View> LearnedSkillListView<View>::s_bindings = {
    members("icon%d", 1, &LearnedSkillListView::m_places),
    member("filterLayer", &LearnedSkillListView::m_filterLayer),
    members("skillType%d", 1, &LearnedSkillListView::m_kindButtons),
    members("typeIcon%d", 1, &LearnedSkillListView::m_kindIcons),
    member("skillInfoLayer", &LearnedSkillListView::m_infoLayer),
    member("skillIcon", &LearnedSkillListView::m_skillIcon),
    member("skillName", &LearnedSkillListView::m_skillName),
    member("skillLevel", &LearnedSkillListView::m_skillLevel),
    member("skillInfo", &LearnedSkillListView::m_skillInfo),
    member("setButton", &LearnedSkillListView::m_setButton),
    member("unSetButton", &LearnedSkillListView::m_unsetButton),
    member("dropButton", &LearnedSkillListView::m_dropButton),
    handlers("onIcon%dPressed", 1, 12, &LearnedSkillListView::onIconPressed),
    handler("onType1Pressed", &LearnedSkillListView::onTypePressed, 1),
    handler("onType2Pressed", &LearnedSkillListView::onTypePressed, 2),
    handler("onType3Pressed", &LearnedSkillListView::onTypePressed, 3),
    handler("onSetPressed", &LearnedSkillListView::onSetPressed),
    handler("onUnsetPressed", &LearnedSkillListView::onUnsetPressed),
    handler("onDropPressed", &LearnedSkillListView::onDropPressed),
};
