/*
 * Brings the list of opened pet IDs to PetWikiMgr and the open pet views, or shows the text that
 * comes with a reward.
 */
#include "game/answers/response/TAVResponseWiki.h"

#include "engine/util/QVDataBlock.h"
#include "game/net/msg/TAVMsgWiki.h"
#include "game/view/pet/TAVPetView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"
#include "game/world/pet/PetWikiMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseWiki::toString() {
    return "Wiki " + TAVResponse::toString();
}

void TAVResponseWiki::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    // A failed reply is read no further, so m_op stays 0 and the list empty.
    if (hasFailed()) return;
    m_op = in->readSignedByte();
    if (m_op == TAVMsgWiki::Browse) in->readIntList(openedIDList);
}

void TAVResponseWiki::execute() {
    log("ResponseWiki::execute");
    if (toastFailure()) return;
    if (m_op == TAVMsgWiki::GetReward) Toasts::showToastText(rcText);
    if (m_op != TAVMsgWiki::Browse) return;
    // Replaces the whole list, and must come before the refresh, which is given no IDs.
    PetWikiMgr::instance()->openedIDList = openedIDList;
    log("openedIDList=%zu", openedIDList.size());
    for (auto* window : openViews<TAVPetView>()) window->refreshPetWiKi();
}
