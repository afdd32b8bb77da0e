#pragma once

#include <string>
#include <vector>

#include "platform/engine/tree/Layer.h"

class QVCellDataGroupListener;

/// The texts of a menu, as a list or a grid that fills this layer.
class PanelCellMenuTable : public engine::Layer {
public:
    explicit PanelCellMenuTable(int columns = 1);
    void initTable();
    void setListener(QVCellDataGroupListener* listener);
    void updateMenuList(const std::vector<std::string>& menu);
    void reloadData();
};
