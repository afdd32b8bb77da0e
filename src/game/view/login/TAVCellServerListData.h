/*
 * Holds what the list needs of one region: the name for the row, and the code by which
 * PanelTitle::cellSelected finds the chosen region.
 */
#pragma once

#include <string>

#include "game/data/login/TAVRegion.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/login/PanelCellServer.h"
#include "platform/engine/base/Log.h"

/// A region in the list of regions.
class TAVCellServerListData : public ViewCellData<PanelCellServer> {
public:
    // Copies both texts, so the record doesn't depend on the region afterwards. The region must
    // not be null.
    explicit TAVCellServerListData(const TAVRegion* region) : m_code(region->code), m_name(region->name) {}

    const std::string& getCode() const { return m_code; }

    void onCellTouched(unsigned index) override {
        ViewCellData::onCellTouched(index);
        engine::log("Server Cell %d is touched (Name: %s, Status: %i)", static_cast<int>(index),
                    m_name.c_str(), m_status);
    }

private:
    void fill(PanelCellServer* view) override { view->setName(m_name); }

    std::string m_code;
    std::string m_name;
    int m_status = 0;  // the row shows none
};
