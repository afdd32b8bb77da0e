#pragma once

#include <string>

#include "engine/gui/QVBaseCellData.h"
#include "game/view/login/PanelCellServer.h"
#include "platform/engine/base/Ref.h"

/// A region in the list of regions.
class TAVCellServerListData : public QVBaseCellData {
public:
    TAVCellServerListData(const std::string& code, const std::string& name, int status)
        : m_code(code), m_name(name), m_status(status) {}

    const std::string& getCode() const { return m_code; }

    engine::Size getCellSize() override { return {320, 80}; }
    void fillTableViewCell(engine::TableCell* cell) override;
    void onCellTouched(unsigned index) override;
    void enable() override;
    void disable() override;

private:
    std::string m_code;
    std::string m_name;
    int m_status;  // the rows show none so far
    engine::Ref<PanelCellServer> m_view;
};
