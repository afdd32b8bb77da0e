#pragma once

#include <string>

#include "engine/gui/QVBaseCellData.h"

/// A row of a menu: one of the texts to choose from.
class PanelCellMenuData : public QVBaseCellData {
public:
    const std::string& getMenu() const { return m_text; }

private:
    std::string m_text;
};
