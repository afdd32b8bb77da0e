/*
 * Callers share one RelationMgr; the list comes in as engine references, while a removal needs
 * only the player's ID.
 */
#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVPlayerRelation;

/// The friends.
class RelationMgr {
public:
    static RelationMgr* instance();

    void setRelationList(const std::vector<engine::Ref<TAVPlayerRelation>>& friends);
    void remove(int32_t playerID);
    void infoRelationList();  ///< In the log.
};
