#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"

class TAVAction;
class TAVModel;
class TAVReqData;

/// The requests of other players that aren't answered yet: for a fight, or for a team.
class ReqDataMgr {
public:
    static ReqDataMgr* instance();
    ReqDataMgr();
    ~ReqDataMgr();

    void addReqData(TAVReqData* request);
    void removeReqData(TAVReqData* request);
    const std::vector<engine::Ref<TAVReqData>>& getReqList() const { return m_requests; }  ///< Newest first.
    int getReqCount() const { return static_cast<int>(m_requests.size()); }
    bool haPKsReqK() const;   ///< Somebody wants to fight.
    bool hasTeamReq() const;  ///< Somebody wants to be in a team with the player.
    void cleanUp();

    /// Accepts a request: the world scene tells the server. The request stays in the list. Returns 0, or -1
    /// for null.
    int handleReqData(const TAVReqData* request);
    /// Makes the action that accepts a request. The caller must queue it. Null for a type that can't be
    /// accepted, and when `me` couldn't make this request to `other`. For teams, this is only checked when
    /// both models are given.
    static TAVAction* createAcceptAction(int32_t playerID, int8_t type, const TAVModel* me,
                                         const TAVModel* other);

private:
    std::vector<engine::Ref<TAVReqData>> m_requests;
};
