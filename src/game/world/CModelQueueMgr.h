#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"

class CModel;
class CModelQueue;
class TAVTeam;

/// Who follows whom: a team its leader, pets and helpers their owner.
class CModelQueueMgr {
public:
    static CModelQueueMgr* instance();
    CModelQueueMgr();
    ~CModelQueueMgr();

    void addModelQueue(CModelQueue* queue);
    void removeModelQueue(CModelQueue* queue);
    void removeModelQueueByLeaderID(int64_t id);
    void clean();

    // Null when there is none.
    CModelQueue* getModelQueueByModel(CModel* model);  ///< It leads or follows.
    CModelQueue* getModelQueueByLeader(CModel* model);
    CModelQueue* getModelQueueByLeader(int64_t id);

    /// Makes the queue that the model leads anew; null when nobody follows it.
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
