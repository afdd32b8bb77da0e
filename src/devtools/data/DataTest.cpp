/*
 * Gives a menu whose items each fetch one or two rows with fixed keys from the game's tables and
 * log them as text. The lookups run when an item is pressed, not when the scene is built. All
 * results go through logRow, so a missing row leaves no line and does no harm.
 */
#include "devtools/data/DataTest.h"

#include "game/data/battle/TAVBuffModel.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/guild/TAVGuildBuildingModel.h"
#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVItemDecompose.h"
#include "game/data/item/TAVItemImprove.h"
#include "game/data/pet/TAVPetImprove.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/data/world/TAVDungeon.h"
#include "platform/engine/base/Log.h"

namespace {

/// Logs nothing when the table doesn't have the row.
template <class Row>
void logRow(const char* label, const Row& row) {
    // The row is tested before it is used. As a template this takes whatever pointer type a lookup
    // returns, as long as it can be tested and its target has toString.
    if (row) engine::log("%s%s", label, row->toString().c_str());
}

}  // namespace

DataTest::DataTest() {
    // The items copy these two pointers, so they don't depend on the locals after the constructor
    // returns.
    CGameData* data = CGameData::instance();
    TAVGameDB* tables = TAVGameDB::instance();
    createDisplayLayer();
    createTestMenu({
        {"itemTest", [data] { logRow("ITEM=", data->getItem(0)); }},
        {"itemImproveTest", [data] { logRow("itemImprove=", data->getItemImprove(1)); }},
        {"itemDecomposeTest",
         [data] {
             // Each id is looked up by itself, so when row 1 is missing, row 3 is still logged.
             for (const int id : {1, 3}) logRow("itemDecompose=", data->getItemDecompose(id));
         }},
        {"buffModelTest", [data] { logRow("buff=", data->getBuffModel(151011)); }},
        {"skillTest",
         [data] {
             // The same skill is fetched at two levels, as the level is part of the key.
             for (const int level : {1, 2}) logRow("skill = ", data->getSkill(1, level));
         }},
        {"petModelTest", [data] { logRow("petModel = ", data->getPetModel(10110011)); }},
        {"dungeonTest", [data] { logRow("DUNGEON ", data->getDungeon(1)); }},
        {"petEvolutionTest", [tables] { logRow("", tables->getPetImprove(10110011)); }},
        {"guildBuildingModelTest",
         [tables] { logRow("guildBuildingModel=", tables->getTAVGuildBuildingModel(1, 1)); }},
    });
}
