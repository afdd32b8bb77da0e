/*
 * Encodes an NPC as bytes and has QVNPCReader decode them, instead of filling in the data by hand.
 * define() adds the result to the shared QVNPCManager; settle() then makes a CNPC with the same id
 * and adds it to the world.
 */
#pragma once

#include <string>

#include "engine/util/QVDataBlock.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"
#include "game/world/npc/QVNPCData.h"
#include "game/world/npc/QVNPCManager.h"
#include "game/world/npc/QVNPCReader.h"
#include "tests/support/StoryEvent.h"

/// An NPC as the file of the NPCs has him.
struct NPCDefinition {
    int id;
    std::string name = "Rose";
    WireBytes story = {};  ///< StoryEvent::bytes.
    int type = 1;
    int icon = 20001;
    int rangeX = 0;
    int rangeY = 0;
    int viewType = 1;
    bool waitsForTap = true;

    WireBytes bytes() const {
        WireBytes wire;
        wire.i16(id).i8(type).i16(icon).i8(rangeX).i8(rangeY).i8(waitsForTap).i8(viewType);
        wire.text(name).text("hello").text("psst").text("");
        wire.i8(6).i16(651).i8(8).i16(2).i8(7).i8(19);
        // Without a story this is the single byte 0; otherwise a 1 goes before the story's bytes.
        return wire.i8(story.size() > 0).add(story);
    }
};

inline void define(const NPCDefinition& definition) {
    const WireBytes bytes = definition.bytes();
    QVDataBlock in(bytes.data(), bytes.size());
    QVNPCManager::instance()->addNPCData(QVNPCReader(in).read());
}

/// Defines the NPC, and puts him onto this cell of the map.
inline CNPC* settle(const NPCDefinition& definition, int gx, int gy) {
    // The data is defined first and the ids are set next, so both are there when initNPCData()
    // runs.
    define(definition);
    const engine::Ref<CNPC> npc = engine::adopt(new CNPC);
    npc->setModelID(definition.id);
    npc->setNPCID(definition.id);
    npc->setSourcePosition(gx, gy);
    npc->initNPCData();
    npc->setPositionByGrid(gx, gy);
    CWorld::instance()->addModel(npc);
    return npc;
}
