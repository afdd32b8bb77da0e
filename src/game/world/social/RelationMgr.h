#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVPlayerRelation;

/// The player's friends, as the server has last told them.
class RelationMgr {
public:
    static RelationMgr* instance();

    void setRelationList(const std::vector<engine::Ref<TAVPlayerRelation>>& friends);
    const std::vector<engine::Ref<TAVPlayerRelation>>& getRelationList() const { return m_friends; }
    void remove(int32_t playerID);
    void clear();  ///< For the next character.

    void infoRelationList() const;  ///< In the log.

private:
    std::vector<engine::Ref<TAVPlayerRelation>> m_friends;
};
