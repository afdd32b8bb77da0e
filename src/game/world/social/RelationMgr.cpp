/*
 * Holds the list of friends between two answers of the server: setRelationList replaces it as a
 * whole, and remove takes out one entry in between. Views aren't told of either change, so the
 * caller has to refresh them.
 */
#include "game/world/social/RelationMgr.h"

#include <algorithm>

#include "game/data/player/OwnCharacter.h"
#include "game/data/social/TAVPlayerRelation.h"
#include "platform/engine/base/Log.h"

RelationMgr* RelationMgr::instance() {
    return OwnCharacter::part<RelationMgr>();
}

void RelationMgr::setRelationList(const std::vector<engine::Ref<TAVPlayerRelation>>& friends) {
    m_friends = friends;
}

// Removes the first entry with this id; an unknown id changes nothing.
void RelationMgr::remove(int32_t playerID) {
    const auto found =
        std::ranges::find(m_friends, playerID, [](const auto& relation) { return relation->m_playerId; });
    if (found != m_friends.end()) m_friends.erase(found);
}

void RelationMgr::clear() {
    m_friends.clear();
}

void RelationMgr::infoRelationList() const {
    if (m_friends.empty()) engine::log("m_relationList is empty");
    for (const auto& relation : m_friends) engine::log("%s", relation->toString().c_str());
}
