/*
 * Shows one region as a row of the region list. A TAVCellServerListData copies the code and name
 * out of a TAVRegion, and fill puts the name into a PanelCellServer row. TAVRegionListTableView
 * takes the regions and hands them on to ListLayer as records.
 */
#pragma once

#include <string>

#include "game/data/login/TAVRegion.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of regions.
class PanelCellServer : public LayoutView<PanelCellServer> {
public:
    // The layout names its nodes, and s_bindings ties them to the weak members below.
    static constexpr const char* LAYOUT = "cellServerList";
    static constexpr engine::Size ROW_SIZE{320, 80};
    static const LayoutBindings<PanelCellServer> s_bindings;

    void setName(const std::string& name);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Sprite> m_imageStatus;
    engine::Weak<engine::Label> m_labelName;
    engine::Weak<engine::Button> m_btnCell;
};

class TAVCellServerListData : public ViewCellData<PanelCellServer> {
public:
    // Reads the region right away, so it must not be null. Afterwards the record uses its own
    // copies.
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
    int m_status = 0;  // the row doesn't show it
};

class TAVRegionListTableView : public ListLayer<TAVCellServerListData> {
public:
    void updateRegionList(const std::vector<engine::Ref<TAVRegion>>& regions) {
        showRecords(regions, NullRecord::EndsTheList);
    }
};
