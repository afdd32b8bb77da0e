/*
 * Holds the image, the name and the number of one table cell, all const once constructed, and
 * gives the cell's size as 60 by 64.
 */
#pragma once

#include <string>

#include "engine/gui/QVBaseCellData.h"

/// A picture with a name beside it.
class TestCellData : public QVBaseCellData {
public:
    TestCellData(std::string image, std::string name, int value);

    engine::Size getCellSize() override { return {60, 64}; }
    void fillTableViewCell(engine::TableCell* cell) override;
    void onCellTouched(unsigned index) override;

private:
    const std::string m_image;
    const std::string m_name;
    const int m_value;
};
