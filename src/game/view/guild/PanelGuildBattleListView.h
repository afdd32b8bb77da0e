#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"

class PanelCellGuildBattleTable;
class TAVTerritory;

/// A list of territories. Below it, the selected territory shows who holds it, who attacks it, and what it
/// yields. The leader of a guild can declare war on it.
class PanelGuildBattleListView : public LayoutView<PanelGuildBattleListView>,
                                 public QVCellDataGroupListener,
                                 public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "guildBattleView";
    static const LayoutBindings<PanelGuildBattleListView> s_bindings;

    PanelGuildBattleListView();
    ~PanelGuildBattleListView() override;

    void refreshGuildBattleListView(const std::vector<engine::Ref<TAVTerritory>>& territories);

    void onLoadCompleted() override;
    void onEnter() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    TAVTerritory* getSelectedTerritory() const;  ///< Null before the list has come.
    void refreshView();

    void onDeclarePressed();
    void onEnterPressed();

    engine::Weak<engine::Layer> m_listLayer;
    engine::Weak<engine::Label> m_guildName;
    engine::Weak<engine::Label> m_info;
    engine::Weak<engine::Label> m_strongholdName;
    engine::Weak<engine::Label> m_stone;
    engine::Weak<engine::Label> m_wood;
    engine::Weak<engine::Label> m_diamonds;
    engine::Weak<engine::Label> m_attacker;
    engine::Weak<engine::Label> m_defender;
    engine::Weak<engine::Control> m_declareButton;

    engine::Weak<PanelCellGuildBattleTable> m_table;
};
