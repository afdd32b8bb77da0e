#pragma once

#include <cstdint>

class CModel;
class CModelQueue;
class TAVTeam;

/// Who follows whom.
class CModelQueueMgr {
public:
    static CModelQueueMgr* instance();

    void resetModelQueueByTeam(TAVTeam* team);
    void removeModelQueueByLeaderID(int32_t id);
    CModelQueue* getModelQueueByModel(CModel* model);  ///< Null when it walks alone.
};
