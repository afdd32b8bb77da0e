#include "game/world/ReqDataMgr.h"

#include "engine/util/NotBuilt.h"

ReqDataMgr* ReqDataMgr::instance() {
    static ReqDataMgr manager;
    return &manager;
}

void ReqDataMgr::addReqData(TAVReqData* /*request*/) {
    notBuilt("ReqDataMgr::addReqData");
}

int ReqDataMgr::getReqCount() {
    notBuilt("ReqDataMgr::getReqCount");
    return 0;
}
