/*
 * Declares a screen that keeps the sample items alive through counted references while its list
 * shows them, and that receives the selected cells of that list itself.
 */
#pragma once

#include <vector>

#include "devtools/screen/ScreenTest.h"
#include "engine/gui/QVCellDataGroupListener.h"
#include "game/data/item/TAVPlayerItem.h"

/// The forge, part by part.
class ForgeTest : public ScreenTest, public QVCellDataGroupListener {
public:
    static const char* getName() { return "Forge"; }
    static ForgeTest* create() { return new ForgeTest; }

    ForgeTest();

    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    const std::vector<engine::Ref<TAVPlayerItem>> m_items;  // the list doesn't own them
};
