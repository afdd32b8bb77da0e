#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/data/world/TAVActivity.h"
#include "game/view/LayoutView.h"

namespace engine {
class Button;
class EditBox;
class ScrollView;
}  // namespace engine
class PanelCellActivityTable;

/// The page with the current events, and a description of the selected event. In one of the events the player
/// can enter gift codes.
class PanelActivity : public LayoutView<PanelActivity>, public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "activityView";
    static const LayoutBindings<PanelActivity> s_bindings;

    void refreshViewByActivityList(const std::vector<engine::Ref<TAVActivity>>& activities);
    void setSelectIndex(int index);

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    void initList();
    void initCodeBox();
    void initDescription();
    void refreshActivityInfo();
    void onExPressed();

    engine::Weak<engine::Layer> m_listPlace;
    engine::Weak<engine::Layer> m_codeLayer;
    engine::Weak<engine::Button> m_exchange;
    engine::Weak<engine::ScrollView> m_info;

    engine::Weak<PanelCellActivityTable> m_list;
    engine::Weak<engine::Label> m_description;
    engine::Weak<engine::EditBox> m_codeBox;
};
