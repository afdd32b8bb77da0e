#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"

class TAVAction;
class TAVModel;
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
    bool haPKsReqK() const;   ///< Somebody wants to fight.
    bool hasTeamReq() const;  ///< Somebody wants to be in a team with the player.
    void cleanUp();

    /// Says yes: the world scene tells the server. The request stays in the list. 0, or -1 without one.
    int handleReqData(const TAVReqData* request);
    /// The same yes, for the caller to queue. Null for kinds that can't be accepted, and when `me` couldn't
    /// ask this of `other`. Whether somebody can be asked into a team is only checked with both models.
    static TAVAction* createAcceptAction(int32_t playerID, int8_t type, const TAVModel* me,
                                         const TAVModel* other);

private:
    std::vector<engine::Ref<TAVReqData>> m_requests;
};
