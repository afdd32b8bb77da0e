#pragma once

#include "engine/gui/QVBaseCellData.h"
#include "platform/engine/base/Ref.h"

class PanelSimpleDemo;

/// A row that is a view with a layout of its own.
class PanelSimpleDemoData : public QVBaseCellData {
public:
    explicit PanelSimpleDemoData(int index);
    ~PanelSimpleDemoData() override;

    engine::Size getCellSize() override { return {480, 96}; }
    void fillTableViewCell(engine::TableCell* cell) override;
    void onCellTouched(unsigned index) override;
    void enable() override;
    void disable() override;
    std::string toString() const override;

private:
    const int m_index;
    engine::Ref<PanelSimpleDemo> m_view;
};
