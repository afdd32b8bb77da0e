#pragma once

#include <vector>

#include "engine/gui/QVCellDataGroup.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

class TAVPlayer;

/// The characters of an account, one below the other.
class PanelCellPlayerListTable : public engine::Layer {
public:
    void initTable();  ///< Once this layer has its size.
    void updateCellPlayerListList(const std::vector<engine::Ref<TAVPlayer>>& players);
    void setListener(QVCellDataGroupListener* listener) { m_group.setListener(listener); }
    void reloadData();

private:
    QVCellDataGroup m_group;
    engine::Weak<engine::TableView> m_table;
};
