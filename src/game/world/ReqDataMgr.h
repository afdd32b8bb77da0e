#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"

class TAVReqData;

/// What other players ask, until it is answered: a fight, a place in a team.
class ReqDataMgr {
public:
    static ReqDataMgr* instance();
    ReqDataMgr();
    ~ReqDataMgr();

    void addReqData(TAVReqData* request);
    void removeReqData(TAVReqData* request);
    const std::vector<engine::Ref<TAVReqData>>& getReqList() const { return m_requests; }  ///< Newest first.
    int getReqCount() const { return static_cast<int>(m_requests.size()); }
    void cleanUp();

    /// Says yes: the world scene tells the server. The request stays in the list. 0, or -1 without one.
    int handleReqData(const TAVReqData* request);

private:
    std::vector<engine::Ref<TAVReqData>> m_requests;
};
