/*
 * Shows forge panels, and a list of sample items that are created once with the screen. The screen
 * listens to that list and logs the item id of a selected cell.
 */
#include "devtools/screen/ForgeTest.h"

#include "devtools/screen/SampleItems.h"
#include "engine/gui/QVBaseCellData.h"
#include "engine/gui/QVCellDataGroup.h"
#include "game/view/forge/ForgeImproveView.h"
#include "game/view/forge/PanelForgeGemActionBar.h"
#include "game/view/forge/PanelForgeImproveActionBar.h"
#include "game/view/forge/PanelForgeItemInfo.h"
#include "game/view/forge/PanelForgeMakeActionBar.h"
#include "game/view/list/PanelCellItemHalf.h"

ForgeTest::ForgeTest() : m_items(SampleItems::oneOfEach()) {
    // The closure captures only the screen, so a copy of it can still run after the constructor
    // has ended. The listener is set before the list is filled.
    const auto showItems = [this](PanelCellItemHalfTable* table) {
        constexpr bool kTips = true;
        table->setListener(this);
        table->updateCellItemHalfList({m_items.begin(), m_items.end()}, !kTips);
    };
    createTestMenu({
        opensListOnScene<PanelCellItemHalfTable>("testCellItemHalf", showItems, {0, 0, 460, 300}),
        opensOnScene<PanelForgeItemInfo>("testForgeItemInfoView"),
        opensOnScene<ForgeImproveView>("testForgeBaseView"),
        opens<PanelForgeMakeActionBar>("testForgeMakeActionBar"),
        opens<PanelForgeImproveActionBar>("testForgeImproveActionBar"),
        opens<PanelForgeGemActionBar>("testForgeGemActionBar"),
    });
}

void ForgeTest::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    // The cast gives null for cell data of another kind. Such a cell, or one without an item, is
    // ignored.
    const auto* row = dynamic_cast<PanelCellItemHalfData*>(data);
    if (row && row->getPlayerItem()) engine::log("item = %d", row->getPlayerItem()->itemID);
}
