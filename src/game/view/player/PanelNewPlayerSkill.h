#pragma once

#include "game/data/battle/TAVSkill.h"
#include "game/data/tables/TableRows.h"
#include "game/view/LayoutView.h"
#include "game/view/item/SkillPlaces.h"
#include "game/world/CPlayer.h"

class PanelPlayerSkillInfo;

/// The skills of the player's job, and details of the selected skill. The player can drag active skills into
/// another order, and mark them. Automatic fights use the marked skills in this order. The server is told
/// about changes when the page leaves the stage.
class PanelNewPlayerSkill : public LayoutView<PanelNewPlayerSkill>, public SkillIconPressedListener {
public:
    static constexpr const char* LAYOUT = "newPlayerSkillView";
    static const LayoutBindings<PanelNewPlayerSkill> s_bindings;

    /// Sends the server a new list of skills for automatic fights: with newly learned skills, and without
    /// forgotten ones. Also works when no page is open.
    static void autoSetActiveSkillList();

    void setNewPlayer();  ///< Shows the current skills of the own player.
    /// `rows` has the skills of the player's job, each at the first level.
    void setSkillModelList(const TableRows<TAVSkill>& rows);

    virtual CPlayer* getCPlayer() const { return m_player; }
    virtual void setCPlayer(CPlayer* player) { m_player = player; }

    void onSkillIconPressed(engine::Object* sender) override;
    void onLoadCompleted() override;
    void onEnter() override;
    void onExit() override;

private:
    void show(SkillPlaces& places, const std::vector<TAVSkill*>& skills);
    void showDetail(TAVSkill* skill);
    void selectFirstSkill();

    bool isMarked(size_t place) const { return m_marks[place] && m_marks[place]->isVisible(); }
    void setSelectFlag(int index);
    void swapMarks(size_t one, size_t other);
    void refreshAutoSkillListUI();
    void refreshAutoSkillListData();

    SkillPlaces m_activeSkills;
    SkillPlaces m_passiveSkills;
    std::array<engine::Weak<engine::Node>, SkillPlaces::COUNT> m_marks;
    engine::Weak<engine::Layer> m_infoLayer;
    engine::Weak<PanelPlayerSkillInfo> m_detail;

    engine::Ref<CPlayer> m_player;
    TableRows<TAVSkill> m_rows;  // keeps the records of skills that aren't learned yet
    bool m_isFirstEntry = true;
};
