/*
 * Sorts the objects of a map as they are added: those that describe an NPC become CNPC models, and
 * the others stay plain objects of the layer. Each NPC is held here and also handed to the world.
 */
#include "game/world/TAVMapPlayerLayer.h"

#include "engine/map/QVNPCMapObject.h"
#include "game/world/CModelMover.h"
#include "game/world/CNPC.h"
#include "game/world/CWorld.h"

namespace {

constexpr size_t kFirstNPCModelID = 1001;
constexpr int kNPCFramesPerGrid = 8;  // they walk more slowly than players

}  // namespace

// Defined here because the header only declares CNPC, and releasing the list needs the complete
// type.
TAVMapPlayerLayer::~TAVMapPlayerLayer() = default;

void TAVMapPlayerLayer::addObjectList(const ObjectList& objects) {
    for (const engine::Ref<QVGameMapObject>& object : objects) {
        const auto* place = dynamic_cast<const QVNPCMapObject*>(object.get());
        if (!place) {
            m_objects.push_back(object);
            continue;
        }
        const engine::Ref<CNPC> npc = engine::adopt(new CNPC);
        // IDs and indexes continue over several calls: the first NPC gets 1001 and index 0, the
        // third 1003 and index 2.
        npc->setModelID(static_cast<int64_t>(kFirstNPCModelID + m_npcs.size()));
        npc->setNPCID(place->getNPCID());
        npc->setSourcePosition(place->getGridX(), place->getGridY());
        npc->initNPCData();
        npc->setPositionByGrid(place->getGridX(), place->getGridY());
        npc->setNPCIndex(static_cast<int16_t>(m_npcs.size()));
        npc->getMover()->setSpeed(static_cast<float>(CModel::PIXELS_PER_GRID / kNPCFramesPerGrid));
        m_npcs.push_back(npc);
        CWorld::instance()->addModel(npc);
    }
}

std::vector<QVMapRenderable*> TAVMapPlayerLayer::getRenderableList() {
    std::vector<QVMapRenderable*> list = QVPlayerLayer::getRenderableList();
    // The pointers are borrowed; m_npcs keeps the NPCs alive.
    list.insert(list.end(), m_npcs.begin(), m_npcs.end());
    return list;
}
