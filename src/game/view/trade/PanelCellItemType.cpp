/*
 * Puts the name and icon of one kind of items into a row. PanelCellItemTypeData calls
 * setCellItemView from its fill, while the name's outline is set once, when the layout has loaded.
 */
#include "game/view/trade/PanelCellItemType.h"

#include "game/data/style/CStyle.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellItemType> PanelCellItemType::s_bindings = {
    member("itemTypeIcon", &PanelCellItemType::m_itemTypeIcon),
    member("itemTypeName", &PanelCellItemType::m_itemTypeName),
};

void PanelCellItemType::setCellItemView(const TAVCellItemType& type) {
    setText(m_itemTypeName, type.name);
    setPicture(m_itemTypeIcon, type.icon);
}

void PanelCellItemType::onLoadCompleted() {
    Texts::setLabelTTFStroke(m_itemTypeName, CStyle::INK, CStyle::OUTLINE_WIDTH);
}
