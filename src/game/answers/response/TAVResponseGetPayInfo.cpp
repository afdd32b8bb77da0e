#include "game/answers/response/TAVResponseGetPayInfo.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/shop/TAVShopScene.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseGetPayInfo::toString() {
    return RecordText("GetPayInfo " + TAVResponse::toString()).addEach("payInfoList[i]", payInfoList);
}

void TAVResponseGetPayInfo::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    payInfoList = in->readObjectList<TAVPayInfo>();
}

void TAVResponseGetPayInfo::execute() {
    log("ResponseGetPayInfo::execute");
    log("payInfo=%s", toString().c_str());
    toastFailure();
    if (auto* scene = runningScene<TAVShopScene>()) scene->updatePayInfoList(payInfoList);
}
