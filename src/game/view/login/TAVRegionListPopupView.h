#pragma once

#include <vector>

#include "game/view/popup/TAVBasePopupView.h"

class QVCellDataGroupListener;
class TAVRegion;
class TAVRegionListTableView;

/// Lets the player choose the region to play in. The listener hears which row was touched.
class TAVRegionListPopupView : public TAVBasePopupView {
public:
    TAVRegionListPopupView();

    void updateRegionList();  ///< Shows the regions that the servers have sent.
    void updateRegionList(const std::vector<engine::Ref<TAVRegion>>& regions);
    void setListener(QVCellDataGroupListener* listener);

private:
    engine::Ref<TAVRegionListTableView> m_list;
};
