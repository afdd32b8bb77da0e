/*
 * Brings together the record of an item kind, its row view, its row data and the list. The records
 * go through updateCellItemList to showRecords, and the row data writes its record into the view
 * in fill. ItemTypeView later reads the touched row's category through getItemType.
 */
#pragma once

#include <cstdint>
#include <string>
#include <utility>
#include <vector>

#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A kind of items to choose from.
struct TAVCellItemType {
    std::string name;
    std::string icon;
    int32_t category = 0;  ///< A kind of TAVBag::getItemListNoBindInBag.
};

/// A row of the list of kinds of items.
class PanelCellItemType : public LayoutView<PanelCellItemType> {
public:
    static constexpr const char* LAYOUT = "cellItemType";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellItemType> s_bindings;

    void setCellItemView(const TAVCellItemType& type);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Sprite> m_itemTypeIcon;
    engine::Weak<engine::Label> m_itemTypeName;
};

class PanelCellItemTypeData : public ViewCellData<PanelCellItemType> {
public:
    // Taken by value and moved in, so the row has its own copy.
    explicit PanelCellItemTypeData(TAVCellItemType type) : m_type(std::move(type)) {}

    const TAVCellItemType& getItemType() const { return m_type; }

private:
    void fill(PanelCellItemType* view) override { view->setCellItemView(m_type); }

    TAVCellItemType m_type;
};

class PanelCellItemTypeTable : public ListLayer<PanelCellItemTypeData> {
public:
    void updateCellItemList(const std::vector<TAVCellItemType>& types) {
        // The records are plain values, so none of them can be null.
        showRecords(types, NullRecord::IsARow);
    }
};
