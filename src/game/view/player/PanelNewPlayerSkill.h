#pragma once

#include "game/data/battle/TAVSkill.h"
#include "game/data/tables/TableRows.h"
#include "game/view/LayoutView.h"
#include "game/view/item/SkillPlaces.h"
#include "game/world/CPlayer.h"

class PanelPlayerSkillInfo;

/// The skills that players see: those of their job, and what one of them does. Those for fights can be
/// dragged into an order, and have marks: an automatic fight uses what is marked, in this order. The server
/// hears of it when the page leaves the stage.
class PanelNewPlayerSkill : public LayoutView<PanelNewPlayerSkill>, public SkillIconPressedListener {
public:
    static constexpr const char* LAYOUT = "newPlayerSkillView";
    static const LayoutBindings<PanelNewPlayerSkill> s_bindings;

    /// Adds what the player has learned since, and drops what is forgotten: on the server, without any page.
    static void autoSetActiveSkillList();

    void setNewPlayer();  ///< Shows the own player's skills as they are by now.
    /// The rows of its job, each at the first level. Those beyond the eighth don't show.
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
    TableRows<TAVSkill> m_rows;  // what isn't learned shows as one of these
    bool m_isFirstEntry = true;
};
