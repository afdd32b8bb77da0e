#include "game/answers/response/TAVResponsePrayer.h"

#include "engine/util/QVDataBlock.h"
#include "game/answers/response/Gains.h"
#include "game/data/RecordText.h"
#include "game/view/blessing/PrayAniView.h"
#include "game/view/blessing/TAVBlessingScene.h"
#include "game/view/blessing/TAVBlessingView.h"
#include "game/view/scene/FreeScene.h"
#include "game/view/scene/OpenViews.h"
#include "game/world/WorldMenuTipsMgr.h"

std::string TAVResponsePrayer::toString() {
    return RecordText("Prayer " + TAVResponse::toString()).add("m_op", m_op);
}

void TAVResponsePrayer::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    m_op = in->readByte();
    for (int left = in->readByte(); left > 0 && in->canReadNext(); --left) {
        const int item = in->readInt();
        itemList.push_back({item, in->readByte()});
    }
}

void TAVResponsePrayer::execute() {
    if (toastFailure()) return;
    for (auto* window : openViews<TAVBlessingView>()) {
        WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Blessing);
        window->refreshView(BlessViewType::Prayer);
    }
    auto* scene = freeScene<TAVBlessingScene>();
    PrayAniView* view = scene ? PrayAniView::create() : nullptr;
    if (!view) return toastGains(itemList);
    view->items = itemList;
    scene->addChild(view);
}
