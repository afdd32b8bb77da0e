#pragma once

class TAVReqData;

/// What other players ask, until it is answered.
class ReqDataMgr {
public:
    static ReqDataMgr* instance();

    void addReqData(TAVReqData* request);
    int getReqCount();
};
