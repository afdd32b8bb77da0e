/*
 * Keeps a copy of one item kind and writes it into the row's view in fill.
 */
#pragma once

#include <utility>

#include "game/view/list/ViewCellData.h"
#include "game/view/trade/PanelCellItemType.h"

/// A kind of things in a list.
class PanelCellItemTypeData : public ViewCellData<PanelCellItemType> {
public:
    explicit PanelCellItemTypeData(TAVCellItemType type) : m_type(std::move(type)) {}

    // The reference is valid only while this object lives.
    const TAVCellItemType& getItemType() const { return m_type; }

private:
    void fill(PanelCellItemType* view) override { view->setCellItemView(m_type); }

    TAVCellItemType m_type;
};
