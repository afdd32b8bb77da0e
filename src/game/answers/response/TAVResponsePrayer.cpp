/*
 * Reads the items a prayer has brought and shows them in an animation over the running scene.
 * Parsing fills itemList, and execute first refreshes the open blessing windows, then gives the
 * list to a new PrayAniView.
 */
#include "game/answers/response/TAVResponsePrayer.h"

#include "engine/util/QVDataBlock.h"
#include "game/view/blessing/PrayAniView.h"
#include "game/view/blessing/TAVBlessingView.h"
#include "game/view/scene/OpenViews.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

std::string TAVResponsePrayer::toString() {
    return "Prayer " + TAVResponse::toString();
}

void TAVResponsePrayer::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    m_op = in->readByte();
    // The count comes before the entries. The loop also stops when the block has nothing left, so
    // too large a count gives a shorter list.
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
    engine::Scene* scene = engine::Director::instance()->runningScene();
    // Without a running scene there is nothing to hold the view, so none is created.
    PrayAniView* view = scene ? PrayAniView::create() : nullptr;
    if (!view) return;
    view->items = itemList;
    scene->addChild(view);
}
