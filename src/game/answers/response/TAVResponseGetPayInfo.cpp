/*
 * Reads the list of offers from the reply and passes it on to the shop windows that are open.
 */
#include "game/answers/response/TAVResponseGetPayInfo.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/shop/TAVShopView.h"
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
    // The windows get the list whatever the result was, and with no shop window open the loop does
    // nothing.
    for (auto* mall : openViews<TAVShopView>()) mall->updatePayInfoView(payInfoList);
}
