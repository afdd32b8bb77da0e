#pragma once

#include <vector>

#include "engine/map/QVPixelLayer.h"

class CNPC;

/// The layer of a map on which people walk. Turns the NPCs of the map's file into models of the world.
class TAVMapPlayerLayer : public QVPlayerLayer {
public:
    ~TAVMapPlayerLayer() override;

    void addObjectList(const ObjectList& objects) override;
    std::vector<QVMapRenderable*> getRenderableList() override;
    const std::vector<engine::Ref<CNPC>>& getNPCList() const { return m_npcs; }

private:
    std::vector<engine::Ref<CNPC>> m_npcs;
};
