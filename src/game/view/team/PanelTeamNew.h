#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"

class PanelCellTeamTable;
class TAVTeam;

/// The teams on the map. The player can ask to join the selected team. At first, the first row is selected.
class PanelTeamNew : public LayoutView<PanelTeamNew>, public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "teamNew";
    static const LayoutBindings<PanelTeamNew> s_bindings;

    void refreshTeamView(const std::vector<engine::Ref<TAVTeam>>& teams);

    void onLoadCompleted() override;
    void onEnter() override;
    void onExit() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    void setSelectIndex(int index);
    void onApplyTeamPressed();

    engine::Weak<engine::Layer> m_tableLayer;
    engine::Weak<engine::Sprite> m_arrow;
    engine::Weak<PanelCellTeamTable> m_list;
    int m_selectedIndex = 0;  // this row stays selected when the list changes
};
