/*
 * One manager, built on the first call of instance(), is shared by all callers; each other method
 * here only passes its name to notBuilt.
 */
#include "game/social/RelationMgr.h"

#include "engine/util/NotBuilt.h"

RelationMgr* RelationMgr::instance() {
    static RelationMgr manager;
    return &manager;
}

void RelationMgr::setRelationList(const std::vector<engine::Ref<TAVPlayerRelation>>& /*friends*/) {
    notBuilt("RelationMgr::setRelationList");
}

void RelationMgr::remove(int32_t /*playerID*/) {
    notBuilt("RelationMgr::remove");
}

void RelationMgr::infoRelationList() {
    notBuilt("RelationMgr::infoRelationList");
}
