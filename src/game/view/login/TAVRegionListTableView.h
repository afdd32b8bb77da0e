#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroup.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

class TAVRegion;

/// The regions, one below the other, in the order in which the server names them.
class TAVRegionListTableView : public engine::Layer {
public:
    void initTable();  ///< Once this layer has its size.
    void updateRegionList(const std::vector<engine::Ref<TAVRegion>>& regions);
    void setListener(QVCellDataGroupListener* listener) { m_group.setListener(listener); }

private:
    QVCellDataGroup m_group;
    engine::Weak<engine::TableView> m_table;
};
