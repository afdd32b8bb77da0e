#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"

class CModel;
class CModelQueue;
class TAVTeam;

/// Knows who follows whom: a team follows its leader; pets and helpers follow their owner.
class CModelQueueMgr {
public:
    static CModelQueueMgr* instance();
    CModelQueueMgr();
    ~CModelQueueMgr();

    void addModelQueue(CModelQueue* queue);
    void removeModelQueue(CModelQueue* queue);
    void removeModelQueueByLeaderID(int64_t id);
    void clean();

    // These return null when there is no such queue.
    CModelQueue* getModelQueueByModel(CModel* model);  ///< The queue in which the model leads or follows.
    CModelQueue* getModelQueueByLeader(CModel* model);
    CModelQueue* getModelQueueByLeader(int64_t id);

    /// Makes a new queue for this leader, in place of the old one. Null when nobody follows the leader.
    CModelQueue* updateModelQueue(CModel* model);
    CModelQueue* createTeamModelQueue(CModel* leader);
    CModelQueue* createNPCModelQueue(CModel* model);

    void resetAllModelPositionAndMoveByLeader(int64_t id);
    void resetAllModelQueueModel();
    void resetModelQueueByTeam(TAVTeam* team);

    std::string toString() const;

private:
    std::vector<engine::Ref<CModelQueue>> m_queues;
};
