/*
 * Checks which picture an NPC shows for a mission to a player of level 10. Mission and NPC give a
 * status, the status gives a sign, and the sign gives the path of a picture, which is empty where
 * nothing is shown.
 */
#include "game/world/TAVNPCSign.h"

#include <gtest/gtest.h>

#include "game/data/world/TAVPlayerMission.h"
#include "game/world/CPlayer.h"
#include "tests/support/Missions.h"

TEST(TAVNPCSign, ShowsWhatSomebodyHasToSayOfAMission) {
    const Missions missions({
        {.id = 1},
        {.id = 2, .level = 11},
        {.id = 3, .needs = {{1, 3, 11}}},
        {.id = 4, .completeNPCs = {7}, .targets = {{.count = 1}}},
        {.id = 5, .completeNPCs = {7}},
        {.id = 6},
        {.id = 7, .repeats = true},
    });
    auto record = engine::adopt(new TAVPlayer);
    record->m_level = 10;
    auto player = engine::adopt(new CPlayer(record));
    for (const int id : {6, 7}) record->setMissionComplete(id, true);
    for (const int id : {4, 5}) {
        auto accepted = engine::adopt(new TAVPlayerMission);
        accepted->setMissionID(id);
        record->addMission(accepted);
    }
    // Has to come before setActivePlayer(), as it is the case without a player.
    EXPECT_EQ(TAVNPCSign::getMissionSign(1, 7), TAVNPCSign::Nothing) << "nobody plays";
    TAVMissionManager::instance()->setActivePlayer(player);

    struct Case {
        int mission;
        int npc;
        const char* picture;
    };
    // Mission 2 asks for level 11, one more than the player has, and so differs from 1. Of the
    // accepted ones, 4 still has a target open and 5 has none; both show at NPC 7, who completes
    // them, and not at 8. 6 is done and shows nothing, while 7 is done but repeats and looks like
    // new. 99 does not exist.
    for (const auto& [mission, npc, picture] : {
             Case{1, 7, "game/gui/panelResources/icon/icon_quest_sign0.png"},
             Case{2, 7, "game/gui/panelResources/icon/icon_quest_sign2.png"},
             Case{3, 7, ""},
             Case{4, 7, "game/gui/panelResources/icon/icon_quest_sign4.png"},
             Case{4, 8, ""},
             Case{5, 7, "game/gui/panelResources/icon/icon_quest_sign5.png"},
             Case{5, 8, ""},
             Case{6, 7, ""},
             Case{7, 7, "game/gui/panelResources/icon/icon_quest_sign0.png"},
             Case{99, 7, ""},
         }) {
        const int status = TAVNPCSign::getMissionSign(mission, npc);
        EXPECT_EQ(TAVNPCSign::getSignPathBySign(TAVNPCSign::getSignByMissionNPCStatus(status)), picture)
            << "mission " << mission << " at " << npc;
    }
}
